import type { SceneEntry } from '../../src/engine/scene/format';
import { image, popup } from './frames';

// What the player meets on the maps that he explores.

interface Window {
  width: number;
  height: number;
  /** The picture of the title; code may change it. */
  title: string;
  titleName?: string;
}

/** A dialog whose title is a picture with words. */
export const encounter = ({ title, titleName, ...size }: Window, ...content: SceneEntry[]) =>
  popup(
    size,
    image(title, { centerX: 0, y: 30, scaleX: 0.7, scaleY: 0.7, ...(titleName && { var: titleName }) }),
    ...content,
  );
