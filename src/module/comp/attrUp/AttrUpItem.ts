import { widget } from '../../../core/screen';

/** A line of a scene that tells how an attribute changes. It is its scene alone. */
export class AttrUpItem extends widget({ scene: 'ui/panel/comp/attrUp/AttrUpItem.scene', controls: {} }) {}
