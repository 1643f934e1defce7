import type { Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { box, frame, image } from './frames';

// What the pages of the furnace have in common.

/** The text in a bubble of 264 x 104. */
export const said = {
  x: 12,
  y: 18,
  width: 240,
  height: 60,
  fontSize: 20,
  wordWrap: true,
  align: 'center',
  valign: 'middle',
} as const;

/** Something that is said. */
export function bubble(name: string, props: Props & { width: number; height: number }, content: SceneEntry[]) {
  const { width, height } = props;
  const ground = image('ui/com/common/frame_qipao.png', { width, height, sizeGrid: '30,30,40,60' });
  return box({ var: name, ...props }, ground, ...content);
}

/** The lower part of the page, above the buttons. */
export function furnaceList(...content: SceneEntry[]) {
  return box(
    { var: 'boxList', left: 0, right: 0, top: 780, bottom: 112 },
    frame('row', { left: 0, right: 0, top: 0, bottom: 0 }),
    ...content,
  );
}
