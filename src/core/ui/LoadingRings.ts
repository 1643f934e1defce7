import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';

const SKINS = ['ui/com/common/cm_loading_quan1.png', 'ui/com/common/cm_loading_quan2.png'];
/** In degrees a step. */
const TURNS = [3, 1.5];

/** Something is on its way. */
export class LoadingRings extends Node {
  private readonly rings = SKINS.map((skin) => this.addChild(new Image(skin)).setAnchor(0.5));

  turn() {
    for (const [index, ring] of this.rings.entries()) ring.rotation += TURNS[index];
  }
}
