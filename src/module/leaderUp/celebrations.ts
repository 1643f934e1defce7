import { getLang } from '../../core/screen';
import { CommonUpType } from '../../core/tables/CommonUpType';
import { BR } from '../../core/text';
import { AttrSet } from '../../data/AttrSet';
import {
  type AttrPair,
  type BaoyuDetail,
  type HeroDetailInfo,
  HeroSimple,
  type HeroSkinDetail,
  type ItemData,
  type PetBase,
  type QianNengInfo,
  type ShenbingInfo,
  SkillInfo,
  type TutengStarInfo,
  type YufuQianghuaInfo,
} from '../../net/wire/records';
import { AssistantHelper } from '../assistan/AssistantHelper';

type Attrs = readonly AttrPair[];
type Level = number | string;

/** What a growth result shows. A block that is left out stays hidden. */
export interface Celebration {
  title: string;
  caption?: string;
  /** The result in large letters. */
  name?: { text: Level; size: number };
  stars?: number;
  /** The number of a hero's stage, as a picture. */
  stage?: number;
  /** The stars of a saint. */
  saint?: number;
  faxiang?: { kind: 'hero' | 'pet' | 'lingshi'; level: number; text: string };
  /** Where they stand, `x` tells; without it there is room for large numbers. */
  levels?: { from: Level; to: Level; x?: readonly [from: number, to: number]; y: number };
  attrs?: { before: Attrs; after: Attrs; y: number };
  /** Before and after. Without a place they follow the attributes. */
  skills?: { title: string; pair: readonly SkillInfo[]; y?: number };
  /** Up to three that a hero's stars have brought. */
  starSkills?: readonly SkillInfo[];
  desc?: { title: string; html: string; y?: number; isLeft?: boolean };
  /** The hero in his former look and in his new one. */
  looks?: readonly HeroSimple[];
  isTreasure?: true;
  /** A group of weapons and the stars that each of them has reached. */
  weapons?: { group: readonly ShenbingInfo[]; star: number };
  /** One or two heroes who assist, and what they add to each attribute. */
  helpers?: { heroes: readonly HeroSimple[]; bonus: string };
  /** The action of a greater fanfare, which the middle waits for. */
  fanfare?: 'show1' | 'show2';
  /** Won along the way; they show next. */
  items?: readonly ItemData[];
}

const BASE_ATTRS: readonly number[] = [AttrSet.HP, AttrSet.ATK, AttrSet.PHY_DEF, AttrSet.MAGIC_DEF];
const baseOf = ({ attrs }: HeroDetailInfo) => attrs.filter(({ key }) => BASE_ATTRS.includes(key));

/** Saints count their stars from here on. */
const BEFORE_SAINTS = 21;

function skillsOf(pair: readonly SkillInfo[]) {
  return pair.length > 1 ? { title: pair[0].lv > 0 ? '技能提升' : '技能激活', pair } : undefined;
}

/** A star of a hero is celebrated by the tier that it leads to; all tiers get the same. */
type HeroStar = [
  uuid: string,
  before: HeroDetailInfo,
  after: HeroDetailInfo,
  skills: readonly SkillInfo[],
  starSkills: readonly QianNengInfo[],
  items?: readonly ItemData[],
];

function newSkills(gained: readonly QianNengInfo[]) {
  const skills = gained.flatMap(({ skill }) => skill ?? []).slice(0, 3);
  return skills.length ? skills : undefined;
}

const starOfHero = (before: HeroDetailInfo, after: HeroDetailInfo): Omit<Celebration, 'title'> => ({
  caption: '星级提升',
  stars: after.heroSimple.star,
  levels: { from: before.maxLv, to: after.maxLv, y: -20 },
  attrs: { before: baseOf(before), after: baseOf(after), y: 70 },
  fanfare: 'show1',
});

const gourdAttrs = (title: string, caption: string) => (gourd: BaoyuDetail, before: Attrs, after: Attrs) => ({
  title,
  caption,
  name: { text: AssistantHelper.getPhase(gourd), size: 70 },
  attrs: { before, after, y: 0 },
});

