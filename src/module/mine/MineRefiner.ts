import { setBarWidth } from '../../core/display/bar';
import { urlIcon } from '../../core/Skins';
import { all, getLang, widget } from '../../core/screen';
import { toDateTwo2, txtNum } from '../../core/text';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import type { MineRoleEntry } from '../../net/wire/records';
import { RoleHead } from '../comp/role/RoleHead';
import { ListType } from './mineRules';

const BAR = 154;
const CARD = 6;
const actions: Record<number, string> = { [ListType.TO_ROB]: '夺取', [ListType.TO_CHALLENGE]: '挑战' };

/** Somebody who refines in a furnace. */
export class MineRefiner extends widget({
  scene: 'client/mine/MineRefiner.scene',
  controls: {
    head: RoleHead,
    ...all(Label, 'txtName', 'txtPower', 'txtTime', 'txtRob'),
    ...all(Image, 'imgBar', 'imgRob'),
    ...all(Node, 'boxTime', 'boxRob'),
    btnFight: Button,
  },
}) {
  private entry: MineRoleEntry | undefined;
  private type = 0;
  private icon = 0;

  setData(entry: MineRoleEntry, type: number, icon: number) {
    this.entry = entry;
    this.type = type;
    this.icon = icon;
    this.redraw();
  }

  protected override draw() {
    const { ui, entry, type } = this;
    if (!entry) return;
    const { roleBase, nowTime, maxTime, beRobCnt } = entry;
    ui.head.data = roleBase;
    ui.head.queryType = CARD;
    set(ui.txtName, { raw: true, fit: true, text: roleBase.name });
    ui.txtPower.text = txtNum(roleBase.zhandouli);
    const isRobbed = type === ListType.TO_ROB;
    ui.boxTime.visible = !isRobbed;
    setBarWidth(ui.imgBar, maxTime ? BAR * Math.min(nowTime / maxTime, 1) : BAR);
    ui.txtTime.text = getLang('炼制时间：{1}', [toDateTwo2(nowTime)]);
    ui.boxRob.visible = isRobbed;
    ui.imgRob.skin = urlIcon(this.icon);
    ui.txtRob.text = txtNum(beRobCnt);
    ui.btnFight.visible = type in actions;
    ui.btnFight.label = actions[type] ?? '';
  }
}
