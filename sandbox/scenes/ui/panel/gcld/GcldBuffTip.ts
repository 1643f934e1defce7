import { html, image, popup } from '../../../frames';

const camp = (number: number) => [
  image('', { var: `imgCamp${number}`, x: 50, y: 90 + number * 90, width: 60, height: 60 }),
  html({ var: `txt${number}`, x: 130, y: 94 + number * 90, width: 500, wordWrap: true, lineHeight: 30 }),
];

export const scene = popup(
  { width: 680, height: 500, title: '城战之力' },
  html({ var: 'txtTop', x: 50, y: 110, width: 580, align: 'center' }),
  ...camp(1),
  ...camp(2),
  ...camp(3),
);
