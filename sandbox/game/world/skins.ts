import type { Given } from '../../../protocol/codec';
import type { HeroSkinDetail, HeroSkinInfo } from '../../../src/net/wire/records';
import { detailOf } from './growth';
import type { Hero } from './heroes';
import { spiritsOf } from './lingshi';
import { perWorld } from './perWorld';
import type { World } from './World';

export interface Skin extends Given<HeroSkinInfo> {
  skinID: number;
  star: number;
  isActive: number;
  curCnt: number;
  maxCnt: number;
  hero: Hero | null;
}

const TOP = 5;
/** What activates a skin, and gives it stars. */
const PIECE = 502;
const needed = (star: number) => (star < TOP ? 10 * (star + 1) : 0);

/** name, nickname, body, star (-1 is yet to be won), pieces that the player has for it */
const rows: [name: string, nickName: string, body: number, star: number, pieces: number][] = [
  ['孙悟空', '踏浪斗海', 2024, 1, 30],
  ['杨戬', '金甲战神', 1024, 3, 12],
  ['哪吒', '红妆十里', 3024, TOP, 0],
  ['唐三藏', '青莲剑歌', 3031, -1, 10],
  ['黑熊精', '月下独行', 2031, 0, 4],
  ['大鹏王', '九霄凌云', 2042, -1, 3],
  ['太阴星君', '广寒清辉', 1042, -1, 0],
];

export const skinsOf = perWorld((world): Skin[] => {
  const make = ([name, nickName, body, star, curCnt]: (typeof rows)[number], index: number): Skin => ({
    ...{ skinID: 9001 + index, name, nickName, head: body, headMax: body + 100, body, bodyMax: body + 100 },
    ...{ star: Math.max(0, star), color: 6, label: index % 4, order: index + 1, isActive: star < 0 ? 0 : 1 },
    ...{ hero: null, curCnt, maxCnt: needed(Math.max(0, star)), activeItem: { ...world.item(PIECE)!, cnt: 1 } },
  });
  return rows.map(make);
});

export const findSkin = (world: World, id: unknown) =>
  skinsOf(world).find(({ skinID }) => skinID === id) ?? skinsOf(world)[0];

const gifts = [
  '攻击提升{1}%',
  '战斗开始时获得相当于气血{1}%的护盾，护盾破碎时震退身前的敌人',
  '气血提升{1}%',
  '施放绝技后为气血最少的队友恢复{1}%气血，每回合一次',
  '物防与法防提升{1}%',
  '首次倒下时以{1}%的气血复生，并使敌方全体怒气清空',
];

export const skinDetail = (skin: Skin): Given<HeroSkinDetail> => ({
  baseInfo: skin,
  skillList: gifts.map((gift, star) => ({
    ...{ id: skin.skinID * 10 + star, icon: 3001 + ((skin.skinID + star) % 12), lv: 1, need: 0, needLv: 0, type: 0 },
    desc: gift.replace('{1}', String(6 + 4 * star)),
  })),
});

export const priceOf = (world: World, { star, maxCnt }: Skin) =>
  maxCnt ? { ...world.item(PIECE)!, cnt: 2 * (star + 1) } : null;

/** Wins the skin, or gives it a star. */
export function raise(skin: Skin) {
  const isWon = skin.isActive === 0;
  skin.curCnt = Math.max(0, skin.curCnt - skin.maxCnt);
  skin.isActive = 1;
  if (!isWon) skin.star++;
  skin.maxCnt = needed(skin.star);
  return isWon;
}

type Asked = { readonly [field: string]: unknown };

const legend =
  '生于洪荒初定之时，幼时得异人指点，习得一身本领。后遇三界动荡，妖氛四起，遂别师下山，一人一骑，行遍四洲。<br/>' +
  '曾独守南天门七日，力拒群魔，甲裂而身不退；又于通天河畔救下万家灯火，分文不取。世人立祠以祀，他只留一句：<br/>' +
  '“大道在前，何须回首。”';

/** A hero as others see him on his card: with the spirits that go with him, and a skin. */
export const cardDetails = {
  GC_HERO_CHUANWEN_QUERY(world: World, { id }: Asked) {
    const { name, body } = world.heroes.find((hero) => hero.id === id) ?? world.heroes[0];
    return { heroID: Number(id ?? 3014), name, body: Number(body), story: `${name}，${legend}` };
  },
  GC_HERO_SHARE_DATA(world: World, { heroUuid }: Asked) {
    const hero = world.heroes.find((one) => one.heroUuid === heroUuid) ?? world.heroes[1];
    const worn = skinsOf(world).find((one) => one.hero === hero) ?? skinsOf(world)[1];
    const { skinID, head, headMax, color, star, label, maxCnt } = worn;
    const heroSkin = { skinID, head, headMax, color, star, label, maxCnt };
    const tuTeng = spiritsOf(world).slice(2, 2 + (hero.id % 8));
    return { info: { uuid: world.me.uuid, heroDetail: detailOf(hero), biaoQian: [], tuTeng, heroSkin } };
  },
};
