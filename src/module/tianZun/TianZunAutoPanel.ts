import { countDown } from '../../core/Countdown';
import { Area, getLang, once, panel, panels, register } from '../../core/screen';
import { font, greenColor } from '../../core/text';
import { Button, HtmlText, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { TianzunSelectItem } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { showWish } from './wishSlot';

/** Of the three, the one for which the player chooses treasures himself. */
const OWN_CHOICE = 2;

/** Lets the player choose what is certain after so many draws: one of three. */
export class TianZunAutoPanel extends panel({
  scene: 'ui/panel/tianZun/TianZunAutoPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    btn1: Area,
    btn2: Area,
    btn3: Area,
    slot1: Grid,
    slot2: Grid,
    slot3: Grid,
    txtName1: Label,
    txtName2: Label,
    txtName3: Label,
    txtDesc: HtmlText,
    txtTime: Label,
    btnPool: Button,
    btnOK: Button,
  },
}) {
  private nowType = 1;
  private wishes: readonly TianzunSelectItem[] = [];
  private needCnt = 0;

  override open(nowType: number, wishes: readonly TianzunSelectItem[], needCnt: number) {
    this.nowType = nowType;
    this.wishes = wishes;
    this.needCnt = needCnt;
    super.open();
  }

  protected override init() {
    const { ui } = this;
    const choosePool = () => MsgSender.CG_TIANZUNDRAW_SELECT_2_QUERY();
    this.buttons.forEach((button, index) => {
      button.onClick = () => {
        this.nowType = index + 1;
        this.redraw();
      };
    });
    ui[`slot${OWN_CHOICE}`].onClick = choosePool;
    ui.btnPool.onClick = choosePool;
    once(ui.btnOK, () => MsgSender.CG_TIANZUNDRAW_SELECT_DO(this.nowType), 'GC_TIANZUNDRAW_SELECT_DO');
  }

  protected override draw() {
    const { ui, wishes, needCnt } = this;
    const names = [ui.txtName1, ui.txtName2, ui.txtName3];
    [ui.slot1, ui.slot2, ui.slot3].forEach((slot, index) => {
      const option = wishes[index];
      showWish(slot, option);
      names[index].text = option?.item?.name ?? (option?.icon ? getLang('自选圣品法宝') : '');
    });
    this.buttons.forEach((button, index) => {
      const mark = button.childByName('select');
      if (mark) mark.visible = index + 1 === this.nowType;
    });
    const count = font(needCnt, greenColor);
    ui.txtDesc.html = getLang('累计探宝{1}次，必定获得自选圣品法宝', [count]);
    countDown(ui.txtTime, panels.TianZunPanel.endTime);
  }

  private get buttons() {
    const { btn1, btn2, btn3 } = this.ui;
    return [btn1, btn2, btn3];
  }
}

register({ TianZunAutoPanel });
