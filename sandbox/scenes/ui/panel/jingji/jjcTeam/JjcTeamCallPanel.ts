/*
 * Lays out an invitation popup with a name search, a refresh button and a player list.
 */
import { finder, playerList } from '../../../../arenas';
import { button, popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { nobody } from '../../../../people';

/**
 * The list and the message for an empty result share one place.
 */
export const scene = popup(
  { width: 640, height: 930, title: '邀请队员' },
  ...finder({ x: 40, y: 100 }, 330, '请输入玩家名字'),
  button('btnFresh', '刷新', { x: 474, y: 98, width: 126 }, { small: true, color: 'green' }),
  ...inOnePlace(playerList('list', { y: 172, height: 718 }), nobody('暂无可邀请的玩家', { y: 370 })),
);
