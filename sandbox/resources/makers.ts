import { packAtlas } from '../art/atlas';
import { type PictureSize, paint } from '../art/paint';
import { skeleton } from '../skeletons/skeleton';
import { sound } from '../sounds/sound';
import type { Files } from './cache';

/** What takes long to make, by kind. The workshop runs these in threads of their own. */
export const makers = {
  atlas: packAtlas,
  picture: (path: string, size: PictureSize): Files => ({ picture: paint(path, size) }),
  skeleton(id: string): Files {
    const { bin, pages } = skeleton(id);
    return { [`${id}.bin`]: bin, ...Object.fromEntries(pages.map((page) => [page.name, page.png])) };
  },
  sound: (id: string): Files => ({ sound: sound(id) }),
};
