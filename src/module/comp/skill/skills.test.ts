import { expect, test, vi } from 'vitest';
import { register } from '../../../core/screen';
import { blankWidget } from '../../../core/ui/testing';
import { set } from '../../../engine/set';
import { Image } from '../../../engine/ui';
import { SkillInfo } from '../../../net/wire/records';
import { levelsOf } from '../../popup/SkillTip';
import { Skill } from './Skill';
import { Skills } from './Skills';

const skill = (fields: Partial<SkillInfo> = {}) => Object.assign(new SkillInfo(), { id: 1, icon: 1, lv: 1 }, fields);

const tip = { open: vi.fn() };
register({ SkillTip: { getInstance: () => tip } });

test.each([
  [1, 0, false],
  [1, 30, true],
  [2, 30, false],
])('at level %i, needing %i, a skill is grey: %s', (lv, needLv, isGray) => {
  const icon = blankWidget(Skill);
  icon.data = skill({ lv, needLv });
  expect(icon.ui.icon.gray).toBe(isGray);
  icon.gray = !isGray;
  expect(icon.ui.icon.gray).toBe(!isGray);
});

test('a hero has his skills in their places; a tap on one tells more, or goes to the screen', () => {
  const row = new Skills();
  const [first, fourth] = [skill({ pos: 2 }), skill({ id: 9, pos: 4 })];
  row.data = [first, fourth];
  expect(row.children.map((place) => place.visible)).toEqual([false, true, false, true]);
  const icon = blankWidget(Skill);
  icon.data = first;
  icon.emit('click', { stop: vi.fn() });
  expect(tip.open).toHaveBeenCalledExactlyOnceWith(first);
  const heard = vi.fn();
  row.clickHandler = heard;
  row.children[3].emit('click');
  expect(heard).toHaveBeenCalledExactlyOnceWith(3, fourth);
});

test('a skill keeps nothing of what was told of the one before; without one there is nothing to see', () => {
  const icon = blankWidget(Skill);
  const seen = () => icon.children.filter((part) => part.visible && (!(part instanceof Image) || part.skin)).length;
  icon.data = skill({ type: 2 });
  const plain = seen();
  set(icon, { lock: true, skillRed: true, skillEff: 600023, gray: true });
  expect([seen(), icon.gray]).toEqual([plain + 3, true]);
  icon.data = skill({ id: 2, type: 2 });
  expect([seen(), icon.gray]).toEqual([plain, false]);
  icon.data = null;
  expect(seen()).toBe(0);
});

test('a tip tells what every level adds, and which are reached', () => {
  const told = levelsOf(skill({ lv: 3, desc: 'a', lvDesc: 'Lv.2b|Lv.3c|Lv.4d' }));
  expect(told.map(({ level, text, isReached }) => `${level}${text}${isReached ? '' : '?'}`)).toEqual([
    '1a',
    '2b',
    '3c',
    '4d?',
  ]);
  expect(levelsOf(skill({ lv: 0, desc: 'a' }))).toEqual([{ level: 0, text: 'a', isReached: false }]);
});
