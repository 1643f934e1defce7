import { SAINTS, urlCamp, urlJobLarge } from '../../../core/Skins';
import { Area, all, getLang, panel } from '../../../core/screen';
import { BR, font } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { BossBuffInfo, BossSpecInfo, StarCond } from '../../../net/wire/records';
import { LineUpPanel } from '../lineUp/LineUpPanel';
import type { ReadyMode } from './readyModes';
import { SideBox } from './SideBox';

/** The most saints in a camp's tower. */
export const MOST_SAINTS = 3;
const BY_JOB = 2;

const camps: Record<number, string> = { 1: '众生', 4: '仙家', 5: '妖族' };
const peoples: Record<number, string> = { 1: '只能上阵人族英雄', 4: '只能上阵天族英雄' };
const ruleText = { width: 210, height: 100, fontSize: 20, color: '#cecdc1' };

type Wave = readonly [kind: number, id: number, bonus: string, count: number];

const inLines = (text = '') => text.replaceAll('|', BR);

/** What a preparation tells of the rules of its fight. Most of that comes before the screen opens, some later. */
export abstract class ModePanel extends panel(
  {
    controls: {
      ...all(Area, 'boxStars', 'boxCamp', 'boxCnt', 'boxRule', 'boxBonus'),
      ...all(Label, 'txtStar1', 'txtStar2', 'txtStar3', 'txtCamp', 'txtRule1', 'txtRule2', 'txtBonus1', 'txtBonus2'),
      ...all(Image, 'imgStar1', 'imgStar2', 'imgStar3', 'imgBonus'),
      ...all(HtmlText, 'htmlRule', 'htmlBonus', 'htmlWave'),
      ...all(Node, 'imgRuleFrame', 'imgRuleStrip', 'imgBonusFrame', 'imgBonusStrip'),
      ...all(Button, 'btnRule', 'btnBonus'),
    },
  },
  LineUpPanel,
) {
  /** The camp whose tower is climbed. */
  towerCamp = 0;
  kingWarHeroCnt = -1;
  kingWarHeroStar = -1;

  protected starConds: readonly StarCond[] = [];
  /** The same camp as long as it is told for this very preparation. */
  private campLimit = 0;
  private boss: { spec: BossSpecInfo | null; buff: BossBuffInfo | null } | undefined;
  private wave: Wave | undefined;
  private ruleBox!: SideBox;
  private bonusBox!: SideBox;

  protected abstract get mode(): ReadyMode;

  towerReady(conds: readonly StarCond[]) {
    this.starConds = conds;
    this.redraw();
  }

  GC_CAMPTOWER_READY_LIMIT(camp: number) {
    this.towerCamp = camp;
    this.campLimit = camp;
    this.redraw();
  }

  GC_SPRING_BOSS_FIGHT_INFO(spec: BossSpecInfo | null, buff: BossBuffInfo | null) {
    this.boss = { spec, buff };
    this.redraw();
  }

  GC_QINGSHI_READY(...wave: Wave) {
    this.wave = wave;
    this.redraw();
  }

  /** The server sees to it that the line-up is as it asks. */
  GC_KINGBATTLE_FIGHT_CONDITION(count: number, star: number) {
    this.kingWarHeroCnt = count;
    this.kingWarHeroStar = star;
  }

  protected override init() {
    super.init();
    const { ui } = this;
    this.ruleBox = new SideBox({
      box: ui.boxRule,
      frame: ui.imgRuleFrame,
      strip: ui.imgRuleStrip,
      arrow: ui.btnRule,
      titles: [ui.txtRule1, ui.txtRule2],
      html: set(ui.htmlRule, ruleText),
    });
    this.bonusBox = new SideBox({
      box: ui.boxBonus,
      frame: ui.imgBonusFrame,
      strip: ui.imgBonusStrip,
      arrow: ui.btnBonus,
      titles: [ui.txtBonus1, ui.txtBonus2],
      html: ui.htmlBonus,
    });
  }

  protected override onShow() {
    this.ruleBox.fold(false);
    this.bonusBox.fold(false);
  }

  protected override draw() {
    super.draw();
    this.drawStars();
    this.drawCamp();
    this.drawRules();
    this.drawBonus();
  }

  protected override onClose() {
    this.forgetMode();
  }

  /** What was told for one preparation doesn't hold for the next. */
  private forgetMode() {
    this.starConds = [];
    this.campLimit = 0;
    this.wave = undefined;
  }

  private drawStars() {
    const { ui, starConds } = this;
    ui.boxStars.visible = starConds.length > 0;
    [ui.txtStar1, ui.txtStar2, ui.txtStar3].forEach((label, index) => {
      const cond = starConds[index];
      const isActive = cond?.isActive === 1;
      set(label, { text: cond?.desc ?? '', color: isActive ? '#a79c86' : '#a39ca8' });
      const star = [ui.imgStar1, ui.imgStar2, ui.imgStar3][index];
      set(star, { visible: cond !== undefined, skin: `ui/com/combat/star${isActive ? 1 : 0}.png` });
    });
  }

  private drawCamp() {
    const { campLimit, ui } = this;
    ui.boxCamp.visible = this.mode.tellsCamp === true && campLimit > 0;
    ui.txtCamp.text = peoples[campLimit] ?? '只能上阵地族英雄';
  }

  private drawRules() {
    const { mode, towerCamp, boss } = this;
    const isTower = mode.isCampTower === true && towerCamp > 0;
    this.ui.htmlRule.leading = isTower ? 6 : 0;
    if (isTower) this.ruleBox.show('限制条件', towerRule(towerCamp));
    else if (mode.tellsBoss && boss) {
      this.ruleBox.show('BOSS特性', [boss.spec?.tip, boss.buff?.tip].map(inLines).join(BR));
    } else this.ruleBox.show('', '');
  }

  private drawBonus() {
    const { ui, mode, wave } = this;
    const [kind, id, bonus, count] = wave ?? [];
    const isWave = mode.hasWaves === true && wave !== undefined;
    ui.boxCnt.visible = !isWave;
    ui.htmlWave.visible = isWave;
    const crowd = font(count ?? 0, '#71C295', 20);
    set(ui.htmlWave, { color: '#D0CCC0', align: 'center', html: getLang('可上阵') + crowd + getLang('人') });
    if (wave) this.bonusBox.show('关卡加成', bonus || BR);
    else this.bonusBox.show('上阵限制', mode.limit ?? '');
    set(ui.imgBonus, { visible: wave !== undefined });
    if (id !== undefined) ui.imgBonus.skin = kind === BY_JOB ? urlJobLarge(id) : urlCamp(id);
  }
}

function towerRule(camp: number) {
  if (camp === SAINTS) return '只能上阵圣尊英雄';
  const most = font(getLang('3名'), '#508769', 20);
  return getLang('只能上阵{1}或圣尊英雄（圣尊英雄最多上阵{2}）', [camps[camp], most]);
}
