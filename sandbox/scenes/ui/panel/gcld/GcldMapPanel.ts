import { box, popup } from '../../../frames';

export const scene = popup(
  { width: 710, height: 988, title: '地图' },
  box({ var: 'boxMap', x: 40, y: 104, width: 630, height: 840 }),
);
