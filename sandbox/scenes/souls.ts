import { element, type Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import type { Label } from '../../src/engine/text/Label';
import { pageTitle } from './assistants';
import { brush, button, frame, image, ink, label, list, part, tappable, view } from './frames';
import { upTo } from './hints';

// What the screens of dragon souls share.

export const box = (name: string, props: Props, ...child: SceneEntry[]) =>
  element('Box', { ...(name && { var: name }), ...props }, ...child);

const helpButton = tappable({
  var: 'btnRule',
  skin: 'client/com/common/cm_btn_wenhao.png',
  x: 640,
  y: 30,
  width: 50,
  height: 50,
});

export const money = (name: string, x: number) =>
  box(name, { runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x, y: 96 });

/**
 * A page with the board of slots above a window. What is in the window counts from the top of a ground that is 1680 high:
 * it has room from 846 to 1340.
 */
export const soulPage = (title: string, hasMoney: boolean, ...content: SceneEntry[]) =>
  view(
    image('ui/com/assistan/dragonSoul/bg_longhun.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
    ...pageTitle(title),
    box(
      '',
      { width: 720, height: 1680, centerX: 0, centerY: 0, mouseThrough: true },
      box('board', { runtime: 'module/assistan/dragonSoul/DragonSoulItem', width: 720, height: 506, y: 312 }),
      frame('window', { x: 8, y: 816, width: 704, height: 556 }),
      ...content,
    ),
    ...(hasMoney ? [money('num1', 200), money('num2', 382)] : []),
    helpButton,
  );

export const soulCell = (name: string, props: Props) =>
  box(name, { runtime: 'module/assistan/dragonSoul/DragonSoulGrid', width: 110, height: 110, ...props });

/** The five lines of one side, each 300 x 48. */
export const soulLines = (side: 'now' | 'next', x: number, y: number, step = 51) =>
  [0, 1, 2, 3, 4].map((index) =>
    box(`${side}${index + 1}`, {
      ...{ runtime: 'module/assistan/dragonSoul/SoulLine', width: 300, height: 48, x, y: y + step * index },
    }),
  );

export const soulCost = (name: string, props: Props) =>
  box(name, { runtime: 'module/comp/item/CostTag', width: 140, height: 36, ...props });

/** Names and values, a line each. */
export const textList = (name: string, width: number, props: Props, look: Props = {}) =>
  list(
    { var: name, width, repeatX: 1, spaceY: 2, ...props },
    part(
      width,
      30,
      label('', { name: 'txtName', width: width * 0.42, height: 30, valign: 'middle', fit: true, ...look }),
      label('', {
        ...{ name: 'txtValue', x: width * 0.44, width: width * 0.56, height: 30 },
        ...{ align: 'right', valign: 'middle', fit: true, ...look },
      }),
    ),
  );

export const heading = (text: string, props: Props<Label>) =>
  label(text, { font: brush, fontSize: 28, color: ink.title, ...props });

export const small = (name: string, text: string, props: Props) =>
  button(name, text, { width: 128, height: 50, labelSize: 23, ...props }, { small: true, color: 'green' });

/** Stands in the window while the chosen slot is empty. */
export const notWorn = (y: number, name = 'txtNotWorn', text = '该龙魂未穿戴') =>
  label(text, {
    var: name,
    y,
    width: 720,
    height: 60,
    align: 'center',
    valign: 'middle',
    fontSize: 26,
    color: '#9b4e41',
  });

/** There is no further step. */
export const top = (name: string, text: string, props: Props) =>
  box(
    name,
    { width: 300, height: 74, ...props },
    frame('strip', { width: 300, height: 74 }),
    upTo(
      text,
      label(text, {
        ...{ width: 300, height: 74, align: 'center', valign: 'middle' },
        ...{ font: brush, fontSize: 38, color: '#f4e9c7' },
      }),
    ),
  );

/** Leads to the draw where a list has nothing to offer. */
export const drawLink = (props: Props) =>
  box(
    'btnDraw',
    { width: 440, height: 60, ...props },
    frame('strip', { width: 440, height: 60 }),
    label('暂无龙魂，前往龙腾四海 >', { y: 17, width: 440, align: 'center', fontSize: 25, color: '#e8d6a4' }),
  );
