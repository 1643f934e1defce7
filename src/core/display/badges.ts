import type { Image } from '../../engine/Image';
import type { PictureNode } from '../../engine/PictureNode';
import { Label } from '../../engine/text/Label';
import { Global } from '../Global';
import { heroFaxiang, petFaxiang, urlRank, urlRed } from '../Skins';

/** Shows the badge of a role system's state: the red dot, a word, or nothing. */
export function setRed(image: Image, state: number) {
  image.skin = urlRed(state);
}

/** Shows a rank as medal and number. 0 has no number; the medal is then the caller's to hide. */
export function setRank(image: Image, text: Label, rank: number) {
  if (rank > 0) image.skin = urlRank(rank);
  text.text = rank > 0 ? rank : '';
}

/** Shows a hero's faxiang level. With `turned` 1 the number on the badge is followed by "转". */
export function setFaxiangIcon(image: PictureNode, level: number, turned = 0, isSmall = true) {
  const { skin, strokeColor } = heroFaxiang(level, isSmall);
  image.skin = skin;
  const text = image.childByName('txt');
  if (!(text instanceof Label)) return;
  text.font = Global.font2;
  text.strokeColor = strokeColor;
  text.text = turned === 1 ? `${level}转` : level;
}

/** Shows the faxiang level of a pet or a totem. */
export function setPetFaxingIcon(image: Image, level: number, small = 0, kind: 'pet' | 'lingshi' = 'pet') {
  image.skin = petFaxiang(level, kind, small !== 0);
}
