import { all, getLang, once, panels, type Ui } from '../../core/screen';
import { font } from '../../core/text';
import { Button, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HechengHeroInfo, HeroSimple } from '../../net/wire/records';
import { HeroStarCostContainer } from '../hero/starUp/HeroStarCostContainer';
import type { Bench } from './Bench';
import { conditionsOf, starUpOrder } from './furnaceRules';

const AT_FURNACE = 1;
/** Where the hero lies who rises; the others are eaten. */
const RISING = 0;

export const starUpControls = {
  ...all(Node, 'boxStar', 'boxCosts'),
  ...all(Button, 'btnStar', 'btnStarAll'),
  costs: HeroStarCostContainer,
};

/** Raises a hero by a star. The player chooses what he wants to have, and who is given for it. */
export class StarUpBench implements Bench {
  readonly words = { invite: '请放入要升星的英雄', proud: '嘿嘿嘿，炼金丹成真仙呐~', none: '空空如也~' };

  private records: readonly HechengHeroInfo[] = [];
  private record: HechengHeroInfo | undefined;
  /** Who has been asked to rise, until the player chooses somebody else. */
  private risingUuid = '';

  constructor(private readonly panel: { readonly ui: Ui<typeof starUpControls> }) {}

  init() {
    const { costs, btnStar, btnStarAll } = this.panel.ui;
    costs.risingSlot = RISING;
    costs.selectPanelHeight = 900;
    costs.desc = font(getLang('100%返还英雄升级，突破消耗'), '#A04C46');
    costs.setTextColor('#B6B5AA');
    once(btnStar, () => this.rise(), 'GC_HERO_STAR_DO');
    once(btnStarAll, () => panels.StoveLianxingOnekeyPanel.show(), 'GC_HECHENG_HERO_ONEKEY_QUERY');
  }

  /** What the player has chosen stays if it can still be had; never does another hero take his place. */
  setRecords(records: readonly HechengHeroInfo[]) {
    const chosen = this.record?.hero;
    this.records = [...records].sort(starUpOrder);
    this.record = records.find(({ hero }) => hero.id === chosen?.id && hero.star === chosen.star);
    if (this.record) this.panel.ui.costs.renew({ list: conditionsOf(this.record), costItem: [] });
  }

  get hasRed() {
    return this.records.some(({ isRed }) => isRed !== 0);
  }

  get hero() {
    return this.record?.hero;
  }

  get heroes() {
    return this.records.map(({ hero }) => hero);
  }

  marksOf(hero: HeroSimple) {
    const record = this.recordOf(hero);
    return { select: record === this.record, red: record?.isRed !== 0, text: '' };
  }

  choose(hero: HeroSimple) {
    this.clear();
    this.record = this.recordOf(hero);
    if (!this.record) return;
    const { costs } = this.panel.ui;
    costs.reset();
    costs.setData({ list: conditionsOf(this.record), costItem: [] });
  }

  clear() {
    this.record = undefined;
    this.risingUuid = '';
  }

  awaits(heroUuid: string) {
    return heroUuid === this.risingUuid;
  }

  enter() {
    this.clear();
  }

  draw(isShown: boolean) {
    const { boxStar, boxCosts } = this.panel.ui;
    boxStar.visible = isShown;
    boxCosts.visible = isShown && this.record !== undefined;
  }

  private recordOf(hero: HeroSimple) {
    return this.records.find((record) => record.hero === hero);
  }

  private rise() {
    const { costs } = this.panel.ui;
    const rising = this.record && costs.heroIn(RISING);
    if (!rising) return;
    this.risingUuid = rising.heroUuid;
    // He comes first among the chosen ones, being alone in the first slot.
    const ids = costs.getSelectID().slice(1);
    MsgSender.CG_HERO_STAR_DO(rising.heroUuid, ids, costs.selectIndexs.slice(1), AT_FURNACE);
  }
}
