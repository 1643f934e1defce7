import { all, once, panel, panels, register, rows, seeFirst } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { Button, HtmlText, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { MineRoleEntry, MineRoleInfo, RobInfo } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { MineRefiner } from './MineRefiner';
import { buyRob, ListType, placesText } from './mineRules';
import { SceneHomeReturn } from './SceneHomeReturn';

const COLORS = ['#508769', '#9b4e41', '#48765f'];

/** Whoever is most worth it comes first. */
const orders: Record<number, (one: MineRoleEntry, other: MineRoleEntry) => number> = {
  [ListType.TO_ROB]: (one, other) => other.beRobCnt - one.beRobCnt,
  [ListType.TO_CHALLENGE]: (one, other) => other.nowTime - one.nowTime,
};

/** Who refines in a furnace, whom the player can rob, or whom he can challenge for a place. */
export class MinePlayerListDialog extends panel({
  scene: 'ui/panel/mine/MinePlayerListDialog.scene',
  res: ['ui/com/mine.atlas'],
  mask: 0.4,
  dialog: true,
  controls: {
    list: rows(MineRefiner),
    txtPlaces: HtmlText,
    ...all(Label, 'txtRobs', 'txtRobBuys'),
    ...all(Node, 'boxPlaces', 'boxRobs', 'boxEmpty'),
    ...all(Button, 'btnBuy', 'btnChange'),
  },
}) {
  private info: MineRoleInfo | undefined;

  /** What the list is for; 0 without one. */
  get type() {
    return this.info?.type ?? 0;
  }

  GC_MINE_ROLE_LIST(info: MineRoleInfo) {
    // Nobody is challenged from elsewhere.
    if (info.type === ListType.TO_CHALLENGE && !panels.MineMainPanel.isOpen) return 'settled';
    this.info = info;
  }

  GC_MINE_ROBCNCT_BUY(robInfo: RobInfo) {
    if (this.info) this.info.robInfo = robInfo;
  }

  protected override init() {
    const { list, btnChange } = this.ui;
    SceneHomeReturn.register(this);
    list.renderHandler = (row: MineRefiner, _index, entry: MineRoleEntry) => {
      row.setData(entry, this.type, this.info?.beRobItemIcon ?? 0);
      row.ui.btnFight.onClick = () => this.fight(entry);
    };
    PanelLinks.bind(this.ui, { btnBuy: () => this.buy() });
    once(btnChange, () => this.info && MsgSender.CG_MINE_ROLE_LIST_REFRESH(this.info.mineID, this.type), [
      'GC_MINE_ROLE_LIST',
    ]);
  }

  protected override draw() {
    const { ui, info } = this;
    if (!info) return;
    const { type, roleList, robInfo } = info;
    const isRobbery = type === ListType.TO_ROB;
    ui.list.array = orders[type] ? [...roleList].sort(orders[type]) : roleList;
    ui.boxPlaces.visible = !isRobbery;
    ui.txtPlaces.html = placesText(info, COLORS);
    ui.boxRobs.visible = isRobbery;
    ui.txtRobs.text = robInfo ? `${robInfo.leftRobCnt}/${robInfo.maxRobCnt}` : '';
    ui.txtRobBuys.text = robInfo?.leftRobBuyCnt ?? '';
    ui.boxEmpty.visible = !roleList.length;
    // Others may begin to refine at any time.
    ui.btnChange.disabled = isRobbery && !roleList.length;
    seeFirst(ui.btnChange, roleList);
  }

  private fight({ roleBase }: MineRoleEntry) {
    const params = [this.type, this.info?.mineID, roleBase.uuid].join('|');
    panels.CombatReady.show(CombatType.COMBAT_TYPE35, params, 0);
  }

  private buy() {
    if (this.info?.robInfo) buyRob(this.info.robInfo, this.ui.btnBuy);
  }
}

register({ MinePlayerListDialog });
