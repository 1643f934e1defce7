import { urlFigure } from '../../../core/Skins';
import { all, once, panel, register } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { DayRewardInfo, type DayRewardListInfo } from '../../../net/wire/records';
import { drawHeader } from '../../comp/activity/header';
import { claimSlot } from '../../comp/feature/claimSlot';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import { Grid } from '../../comp/grid/Grid';
import { FigureView } from '../../comp/role/FigureView';
import { stateOf } from './dayStates';

const FOLDER = 'res/image/com/huodong/load/wish_bg';
const TITLES = 'res/image/cn/huodong/load/wish_title_';
const ANSWER = 'GC_ABS_DAYREWARD_QUERY';
/** Where the hero stands, unless the event moves him. */
const PLACE = { x: 200, y: 212 };
const sayTaken = () => FloatTip.add('该奖励已领取');

/** Seven days of gifts in honour of a hero. It opens by itself. */
export class WishLoadPanel extends panel({
  scene: 'ui/panel/yunying/huodong/load/WishLoadPanel.scene',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    ...all(Image, 'imgBg', 'imgTitle', 'imgCamp'),
    ...all(Label, 'txtTime', 'txtName'),
    ...all(Grid, 'grid1', 'grid2', 'grid3', 'grid4', 'grid5', 'grid6', 'grid7'),
    figure: FigureView,
    btnClose: Button,
  },
}) {
  private info = new DayRewardInfo();
  private end = -1;

  GC_ABS_DAYREWARD_QUERY(info: DayRewardInfo) {
    this.info = info;
    this.end = getStamp(info.leftTime);
  }

  override onRefresh() {
    const { panelID, absID } = this.info;
    MsgSender.CG_PANEL_OPEN(panelID, String(absID));
  }

  protected override init() {
    this.ui.btnClose.onClick = () => this.close();
  }

  protected override draw() {
    const { ui, info, end } = this;
    const { ad, body, px, py, heroName, camp, isShowTime, list } = info;
    drawHeader({ time: ui.txtTime }, info, end, { isTold: isShowTime > 0 });
    ui.imgBg.skin = `${FOLDER}${ad}.png`;
    ui.imgTitle.skin = `${TITLES}${ad}.png`;
    ui.imgCamp.skin = `ui/cn/common/cm_type${camp}.png`;
    ui.txtName.text = heroName;
    ui.figure.setPos(PLACE.x + px, PLACE.y + py);
    ui.figure.show(body ? { body: urlFigure(body) } : null);
    this.slots.forEach((slot, index) => {
      this.drawDay(slot, list[index]);
    });
  }

  private get slots() {
    const { grid1, grid2, grid3, grid4, grid5, grid6, grid7 } = this.ui;
    return [grid1, grid2, grid3, grid4, grid5, grid6, grid7];
  }

  private drawDay(slot: Grid, day: DayRewardListInfo | undefined) {
    const state = day ? stateOf(day) : OPEN;
    const claim = () => day && MsgSender.CG_ABS_DAYREWARD_GET(this.info.absID, day.day);
    claimSlot(slot, day?.reward1[0], state, { claim, answer: ANSWER, marks: { gray: day?.state === OPEN } });
    if (!day || day.state === OPEN || state === READY) return;
    slot.showTip = false;
    if (state === CLAIMED) slot.onClick = sayTaken;
    // Of any other day the server itself says why it gives nothing.
    else once(slot, claim, ANSWER);
  }
}

register({ WishLoadPanel });
