import type { Image } from '../../../engine/ui';
import type { BaoyuInfo } from '../../../net/wire/records';

const FOLDER = 'ui/com/assistan/gourd/';

export const gourdAtlases = ['ui/cn/assistan/gourd.atlas', 'ui/com/assistan/gourd.atlas'];

export const urlGourd = (part: string, number: number, kind = 'png') => `${FOLDER}${part}${number}.${kind}`;

/** Shows a gourd round a point: its pictures are of different sizes. */
export function showGourd(image: Image, { icon, offsetX, offsetY }: BaoyuInfo, x: number, y: number) {
  image.skin = urlGourd('gourd_icon', icon);
  image.setPos(x - offsetX * image.scaleX, y - offsetY * image.scaleY);
}
