import { expect, test } from 'vitest';
import { CommonUpType } from '../../core/tables/CommonUpType';
import { AttrSet } from '../../data/AttrSet';
import { HeroDetailInfo, HeroSimple, HeroSkinDetail, HeroSkinInfo, SkillInfo } from '../../net/wire/records';
import { celebrations } from './celebrations';

const make = <Made extends object>(made: Made, fields: Partial<Made>) => Object.assign(made, fields);
const skill = (fields: Partial<SkillInfo>) => make(new SkillInfo(), fields);

function hero(star: number, maxLv: number) {
  const keys = [109, AttrSet.ATK, AttrSet.HP];
  const attrs = keys.map((key) => ({ key, value: maxLv })) as HeroDetailInfo['attrs'];
  return make(new HeroDetailInfo(), { heroSimple: make(new HeroSimple(), { star }), maxLv, attrs });
}

function skin(star: number) {
  const skillList = ['a', 'b', 'c', 'd'].map((desc) => skill({ desc }));
  return make(new HeroSkinDetail(), { baseInfo: make(new HeroSkinInfo(), { star, head: 9 }), skillList });
}

test('a star shows the base attributes alone, and whether a skill is new', () => {
  const star = celebrations[CommonUpType.HERO_STAR];
  const skills = [skill({ lv: 0 }), skill({ lv: 1 })];
  const result = star('', hero(5, 100), hero(6, 120), skills, []);
  expect(result).toMatchObject({ stars: 6, levels: { from: 100, to: 120 }, skills: { title: '技能激活' } });
  expect(result.attrs?.before.map(({ key }) => key)).toEqual([AttrSet.ATK, AttrSet.HP]);
  expect(star('', hero(5, 100), hero(6, 120), [], []).skills).toBeUndefined();
});

test('a saint counts his stars anew', () => {
  expect(celebrations[CommonUpType.HERO_RUSHENG]('', hero(24, 1), hero(25, 1), [], [])).toMatchObject({ saint: 4 });
});

test.each([
  [0, ''],
  [1, 'b<br/>'],
  [3, 'b<br/>d<br/>'],
])('a new look with %i stars brings every second skill up to there', (star, html) => {
  expect(celebrations[CommonUpType.SKIN_EQUIP](skin(star)).desc.html).toBe(html);
});
