import { Image } from '../../../engine/ui';

/** A large picture that is loaded only when code names one: the scene's own is just there for its editor. */
export class BgImage extends Image {
  static readonly hasPlaceholder = true;
}
