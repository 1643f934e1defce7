/*
 * Lays three equal option boxes side by side in a popup. They differ only in var and x; their
 * children share the same names, so code must look those up inside box1, box2 or box3.
 */
import { box, button, frame, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';

/**
 * Numbers start at 1, so x runs 44, 238, 432 with 10 between neighbours; the last box ends at 616,
 * which leaves 44 on the right as on the left.
 */
const option = (number: number) =>
  box(
    { var: `box${number}`, x: 44 + (number - 1) * 194, y: 110, width: 184, height: 260 },
    frame('row', { width: 184, height: 260 }),
    upTo('增益+100', label('', { name: 'txtGain', y: 24, centerX: 0, fontSize: 26, color: ink.title })),
    image('', { name: 'imgCost', x: 62, y: 70, width: 60, height: 60 }),
    upTo('10000', label('', { name: 'txtCost', y: 142, centerX: 0 })),
    button('', '助威', { name: 'btnCheer', x: 17, y: 184 }, { small: true }),
  );

export const scene = popup({ width: 660, height: 430, title: '助威' }, ...[1, 2, 3].map(option));
