import type { Button } from '../../src/engine/controls/Button';
import type { Props } from '../../src/engine/scene/builder';
import { box, image, label, tappable } from './frames';

// What shows other players in a scene.

/** A player's head in his frame, so many pixels wide, for a `RoleHead`. */
export function roleHead(name: string, size: number, props: Props = {}) {
  const look = { width: 160, height: 160, scaleX: size / 160, scaleY: size / 160 };
  return box({ var: name, runtime: 'module/comp/role/RoleHead', ...look, ...props });
}

/** Lies under a head, and is seen while nobody holds the place. */
export const emptyHead = (size: number, x: number, y: number) => {
  const inner = Math.round(size * 0.76);
  const skin = 'ui/com/common/cm_frame_touxiangkuangyuan.png';
  return image(skin, { x: x + (size - inner) / 2, y: y + (size - inner) / 2, width: inner, height: inner });
};

const paperEdge = { stroke: 4, strokeColor: '#efe5cb' };

/** Shows where there is nobody. */
export function nobody(text: string, props: Props = {}, textName?: string) {
  return box(
    { var: 'boxEmpty', width: 400, height: 210, centerX: 0, ...props },
    image('client/com/common/img_kongbai.png', { centerX: 0 }),
    // On paper nobody sees the edge; on a picture the text can be read by it.
    label(text, { centerX: 0, y: 176, fontSize: 24, ...paperEdge, ...(textName && { var: textName }) }),
  );
}

/** A round sign to tap, with a text over its lower edge. */
export function signButton(name: string, skin: string, size: number, props: Props<Button> = {}) {
  const look: Props<Button> = {
    ...{ labelSize: 20, labelColors: '#fff3d6', labelStroke: 3, labelStrokeColor: '#4a2c18' },
    ...{ labelPadding: `${size - 18},-10,-10,-10` },
  };
  const place = { var: name, skin, width: size, height: size };
  return tappable({ ...place, ...(props.label && look), ...props });
}
