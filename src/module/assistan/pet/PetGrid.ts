import { Global } from '../../../core/Global';
import { panels, widget } from '../../../core/screen';
import { RoleData } from '../../../data/RoleData';
import { type ItemData, PetBase } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';

/** The head of a guardian pet. */
export class PetGrid extends widget({ scene: 'ui/panel/assistan/pet/PetGrid.scene' }, HeroHead) {
  /** A tap presents the player's own pet of that kind. */
  showTip = false;

  /** The frame of a quality. */
  override setBg(color: number) {
    this.change({ frame: color });
  }

  override setStar(stars: number) {
    this.change({ stars });
  }

  /** One that is told as an item, such as a prize. */
  showItem({ color, icon }: ItemData) {
    this.data = null;
    this.change({ frame: color, icon });
  }

  protected override init() {
    super.init();
    this.on('click', () => {
      const { showTip, data: pet } = this;
      const { data: role } = RoleData;
      if (showTip && role && pet instanceof PetBase)
        panels.PetNewPanel.query(role.uuid, Global.GLOBAL_SERVER_ID, pet.id);
    });
  }
}
