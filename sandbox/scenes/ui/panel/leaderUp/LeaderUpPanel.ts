/*
 * Lays out the level-up page: a title, the level in very large digits and two cards, one for a
 * system just opened and one for the next. Both cards come from system, so their children share
 * the same names and code must look them up under boxOpen or boxNext.
 */
import { box, brush, closeHint, frame, image, label, pale, view } from '../../../frames';
import { upTo } from '../../../hints';

/**
 * Name and condition share one line, the name ending at 336 and the condition running from 350 to
 * 516; the description below spans both, also up to 516. At 910 and 1056 the two cards of 132
 * leave 14 between them.
 */
const system = (name: string, caption: string, y: number) =>
  box(
    { var: name, x: 90, y, width: 540, height: 132 },
    frame('tip', { width: 540, height: 132 }),
    label(caption, { x: 34, y: 10, fontSize: 18, color: pale.faint }),
    image('res/image/com/rolesystem/101.png', { name: 'imgIcon', x: 26, y: 36, width: 80, height: 80 }),
    upTo(
      '乾坤葫芦',
      label('', {
        name: 'txtName',
        x: 126,
        y: 34,
        width: 210,
        font: brush,
        fontSize: 30,
        color: pale.title,
        fit: true,
      }),
    ),
    upTo(
      '开服第120天',
      label('', { name: 'txtCond', x: 350, y: 40, width: 166, align: 'right', fontSize: 20, color: '#f0b861' }),
    ),
    upTo(
      '收集天地灵气，化为修行所需',
      label('', { name: 'txtDesc', x: 126, y: 80, width: 390, fontSize: 20, color: pale.text, fit: true }),
    ),
  );

/**
 * The title's pivot is half its size, so 360, 475 is its centre and scaling spreads evenly from
 * there. txtLv sets only pivotX, so its y of 620 stays the top edge.
 */
export const scene = view(
  closeHint(),
  box({ var: 'spFx', x: 360, y: 1680 }),
  box(
    { var: 'box', width: 720, height: 1680 },
    box(
      { var: 'boxTitle', x: 360, y: 475, width: 400, height: 90, pivotX: 200, pivotY: 45 },
      label('等级提升', {
        width: 400,
        align: 'center',
        font: brush,
        fontSize: 66,
        color: '#f7e3a6',
        stroke: 5,
        strokeColor: '#6a3a1c',
      }),
    ),
    upTo(
      '188',
      label('', {
        var: 'txtLv',
        x: 360,
        y: 620,
        width: 500,
        height: 220,
        pivotX: 250,
        align: 'center',
        valign: 'middle',
        fontSize: 200,
        color: '#fff3d0',
        stroke: 6,
        strokeColor: '#7a4a22',
      }),
    ),
    system('boxOpen', '新系统开启', 910),
    system('boxNext', '即将开启', 1056),
  ),
);
