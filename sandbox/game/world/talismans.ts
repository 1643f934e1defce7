import type { Given } from '../../../protocol/codec';
import type { ItemData, YufuCampInfo, YufuLianzhiInfo, YufuQianghuaInfo } from '../../../src/net/wire/records';
import { GOLD, type Item, soulItem } from './items';
import { perWorld } from './perWorld';
import { CINNABAR, ESSENCE } from './supplies';
import type { World } from './World';

type Line = { color: number; key: number; value: number };
type Yufu = Omit<NonNullable<Given<ItemData>['yufu']>, 'xilianAttrs'> & {
  camp: number;
  xilianAttrs: Line[];
  star: number;
};
export type Talisman = Omit<Item, 'yufu'> & { index: number; color: number; yufu: Yufu };

/** All that the player does with talismans. */
interface Chest {
  bag: Talisman[];

  // By camp, from 0 on

  worn: (Talisman | null)[];
  strengths: { lv: number; exp: number }[];

  made: number;
  /** How many more can be made today. */
  left: number;
  /** The stage that the player looks at. */
  stage: number;
  /** The qualities that were ticked when something was taken apart. */
  ticked: number;
}

const TOP = { level: 12, exp: 100, stage: 9, open: 5 };
export const camps = [1, 4, 5];
const campNames = ['众生', '仙家', '妖族'];
const kinds = ['镇岳符', '凌霄符', '噬月符'];
const grades = ['', '', '', '良品', '卓品', '极品', '绝品', '圣品'];
const values: Record<number, number> = { 101: 360, 102: 44, 103: 22, 104: 20, 109: 160, 110: 210, 203: 90, 204: 80 };
const keys = Object.keys(values).map(Number);

export const chestOf = perWorld((): Chest => {
  const chest: Chest = { bag: [], worn: [], strengths: [], made: 0, left: 30, stage: 3, ticked: 3 };
  for (let number = 0; number < 42; number++) chest.bag.push(makeTalisman(chest, number % 3, 1 + (number % 5)));
  const spare = chest.bag.splice(6, 2);
  chest.worn = [spare[0], spare[1], null];
  chest.strengths = [
    { lv: 3, exp: 60 },
    { lv: 1, exp: TOP.exp },
    { lv: 0, exp: 0 },
  ];
  return chest;
});

/** Always the same for a number. */
export function makeTalisman(chest: Chest, place: number, stage: number): Talisman {
  const index = ++chest.made;
  const color = 3 + (((index * 7) % 11) % 5);
  const roll = (number: number): Line => {
    const luck = (index * 13 + number * 29) % 100;
    const key = keys[(index + 3 * number) % keys.length];
    const quality = 2 + Math.floor(luck / 18);
    return { color: quality, key, value: Math.round((values[key] * (50 + luck)) / 60) };
  };
  const attrs = [101, 102].map((key) => ({ key, value: values[key] * stage + 9 * color + (index % 7) }));
  const yufu = {
    camp: camps[place],
    attrs,
    xilianAttrs: Array.from({ length: color - 3 }, (_, number) => roll(number)),
    fenjieGet: `玉符精华x${worthOf(color)}`,
    ...{ needLv: 10 * stage, star: stage, qianghuaLv: 0, qianghuaAttrs: [] },
  };
  return {
    ...soulItem(8502 + 6 * place + color - 2, `${grades[color]}${kinds[place]}`, color),
    ...{ mainType: 15, subType: place + 1, desc1: `${campNames[place]}玉符`, desc2: '', index, yufu },
  } as Talisman;
}

export const worthOf = (color: number) => 2 * color * color;
const some = (world: World, id: number, cnt: number): Item => ({ ...world.item(id)!, cnt });

export const talismanPrices = {
  strength: (world: World, place: number, times: number) => [
    some(world, ESSENCE, times * (2 + chestOf(world).strengths[place].lv)),
  ],
  refining: (world: World, stage: number) => [some(world, CINNABAR, 2 * stage)],
};

export const gain = (world: World, talismans: readonly Talisman[]) =>
  some(
    world,
    ESSENCE,
    talismans.reduce((sum, { color }) => sum + worthOf(color), 0),
  );

