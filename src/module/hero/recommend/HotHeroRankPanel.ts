import { panel, panels, register, rows } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import type { HeroSimple, HotHeroInfo } from '../../../net/wire/records';
import { HotHeroHead } from '../../billboard/hothero/HotHeroHead';
import { HotHeroRankItem } from '../../billboard/hothero/HotHeroRankItem';

/** The heroes whom most players trust, and the best players with theirs. */
export class HotHeroRankPanel extends panel(
  {
    scene: 'ui/panel/hero/recommend/HotHeroRankPanel.scene',
    res: ['ui/com/billboard/hothero.atlas', 'ui/com/billboard.atlas', 'ui/cn/billboard.atlas'],
    controls: { hero1: HotHeroHead, hero2: HotHeroHead, hero3: HotHeroHead, list: rows(HotHeroRankItem) },
  },
  SubPanel,
) {
  private heroes: readonly HeroSimple[] = [];
  private players: readonly HotHeroInfo[] = [];

  GC_HOT_HERO_QUERY(heroes: readonly HeroSimple[], players: readonly HotHeroInfo[]) {
    this.heroes = heroes;
    this.players = players;
  }

  /** As long as its tab is selected. */
  protected override isWanted() {
    return panels.RecommendMainPanel.hosts(this);
  }

  protected override init() {
    this.ui.list.renderHandler = (row: HotHeroRankItem, index, player: HotHeroInfo) =>
      row.setData(player, index + 1, this.heroes);
  }

  protected override draw() {
    const { hero1, hero2, hero3, list } = this.ui;
    [hero1, hero2, hero3].forEach((place, index) => {
      place.setRank(index + 1);
      place.data = this.heroes[index] ?? null;
    });
    list.array = this.players;
    list.refresh();
  }
}

register({ HotHeroRankPanel });
