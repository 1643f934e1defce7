import { getBitBool } from '../../../core/bits';
import { Global } from '../../../core/Global';
import { all, controlsIn, getLang, once, panel, register, rows, several } from '../../../core/screen';
import { font, toClockDate, txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionHuntLogMemberInfo, UnionHuntLogUnionInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { Tab } from '../../comp/base/Tab';
import { HeroTeam } from '../../comp/head/HeroTeam';
import { TabHost } from '../../comp/tabs/TabHost';
import { drawHuntClan, huntClanControls } from './drawHuntClan';

const [OWN, CLAN] = [0, 1];

/** Marks of a challenge. */
const COUNTED_BIT = 1;
const NEW_BIT = 2;

const fightControls = {
  team: HeroTeam,
  txtHurt: Label,
  ...all(Node, 'imgCounted', 'imgNew'),
  ...all(Button, 'btnPlay', 'btnShare'),
};
const matchControls = {
  ...all(Label, 'txtTime', 'txtResult', 'txtNobody'),
  imgResult: Image,
  ...all(huntClanControls, 'boxLeft', 'boxRight'),
};

/** What there is to read on each tab, and what it says if there is nothing. */
const pages = [
  { empty: '今日尚未挑战', tip: '今日造成伤害最高的{1}次挑战，会计入累积伤害', count: 2 },
  { empty: '尚无记录', tip: '最多记录最近{1}轮门派的盘丝竞猎记录', count: 10 },
];

/** The player's own challenges of today, and the last hunts of his clan. */
export class ClanHuntLogPanel extends panel({
  scene: 'ui/panel/clan/clanHunt/ClanHuntLogPanel.scene',
  res: ['ui/com/clanHunt.atlas'],
  name: 'clanHuntLogPanel',
  mask: 0.6,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    listClan: rows(matchControls),
    listOwn: rows(fightControls),
    boxEmpty: Node,
    txtEmpty: Label,
    txtTip: HtmlText,
  },
}) {
  private fights: readonly UnionHuntLogMemberInfo[] | undefined;
  private matches: readonly UnionHuntLogUnionInfo[] | undefined;
  private tabs!: TabHost;

  GC_UNION_HUNT_LOG_MEMBER(fights: readonly UnionHuntLogMemberInfo[]) {
    this.fights = fights;
  }

  GC_UNION_HUNT_LOG_UNION(matches: readonly UnionHuntLogUnionInfo[]) {
    this.matches = matches;
  }

  protected override init() {
    const { tab, listOwn, listClan } = this.ui;
    const onSelect = (_row: object, index: number) => {
      this.fights = undefined;
      this.matches = undefined;
      MsgSender.CG_UNION_HUNT_LOG(index + 1);
      this.redraw();
    };
    this.tabs = new TabHost(tab, { rows: [{ label: '今日挑战' }, { label: '门派战绩' }], look: 'strip', onSelect });
    listOwn.renderHandler = drawFight;
    listClan.renderHandler = drawMatch;
  }

  protected override onShow() {
    this.tabs.show();
  }

  protected override draw() {
    const { ui, fights, matches } = this;
    const { index } = this.tabs;
    const shown = index === CLAN ? matches : fights;
    const { empty, tip, count } = pages[index] ?? pages[OWN];
    ui.listOwn.visible = index === OWN;
    ui.listClan.visible = index === CLAN;
    ui.listOwn.array = fights ?? [];
    ui.listClan.array = matches ?? [];
    ui.boxEmpty.visible = shown?.length === 0;
    ui.txtEmpty.text = empty;
    ui.txtTip.html = shown ? getLang(tip, [font(count, '#508769')]) : '';
  }
}

function drawFight(row: Node, _index: number, { heros, hurt, flag, videoUuid }: UnionHuntLogMemberInfo) {
  const ui = controlsIn(row, fightControls);
  ui.team.data = heros;
  ui.txtHurt.text = txtNum(hurt);
  ui.imgCounted.visible = getBitBool(flag, COUNTED_BIT);
  ui.imgNew.visible = getBitBool(flag, NEW_BIT);
  ui.btnPlay.onClick = () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0);
  once(ui.btnShare, () => MsgSender.CG_COMBAT_VIDEO_SHARE(videoUuid));
}

const won = { skin: 'ui/com/clanHunt/icon_shengdi.png', text: '胜' };
const lost = { skin: 'ui/com/clanHunt/icon_baidi.png', text: '败' };

function drawMatch(row: Node, _index: number, { upTime, atkUnion, defUnion, isWin }: UnionHuntLogUnionInfo) {
  const ui = controlsIn(row, matchControls);
  const { skin, text } = isWin === 1 ? won : lost;
  ui.txtTime.text = toClockDate(upTime, 2);
  ui.imgResult.skin = skin;
  set(ui.txtResult, { font: Global.font2, text });
  drawHuntClan(ui.boxLeft, atkUnion);
  ui.boxRight.visible = defUnion !== null;
  ui.txtNobody.visible = defUnion === null;
  if (defUnion) drawHuntClan(ui.boxRight, defUnion);
}

register({ ClanHuntLogPanel });
