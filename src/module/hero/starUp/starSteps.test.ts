import { expect, test } from 'vitest';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import {
  HeroDetailInfo,
  HeroSimple,
  HeroStageInfo,
  HeroStarInfo,
  QianNengInfo,
  SkillInfo,
  UpData,
} from '../../../net/wire/records';
import { awakening, regimeOf, shownParts, skillChange, stageNote, stepLabel } from './starSteps';

const { HERO_STAR, HERO_JUEXING, HERO_RUSHENG } = CommonUpType;

test.each([
  [1, '升星', HERO_STAR, '升星', '觉醒'],
  [15, '升星', HERO_STAR, '升星', '觉醒'],
  [16, '觉醒', HERO_JUEXING, '升星', '觉醒'],
  [19, '觉醒', HERO_JUEXING, '升星', '觉醒'],
  [20, '觉醒', HERO_RUSHENG, '入圣', '入圣'],
  [21, '入圣', HERO_RUSHENG, '入圣', '入圣'],
  [30, '入圣', HERO_RUSHENG, '入圣', '入圣'],
])(
  'a hero of %i stars: %s, celebrated as %i; the button says %s, with stages %s',
  (star, words, type, plain, staged) => {
    expect(regimeOf(star)).toMatchObject({ words, celebration: type });
    expect([stepLabel(star, false), stepLabel(star, true)]).toEqual([plain, staged]);
  },
);

test('the sixth awakening makes a saint', () => {
  expect([16, 20].map(stageNote)).toEqual(['四个阶段均激活后英雄升至觉醒2星', '四个阶段均激活后英雄升至入圣']);
  expect([18, 21].map((star) => awakening(star, '入圣解锁', '觉醒{1}星解锁'))).toEqual(['觉醒3星解锁', '入圣解锁']);
});

interface Given {
  star?: number;
  camp?: number;
  needLv?: number;
  isMax?: boolean;
  /** Whether each stage has been activated; the info tells of the first. */
  stages?: number[];
}

function infoOf({ star = 10, camp = 4, needLv = 0, isMax, stages = [] }: Given) {
  const heroSimple = Object.assign(new HeroSimple(), { star, camp });
  const heroStage = stages.map((isActive, index) =>
    Object.assign(new HeroStageInfo(), { stageIndex: index + 1, isActive }),
  );
  return Object.assign(new HeroStarInfo(), {
    hero: Object.assign(new HeroDetailInfo(), { heroSimple }),
    upData: isMax ? [] : [new UpData()],
    heroStage,
    stageIndex: stages.length ? 1 : 0,
    needLv,
  });
}

test.each<[string, Given, string]>([
  ['a plain step', {}, 'boxStep txtNoSkill costs cost btnUp'],
  ['a step in stages', { star: 16, stages: [0, 0, 0, 0] }, 'skills boxStep boxStages costs cost btnUp'],
  ['a stage that is behind him', { star: 16, stages: [1, 0, 0, 0] }, 'skills boxStep boxStages imgActive'],
  ['a saint of a young player', { star: 25, needLv: 80 }, 'skills boxStep txtNoSkill costs boxLevel'],
  ['20 stars ask for no level', { star: 20, needLv: 80 }, 'skills boxStep txtNoSkill costs cost btnUp'],
  ['no further star', { isMax: true }, 'boxMax txtMax'],
  ['no further star for a young player', { star: 25, needLv: 80, isMax: true }, 'skills boxLevel boxMax'],
  ['the sixth camp', { camp: 6, star: 12 }, 'boxStep txtNoSkill txtLink'],
  ['the sixth camp at the top', { camp: 6, star: 25, needLv: 80, isMax: true }, 'skills txtLink boxMax'],
])('%s', (_, given, expected) => {
  const parts = Object.entries(shownParts(infoOf(given), 70));
  expect(
    parts
      .filter(([, isShown]) => isShown)
      .map(([name]) => name)
      .join(' '),
  ).toBe(expected);
});

test('a star changes a skill, or brings the next star skill nearer', () => {
  const skill = (id: number) => Object.assign(new SkillInfo(), { id });
  const entry = (needStar: number, id: number) =>
    Object.assign(new QianNengInfo(), { needStar, skill: id ? skill(id) : null });
  const info = infoOf({ star: 17 });
  info.qianNeng = [entry(16, 1), entry(20, 2), entry(18, 3)];
  expect(skillChange(info)).toMatchObject({ before: { id: 2 }, after: { id: 2 }, isStarSkill: true });
  info.qianNeng = [entry(20, 0), entry(21, 4)];
  expect(skillChange(info)).toBeUndefined();
  info.upData[0].skillUp = [skill(7), skill(8)];
  expect(skillChange(info)).toMatchObject({ before: { id: 7 }, after: { id: 8 }, isStarSkill: false });
});
