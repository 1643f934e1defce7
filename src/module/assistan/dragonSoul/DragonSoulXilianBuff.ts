import { Global } from '../../../core/Global';
import { all, panel, register, rows } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import type { AttrPair, LonghunXilianColorWeight, LonghunXilianHero } from '../../../net/wire/records';
import { HeroHeadList } from '../../comp/head/HeroHeadList';
import { AttrSteps } from '../AttrSteps';
import { SoulDialog } from './SoulPage';

const MOST_ATTRS = 4;

/** Those that the player has come first, then those who have gone furthest. */
const byGrowth = (a: LonghunXilianHero, b: LonghunXilianHero) =>
  Number(b.isGet === 1) - Number(a.isGet === 1) || b.hero.faXiangLv - a.hero.faXiangLv || a.hero.id - b.hero.id;

/** What the level of rerolling brings, and what the next one will. */
export class DragonSoulXilianBuff extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulXilianBuff.scene',
    name: 'dragonSoulXilianBuff',
    controls: {
      ...all(Label, 'txtLv', 'txtLv2', 'txtNextLv', 'txtBonus'),
      ...all(rows(Label), 'listNow', 'listNext'),
      ...all(Node, 'boxNext', 'imgArrow'),
      attrs: AttrSteps,
      heroes: HeroHeadList,
    },
  },
  SoulDialog,
) {
  private lv = 0;
  private maxLv = 0;
  private heroes: readonly LonghunXilianHero[] = [];
  private weights: readonly LonghunXilianColorWeight[] = [];
  private nextWeights: readonly LonghunXilianColorWeight[] = [];
  private bonus = 0;
  private attrs: readonly AttrPair[] = [];
  private nextAttrs: readonly AttrPair[] = [];

  GC_LONGHUN_XILIAN_ADD(
    lv: number,
    maxLv: number,
    heroes: readonly LonghunXilianHero[],
    weights: readonly LonghunXilianColorWeight[],
    nextWeights: readonly LonghunXilianColorWeight[],
    bonus: number,
    attrs: readonly AttrPair[],
    nextAttrs: readonly AttrPair[],
  ) {
    this.lv = lv;
    this.maxLv = maxLv;
    this.weights = weights;
    this.nextWeights = nextWeights;
    this.bonus = bonus;
    this.attrs = attrs;
    this.nextAttrs = nextAttrs;
    this.heroes = [...heroes].sort(byGrowth);
  }

  protected override init() {
    const { listNow, listNext, heroes } = this.ui;
    for (const list of [listNow, listNext]) {
      list.renderHandler = (cell, _index, { color, weight }: LonghunXilianColorWeight) =>
        set(cell as Label, { text: `${weight / 100}%`, color: Global.color[color] ?? '' });
    }
    heroes.marksOf = (_hero, index) => ({ gray: this.heroes[index]?.isGet !== 1 });
  }

  protected override draw() {
    const { lv, weights, nextWeights, ui } = this;
    const isMax = lv >= this.maxLv;
    ui.txtLv.text = lv;
    ui.txtLv2.text = lv;
    ui.txtNextLv.text = lv + 1;
    ui.txtBonus.text = this.bonus;
    ui.boxNext.visible = !isMax;
    ui.imgArrow.visible = !isMax;
    ui.attrs.show(this.attrs.slice(0, MOST_ATTRS), this.nextAttrs.slice(0, MOST_ATTRS), isMax);
    ui.listNow.array = weights;
    ui.listNext.array = nextWeights;
    ui.heroes.dataSource = this.heroes.map(({ hero }) => hero);
  }
}

register({ DragonSoulXilianBuff });
