import { SAINTS } from '../../../core/Skins';
import { getLang } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import type { HeroStarInfo, SkillInfo } from '../../../net/wire/records';

// What a hero's stars are called, and what the next one brings and asks for. Nothing in here touches a node.

/** Awakened stars are counted from here on. */
const BEFORE_AWAKENING = 15;
/** From here on a hero is a saint, and each star asks for a level of the player. */
const SAINTHOOD = 21;

/** The ways in which a hero gains stars, the highest first: from how many on, and how the next star is celebrated. */
export const starRegimes = [
  { from: SAINTHOOD, words: '入圣', celebration: CommonUpType.HERO_RUSHENG },
  { from: 20, words: '觉醒', celebration: CommonUpType.HERO_RUSHENG },
  { from: 16, words: '觉醒', celebration: CommonUpType.HERO_JUEXING },
  { from: 0, words: '升星', celebration: CommonUpType.HERO_STAR },
] as const;

export const regimeOf = (star: number) => starRegimes.find(({ from }) => star >= from) ?? starRegimes[3];

/** What the button says that leads to the next star. */
export function stepLabel(star: number, hasStages: boolean) {
  if (star >= 20) return '入圣';
  return hasStages ? '觉醒' : '升星';
}

/** "觉醒3星", as a part of a text; the sixth awakening makes a saint. */
export function awakening(star: number, asSaint: string, asAwakened: string) {
  const awakened = star - BEFORE_AWAKENING;
  return awakened === SAINTHOOD - BEFORE_AWAKENING ? getLang(asSaint) : getLang(asAwakened, [awakened]);
}

/** "觉醒3星2阶" */
export const stageName = (star: number, stage: number) => getLang('觉醒{1}星{2}阶', [star - BEFORE_AWAKENING, stage]);

/** Where the four stages of an awakening lead. */
export function stageNote(star: number) {
  if (star >= SAINTHOOD - 1) return getLang('四个阶段均激活后英雄升至入圣');
  return getLang('四个阶段均激活后英雄升至觉醒{1}星', [star + 1 - BEFORE_AWAKENING]);
}

/** What of the page is seen, by the names of its controls. */
export function shownParts(info: HeroStarInfo, playerLv: number) {
  const { camp, star } = info.hero.heroSimple;
  const isSaint = camp === SAINTS;
  const isMax = !info.upData.length;
  const hasStages = !isMax && info.heroStage.length > 0;
  const isActive = hasStages && info.heroStage.some((stage) => stage.stageIndex === info.stageIndex && stage.isActive);
  const waitsForLevel = !isSaint && star >= SAINTHOOD && playerLv < info.needLv;
  const hasStep = !isMax && !isActive && !isSaint;
  const change = isMax ? undefined : skillChange(info);
  return {
    skills: star > BEFORE_AWAKENING,
    boxStep: !isMax,
    boxStages: hasStages,
    boxSkill: change !== undefined,
    txtNoSkill: !isMax && !hasStages && !info.upData[0].skillUp.length && !info.qianNeng.length,
    imgActive: isActive,
    txtLink: isSaint && !isActive,
    costs: hasStep,
    cost: hasStep && !waitsForLevel,
    btnUp: hasStep && !waitsForLevel,
    boxLevel: waitsForLevel,
    boxMax: isMax,
    txtMax: isMax && !waitsForLevel && !isSaint,
  };
}

interface SkillChange {
  before: SkillInfo | null;
  after: SkillInfo | null;
  /** A star skill, which the hero doesn't have yet. */
  isStarSkill: boolean;
}

/** What the next star does to a skill; else the star skill that he comes nearer to. */
export function skillChange({ hero, upData: [step], qianNeng }: HeroStarInfo): SkillChange | undefined {
  const [before, after = null] = step.skillUp;
  if (before) return { before, after, isStarSkill: false };
  const next = qianNeng.find(({ needStar }) => needStar > hero.heroSimple.star)?.skill;
  return next ? { before: next, after: next, isStarSkill: true } : undefined;
}
