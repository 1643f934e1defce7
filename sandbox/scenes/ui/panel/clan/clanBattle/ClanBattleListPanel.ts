import { box, ink, label, list, popup } from '../../../../frames';

const row = { runtime: 'module/clan/clanBattle/ClanBattleListItem', width: 600, height: 130 };

export const scene = popup(
  { title: '对阵表', width: 680, height: 960 },
  label('我的门派', { x: 46, y: 98, color: ink.title }),
  box({ var: 'mine', ...row, x: 40, y: 130 }),
  label('全部对阵', { x: 46, y: 276, color: ink.title }),
  list({ var: 'list', x: 40, y: 308, width: 600, height: 600, spaceY: 8, repeatX: 1 }, box(row)),
);
