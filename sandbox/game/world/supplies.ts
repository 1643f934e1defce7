import type { Item } from './items';

type Make = (row: [id: number, name: string, color: number, cnt: number, desc: string, more?: Partial<Item>]) => Item;

/** What talismans are strengthened with, and what they are made of. */
export const [ESSENCE, CINNABAR] = [331, 332];
/** What gourds are fed with, by their kind. */
export const dews = [341, 342, 343];
/** The first of the stars that make up destinies. */
export const FIRST_STAR = 5111;
export const stars = '紫微 贪狼 破军 七杀 天府 武曲 太阳 太阴 天机 天同 廉贞 巨门'.split(' ');

/** What the collections of talismans, gourds and destinies take. */
export const makeSupplies = (make: Make) => [
  make([ESSENCE, '玉符精华', 5, 460, '强化玉符所需，分解玉符可得。']),
  make([CINNABAR, '朱砂', 4, 88, '炼制玉符时书写符文所用。']),
  make([dews[0], '青木灵露', 5, 380, '滋养木属葫芦的灵露。']),
  make([dews[1], '离火灵露', 5, 260, '滋养火属葫芦的灵露。']),
  make([dews[2], '玄金灵露', 6, 140, '滋养金属葫芦的灵露。']),
  ...stars.map((name, index) =>
    make([
      ...([FIRST_STAR + index, `${name}星`, 4 + (index % 4), (index * 7) % 12] as const),
      ...(['可激活天命中的命格组合。', { subType: 12 }] as const),
    ]),
  ),
];
