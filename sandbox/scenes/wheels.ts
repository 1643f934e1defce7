import type { Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { timeLine } from './days';
import { box, brush, button, closeHint, frame, image, label, page, pale, tickBox, view } from './frames';
import { upTo } from './hints';
import { amount } from './shops';

// What the pages of wheels and other draws of events share.

/** Things in a ring around the middle of a box, the first of them on top, then clockwise. */
export function ring(count: number, radius: number, make: (x: number, y: number, index: number) => SceneEntry) {
  return Array.from({ length: count }, (_, index) => {
    const angle = (2 * Math.PI * index) / count;
    return make(Math.round(radius * Math.sin(angle)), Math.round(-radius * Math.cos(angle)), index);
  });
}

const drawLook = { runtime: 'module/comp/draw/DrawButton', width: 220, height: 110 };

/** The two buttons that draw once and ten times. */
export const drawButtons = (bottom = 130) => [
  box({ var: 'btnOne', ...drawLook, x: 118, bottom }),
  box({ var: 'btnTen', ...drawLook, x: 388, bottom }),
];

/** How many draws it takes at most until the great prize comes. */
export const goodCount = (props: Props) =>
  box(
    { var: 'boxGood', width: 300, height: 44, ...props },
    frame('strip', { width: 300, height: 44 }),
    label('必得大奖还需', { x: 44, y: 9, color: pale.text }),
    upTo(
      '188',
      label('', {
        var: 'txtGood',
        x: 184,
        y: 5,
        width: 52,
        align: 'center',
        fontSize: 26,
        color: pale.title,
      }),
    ),
    label('次', { x: 240, y: 9, color: pale.text }),
  );

/** A page of its own, on a ground that its event chooses. */
export const eventScreen = (title: string, ...content: SceneEntry[]) =>
  page(
    { back: 'btnBack' },
    image('', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
    frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
    label(title, { y: 32, centerX: 0, font: brush, fontSize: 40, color: pale.title }),
    ...content,
  );

/** The page of an arrow that runs over a ring of prizes, made of these cells. `light` shows where it has stopped. */
export const arsenal = (title: string, prizes: number, cell: string, ...light: SceneEntry[]) =>
  eventScreen(
    title,
    timeLine(),
    amount('numCost', { x: 30, y: 146 }),
    box(
      { x: 360, centerY: -60, width: 0, height: 0 },
      image('ui/com/common/cm_select_yuan_da.png', { x: -170, y: -170, width: 340, height: 340 }),
      image('ui/com/hero/image_taiji.png', { x: -70, y: -70, width: 140, height: 140 }),
      ...light,
      box(
        { var: 'prizes' },
        ...ring(prizes, 264, (x, y) => box({ runtime: cell, width: 120, height: 120, x: x - 60, y: y - 60 })),
      ),
      box(
        { var: 'arrow', runtime: 'module/comp/draw/Wheel' },
        image('client/com/common/cm_btn_jiantou_you.png', { x: -40, y: -60, width: 110, height: 80, rotation: -90 }),
      ),
    ),
    goodCount({ centerX: 0, bottom: 262 }),
    button('btnLog', '记录', { x: 22, bottom: 262 }, { small: true, color: 'green' }),
    button('btnPreview', '奖励预览', { right: 22, bottom: 262 }, { small: true, color: 'yellow' }),
    ...drawButtons(),
  );

/** An advert for a `DailyAdvert`: its picture fills it, the rest lies at its foot. */
export const advert = (picture: string, [go, noMore]: readonly [string, string], ...content: SceneEntry[]) =>
  view(
    closeHint(),
    box(
      { width: 640, height: 900, centerX: 0, centerY: 0 },
      image(picture, { var: 'imgBg', width: 640, height: 900 }),
      ...content,
      frame('strip', { x: 120, y: 716, width: 400, height: 40 }),
      upTo(
        '剩余时间：23小时59分',
        label('', { var: 'txtTime', y: 724, width: 640, align: 'center', color: pale.title }),
      ),
      button('btnGo', go, { centerX: 0, y: 770 }),
      frame('strip', { x: 150, y: 848, width: 340, height: 44 }),
      tickBox('chkNoMore', noMore, { x: 224, y: 856, labelColors: pale.title }),
    ),
  );
