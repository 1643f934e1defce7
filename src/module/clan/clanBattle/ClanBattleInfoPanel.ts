import { all, controlsIn, getLang, panel, panels, register, rows, several } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { font, txtNum } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { UnionWarDeflogInfo, UnionWarDiffInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { Grids } from '../../comp/grid/Grids';
import { HeroTeam } from '../../comp/head/HeroTeam';
import { StarBar } from '../../comp/star/StarBar';
import { TabHost } from '../../comp/tabs/TabHost';
import { OVER } from './battleRules';
import { CBDefendLogItem } from './CBDefendLogItem';

/** Of the message's own count, which is not that of the war. */
const NO_FIGHT = 4;
const SLOTS = 0.7;
const [CHALLENGE, DEFENCE] = [0, 1];

const diffControls = { ...all(Label, 'txtPoints', 'txtRate'), stars: StarBar, imgChosen: Node };

/** A member of the other clan: how he can be challenged, and how he has defended himself. */
export class ClanBattleInfoPanel extends panel({
  scene: 'ui/panel/clan/clanBattle/ClanBattleInfoPanel.scene',
  res: ['ui/com/clanBattle.atlas'],
  name: 'clanBattleInfoPanel',
  mask: 0.6,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    ...all(Label, 'txtTitle', 'txtCaption', 'txtPower', 'txtCnt'),
    team: HeroTeam,
    ...all(Node, 'boxChallenge', 'boxDefence', 'boxEmpty'),
    ...all(diffControls, 'diff0', 'diff1', 'diff2'),
    txtNote: HtmlText,
    grids: Grids,
    list: rows(CBDefendLogItem),
    btnFight: Button,
  },
}) {
  private uuid = '';
  private warState = 0;
  private info: Messages['GC_UNION_WAR_INFO'] | undefined;
  private defence: Messages['GC_UNION_WAR_DEFLOG'] | undefined;
  private chosen = 0;
  private tabs!: TabHost;

  override open(uuid: string, warState: number) {
    this.uuid = uuid;
    this.warState = warState;
    super.open();
  }

  GC_UNION_WAR_INFO(...info: Messages['GC_UNION_WAR_INFO']) {
    if (info[0] !== this.uuid) return 'not yet';
    const isNew = !this.info;
    this.info = info;
    const [, , star, , , diffs] = info;
    const possible = diffs.filter((diff) => diff.star <= star);
    if (isNew || !possible.includes(diffs[this.chosen]))
      this.chosen = diffs.indexOf(possible.at(-1) ?? diffs[diffs.length - 1]);
  }

  GC_UNION_WAR_DEFLOG(...defence: Messages['GC_UNION_WAR_DEFLOG']) {
    this.defence = defence;
  }

  protected override init() {
    const { ui } = this;
    const asks = [() => MsgSender.CG_UNION_WAR_INFO(this.uuid), () => MsgSender.CG_UNION_WAR_DEFLOG(this.uuid)];
    const onSelect = (_row: object, index: number) => {
      this.info = undefined;
      this.defence = undefined;
      asks[index]();
      this.redraw();
    };
    this.tabs = new TabHost(ui.tab, { rows: [{ label: '挑战' }, { label: '防守战绩' }], look: 'strip', onSelect });
    ui.list.renderHandler = (row: CBDefendLogItem, _index, log: UnionWarDeflogInfo) => row.setData(log);
    this.boxes.forEach((box, index) => {
      const { stars } = controlsIn(box, diffControls);
      stars.setSkins('ui/com/clanBattle/icon_dianshu.png', 'ui/com/clanBattle/icon_dianshu.png');
      stars.setSpace(5);
      box.onClick = () => this.choose(index);
    });
    ui.btnFight.onClick = () => this.fight();
  }

  protected override onShow() {
    this.tabs.show(CHALLENGE);
  }

  protected override draw() {
    const { ui, tabs, info, defence } = this;
    const isChallenge = tabs.index === CHALLENGE;
    ui.boxChallenge.visible = isChallenge && info !== undefined;
    ui.boxDefence.visible = tabs.index === DEFENCE && defence !== undefined;
    ui.txtTitle.text = isChallenge ? '挑战信息' : '防守战绩';
    ui.txtCaption.text = isChallenge ? '挑战奖励' : '防守信息';
    // An answer for the other tab may still come.
    ui.team.data = (isChallenge ? info?.[4] : defence?.[1]) ?? [];
    ui.txtPower.text = txtNum((isChallenge ? info?.[3].zhandouli : defence?.[0]) ?? 0);
    if (info) this.drawChallenge(info);
    ui.list.array = defence?.[2] ?? [];
    ui.boxEmpty.visible = defence?.[2].length === 0;
  }

  private get boxes() {
    return [this.ui.diff0, this.ui.diff1, this.ui.diff2];
  }

  private drawChallenge([, , star, , , diffs, left, most, state]: Messages['GC_UNION_WAR_INFO']) {
    const { ui } = this;
    const isBare = diffs.length === 1;
    this.boxes.forEach((box, index) => {
      const diff = isBare ? undefined : diffs[index];
      box.visible = diff !== undefined;
      if (diff) this.drawDiff(box, diff, index, star);
    });
    const points = font(getLang('{1}点个人积分', [diffs[0]?.jifen ?? 0]), '#3aa067', 22);
    const note = '当前对手已无力再战，挑战不再获得对战点数，只可获得{1}和挑战奖励，建议挑战其他对手';
    ui.txtNote.html = isBare ? getLang(note, [points]) : '';
    ui.grids.data = diffs[this.chosen]?.item ?? [];
    ui.grids.owner.setScale(SLOTS);
    ui.grids.owner.x = (ui.boxChallenge.width - ui.grids.displayWidth) / 2;
    ui.txtCnt.text = `${left}/${most}`;
    set(ui.btnFight, { disabled: left === 0, visible: state !== NO_FIGHT });
  }

  private drawDiff(box: Node, diff: UnionWarDiffInfo, index: number, left: number) {
    const { txtPoints, txtRate, stars, imgChosen } = controlsIn(box, diffControls);
    txtPoints.text = getLang('个人积分：') + diff.jifen;
    txtRate.text = `${diff.rate / 100}%`;
    stars.setCount(diff.star);
    stars.setScale(0.8).setCenterX(box.width / 2);
    imgChosen.visible = index === this.chosen;
    box.gray = diff.star > left;
  }

  private choose(index: number) {
    const [, , left, , , diffs] = this.info ?? [];
    if (!diffs || diffs[index].star > left!) return;
    this.chosen = index;
    this.redraw();
  }

  private fight() {
    if (!this.info) return;
    if (this.warState === OVER) return FloatTip.add('门派争锋已结束，展示阶段不能挑战');
    if (!this.info[6]) return FloatTip.add('挑战次数已满');
    panels.CombatReady.show(CombatType.COMBAT_TYPE59, `${this.uuid}|${this.chosen + 1}`);
    this.close();
  }
}

register({ ClanBattleInfoPanel });
