import { AlphaMask, type Container, type Mask } from 'pixi.js';

interface MaskShape {
  shape: Container;
  /** Pictures cover as much as they are opaque; Pixi itself would take them for full rectangles. */
  isPicture: boolean;
}

/** Covers all of a container but what lies under the shape. A former shape can be shown again like any other. */
export function setMask(container: Container, mask: MaskShape | null) {
  const former = container.mask as Container | null | undefined;
  const effect = mask?.isPicture ? (new AlphaMask({ mask: mask.shape }) as unknown as Mask) : mask?.shape;
  container.setMask({ channel: 'alpha' });
  container.mask = effect ?? null;
  if (former) Object.assign(former, { renderable: true, includeInBuild: true });
}
