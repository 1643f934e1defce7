/*
 * Draws one row of the hero ranking: place, player head, name, power and up to six hero heads.
 */
import { box, image, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * Scaled by 0.54, a head of 130 by 140 takes about 70 by 76, so a step of 74 leaves a small gap.
 * Six heads end near 440, inside the 444 of boxHeroes.
 */
const hero = (index: number) =>
  box({
    ...{ runtime: 'module/billboard/hothero/HotHeroRankHead', width: 130, height: 140 },
    ...{ x: index * 74, scaleX: 0.54, scaleY: 0.54 },
  });

/**
 * The player head shrinks from 160 to about 83 and ends near x 171, before the name at 182.
 */
export const scene = part(
  638,
  150,
  image('ui/com/billboard/hothero/Ttjzrr_frame_pailie4.png', {
    var: 'imgBg',
    width: 638,
    height: 150,
    sizeGrid: '24,24,24,24',
  }),
  box({ var: 'rank', runtime: 'module/comp/rank/RankNum', x: 14, y: 40, width: 70, height: 71 }),
  box({
    var: 'head',
    runtime: 'module/comp/role/RoleHead',
    x: 88,
    y: 30,
    width: 160,
    height: 160,
    scaleX: 0.52,
    scaleY: 0.52,
  }),
  label('', { var: 'txtName', x: 182, y: 16, width: 250, fontSize: 24, color: ink.text }),
  upTo(
    '386.5万',
    label('', {
      var: 'txtPower',
      x: 470,
      y: 14,
      width: 150,
      align: 'right',
      fontSize: 26,
      color: ink.title,
    }),
  ),
  box({ var: 'boxHeroes', x: 182, y: 58, width: 444, height: 78 }, ...[0, 1, 2, 3, 4, 5].map(hero)),
);
