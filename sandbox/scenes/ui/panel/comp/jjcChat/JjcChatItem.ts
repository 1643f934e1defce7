import { element } from '../../../../../../src/engine/scene/builder';
import { talkLine } from '../../../../chat';
import { frame, part } from '../../../../frames';

export const scene = part(
  688,
  360,
  frame('row', { width: 688, height: 284 }),
  element('Box', { var: 'boxList', x: 24, y: 16, width: 640, height: 252 }),
  element('Box', { x: 16, y: 294, width: 656, height: 60 }, ...talkLine(656)),
  element(
    'Box',
    { var: 'boxEmoji', x: 42, y: -150, width: 604, height: 430, visible: false },
    frame('tip', { width: 604, height: 430 }),
    element('Box', { var: 'boxFaces', x: 27, y: 24, width: 550, height: 385 }),
  ),
);
