import { setRed } from '../../core/display/badges';
import { follow } from '../../core/screen';
import { RoleData } from '../../data/RoleData';
import type { Image, Node } from '../../engine/ui';

/** The id of a role system, or a rule of one's own. */
type Source = number | (() => number | boolean);

/**
 * Red dots and badges, which look after themselves once they know where they come from. A panel binds them in `init`:
 *
 *     RedDots.bind(this.ui.redBag, RoleSystemId.ROLE_SYS_ID_104);
 *     RedDots.bind(this.ui.redTask, () => getBitBool(this.redFlag, 1) || getBitBool(this.redFlag, 2));
 *     RedDots.badge(this.ui.redHeroes, RoleSystemId.ROLE_SYS_ID_102);
 */
export class RedDots {
  /** Shows a dot exactly while its role system has one, or while the rule gives true or a number above 0. */
  static bind(dot: Node, source: Source) {
    const isLit = typeof source === 'number' ? () => RoleData.checkRed(source) : () => Number(source()) > 0;
    follow(dot, isLit, (lit) => {
      dot.visible = lit;
    });
  }

  /** Shows the badge of a role system that calls the player, or of the state that the rule gives. */
  static badge(image: Image, source: number | (() => number)) {
    const read = typeof source === 'number' ? () => callOf(source) : source;
    follow(image, read, (state) => {
      image.visible = state > 0;
      setRed(image, state);
    });
  }
}

const callOf = (systemID: number) => (RoleData.isRed(systemID) ? RoleData.getRedIcon(systemID) : 0);
