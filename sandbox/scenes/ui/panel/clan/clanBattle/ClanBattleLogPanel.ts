import { box, popup } from '../../../../frames';

export const scene = popup(
  { title: '战报', width: 660, height: 880 },
  box({ var: 'boxLog', x: 40, y: 104, width: 580, height: 730 }),
);
