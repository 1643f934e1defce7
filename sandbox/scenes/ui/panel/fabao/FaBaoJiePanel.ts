import { pageTitle } from '../../../assistants';
import {
  bar,
  box,
  brush,
  button,
  frame,
  html,
  image,
  ink,
  label,
  list,
  pale,
  part,
  tappable,
  view,
} from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';

/** The way from each stage to the next: how long it is, and where it leads, in degrees. */
const ways = [
  [114, -50],
  [137, -18],
  [124, 45],
  [218, -58],
  [150, 38],
  [109, 102],
  [126, 166],
] as const;

const points = [{ x: 90, y: 330 }];
for (const [length, angle] of ways) {
  const { x, y } = points.at(-1)!;
  const turn = (angle * Math.PI) / 180;
  points.push({ x: Math.round(x + length * Math.cos(turn)), y: Math.round(y + length * Math.sin(turn)) });
}

const way = (skin: string) =>
  ways.map(([width, rotation], index) =>
    image(`ui/com/common/${skin}.png`, { ...points[index], width, height: 12, anchorY: 0.5, rotation }),
  );
const point = (skin: string, size: number) =>
  points.map((place) => image(skin, { ...place, width: size, height: size, anchorX: 0.5, anchorY: 0.5 }));

const track = { x: 20, y: 96, width: 680, height: 400 };

const quality = (color: number) =>
  box(
    { x: 150 * (color - 4), width: 130, height: 150 },
    image(`ui/com/common/cm_frame_daoju${color}.png`, { x: 10, width: 110, height: 110 }),
    image(`ui/com/fabao/icon_fabao${color}.png`, { x: 20, y: 10, width: 90, height: 90 }),
    upTo('100/100', html({ var: `txtCnt${color}`, y: 116, width: 130, align: 'center', color: pale.text })),
  );

const cost = (number: number) => [
  slot({ var: `cost${number}`, x: 129 * (number - 1) }),
  upTo(
    '100/100',
    html({
      var: `txtCost${number}`,
      x: 129 * (number - 1) - 10,
      y: 116,
      width: 124,
      align: 'center',
      color: pale.text,
    }),
  ),
];

const pair = part(
  308,
  34,
  upTo(
    '天宝炼星气血12.5%',
    label('', { name: 'txtKey', width: 206, height: 34, valign: 'middle', fontSize: 20, color: pale.text, fit: true }),
  ),
  upTo(
    '(+0.15%)',
    label('', {
      name: 'txtValue',
      x: 212,
      width: 96,
      height: 34,
      valign: 'middle',
      fontSize: 20,
      color: '#8fc99a',
      fit: true,
    }),
  ),
);

export const scene = view(
  image('ui/com/fabao/bg_lianxing.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  ...pageTitle('天宝炼星'),
  tappable({ var: 'btnRule', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 }),
  box({ ...track, alpha: 0.35 }, ...way('cm_progressbg'), ...point('ui/com/fabao/icon_xingxing.png', 44)),
  box({ var: 'boxWays', ...track, mouseEnabled: false }, ...way('cm_progress')),
  box({ var: 'boxPoints', ...track, mouseEnabled: false }, ...point('ui/com/fabao/icon_xingxing.png', 56)),
  button('btnPreview', '预览', { x: 40, y: 116 }, { small: true, color: 'green' }),
  frame('strip', { x: 110, y: 500, width: 500, height: 52 }),
  upTo(
    '炼星阶数:7阶10级',
    label('', { var: 'txtHead', centerX: 0, y: 506, font: brush, fontSize: 30, color: pale.title }),
  ),
  box(
    { var: 'boxBar', x: 36, y: 566, width: 648, height: 30 },
    upTo(
      '7阶',
      label('', {
        var: 'txtFrom',
        width: 70,
        height: 30,
        align: 'center',
        valign: 'middle',
        font: brush,
        fontSize: 26,
        color: ink.title,
      }),
    ),
    ...bar('imgBar', { x: 80, y: 7, width: 488, height: 16 }),
    upTo(
      '8阶',
      label('', {
        var: 'txtTo',
        x: 578,
        width: 70,
        height: 30,
        align: 'center',
        valign: 'middle',
        font: brush,
        fontSize: 26,
        color: ink.title,
      }),
    ),
  ),
  frame('tip', { x: 20, y: 612, width: 680, height: 176 }),
  list({ var: 'attrs', x: 46, y: 632, width: 640, height: 136, repeatX: 2, spaceX: 16 }, pair),
  ...inOnePlace(
    box(
      { var: 'boxAction', x: 70, y: 806, width: 580, height: 250 },
      frame('tip', { x: -50, y: -14, width: 680, height: 172 }),
      ...inOnePlace(
        box({ var: 'boxLevels', width: 580, height: 150 }, ...[4, 5, 6, 7].map(quality)),
        box({ var: 'boxCosts', visible: false, width: 233, height: 150, centerX: 0 }, ...[1, 2].flatMap(cost)),
      ),
      button('btnDo', '升级', { centerX: 0, y: 170 }),
    ),
    box(
      { var: 'imgTop', visible: false, x: 70, y: 880, width: 580, height: 80 },
      label('已炼至最高阶', { centerX: 0, y: 16, font: brush, fontSize: 40, color: '#f0b861' }),
    ),
  ),
);
