import type { Flow } from '../Player';
import { RENAMING } from '../world/items';
import { looksOf, setTitle, titlesOf } from '../world/looks';
import { playerName } from '../world/names';

const TITLE = 4;
/** Where a player bears what he has chosen, by kind. */
const places = ['', 'head', 'headFrame', 'body', '', 'chatBubble'] as const;

export const flow: Flow = {
  CG_ROLE_HEAD_QUERY(player, { curType }) {
    if (curType === TITLE) player.send('GC_CHENGHAO_QUERY', titlesOf(player.world));
    else player.send('GC_ROLE_HEAD_QUERY', looksOf(player.world, curType));
  },

  CG_ROLE_HEAD_SET(player, { headID: useID, curType: type }) {
    const { world } = player;
    const { me: role } = world;
    const place = places[type];
    if (type === TITLE) {
      const title = titlesOf(world).list.find(({ id }) => id === useID);
      if (!title?.isActive) return player.say('称号未激活');
      setTitle(world, useID);
      role.chenghaoIcon = title.icon;
    } else if (looksOf(world, type).list.some(({ headID, isTuTeng }) => headID === useID && isTuTeng)) {
      // Sent away if it is there already.
      role.tuTengBody = role.tuTengBody === useID ? 0 : useID;
    } else if (place) role[place] = useID;
    player.send('GC_ROLE_HEAD_SET', { useID, type, role });
  },

  CG_ROLE_HEAD_UNSET(player, { curType: type }) {
    setTitle(player.world, 0);
    player.world.me.chenghaoIcon = 0;
    player.send('GC_ROLE_HEAD_UNSET', { type });
  },

  CG_ROLE_RANDOM_NAME: (player) =>
    player.send('GC_ROLE_RANDOM_NAME', { name: playerName(Math.floor(Math.random() * 44)) }),

  CG_ROLE_CHANGE_NAME_QUERY: (player) =>
    player.send('GC_ROLE_CHANGE_NAME_QUERY', { cost: { ...player.world.item(RENAMING)!, cnt: 1 } }),

  CG_ROLE_CHANGE_NAME(player, { name }) {
    const cost = { ...player.world.item(RENAMING)!, cnt: 1 };
    const isTaken = player.world.roles.some((role) => role.name === name);
    if (isTaken) return player.send('GC_ROLE_CHANGE_NAME', { result: 0, tip: '名号已被占用', name });
    if (!player.pay([cost])) return;
    player.world.me.name = name;
    player.send('GC_ROLE_CHANGE_NAME', { result: 1, tip: '改名成功', name });
    player.send('GC_ROLE_CHANGE_NAME_QUERY', { cost });
  },

  CG_ROLE_CHANGE_NAME_GUIDE(player, { name }) {
    const { me } = player.world;
    me.name = name;
    player.send('GC_ROLE_CHANGE_NAME_GUIDE', { name, body: me.body, head: me.head });
  },
};
