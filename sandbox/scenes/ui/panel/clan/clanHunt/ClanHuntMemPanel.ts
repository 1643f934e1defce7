import { box, frame, list, popup } from '../../../../frames';

const row = { runtime: 'module/clan/clanHunt/ClanHuntMemItem', width: 640, height: 100 };

export const scene = popup(
  { title: '成员伤害', width: 712, height: 980 },
  list({ var: 'list', x: 36, y: 100, width: 640, height: 700, spaceY: 6, repeatX: 1 }, box(row)),
  frame('row', { x: 30, y: 818, width: 652, height: 112 }),
  box({ var: 'mine', ...row, x: 36, y: 824 }),
);
