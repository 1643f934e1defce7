/*
 * Lays out the player's own match page: a phase bar, the two fighters or a notice in their place,
 * two buttons and a list of players to cheer. The fighters' box only names the module that runs
 * it. Everything else is reached by var, or by name inside the list's rows. boxCheer is pinned by
 * both top and bottom, so the list takes up the extra height of a taller page.
 */
import { element } from '../../../../../src/engine/scene/builder';
import { phaseBar } from '../../../contests';
import { button, frame, label, pale, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { roleHead } from '../../../people';

/**
 * Headers lie in boxCheer, but the cells lie in a list moved right by 10, so add that before
 * comparing: the rank cell at 222 spans 232 to 312, under a header that spans 222 to 312.
 */
const column = (text: string, x: number, width: number) =>
  label(text, { x, y: 12, width, align: 'center', fontSize: 20, color: pale.text });

/**
 * The longest text goes only to upTo, as the widest value expected; code finds the cell by name
 * within its row.
 */
const cell = (name: string, longest: string, x: number, width: number) =>
  upTo(longest, label('', { name, x, y: 30, width, align: 'center', fontSize: 22 }));

const cheered = element(
  'Box',
  { width: 640, height: 84 },
  frame('row', { width: 640, height: 84 }),
  roleHead('head', 72, { x: 10, y: 6 }),
  label('', { name: 'txtName', fit: true, x: 88, y: 28, width: 130, height: 30, fontSize: 22 }),
  cell('txtRank', '128', 222, 80),
  cell('txtLayers', '100/100', 306, 100),
  cell('txtCnt', 'x1000', 408, 80),
  button('', '助威', { name: 'btnCheer', x: 490, y: 14, width: 140 }, { small: true }),
);

/**
 * The pair and txtOut go to inOnePlace together as one array, with boxNotice as the other choice.
 * The notice covers y 330 to 460, inside the pair's 210 to 610, so showing both would draw one
 * over the other.
 */
export const scene = view(
  phaseBar({ centerX: 0, y: 96 }),
  label('本场比赛为三盘两胜制', { y: 180, centerX: 0, fontSize: 20, color: pale.faint }),
  ...inOnePlace(
    [
      element('Box', { var: 'pair', runtime: 'module/kingWarFight/FightPair', y: 210, width: 720, height: 400 }),
      upTo('【您已止步16强】', label('', { var: 'txtOut', y: 614, centerX: 0, fontSize: 24, color: '#e0725f' })),
    ],
    element(
      'Box',
      { var: 'boxNotice', y: 330, width: 720, height: 130 },
      frame('tip', { x: 60, width: 600, height: 130 }),
      upTo(
        '您未能晋级本轮比赛\n可前往参与助威和竞猜玩法，赢得珍贵道具奖励',
        label('', {
          var: 'txtNotice',
          x: 80,
          y: 30,
          width: 560,
          align: 'center',
          leading: 12,
          fontSize: 22,
          color: pale.text,
        }),
      ),
    ),
  ),
  button('btnPreview', '预览阵营', { x: 100, y: 652, width: 230 }, { color: 'green' }),
  button('btnTeam', '我的布阵', { x: 390, y: 652, width: 230 }, { color: 'green' }),
  element(
    'Box',
    { var: 'boxCheer', x: 30, top: 740, bottom: 120, width: 660 },
    frame('tip', { left: 0, right: 0, top: 0, bottom: 0 }),
    column('玩家名字', 96, 130),
    column('赛季排行', 222, 90),
    column('增益层数', 314, 90),
    button(
      'btnLog',
      '助威记录',
      { x: 490, y: 6, width: 160, height: 40, labelSize: 20 },
      { small: true, color: 'green' },
    ),
    element('List', { var: 'list', x: 10, top: 48, bottom: 14, width: 640, spaceY: 6 }, cheered),
  ),
);
