/*
 * Describes one fight in a war report: two fighters side by side, buttons to replay and unfold,
 * and a box with both teams.
 */
import { box, frame, image, label, pale, part, tappable } from '../../../frames';
import { headRow } from '../../../heroes';
import { upTo } from '../../../hints';
import { roleHead, signButton } from '../../../people';

/**
 * Two halves of 286 with a gap of 6 end at 578, which leaves room for the buttons at 588.
 */
const SIDE = 286;

/** One of the two, on his half of the row. */
const fighter = (name: string, x: number) =>
  box(
    { var: name, x, width: SIDE, height: 123 },
    image('', { name: 'imgGround', x: SIDE / 2, width: SIDE, height: 123, anchorX: 0.5 }),
    roleHead('head', 84, { name: 'head', x: 12, y: 20 }),
    image('', { name: 'imgPlate', x: 100, y: 20, width: 176, height: 36 }),
    upTo(
      '诸葛流云九',
      label('', { name: 'txtName', fit: true, x: 108, y: 25, width: 160, height: 28, color: pale.title }),
    ),
    label('战力:', { x: 108, y: 68, fontSize: 20, color: pale.text }),
    upTo(
      '38600000',
      label('', { name: 'txtPower', x: 158, y: 68, width: 72, fit: true, fontSize: 20, color: pale.text }),
    ),
    image('', { name: 'imgStamp', x: 230, y: 60, width: 52, height: 40 }),
  );

/**
 * Shared so that the heads of both teams keep one size.
 */
const heroes = { y: 10, scaleX: 0.36, scaleY: 0.36 };

/**
 * btnPlay and imgFight occupy the same square, so only one should show. boxHeroes reaches from 130
 * to 221, beyond the part's height of 140, so a list has to make room when it is unfolded. btnOpen
 * is anchored in its middle and can be turned without shifting.
 */
export const scene = part(
  640,
  140,
  frame('row', { width: 640, height: 123 }),
  fighter('boxLeft', 0),
  fighter('boxRight', 292),
  signButton('btnPlay', 'ui/com/common/c_btn_huifang.png', 44, { x: 588, y: 12 }),
  image('ui/com/terr/icon_zhandou.png', { var: 'imgFight', x: 588, y: 12, width: 44, height: 44 }),
  tappable({
    ...{ var: 'btnOpen', skin: 'ui/com/common/c_btn_xiala.png', x: 610, y: 88, width: 40, height: 40 },
    ...{ anchorX: 0.5, anchorY: 0.5 },
  }),
  box(
    { var: 'boxHeroes', y: 130, width: 640, height: 91 },
    frame('quietRow', { width: 640, height: 91 }),
    headRow('teamLeft', 6, { x: 16, ...heroes, y: 20 }),
    headRow('teamRight', 6, { x: 344, ...heroes, y: 20 }),
  ),
);
