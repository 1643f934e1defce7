/*
 * Lays out one ranked team as a row, used for the list as well as for the own team.
 */
import { box, image, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * It brings its own background picture, whose 24 wide borders keep their shape when stretched. The
 * name ends at 562, just before the right-aligned score at 566.
 */
export const scene = part(
  680,
  112,
  image('ui/com/billboard/qy_frame_4.png', { var: 'imgBg', width: 680, height: 112, sizeGrid: '24,24,24,24' }),
  box({ var: 'rank', runtime: 'module/comp/rank/RankNum', x: 18, y: 20, width: 70, height: 71 }),
  box({ var: 'heads', runtime: 'module/jingji/jjcTeam/TeamHeads', x: 104, y: 16, width: 246, height: 78 }),
  label('', { var: 'txtName', fit: true, x: 362, y: 24, width: 200, height: 30, fontSize: 24, color: ink.title }),
  upTo(
    '队伍战力：88888888',
    label('', { var: 'txtPower', fit: true, x: 362, y: 62, width: 200, height: 26, fontSize: 20 }),
  ),
  upTo(
    '12860',
    label('', { var: 'txtScore', x: 566, y: 40, width: 96, align: 'right', fontSize: 28, color: ink.title }),
  ),
);
