import { Image } from '../../../engine/Image';

/** A large picture that is loaded only when code names one: the scene's own is just there for its editor. */
export class BgImage extends Image {
  private ignoresNext = true;

  override get skin() {
    return super.skin;
  }
  override set skin(path: string) {
    if (!this.ignoresNext) super.skin = path;
    this.ignoresNext = false;
  }
}
