import { attach } from '../../../../core/Attach';
import { getBitBool } from '../../../../core/bits';
import { all, getLang, hold, once, panel, panels, register } from '../../../../core/screen';
import { BillboardType } from '../../../../core/tables/BillboardType';
import { CombatType } from '../../../../core/tables/CombatType';
import { HelpType } from '../../../../core/tables/HelpType';
import { PanelId } from '../../../../core/tables/PanelId';
import { ShopId } from '../../../../core/tables/ShopId';
import { BR, font, greenColor, toPercent } from '../../../../core/text';
import { RoleData } from '../../../../data/RoleData';
import { set } from '../../../../engine/set';
import { Button, CheckBox, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { ReadyHero, RoleBase } from '../../../../net/wire/records';
import { showSkip } from '../../../comp/contest/showSkip';
import { PanelLinks } from '../../../comp/PanelLinks';
import { FigureView } from '../../../comp/role/FigureView';
import { RoleHead } from '../../../comp/role/RoleHead';
import { DragonPkField } from './DragonPkField';

const [GOING, WON, LOST] = [0, 2, 3];
const GUIDE = 4005;
const YES_NO = 2;
const BOX_RED = 0;
const SAVES_ONLY = 1;
const ANSWER = 'GC_HEROWAR_WINS_QUERY';

/** What the start button promises, and what the guide says. */
const looks = {
  match: { skin: 'lszl_btn_kuaisupipei', talk: '' },
  pick: { skin: 'lszl_btn_dazaozhenrong', talk: '英雄您还没有选择你的伙伴哦，请点击打造阵容。' },
  won: { skin: 'lszl_btn_chongxintiaozhan', talk: '英雄您太强了,获得了最终的胜利!!!' },
  /** What the server alone knows. */
  other: { skin: 'lszl_btn_kuaisupipei', talk: '' },
  lost: { skin: 'lszl_btn_chongxintiaozhan', talk: '英雄您挑战失败了，别气馁哦，再接再厉！' },
};

/** A contest with a team of lent heroes, which ends with the third defeat. */
export class DragonPkPanel extends panel({
  scene: 'ui/panel/yunying/huodong/dragonpk/DragonPkPanel.scene',
  res: ['ui/cn/dragonpk.atlas'],
  full: true,
  loading: true,
  controls: {
    ...all(Label, 'txtName', 'txtTotal', 'txtWins', 'txtRate', 'txtTalk'),
    ...all(Button, 'btnStart', 'btnTeam', 'btnBox', 'btnRecord', 'btnBoard', 'btnShop', 'btnRules', 'btnBack'),
    ...all(Image, 'imgLoss1', 'imgLoss2', 'imgLoss3'),
    ...all(Node, 'boxTalk', 'boxLosses', 'imgStartBg', 'redBox'),
    head: RoleHead,
    guide: FigureView,
    field: DragonPkField,
    ckbSkip: CheckBox,
  },
}) {
  private winCnt = 0;
  private losCnt = 0;
  private state = GOING;
  private reviveCost = 0;
  private reviveCntLeft = 0;
  private isQuick = false;
  private quickTip = '';
  private ownName = '';
  private heros: readonly ReadyHero[] = [];
  /** From a fight, or from wherever else the player has been. */
  private isBack = false;
  private reds = 0;

  GC_HEROWAR_WINS_QUERY(
    role: RoleBase,
    winCnt: number,
    losCnt: number,
    state: number,
    reviveCost: number,
    reviveCntLeft: number,
    isQuick: number,
    quickTip: string,
  ) {
    this.ownName = role.name;
    this.winCnt = winCnt;
    this.losCnt = losCnt;
    this.state = state;
    this.reviveCost = reviveCost;
    this.reviveCntLeft = reviveCntLeft;
    this.isQuick = isQuick === 1;
    this.quickTip = quickTip;
    this.isBack = this.isOpen;
  }

  GC_HEROWAR_BUZHEN(heros: readonly ReadyHero[]) {
    this.heros = [...heros].sort((one, other) => one.y - other.y);
  }

  GC_HEROWAR_REDS(reds: number) {
    this.reds = reds;
  }

  GC_HEROWAR_SET_QUICK(isQuick: number) {
    this.isQuick = isQuick === 1;
  }

  /** After each fight the server tells how it stands. */
  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2213, '');
  }

  protected override init() {
    const { ui } = this;
    ui.guide.show({ body: GUIDE });
    PanelLinks.bind(ui, {
      btnTeam: () => panels.CombatReady.show(CombatType.COMBAT_TYPE32, '', SAVES_ONLY),
      btnBox: () => panels.DragonPkRewardPanel.show(this.winCnt),
      btnRecord: () => panels.DragonPkRecordPanel.show(),
      btnBoard: PanelLinks.toBoard(BillboardType.TYPE_HEROWAR),
      btnShop: PanelLinks.toShop(ShopId.TYPE_DRAGON),
      btnRules: PanelLinks.toRules(HelpType.HELP_TYPE133),
      btnBack: () => this.close(),
    });
    once(ui.btnStart, () => this.start(), ANSWER);
  }

  protected override draw() {
    const { ui, heros, winCnt, losCnt, state, isQuick, quickTip } = this;
    const total = winCnt + losCnt;
    const hasTeam = heros.length > 0;
    ui.head.data = RoleData.data ?? null;
    set(ui.txtName, { raw: true, fit: true, text: this.ownName });
    ui.txtTotal.text = total;
    ui.txtWins.text = winCnt;
    ui.txtRate.text = total ? toPercent(winCnt / total) : '';
    ui.boxLosses.visible = hasTeam;
    [ui.imgLoss1, ui.imgLoss2, ui.imgLoss3].forEach((mark, index) => {
      mark.skin = `ui/com/combatEnd/lszl_icon_zhanba${index < losCnt ? 'i' : '3'}.png`;
    });
    ui.redBox.visible = getBitBool(this.reds, BOX_RED);
    ui.field.show(state === GOING ? heros : [], this.isBack);
    this.isBack = false;
    this.drawStart();
    showSkip(ui.ckbSkip, {
      isOn: isQuick,
      refusal: quickTip,
      send: (isOn) => MsgSender.CG_HEROWAR_SET_QUICK(Number(isOn)),
      answer: 'GC_HEROWAR_SET_QUICK',
    });
  }

  private drawStart() {
    const { ui, look, state, reviveCntLeft } = this;
    ui.btnStart.skin = `ui/cn/dragonpk/${looks[look].skin}.png`;
    attach(ui.btnStart, 'fx', look === 'match' && { effect: '$longshepipei' });
    ui.txtTalk.text = looks[look].talk;
    ui.boxTalk.visible = looks[look].talk !== '';
    ui.imgStartBg.visible = look === 'pick' || (state === LOST && !reviveCntLeft);
  }

  private get look(): keyof typeof looks {
    if (this.state === WON) return 'won';
    if (this.state === LOST) return 'lost';
    if (this.state !== GOING) return 'other';
    return this.heros.length ? 'match' : 'pick';
  }

  private start() {
    const { state, reviveCost, reviveCntLeft } = this;
    if (state === GOING) {
      if (this.heros.length) panels.DragonPkMatchPanel.show();
      else panels.DragonPkSelectPanel.show();
    } else if (state === WON || state === LOST) {
      if (!reviveCntLeft) return MsgSender.CG_HEROWAR_WINS_REVIVE_DO();
      const left = getLang('(剩余挑战次数：{1})', [font(reviveCntLeft, greenColor)]);
      const question = getLang('是否消耗{1}仙玉重新挑战？', [reviveCost]) + BR + left;
      const agree = () => {
        MsgSender.CG_HEROWAR_WINS_REVIVE_DO();
        hold(this.ui.btnStart, ANSWER);
      };
      panels.Alert.open(YES_NO, question, agree, null, false, 0, 'center');
    }
  }
}

register({ DragonPkPanel });
