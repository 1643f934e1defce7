import { all, controlsIn, panel, register, rows } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';
import { CAMPS } from './zones';

/** The heroes of each camp, the strongest first, and how strong they are together. */
export function columnsOf(heroes: readonly HeroSimple[]) {
  return CAMPS.map((camp) => {
    const own = heroes.filter((hero) => hero.camp === camp).sort((one, other) => other.zhandouli - one.zhandouli);
    return { heroes: own, power: own.reduce((sum, { zhandouli }) => sum + zhandouli, 0) };
  });
}

const cellControls = { head: HeroHead, txtName: Label };

/** The strongest camp decides in which zone the player fights. */
export class SanjieHeroRankDialog extends panel({
  scene: 'ui/panel/jingji/sanjieTop/SanjieHeroRankDialog.scene',
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(rows(cellControls), 'list1', 'list2', 'list3'),
    ...all(Label, 'txtPower1', 'txtPower2', 'txtPower3'),
    ...all(Node, 'imgBest1', 'imgBest2', 'imgBest3'),
  },
}) {
  private columns = columnsOf([]);

  GC_SANJIETOP_HERO_QUERY(heroes: readonly HeroSimple[]) {
    this.columns = columnsOf(heroes);
  }

  protected override init() {
    const { list1, list2, list3 } = this.ui;
    for (const list of [list1, list2, list3]) {
      list.renderHandler = (cell, _index, hero: HeroSimple) => {
        const { head, txtName } = controlsIn(cell, cellControls);
        head.data = hero;
        set(txtName, { text: hero.name, fit: true });
      };
    }
  }

  protected override draw() {
    const { ui, columns } = this;
    const powers = columns.map(({ power }) => power);
    const best = powers.indexOf(Math.max(...powers));
    const lists = [ui.list1, ui.list2, ui.list3];
    const texts = [ui.txtPower1, ui.txtPower2, ui.txtPower3];
    const frames = [ui.imgBest1, ui.imgBest2, ui.imgBest3];
    for (const [index, { heroes, power }] of columns.entries()) {
      lists[index].array = heroes;
      texts[index].text = txtNum(power);
      frames[index].visible = power > 0 && index === best;
    }
  }
}

register({ SanjieHeroRankDialog });
