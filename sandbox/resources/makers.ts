import { packAtlas } from '../art/atlas';
import { drawn } from '../art/drawing';
import { drawingOf, type PictureSize, paint, shaped } from '../art/paint';
import { skeleton } from '../skeletons/skeleton';
import { sound } from '../sounds/sound';
import type { Files } from './cache';

/** What takes long to make, by kind. The workshop runs these in threads of their own. */
export const makers = {
  atlas: packAtlas,
  picture: (path: string, size: PictureSize): Files => ({ picture: paint(path, size) }),
  /** For a build, hence as small as can be. */
  spare(path: string, wanted: PictureSize): Files {
    const { drawing, ...size } = shaped(drawingOf(path), wanted);
    return { picture: drawn(drawing, size).toBuffer('image/webp', 80) };
  },
  skeleton(id: string): Files {
    const { bin, pages } = skeleton(id);
    return { [`${id}.bin`]: bin, ...Object.fromEntries(pages.map((page) => [page.name, page.file])) };
  },
  sound: (id: string): Files => ({ sound: sound(id) }),
};
