import { setBarWidth } from '../../../core/display/bar';
import { enter } from '../../../core/Entrance';
import { urlItem } from '../../../core/Skins';
import { Area, all, getLang, once, panel, panels, register, rows, seeFirst } from '../../../core/screen';
import { BillboardType } from '../../../core/tables/BillboardType';
import { CombatType } from '../../../core/tables/CombatType';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { ShopId } from '../../../core/tables/ShopId';
import { toDayHour, txtNum } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { Button, CheckBox, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { JjcInfo, type JjcSelfInfo } from '../../../net/wire/records';
import { type Like, showLike } from '../../comp/contest/LikeButton';
import { PlayerStand } from '../../comp/contest/PlayerStand';
import { showSkip } from '../../comp/contest/showSkip';
import { claimSlot } from '../../comp/feature/claimSlot';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { GuideManager } from '../../guide/GuideManager';
import { drawOpponent, opponentParts, QUERY_TYPE } from './opponentRow';
import { barLength } from './pointRules';

const { COMBAT_TYPE9 } = CombatType;
const DEFENCE = 1;

/** The arena of points: opponents whom the server chooses, and who leads the season. */
export class JjcPanel extends panel({
  scene: 'ui/panel/jingji/jjc/JjcPanel.scene',
  res: ['ui/cn/common.atlas', 'ui/com/jjc.atlas', 'ui/com/arena.atlas'],
  name: 'jjcPanel',
  mask: 1,
  full: true,
  loading: true,
  controls: {
    labels: Area,
    ...all(Node, 'imgRed'),
    ...all(Area, 'spRole1', 'spRole2', 'spRole3', 'grids'),
    ...all(Label, 'txtSeason', 'txtRank', 'txtPower', 'txtScore', 'txtTickets', 'txtFights'),
    ...all(Image, 'imgBar', 'imgTicket'),
    ...all(Button, 'btnDian1', 'btnDian2', 'btnDian3'),
    ...all(Button, 'btnClose', 'btnDIChange', 'btnDIAdd', 'btnTip', 'btnBang'),
    ...all(Button, 'btn0', 'btn1', 'btn2', 'btn3', 'btn4'),
    ckbSkip: CheckBox,
    listTeam: rows(opponentParts),
  },
}) {
  private info = new JjcInfo();
  private opponents: readonly JjcSelfInfo[] = [];
  private leaders: readonly JjcSelfInfo[] = [];
  private stands: readonly PlayerStand[] = [];

  GC_JJC_QUERY(info: JjcInfo | null, opponents: readonly JjcSelfInfo[], leaders: readonly JjcSelfInfo[]) {
    this.info = info ?? new JjcInfo();
    this.opponents = [...opponents].sort((one, other) => one.rank - other.rank);
    this.leaders = leaders;
  }

  GC_JJC_SET_QUICK(isQuick: number) {
    this.info.isQuick = isQuick;
  }

  GC_JJC_CHENGJIU_REWARD_GET(_id: number, isRed: number) {
    this.info.isChengJiuRed = isRed;
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1013, '');
  }

  protected override init() {
    const { ui } = this;
    this.stands = [ui.spRole1, ui.spRole2, ui.spRole3].map((place, index) => {
      // Else there may be samples, which the stand takes the place of.
      for (const part of place.children) part.visible = part.contains(this.likes[index]);
      return place.addChildAt(new PlayerStand(), 0).setSize(place.width, place.height);
    });
    ui.listTeam.renderHandler = (row, _index, opponent: JjcSelfInfo) => drawOpponent(row, opponent, this.info);
    once(ui.btnDIChange, () => MsgSender.CG_JJC_TARGET_REFRESH(), 'GC_JJC_QUERY');
    once(ui.btnDIAdd, () => MsgSender.CG_ITEM_COMMON_BUY_QUERY(this.info.fightItem.id));
    once(ui.btn0, () => MsgSender.CG_JJC_CHENGJIU_REWARD_QUERY());
    once(ui.btn3, () => MsgSender.CG_JJC_LOGS());
    PanelLinks.bind(ui, {
      btn1: () => panels.JjcRewardPanel.open(),
      btn2: PanelLinks.toShop(ShopId.TYPE_JIULI),
      btn4: () => panels.CombatReady.show(COMBAT_TYPE9, '', DEFENCE),
      btnTip: PanelLinks.toRules(HelpType.HELP_TYPE711),
      btnBang: PanelLinks.toBoard(BillboardType.TYPE_JJC),
      btnClose: () => this.close(),
    });
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    for (const stand of this.stands) enter(stand, { alpha: 0.2 }, { ms: 600, ease: 'quintOut', alpha: 1 });
    this.ui.listTeam.scrollValue = 0;
    GuideManager.check(GuideEvent.JJC_OPEN);
  }

  protected override draw() {
    const { ui, info } = this;
    this.stands.forEach((stand, index) => {
      this.showLeader(stand, this.leaders[index], index + 1);
      showLike(this.likes[index], likeOf(this.leaders[index]), likePicture);
    });
    this.showBoxes();
    ui.txtRank.text = info.myRank || getLang('未上榜');
    ui.txtPower.text = info.myZhandouli;
    ui.txtScore.text = info.myJifen;
    ui.txtSeason.text = toDayHour(info.leftSec);
    ui.imgTicket.skin = info.fightItem.icon ? urlItem(info.fightItem.icon) : '';
    ui.txtTickets.text = txtNum(BagModel.getCountByID(info.fightItem.id));
    ui.imgRed.visible = info.isChengJiuRed !== 0;
    ui.listTeam.array = this.opponents;
    seeFirst(ui.btnDIChange, this.opponents);
    showSkip(ui.ckbSkip, {
      isOn: info.isQuick === 1,
      refusal: info.quickTip,
      send: (isOn) => MsgSender.CG_JJC_SET_QUICK(Number(isOn)),
      answer: 'GC_JJC_SET_QUICK',
    });
  }

  private get likes() {
    const { btnDian1, btnDian2, btnDian3 } = this.ui;
    return [btnDian1, btnDian2, btnDian3];
  }

  private showLeader(stand: PlayerStand, leader: JjcSelfInfo | undefined, place: number) {
    if (!leader) return stand.show(null, { place, other: { name: '' } });
    const { roleBase, jifen } = leader;
    stand.show(roleBase, {
      place,
      scale: 0.62,
      queryType: QUERY_TYPE,
      figure: { first: 'show' },
      lines: [roleBase.zhandouli, getLang('积分：') + jifen],
    });
  }

  /** How often the player has fought, and what he gets for that. */
  private showBoxes() {
    const { ui, info } = this;
    const { boxList, fightCnt } = info;
    ui.txtFights.text = fightCnt;
    setBarWidth(ui.imgBar, barLength(boxList));
    ui.grids.children.forEach((slot, index) => {
      const box = boxList[index];
      const item = box?.items[0];
      const claim = () => MsgSender.CG_JJC_BOX_GET();
      if (slot instanceof Grid) {
        const marks = { text: txtNum(item?.cnt ?? 0) };
        claimSlot(slot, item, box?.state ?? 0, { claim, answer: 'GC_JJC_QUERY', together: ui.grids, marks });
      }
      const label = ui.labels.children[index];
      if (label instanceof Label) label.text = box ? box.needCnt : '';
    });
  }
}

const likePicture = (isDone: boolean) => `ui/com/jjc/s_btn_dianzan${isDone ? 'off' : 'on'}.png`;

function likeOf(leader: JjcSelfInfo | undefined): Like | undefined {
  if (!leader) return undefined;
  const { roleBase, beMobaiCnt: count, isMobai, isRed } = leader;
  const send = () => MsgSender.CG_JJC_BOARD_MOBAI(roleBase.uuid);
  return { count, isDone: isMobai === 1, hasRed: isRed === 1, send, answer: 'GC_JJC_QUERY' };
}

register({ JjcPanel });
