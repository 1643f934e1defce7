import type { Given } from '../../../protocol/codec';
import type { PetBase, PetDetailInfo, PetTujianInfo } from '../../../src/net/wire/records';
import { GOLD, type Item, petPieces } from './items';
import type { World } from './World';

export interface Pet extends Given<PetBase> {
  id: number;
  name: string;
  color: number;
  status: number;
  lv: number;
  star: number;
  /** -1 for an ordinary one. */
  faxiangLv: number;
  linkPetID: number;
}

/** What of a pet the client is not told: up to which level it has broken through, and the steps of its page in the book. */
const steps = new WeakMap<Pet, { cap: number; book: number }>();
export const stepsOf = (pet: Pet) => steps.get(pet)!;

export const AWAKE = 2;
const [FOOD, FRUIT] = [281, 282];

export const WAKE_COST = 40;
const STEP = 20;
const TOP = { lv: 200, star: 25, stage: 15 };

const words =
  '九尾灵狐 白泽 毕方 玄武 青鸾 獬豸 乘黄 英招 陆吾 驺吾 朏朏 当康 天马 鹿蜀 旋龟 文鳐 孟极 狰 灌灌 精卫 耳鼠 帝江 夔牛 重明';

const pets = new WeakMap<World, Pet[]>();

export function petsOf(world: World) {
  if (!pets.has(world)) pets.set(world, words.split(' ').map(makePet));
  return pets.get(world)!;
}

export const findPet = (world: World, id: unknown) => petsOf(world).find((pet) => pet.id === id) ?? petsOf(world)[0];

/** The first three are divine, and the first nine awake. */
function makePet(name: string, index: number): Pet {
  const id = 7611 + index;
  const isOrdinary = index > 2;
  const grown = isOrdinary && index < 9;
  const pet = {
    ...{ id, icon: id, body: id, bodyRate: 75, order: index, name, linkPetID: 0 },
    color: isOrdinary ? 6 - (index % 4) : 7,
    lv: grown ? 62 - 7 * index : 0,
    star: grown ? (2 * index) % 9 : 0,
    status: index < 9 ? AWAKE : 0,
    faxiangLv: isOrdinary ? -1 : [4, 0, TOP.stage][index],
  };
  steps.set(pet, { cap: index % 4 ? nextCap(pet) : STEP, book: index % 2 });
  return pet;
}

const isAwake = ({ status }: Pet) => (status & AWAKE) > 0;

/** So many of an item; of a pet's fragments the bag may hold none. */
function some(world: World, id: number, cnt: number): Item {
  const { name, color } = findPet(world, id);
  return { ...(world.item(id) ?? petPieces(id, name, color, 0)), cnt };
}

export const attrsOf = ({ lv, star, faxiangLv }: Pet, more = 0) =>
  [260, 38, 21, 19].map((value, index) => {
    return { key: 101 + index, value: value * (lv + 12 * star + 40 * Math.max(faxiangLv, 0) + more + 10) };
  });

const effects = [
  '战斗开始时为我方全体附加护盾，抵挡相当于自身气血两成的伤害。',
  '我方英雄受到致命伤害时，为其恢复三成气血，每场战斗一次。',
  '每回合开始时，使敌方一名英雄的怒气减少三十点。',
];

export function skillOf({ id }: Pet, lv: number) {
  const biaoQian = ['守护', '治疗', '控制'].map((name, index) => ({ color: 1 + ((id + index) % 4), name }));
  return { id: id * 10, icon: 3001 + (id % 12), name: '灵佑', lv, type: 0, desc: effects[(id + lv) % 3], biaoQian };
}

const stageSkills = (pet: Pet) => Array.from({ length: TOP.stage }, (_, index) => skillOf(pet, index + 1));

export function detailOf(world: World, pet: Pet): Given<PetDetailInfo> {
  const skill = skillOf(pet, 1 + Math.floor(pet.star / 3));
  const activeCost = isAwake(pet) ? null : some(world, pet.id, WAKE_COST);
  return { petBase: pet, attrs: attrsOf(pet), skill, activeCost, skillDesc: skill.desc };
}

export function bookOf(pet: Pet): Given<PetTujianInfo> {
  const { book } = stepsOf(pet);
  const attrs = (step: number) => [101, 102].map((key, index) => ({ key, value: [900, 120][index] * step }));
  const reached = isAwake(pet) ? 1 + Math.max(pet.star, pet.faxiangLv) : 0;
  const status = book > TOP.stage ? 2 : Number(reached > book);
  const next = { nextAttrs: book ? attrs(book + 1) : [], needStar: book };
  return { petBase: pet, attrs: attrs(Math.max(book, 1)), ...next, status };
}

/** 1: a level, 2: a breakthrough, 3: nothing any more, 4: stars first. */
export function levelStatus(pet: Pet) {
  const { lv, star } = pet;
  if (lv >= TOP.lv) return 3;
  if (lv >= 40 + 10 * star) return 4;
  return lv >= stepsOf(pet).cap ? 2 : 1;
}