const gourdSkill = (title: string, caption: string) => (gourd: BaoyuDetail, _before: Attrs, _after: Attrs) => ({
  title,
  caption,
  name: { text: AssistantHelper.getPhase(gourd), size: 60 },
  desc: { title: '品阶技能', html: gourd.qualitySkillTip },
});

/** How each kind of growth is celebrated. Its arguments are what whoever opens the panel gives. */
export const celebrations = {
  [CommonUpType.HERO_UP]: (
    _value: number,
    maxLv: number,
    _text: string,
    before: Attrs,
    after: Attrs,
    _power: number,
  ) => ({
    title: '突破',
    caption: '等级上限',
    name: { text: maxLv, size: 88 },
    attrs: { before, after, y: 0 },
  }),
  [CommonUpType.HERO_STAR]: (...[, before, after, skills, , items]: HeroStar) => ({
    title: '升星',
    ...starOfHero(before, after),
    skills: skillsOf(skills),
    items,
  }),
  [CommonUpType.HERO_JUEXING]: (...[, before, after, , starSkills, items]: HeroStar) => ({
    title: '觉醒',
    ...starOfHero(before, after),
    starSkills: newSkills(starSkills),
    items,
  }),
  [CommonUpType.HERO_RUSHENG]: (...[, before, after, , starSkills, items]: HeroStar) => ({
    title: '入圣',
    caption: '星级提升',
    saint: after.heroSimple.star - BEFORE_SAINTS,
    attrs: { before: baseOf(before), after: baseOf(after), y: 0 },
    starSkills: newSkills(starSkills),
    fanfare: 'show2',
    items,
  }),
  [CommonUpType.HERO_JINJIE]: (
    _uuid: string,
    caption: string,
    stage: number,
    before: HeroDetailInfo,
    after: HeroDetailInfo,
    items?: readonly ItemData[],
  ) => ({
    title: '进阶',
    caption,
    stage,
    attrs: { before: baseOf(before), after: baseOf(after), y: 0 },
    items,
  }),
  [CommonUpType.HERO_FAXIANG]: ({ faXiangLv: level }: HeroSimple, skill: SkillInfo, items?: readonly ItemData[]) => ({
    title: '进阶',
    caption: '进阶',
    faxiang: { kind: 'hero', level, text: getLang('{1}转', [level]) },
    desc: { title: '技能提升', html: skill.desc },
    items,
  }),

  [CommonUpType.PET_STAR]: (
    pet: PetBase,
    from: number,
    to: number,
    before: Attrs,
    after: Attrs,
    skills: readonly SkillInfo[],
  ) => ({
    title: '升星',
    caption: '星级提升',
    stars: pet.star,
    levels: { from, to, y: -20 },
    attrs: { before, after, y: 70 },
    skills: skillsOf(skills),
    fanfare: 'show1',
  }),
  [CommonUpType.PET_TUPO]: (_pet: PetBase, before: Attrs, after: Attrs, maxLv: number) => ({
    title: '突破',
    caption: '等级上限',
    name: { text: maxLv, size: 88 },
    attrs: { before, after, y: 0 },
  }),
  [CommonUpType.PET_FAXIANG]: ({ faxiangLv: level }: PetBase, skill: SkillInfo) => ({
    title: '进阶',
    caption: '进阶',
    faxiang: { kind: 'pet', level, text: getLang('{1}阶', [level]) },
    desc: { title: '技能提升', html: skill.desc },
  }),

  [CommonUpType.HULU_LOW_ACTIVE]: gourdAttrs('激活', '激活'),
  [CommonUpType.HULU_HIGH_ACTIVE]: gourdSkill('激活', '激活'),
  [CommonUpType.HULU_LOW]: gourdAttrs('点化', '升品'),
  [CommonUpType.HULU_HIGH]: gourdSkill('点化', '升品'),

  [CommonUpType.YUFU_UP]: ({ yufuCamp, lv }: YufuQianghuaInfo, before: Attrs, after: Attrs) => ({
    title: '升级',
    caption: '等级提升',
    name: { text: yufuCamp.item?.name ?? '', size: 70 },
    levels: { from: lv - 1, to: lv, y: -20 },
    attrs: { before, after, y: 70 },
  }),
  [CommonUpType.DRAGONSOUL_STAR]: (stars: number, before: Attrs, after: Attrs) => ({
    title: '升星',
    caption: '星级提升',
    stars,
    attrs: { before, after, y: 70 },
  }),
  [CommonUpType.DRAGONSOUL_XILIAN]: (lv: number, before: Attrs, after: Attrs) => ({
    title: '升级',
    caption: '等级提升',
    name: { text: '洗炼等级', size: 70 },
    levels: { from: lv - 1, to: lv, y: -40 },
    attrs: { before, after, y: 50 },
  }),

  [CommonUpType.SKIN_EQUIP]: ({ baseInfo: { hero, head, star }, skillList }: HeroSkinDetail) => ({
    title: '幻化',
    looks: hero ? [hero, Object.assign(new HeroSimple(), hero, { icon: head })] : [],
    desc: {
      title: '幻化神通激活',
      html: skillList.map(({ desc }, index) => (index % 2 && index <= star ? desc + BR : '')).join(''),
      isLeft: true,
    },
  }),
  [CommonUpType.SKIN_STAR]: ({ baseInfo: { star }, skillList }: HeroSkinDetail) => ({
    title: '升星',
    caption: '星级提升',
    stars: star,
    desc: { title: '特性激活', html: skillList[star]?.desc ?? '' },
  }),

  [CommonUpType.LINGSHI_STAR]: (info: TutengStarInfo) => ({
    title: '升星',
    caption: '星级提升',
    stars: info.rightStar,
    levels: { from: info.leftMaxLv, to: info.rightaxLv, y: -20 },
    attrs: { before: info.leftAttrs, after: info.rightAttrs, y: 70 },
    skills: info.skills.length > 1 ? { title: '技能提升', pair: info.skills } : undefined,
  }),
  [CommonUpType.LINGSHI_FAXIANG]: (level: number, html: string) => ({
    title: '进阶',
    caption: '进阶',
    faxiang: { kind: 'lingshi', level, text: getLang('{1}阶', [level]) },
    desc: { title: '技能提升', html },
  }),
  [CommonUpType.SHENBING]: (
    icon: number,
    oldLv: number,
    lv: number,
    skill: SkillInfo,
    group: readonly ShenbingInfo[],
    star: number,
  ) => ({
    title: '升级',
    skills: {
      title: '技能提升',
      pair: [oldLv, lv].map((level) => Object.assign(new SkillInfo(), { icon, lv: level })),
      y: -226,
    },
    desc: { title: '属性提升', html: skill.desc, y: 13 },
    weapons: { group, star },
  }),

  [CommonUpType.FABAOLIANHUA]: (from: number, to: number, before: Attrs, after: Attrs) => ({
    title: '升阶',
    caption: '阶级提升',
    isTreasure: true,
    levels: { from: getLang('{1}阶', [from]), to: getLang('{1}阶', [to]), x: [-30, 180], y: -150 },
    attrs: { before, after, y: 0 },
  }),
  [CommonUpType.ZHUZHEN]: (heroes: readonly HeroSimple[], bonus: string) => ({
    title: '助阵',
    helpers: { heroes, bonus },
  }),
  [CommonUpType.LINGGEN]: (stage: number, before: Attrs, after: Attrs) => ({
    title: '进阶',
    caption: '阶级',
    name: { text: getLang('灵根{1}阶', [stage]), size: 70 },
    attrs: { before, after, y: 0 },
  }),
} satisfies Record<number, (...args: never[]) => Celebration>;

export type Celebrations = typeof celebrations;
