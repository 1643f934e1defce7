import { button, html, popup } from '../../../frames';

export const scene = popup(
  { width: 649, height: 440, title: '提示' },
  html({ var: 'txtContent', x: 99, y: 150, width: 450, height: 120 }),
  button('btnGet', '领取', { x: 90, y: 314 }, { color: 'green' }),
  button('btnGo', '前往奇遇', { x: 353, y: 314 }),
);
