import { attach } from '../../../../core/Attach';
import { getLang, once, panel, register } from '../../../../core/screen';
import { getStamp, toChinesNum } from '../../../../core/text';
import { Button, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import { LoginGiftInfo } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { PassTrack } from '../../../comp/feature/PassTrack';
import { FigureView } from '../../../comp/role/FigureView';
import { firstOwed, tierOf } from './paidSteps';

const BOUGHT = 1;
const IS_HERO = 1;
/** Where the host stands, unless the event moves him. */
const PLACE = { x: 200, y: 480 };
const GLOW = { effect: 'anniu5' };

/** Gifts for each day of an event on which the player logs in, more of them for whoever has paid. */
export class LoginLuxuryPanel extends panel({
  scene: 'ui/panel/yunying/huodong/supremacy/LoginLuxuryPanel.scene',
  full: true,
  loading: true,
  controls: {
    txtTime: Label,
    figure: FigureView,
    btnUnlock: Button,
    btnBack: Button,
    imgLock: Node,
    imgBought: Node,
    track: PassTrack,
  },
}) {
  private info = new LoginGiftInfo();
  private end = -1;

  GC_ABS_LOGINHL_QUERY(info: LoginGiftInfo) {
    this.info = info;
    this.end = getStamp(info.leftTime);
  }

  protected override init() {
    const { btnUnlock, btnBack } = this.ui;
    const answer = 'GC_ABS_LOGINHL_BUY_DETAIL';
    once(btnUnlock, () => MsgSender.CG_ABS_LOGINHL_BUY_DETAIL(this.info.absID), answer);
    attach(btnUnlock, 'glow', GLOW);
    btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    this.drawDays();
    const { list, loginDay, isBuy } = this.info;
    const days = list.map(({ day, getflag }) => ({ need: day, getflag }));
    this.ui.track.scrollTo(firstOwed(days, loginDay, isBuy === BOUGHT));
  }

  protected override draw() {
    const { ui, info, end } = this;
    const { body, bodyType, bodyRate, px, py, isBuy } = info;
    drawHeader({ time: ui.txtTime }, {}, end, { stays: true });
    ui.figure.show(body ? { body, form: bodyType === IS_HERO ? 'large' : undefined } : null);
    ui.figure.setPos(PLACE.x + px, PLACE.y + py).setScale(bodyRate / 100);
    ui.btnUnlock.visible = isBuy !== BOUGHT;
    ui.imgLock.visible = isBuy !== BOUGHT;
    ui.imgBought.visible = isBuy === BOUGHT;
    this.drawDays();
  }

  private drawDays() {
    const { absID, list, loginDay, isBuy } = this.info;
    const isBought = isBuy === BOUGHT;
    const tiers = list.map((step) => {
      const label = getLang('第{1}天', [toChinesNum(step.day)]);
      return tierOf({ ...step, need: step.day, label }, loginDay, isBought);
    });
    this.ui.track.show(
      { tiers, value: loginDay, isLocked: !isBought },
      {},
      {
        claim: ({ value }) => MsgSender.CG_ABS_LOGINHL_GET(absID, value),
        answer: 'GC_ABS_LOGINHL_QUERY',
        unlock: true,
      },
    );
  }
}

register({ LoginLuxuryPanel });
