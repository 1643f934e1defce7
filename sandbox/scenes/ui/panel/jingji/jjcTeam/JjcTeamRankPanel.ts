/*
 * Lays out a ranking page with three stands, a list of teams and the own team fixed below it.
 */
import { stand } from '../../../../arenas';
import { footTabs, homeButton } from '../../../../assistants';
import { box, frame, label, list, page, pale } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { nobody } from '../../../../people';

/**
 * Shared by the list rows and the own row, so both look alike.
 */
const item = 'module/jingji/jjcTeam/JjcTeamRankItem';

/**
 * The own row covers 124 to 236 from the bottom, inside the strip's 118 to 242, and the list stops
 * at 252. Raising one of them means raising the others.
 */
export const scene = page(
  { title: '决战神武', back: 'btnBack', ground: 'ui/com/jjcTeam/bg_champion.jpg' },
  label('冠军战队', { x: 24, y: 34, fontSize: 24, color: '#f0d9a0', stroke: 3 }),
  ...inOnePlace(
    stand('stand1', { x: 250, y: 108, height: 430 }),
    stand('stand2', { x: 16, y: 142, height: 430 }),
    stand('stand3', { x: 484, y: 142, height: 430 }),
  ),
  ...inOnePlace(
    list(
      { var: 'list', x: 20, width: 680, top: 546, bottom: 252, spaceY: 6 },
      box({ runtime: item, width: 680, height: 112 }),
    ),
    nobody('你行你上', { y: 640 }),
  ),
  frame('strip', { left: 0, right: 0, height: 124, bottom: 118 }),
  ...inOnePlace(
    box({ var: 'own', runtime: item, x: 20, width: 680, height: 112, bottom: 124 }),
    label('尚未组队', { var: 'txtNoTeam', centerX: 0, bottom: 166, fontSize: 26, color: pale.title }),
  ),
  footTabs(['本届排名', '上届排名']),
  homeButton,
);
