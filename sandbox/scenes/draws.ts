import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { pageTitle, redDot } from './assistants';
import { box, brush, button, frame, html, image, label, list, page, pale, popup, tappable, view } from './frames';

// What the pages have in common on which things are drawn, and what belongs to them.

/** A round button with its name below, 96 x 112. Its red dot has a name of its own. */
export const signButton = (name: string, text: string, skin: string, red: string, props: Props) =>
  box(
    { var: name, width: 96, height: 112, ...props },
    image(skin, { x: 6, width: 84, height: 84 }),
    frame('field', { x: -8, y: 80, width: 112, height: 32 }),
    label(text, { y: 81, width: 96, align: 'center', font: brush, fontSize: 24, color: pale.title, fit: true }),
    ...(red ? [redDot(red, { x: 70, y: -4, mouseEnabled: false })] : []),
    script('module/comp/base/ScaleButton'),
  );

const drawLook = { skin: 'ui/com/common/cm_btn_cheng1.png', sizeGrid: '20,59,20,59', width: 250, height: 78 };
const words = { font: brush, fontSize: 32, color: '#fff3d6', stroke: 2, strokeColor: '#4a2c18', y: 17 } as const;

/** "探宝 10 次": how often stands in the middle. */
const drawButton = (name: string, verb: string, props: Props) =>
  element(
    'Button',
    { var: name, ...drawLook, ...props },
    label(verb, { ...words, x: 26, width: 92, align: 'right' }),
    label('', { ...words, name: 'txtCnt', x: 120, width: 44, align: 'center' }),
    label('次', { ...words, x: 166 }),
    script('module/comp/base/ScaleButton'),
  );

interface Draw {
  title: string;
  /** What drawing is called there, in two characters. */
  verb: string;
  ground: string;
  packs: string;
  /** Where the two buttons stand. */
  draws?: readonly [first: number, second: number];
  /** What title and ground are called where code changes them. */
  names?: { title: string; ground: string };
}

/** The scene of a `DrawPage` within a host. Between y 150 and 1010 it is free, but for the right edge. */
export const drawPage = ({ title, verb, ground, packs, draws = [70, 400], names }: Draw, ...content: SceneEntry[]) =>
  view(
    image(ground, { ...(names && { var: names.ground }), width: 720, height: 1680, centerX: 0, centerY: 0 }),
    ...pageTitle(title, names?.title),
    tappable({ var: 'btnRule', skin: 'client/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 }),
    box({ var: 'numCost', runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x: 40, y: 104 }),
    signButton('btnPacks', packs, 'ui/com/drawGift/icon_libao.png', 'redPacks', { x: 604, y: 350 }),
    ...content,
    drawButton('btnDraw1', verb, { x: draws[0], bottom: 148 }),
    drawButton('btnDraw2', verb, { x: draws[1], bottom: 148 }),
    redDot('redDraw', { x: draws[1] + 228, bottom: 202, mouseEnabled: false }),
  );

/** For an `EventButton`. */
export const eventButton = (props: Props) =>
  box({ var: 'btnEvent', runtime: 'module/comp/draw/EventButton', width: 96, height: 138, ...props });

/** The scene of a `WishDialog`. Without a cell it shows item slots. */
export const wishDialog = (title: string, cell?: SceneEntry) =>
  popup(
    { width: 660, height: 760, title },
    list(
      { var: 'list', x: 62, y: 112, width: 536, height: 440, repeatX: 4, spaceX: 32, spaceY: 24 },
      cell ?? box({ runtime: 'module/comp/grid/Grid', width: 110, height: 110 }),
    ),
    html({ var: 'txtCnt', x: 40, y: 582, width: 580, fontSize: 24, align: 'center' }),
    button('btnCancel', '取消', { x: 90, y: 634 }, { color: 'green' }),
    button('btnOK', '确定', { x: 364, y: 634 }),
  );

/** The scene of a `PackShop`. What it adds lies behind the packs. */
export const packShop = (...content: SceneEntry[]) => packShopAt(370, ...content);

/** The same with packs that begin further down, for somebody who stands above them. */
export const packShopAt = (top: number, ...content: SceneEntry[]) =>
  page(
    { back: 'btnBack' },
    ...content,
    label('', {
      var: 'txtTime',
      x: 60,
      y: top - 62,
      width: 420,
      height: 40,
      valign: 'middle',
      color: pale.title,
      fit: true,
    }),
    image('ui/com/drawGift/icon_meirizengli.png', { var: 'btnDaily', x: 580, y: top - 124, width: 88, height: 88 }),
    redDot('redDaily', { x: 646, y: top - 126, mouseEnabled: false }),
    list(
      { var: 'list', x: 30, top, bottom: 124, width: 660, spaceY: 10, repeatX: 1 },
      box({ runtime: 'module/comp/draw/PackRow', width: 660, height: 196 }),
    ),
    tappable({ var: 'btnHome', skin: 'ui/com/common/cm_btn_zhuye.png', width: 84, height: 84, right: 10, bottom: 14 }),
  );
