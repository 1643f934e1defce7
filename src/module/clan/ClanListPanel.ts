import { all, controlsIn, getLang, once, panel, register, rows } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { TextInput } from '../../engine/text/TextInput';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { UnionInfo } from '../../net/wire/records';
import { GuideManager } from '../guide/GuideManager';
import { clanOrder, isFull } from './clanRules';
import { showClan } from './showClan';

const rowControls = {
  imgFlag: Image,
  ...all(Label, 'txtName', 'txtLv', 'txtLeader', 'txtCount', 'txtMost', 'txtNeed', 'txtShort'),
  btnApply: Button,
};

/** The clans that a player without one can join. */
export class ClanListPanel extends panel({
  scene: 'ui/panel/clan/ClanListPanel.scene',
  res: ['ui/com/clan.atlas'],
  name: 'clanListPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    list: rows(rowControls),
    input: TextInput,
    boxEmpty: Node,
    ...all(Button, 'btnSearch', 'btnCreate', 'btnBack'),
  },
}) {
  private clans: readonly UnionInfo[] = [];

  GC_UNION_QUERY(clans: readonly UnionInfo[]) {
    this.clans = [...clans].sort(clanOrder);
  }

  GC_UNION_FIND(clans: readonly UnionInfo[]) {
    this.clans = [...clans].sort(clanOrder);
  }

  GC_UNION_APPLY_JOIN(unionUuid: string) {
    const clan = this.clans.find(({ unionBase }) => unionBase.unionUuid === unionUuid);
    if (clan) clan.isApply = 1;
  }

  protected override init() {
    const { list, input, btnSearch, btnCreate, btnBack } = this.ui;
    list.renderHandler = drawClan;
    once(btnSearch, () => MsgSender.CG_UNION_FIND(input.text), 'GC_UNION_FIND');
    btnCreate.onClick = () => {
      MsgSender.CG_CREATE_UNION_ITEM();
      this.close();
    };
    btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    this.ui.input.text = '';
    this.ui.list.scrollValue = 0;
    GuideManager.check(GuideEvent.CLAN_OPEN);
  }

  protected override draw() {
    this.ui.list.array = this.clans;
    this.ui.boxEmpty.visible = !this.clans.length;
  }
}

function drawClan(row: Node, _index: number, clan: UnionInfo) {
  const ui = controlsIn(row, rowControls);
  const { unionUuid, curCnt, maxCnt } = clan.unionBase;
  const hasApplied = clan.isApply === 1;
  const isStrong = (RoleData.data?.lv ?? 0) >= clan.needLv;
  showClan(ui, clan.unionBase);
  set(ui.txtCount, { text: String(curCnt), color: isFull(clan) ? '#747372' : '#48765f' });
  set(ui.txtMost, { text: `/${maxCnt}`, x: ui.txtCount.x + ui.txtCount.textWidth });
  ui.txtNeed.text = getLang('{1}级', [clan.needLv]);
  ui.txtShort.visible = !isStrong;
  set(ui.btnApply, {
    visible: isStrong,
    disabled: hasApplied || isFull(clan),
    label: hasApplied ? '已申请' : '申请',
  });
  once(ui.btnApply, () => MsgSender.CG_UNION_APPLY_JOIN(unionUuid), 'GC_UNION_APPLY_JOIN');
}

register({ ClanListPanel });
