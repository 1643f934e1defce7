import type { Image } from '../../src/engine/Image';
import type { Props } from '../../src/engine/scene/builder';
import { image } from './frames';

// What the lists of heads, frames, titles and bubbles share.

/** On what the player looks like now. */
export const wornMark = (props: Props<Image>) =>
  image('ui/com/common/cm_ico_gou.png', { var: 'imgWorn', width: 44, height: 44, ...props });

export const chosenMark = (props: Props<Image>, picture = 'cm_select') =>
  image(`ui/com/common/${picture}.png`, { var: 'imgChosen', sizeGrid: '24,24,24,24', ...props });
