import { pageTitle, redDot } from '../../../../assistants';
import { button, image, view } from '../../../../frames';
import { box, rules } from '../../../../roots';

/** About the one who meditates in their middle. */
const spots = [
  [280, 0],
  [40, 150],
  [520, 150],
  [40, 470],
  [520, 470],
  [280, 620],
] as const;

const links = [
  ['btnResonance', '共鸣'],
  ['btnConvert', '回收'],
  ['btnShop', '坊市'],
  ['btnAttr', '属性总览'],
] as const;

export const scene = view(
  image('ui/com/assistan/linggen/bg_lianhua.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  ...pageTitle('灵根'),
  box(
    '',
    { width: 720, height: 850, centerX: 0, centerY: -30 },
    box('boxFx', { x: 360, y: 430 }),
    ...spots.map(([x, y], index) =>
      box(`slot${index + 1}`, { runtime: 'module/assistan/linggen/LinggenListItem', width: 160, height: 220, x, y }),
    ),
  ),
  ...links.map(([name, text], index) =>
    button(name, text, { x: 36 + 165 * index, bottom: 124, width: 150, height: 58 }, { small: true, color: 'green' }),
  ),
  redDot('redResonance', { x: 166, bottom: 162 }),
  rules,
);
