import type { Item } from './items';

type Make = (row: [id: number, name: string, color: number, cnt: number, desc: string, more: Partial<Item>]) => Item;

/** What a spirit wears in its four places, by the sub type of the seals. */
const kinds = ['天枢', '瑶光', '玉衡', '开阳'];
const grades = ['凡', '良', '卓', '极', '绝', '圣'];

const idOf = (subType: number, grade: number) => 25_000 + 100 * subType + grade;

/** Every seal there is; of the highest the player has none yet. */
export const makeSeals = (make: Make) =>
  kinds.flatMap((kind, place) =>
    grades.map((grade, step) => {
      const attrs = [101 + place, 107 + ((place + step) % 3)].map((key) => ({ key, value: 160 * (step + 1) ** 2 }));
      const shouhun = { attrs, zhandouli: 1_800 * (step + 1) ** 2 };
      const more = { mainType: 12, subType: place + 1, icon: 2511 + place, shouhun };
      const count = Math.max(0, 11 - 3 * step - place);
      return make([idOf(place + 1, step + 1), `${grade}品${kind}印`, step + 2, count, '佩戴后提升灵侍之力。', more]);
    }),
  );

/** So many seals make the next better one of their kind. */
export const SEALS_EACH = 3;

/** The seals of a kind, the plainest first. */
export const sealIDs = (subType: number) => grades.map((_, step) => idOf(subType, step + 1));
