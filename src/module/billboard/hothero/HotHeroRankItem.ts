import { Area, several, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { Image, Label } from '../../../engine/ui';
import type { HeroSimple, HotHeroInfo } from '../../../net/wire/records';
import { RankNum } from '../../comp/rank/RankNum';
import { RoleHead } from '../../comp/role/RoleHead';
import { HotHeroRankHead } from './HotHeroRankHead';

/** The place of a hero among the hot ones, from 1; 0 if he is none of them. */
export const heatOf = (hero: HeroSimple, hotHeroes: readonly HeroSimple[]) =>
  hotHeroes.findIndex(({ id }) => id === hero.id) + 1;

/** A ranked player with the heroes who defend him. */
export class HotHeroRankItem extends widget({
  scene: 'ui/panel/billboard/hothero/HotHeroRankItem.scene',
  controls: {
    imgBg: Image,
    rank: RankNum,
    head: RoleHead,
    txtName: Label,
    txtPower: Label,
    boxHeroes: several(1, Area, HotHeroRankHead),
  },
}) {
  private player: HotHeroInfo | undefined;
  private rank = 1;
  private hotHeroes: readonly HeroSimple[] = [];

  setData(player: HotHeroInfo, rank: number, hotHeroes: readonly HeroSimple[]) {
    this.player = player;
    this.rank = rank;
    this.hotHeroes = hotHeroes;
    this.redraw();
  }

  protected override init() {
    this.ui.txtName.raw = true;
    this.ui.txtName.fit = true;
  }

  protected override draw() {
    const { ui, player, rank, hotHeroes } = this;
    if (!player) return;
    const { roleBase, defenceList } = player;
    ui.imgBg.skin = `ui/com/billboard/hothero/Ttjzrr_frame_pailie${Math.min(rank, 4)}.png`;
    ui.rank.setRank(rank);
    ui.head.data = roleBase;
    ui.txtName.text = roleBase.name;
    ui.txtPower.text = txtNum(roleBase.zhandouli);
    ui.boxHeroes.children.forEach((place, index) => {
      const hero = defenceList[index] ?? null;
      place.setData(hero, hero ? heatOf(hero, hotHeroes) : 0);
    });
  }
}
