import { attach } from '../../../core/Attach';
import { setBarWidth } from '../../../core/display/bar';
import { Area, all, controlsIn, getLang, hold, once, panel, panels, register, rows } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { font } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { UnionBossHurt, UnionBossInfo } from '../../../net/wire/records';
import { Barrage } from '../../comp/feature/Barrage';
import { Grids } from '../../comp/grid/Grids';
import { PanelLinks } from '../../comp/PanelLinks';
import { FigureView } from '../../comp/role/FigureView';
import { levelsAround, mostAttempts } from './bossRules';
import { ClanBossHurtItem } from './ClanBossHurtItem';

const FIRST_STAGE = 1;
/** The figure of a level that nothing is known of. */
const BODY = 9005;
const HP_WIDTH = 423;
const FULL_HP = 10_000;
const STEP = 100;
const MARKER_X = 8;

const levelControls = { imgBg: Image, imgMark: Image, txtLv: Label };

/** The clan's trial: one beast after the other, whose health all members share. */
export class ClanBossPanel extends panel({
  scene: 'ui/panel/clan/clanBoss/ClanBossPanel.scene',
  res: ['ui/com/clanBoss.atlas', 'ui/panel/clan/clanBoss/ClanBossHurtItem.scene', 'ui/panel/comp/role/RoleHead.scene'],
  name: 'clanBossPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    ...all(Image, 'imgBg', 'imgHp'),
    ...all(Label, 'txtName', 'txtHp', 'txtCnt'),
    ...all(Node, 'boxTitle1', 'boxTitle2', 'boxMarker', 'boxAttempts', 'imgPassed', 'redFight', 'redReward'),
    boxTips: Area,
    listLv: rows(levelControls),
    figure: FigureView,
    grids: Grids,
    ...all(Button, 'btnFight', 'btnQuick', 'btnAdd', 'btnReward', 'btnRank', 'btnRule', 'btnTips', 'btnBack'),
  },
}) {
  private fields: Messages['GC_UNION_BOSS_QUERY'] | undefined;
  private levels: readonly UnionBossInfo[] = [];
  private tips!: Barrage<UnionBossHurt>;

  GC_UNION_BOSS_QUERY(...fields: Messages['GC_UNION_BOSS_QUERY']) {
    this.fields = fields;
  }

  GC_UNION_BOSS_LIST(levels: readonly UnionBossInfo[]) {
    this.levels = levels;
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1012, '');
  }

  protected override init() {
    const { ui } = this;
    const { boxMarker, btnTips } = ui;
    attach(boxMarker, 'fire', { effect: 602011, x: boxMarker.width / 2 - 15, y: boxMarker.height - 70 });
    this.tips = ui.boxTips.addChild(
      new Barrage<UnionBossHurt>({
        lanes: 4,
        every: 500,
        make: () => new ClanBossHurtItem(),
        show: (row, hurt) => (row as ClanBossHurtItem).setData(hurt),
      }),
    );
    btnTips.onClick = () => {
      this.tips.isOn = !this.tips.isOn;
      btnTips.selected = !this.tips.isOn;
    };
    ui.listLv.renderHandler = (cell, _index, { lv }: UnionBossInfo) => drawLevel(cell, lv, this.fields?.[2] ?? 0);
    once(ui.btnQuick, () => this.askQuick(), 'GC_UNION_BOSS_QUERY');
    once(ui.btnAdd, () => this.addAttempts());
    PanelLinks.bind(ui, {
      btnFight: () => panels.CombatReady.show(CombatType.COMBAT_TYPE8, ''),
      btnReward: () => MsgSender.CG_UNION_BOSS_KILL_REWARD(this.fields?.[11] ?? 1),
      btnRank: () => MsgSender.CG_UNION_BOSS_RANK_QUERY(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE740),
      btnBack: () => this.close(),
    });
  }

  protected override draw() {
    const { ui, fields, levels } = this;
    const isTold = fields !== undefined && levels.length > 0;
    for (const part of this.details) part.visible = isTold;
    if (!isTold) return;
    const [stage, , level, hpRate, myHurt, , items, most, left, , , , isRed, hurts] = fields;
    const isFirst = stage === FIRST_STAGE;
    ui.imgBg.skin = `ui/com/clanBoss/m_${isFirst ? 'mpsl' : 'xmsl'}_bg.jpg`;
    ui.boxTitle1.visible = isFirst;
    ui.boxTitle2.visible = !isFirst;
    const { shown, place } = levelsAround(levels, level);
    ui.listLv.array = shown;
    ui.boxMarker.x = ui.listLv.x + MARKER_X + place * STEP;
    const current = levels.find(({ lv }) => lv === level);
    ui.figure.setScale((current?.bodyRate ?? 100) / 100);
    ui.figure.show({ body: current?.boss.body ?? BODY, form: 'large' });
    ui.txtName.text = current?.boss.name ?? '';
    ui.grids.data = items;
    ui.grids.owner.x = (ui.boxTips.width - ui.grids.displayWidth) / 2;
    setBarWidth(ui.imgHp, Math.floor((hpRate / FULL_HP) * HP_WIDTH));
    ui.txtHp.text = `${hpRate / 100}%`;
    ui.txtCnt.text = `${left}/${most}`;
    const isAlive = hpRate > 0;
    ui.imgPassed.visible = !isAlive;
    ui.boxAttempts.visible = isAlive;
    ui.btnFight.visible = isAlive;
    set(ui.btnQuick, { visible: isAlive, disabled: left === 0, gray: myHurt === 0 });
    ui.redFight.visible = isAlive && left > 0;
    ui.redReward.visible = isRed === 1;
    this.tips.lines = hurts;
  }

  protected override onClose() {
    this.levels = [];
  }

  /** All that tells of the beast: its levels come in a message of their own. */
  private get details() {
    const { boxTitle1, boxTitle2, boxMarker, listLv, figure, txtName, imgHp, txtHp, grids } = this.ui;
    const { imgPassed, boxAttempts, btnQuick, btnFight, redFight, redReward } = this.ui;
    const about = [boxTitle1, boxTitle2, boxMarker, listLv, figure, txtName, imgHp, txtHp, grids.owner];
    return [...about, imgPassed, boxAttempts, btnQuick, btnFight, redFight, redReward];
  }

  private askQuick() {
    const hurt = this.fields?.[4] ?? 0;
    if (!hurt) return FloatTip.add('需要挑战后才可进行快速挑战');
    const question = getLang('是否使用上次的伤害进行快速挑战？<br/>上次伤害：{1}', [font(hurt, '#974c3f', 22)]);
    panels.Alert.open(2, question, () => {
      MsgSender.CG_UNION_BOSS_SAODANG();
      hold(this.ui.btnQuick, 'GC_UNION_BOSS_QUERY');
    });
  }

  private addAttempts() {
    if (!this.fields) return;
    const [, , , , , , , , , left, cost] = this.fields;
    const most = mostAttempts(BagModel.getCountByID(cost.id), cost.cnt, left);
    // The server says what is missing, and may lead there.
    if (most) panels.ClanBossBuyPanel.show(cost, most, left);
    else MsgSender.CG_UNION_BOSS_BUY(1);
  }
}

function drawLevel(cell: Node, lv: number, current: number) {
  const { imgBg, imgMark, txtLv } = controlsIn(cell, levelControls);
  const isCurrent = lv === current;
  imgBg.skin = `ui/com/clanBoss/m_frame_gkdi${isCurrent ? '' : '2'}.png`;
  set(txtLv, { text: String(lv), color: isCurrent ? '#894636' : '#88826f' });
  const mark = lv < current ? 'ui/com/clanBoss/cm_ico_gouxuan.png' : 'ui/com/common/cm_icon_suohei2.png';
  imgMark.skin = isCurrent ? '' : mark;
}

register({ ClanBossPanel });
