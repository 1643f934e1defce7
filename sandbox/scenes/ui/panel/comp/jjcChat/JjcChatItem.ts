import { talkLine } from '../../../../chat';
import { box, frame, part } from '../../../../frames';

export const scene = part(
  688,
  360,
  frame('row', { width: 688, height: 284 }),
  box({ var: 'boxList', x: 24, y: 16, width: 640, height: 252 }),
  box({ x: 16, y: 294, width: 656, height: 60 }, ...talkLine(656)),
  box(
    { var: 'boxEmoji', x: 42, y: -150, width: 604, height: 430, visible: false },
    frame('tip', { width: 604, height: 430 }),
    box({ var: 'boxFaces', x: 27, y: 24, width: 550, height: 385 }),
  ),
);
