import type { List } from '../../../engine/ui';
import type { HeroSkinInfo } from '../../../net/wire/records';
import type { SkinCard } from './SkinCard';

const NONE = -1;

/** A row of skins, one of which can be chosen. A second tap takes the choice back. */
export class SkinChoice {
  private index = NONE;

  constructor(
    private readonly list: List,
    private readonly onChange: () => void,
  ) {
    list.renderHandler = (cell, index, skin) => {
      const card = cell as SkinCard;
      card.setBag(false);
      card.setData(skin as HeroSkinInfo);
      card.setSelect(index === this.index);
    };
    list.mouseHandler = (kind, index) => {
      if (kind === 'click') this.toggle(index);
    };
  }

  /** Offers these, with one of them chosen or none. */
  show(skins: readonly HeroSkinInfo[], isChosen: (skin: HeroSkinInfo) => boolean) {
    this.index = skins.findIndex(isChosen);
    this.list.array = skins;
    this.list.scrollTo(Math.max(0, this.index));
  }

  get skin() {
    return this.list.array[this.index] as HeroSkinInfo | undefined;
  }

  private toggle(index: number) {
    this.index = index === this.index ? NONE : index;
    this.list.refresh();
    this.onChange();
  }
}
