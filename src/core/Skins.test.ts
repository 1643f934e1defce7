import { afterEach, expect, it } from 'vitest';
import { Global } from './Global';
import {
  getPetFxColor,
  getStarID,
  getStarNum,
  heroFaxiang,
  jobName,
  petFaxiang,
  urlClan,
  urlIcon,
  urlRed,
} from './Skins';

afterEach(() => {
  Global.GLOBAL_LANG = 'cn';
});

it('shows a star level as stars of a tier', () => {
  const levels = [0, 1, 5, 6, 10, 15, 16, 20, 21, 22, 30];
  expect(levels.map(getStarNum)).toEqual([0, 1, 5, 1, 5, 5, 1, 5, 1, 1, 1]);
  expect(levels.map(getStarID)).toEqual([1, 1, 1, 2, 2, 3, 4, 4, 5, 6, 6]);
});

it('gives each faxiang level its tier', () => {
  const levels = [0, 2, 3, 5, 7, 9, 10, 15, 16, 20];
  const tierIn = (skin: string) => Number(/(\d+)\.png/.exec(skin)![1]);
  expect(levels.map((level) => tierIn(heroFaxiang(level, true).skin))).toEqual([0, 0, 1, 2, 3, 3, 4, 4, 4, 4]);
  expect(levels.map((level) => tierIn(petFaxiang(level)))).toEqual([1, 1, 2, 3, 4, 4, 5, 5, 1, 1]);
  expect([getPetFxColor(15), getPetFxColor(16)]).toEqual(['#d98989', '']);
  expect(petFaxiang(1, 'pet', true)).toBe('res/image/com/assistan/pet/shenwei/s1.png');
});

it('has no picture and no word for what does not exist', () => {
  expect([urlRed(0), urlRed(2), urlClan(0), jobName(0), jobName(7)]).toEqual(['', '', '', '', '']);
});

it('takes item pictures from the folder of the language', () => {
  expect(urlIcon(5)).toBe('res/image/com/item/5.png');
  Global.GLOBAL_LANG = 'EN';
  expect(urlIcon(5)).toBe('res/image/en/item/5.png');
});
