import { element } from '../../../../../../src/engine/scene/builder';
import { image, part } from '../../../../frames';

/** The line-up's six places: three in front, three behind. */
const places = [0, 1, 2, 3, 4, 5].map((place) =>
  image('ui/com/assistan/linggen/image_weishegnxiao.png', {
    x: 34 * Math.floor(place / 3),
    y: 34 * (place % 3),
    width: 30,
    height: 30,
  }),
);

export const scene = part(64, 98, element('Box', { var: 'spDi', width: 64, height: 98 }, ...places));
