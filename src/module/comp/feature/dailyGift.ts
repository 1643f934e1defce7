import type { Button, Image, Node } from '../../../engine/ui';

/** The free gift of the day, beside what is sold: it lies open once it is taken. `folder` has its two pictures. */
export function showDailyGift(gift: Button | Image, red: Node, folder: string, isReady: boolean) {
  gift.skin = `${folder}icon_meirizengli${isReady ? '' : '2'}.png`;
  red.visible = isReady;
}
