/*
 * Builds the dragon soul draw page from the shared draw layout, giving it this draw's wording and
 * ground. Eight prize slots, a pass button and a counter of the draws left are laid over it.
 */
import { drawPage, signButton } from '../../../../draws';
import { box, brush, frame, label, pale } from '../../../../frames';
import { slot } from '../../../../items';

/**
 * Kept apart from the extra nodes because the shared layout takes it as its first argument.
 */
const look = {
  title: '龙腾四海',
  verb: '唤龙',
  ground: 'ui/com/assistan/dragonSoul/bg_longteng.jpg',
  packs: '唤龙礼包',
} as const;

/** Eight places along a wave. */
const places = [0, 1, 2, 3, 4, 5, 6, 7].map((index) => ({
  x: 40 + 138 * (index % 4),
  y: 310 + 280 * Math.floor(index / 4) + [0, 60, 60, 0][index % 4],
}));

/**
 * The slots are item1 to item8. Index 5, for example, becomes item6 at x 40 + 138 = 178 and y 310
 * + 280 + 60 = 650.
 */
export const scene = drawPage(
  look,
  frame('strip', { x: 90, y: 196, width: 420, height: 48 }),
  label('四海珍藏', { x: 90, y: 200, width: 420, align: 'center', font: brush, fontSize: 32, color: pale.title }),
  ...places.map((place, index) => slot({ var: `item${index + 1}`, ...place })),
  signButton('btnPass', '真龙秘令', 'ui/com/drawGift/icon_huodong.png', 'redPass', { x: 604, y: 484 }),
  box(
    { centerX: 0, bottom: 250, width: 320, height: 48 },
    frame('field', { width: 320, height: 48 }),
    label('必得龙魂还需', { x: 30, width: 150, height: 48, valign: 'middle', color: pale.faint }),
    label('', { var: 'txtLeft', x: 184, width: 50, height: 48, align: 'center', valign: 'middle', color: pale.title }),
    label('次', { x: 244, width: 40, height: 48, valign: 'middle', color: pale.faint }),
  ),
);