const strengthOf = (lv: number, exp: number) =>
  [101, 102].map((key) => ({ key, value: Math.round(values[key] * (lv + exp / TOP.exp)) }));
export const talentOf = (lv: number) => [109, 203].map((key) => ({ key, value: values[key] * lv }));

export function campOf(world: World, place: number): Given<YufuCampInfo> {
  const { worn, strengths, bag } = chestOf(world);
  const talisman = worn[place];
  const { lv, exp } = strengths[place];
  const item = talisman && {
    ...talisman,
    yufu: { ...talisman.yufu, qianghuaLv: lv, qianghuaAttrs: strengthOf(lv, exp) },
  };
  const hasSpare = bag.some(({ yufu }) => yufu.camp === camps[place]);
  const camp = { camp: camps[place], campIcon: camps[place], yufuIcon: 8507 + 6 * place };
  return { ...camp, item, red: (talisman ? 2 : 0) + (hasSpare && !talisman ? 4 : 0) };
}

export const opOf = ({ lv, exp }: { lv: number; exp: number }) => (lv >= TOP.level ? 0 : exp >= TOP.exp ? 2 : 1);

export function strengthInfo(world: World, place: number): Given<YufuQianghuaInfo> {
  const strength = chestOf(world).strengths[place];
  const { lv, exp } = strength;
  const op = opOf(strength);
  const next = op === 2 ? strengthOf(lv + 1, 0) : strengthOf(lv, exp + 10);
  return {
    ...{ yufuCamp: campOf(world, place), exp, maxExp: TOP.exp, lv, op },
    ...{ nowAttrs: strengthOf(lv, exp), nextAttrs: op ? next : [], tianfu: talentOf(lv) },
    needItems: talismanPrices.strength(world, place, 1),
  };
}

type Asked = { readonly [field: string]: unknown };
const placeOf = (camp: unknown) => Math.max(0, camps.indexOf(Number(camp)));

/** What the screens of talismans show now, by the answer that tells it. */
export const talismanDetails = {
  GC_YUFU_QIANGHUA_QUERY: (world: World) => ({
    info: {
      list: camps.map((_, place) => strengthInfo(world, place)),
      showItem: [some(world, ESSENCE, 1), some(world, GOLD, 1)],
    },
  }),
  GC_YUFU_BAG_LIST: (world: World) => ({ items: chestOf(world).bag }),
  GC_YUFU_TIANFU_LIST(world: World, { camp }: Asked) {
    const place = placeOf(camp);
    const list = Array.from({ length: TOP.level }, (_, index) => ({ lv: index + 1, attrs: talentOf(index + 1) }));
    const { camp: id, campIcon, yufuIcon } = campOf(world, place);
    return { info: { camp: id, campIcon, yufuIcon, name: kinds[place], lv: chestOf(world).strengths[place].lv, list } };
  },
  GC_YUFU_FENJIE_CHOOSE: (world: World) => ({ bit: chestOf(world).ticked }),
  GC_YUFU_FENJIE_QUERY(world: World, { camp, colors, boxBits }: Asked) {
    const chest = chestOf(world);
    chest.ticked = Number(boxBits);
    const chosen = chest.bag.filter(
      ({ yufu, color }) => yufu.camp === camp && (colors as number[] | undefined)?.includes(color),
    );
    return { count: chosen.length, gain: `玉符精华x${gain(world, chosen).cnt}` };
  },
  GC_YUFU_LIANZHI_QUERY(world: World, { star }: Asked): { info: Given<YufuLianzhiInfo> } {
    const chest = chestOf(world);
    if (star) chest.stage = Math.min(Number(star), TOP.open);
    const subList = camps.map((camp, place) => ({
      ...{ camp, name: kinds[place], yufuIcon: 8507 + 6 * place, campIcon: camp, lv: 12 * chest.stage - 6 },
      ...{ item: talismanPrices.refining(world, chest.stage)[0], cnt: chest.left },
    }));
    const open = 2 ** (TOP.open + 1) - 2;
    const shown = { star: chest.stage, maxStar: TOP.stage, open };
    return { info: { ...shown, subList, showItem: some(world, CINNABAR, 1), cnt: chest.left } };
  },
};