export const nextCap = ({ lv }: Pet) => (Math.floor(lv / STEP) + 1) * STEP;

/** What the next step of each kind costs; nothing after the last one. */
export const costs = {
  level: (world: World, pet: Pet) =>
    levelStatus(pet) === 2
      ? [some(world, FRUIT, 5)]
      : [some(world, FOOD, 1 + Math.floor(pet.lv / 10)), some(world, GOLD, 500 * (pet.lv + 1))],
  star: (world: World, pet: Pet) => (pet.star < TOP.star ? [some(world, pet.id, 5 * (pet.star + 1))] : []),
  stage: (world: World, pet: Pet) => (pet.faxiangLv < TOP.stage ? [some(world, FRUIT, 4 + pet.faxiangLv)] : []),
  unlink: (world: World) => [some(world, FOOD, 20)],
};

type Asked = { readonly [field: string]: unknown };

/** What the screens of the pets show now, by the answer that tells it. */
export const petDetails = {
  GC_PET_LIST: (world: World) => ({
    list: petsOf(world).map((pet) => ({ petBase: pet, activeCost: detailOf(world, pet).activeCost })),
    fightPos: [3, 4, 5].map((index) => ({ pos: index - 2, pet: petsOf(world)[index] })),
  }),
  GC_PET_TUJIAN_LIST: (world: World) => ({ list: petsOf(world).map(bookOf) }),
  GC_PET_PLAYER_INFO: (world: World, { petID }: Asked) => ({ detail: detailOf(world, findPet(world, petID)) }),
  GC_PET_MAX_PREVIEW: (world: World, { petID }: Asked) => ({
    detail: detailOf(world, { ...findPet(world, petID), lv: TOP.lv, star: TOP.star }),
  }),
  GC_PET_SKILL_LIST(world: World, { id }: Asked) {
    const pet = findPet(world, id);
    const line = (_: unknown, index: number) => {
      const attrs = attrsOf(pet, index).slice(index % 4);
      return { star: index + 1, desc: effects[index % 3], attrs, isSkill: Number(index % 3 === 0) };
    };
    return { nowStar: pet.star, list: Array.from({ length: 12 }, line) };
  },
  GC_PET_LV_UP_QUERY(world: World, { id }: Asked) {
    const pet = findPet(world, id);
    const attrs = { curAttrs: attrsOf(pet), nextAttrs: attrsOf(pet, 1) };
    const breakAttrs = { curAttrs2: attrsOf(pet).slice(2), nextAttrs2: attrsOf(pet, 5).slice(2) };
    const told = { status: levelStatus(pet), upNeedItems: costs.level(world, pet) };
    return { detail: detailOf(world, pet), ...attrs, ...breakAttrs, ...told, skill: detailOf(world, pet).skill };
  },
  GC_PET_STAR_UP_QUERY(world: World, { id }: Asked) {
    const pet = findPet(world, id);
    const upNeedItems = costs.star(world, pet);
    const attrs = { curAttrs: attrsOf(pet), nextAttrs: upNeedItems.length ? attrsOf(pet, 12) : [] };
    const skills = [1, 2].slice(0, 1 + upNeedItems.length).map((more) => skillOf(pet, more + Math.floor(pet.star / 3)));
    return {
      detail: detailOf(world, pet),
      status: upNeedItems.length ? 1 : 2,
      ...attrs,
      upNeedItems,
      skills,
    };
  },
  GC_PET_FAXIANG_SKILL_QUERY: (world: World, { petID }: Asked) => ({ skillList: stageSkills(findPet(world, petID)) }),
  GC_PET_FAXIANG_QUERY(world: World, { id }: Asked) {
    const pet = findPet(world, id);
    return {
      detail: detailOf(world, pet),
      skillList: stageSkills(pet),
      costItems: costs.stage(world, pet),
    };
  },
  GC_PET_LINK_QUERY(world: World, { id }: Asked) {
    const pet = findPet(world, id);
    const linkPetBase = pet.linkPetID ? findPet(world, pet.linkPetID) : null;
    return { faxingDetail: detailOf(world, pet), linkPetBase };
  },
  GC_PET_LINK_SELECT_LIST: (world: World) => ({
    lists: petsOf(world).filter((pet) => pet.faxiangLv < 0 && isAwake(pet)),
  }),
  GC_PET_LINK_DO_QUERY(world: World, { id, linkID }: Asked) {
    const [pet, linkPet] = [findPet(world, id), findPet(world, linkID)];
    const skills = { oldSkill: skillOf(pet, 1), newSkill: skillOf(pet, 3) };
    return { pet, linkPet, oldStar: pet.star, newStar: linkPet.star, ...skills };
  },
  GC_PET_UNLINK_DO_QUERY(world: World, { petID }: Asked) {
    const pet = findPet(world, petID);
    return { pet, linkPetBase: findPet(world, pet.linkPetID), cost: costs.unlink(world)[0] };
  },
};
