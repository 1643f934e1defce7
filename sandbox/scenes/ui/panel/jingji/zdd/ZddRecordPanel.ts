import { playerList } from '../../../../arenas';
import { popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { nobody } from '../../../../people';

export const scene = popup(
  { width: 640, height: 930, title: '挑战记录' },
  ...inOnePlace(playerList('list', { y: 100, height: 790 }), nobody('暂无记录', { y: 360 })),
);
