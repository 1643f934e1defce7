import { playerList } from '../../../../arenas';
import { button, popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { nobody } from '../../../../people';

export const scene = popup(
  { width: 640, height: 930, title: '护法申请' },
  ...inOnePlace(playerList('list', { y: 100, height: 700 }, 116), nobody('暂无申请', { y: 330 })),
  button('btnRefuse', '拒绝所有', { centerX: 0, y: 822 }, { color: 'red' }),
);
