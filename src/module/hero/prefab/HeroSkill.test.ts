import { expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { blankWidget } from '../../../core/ui/testing';
import { HeroData } from '../../../data/HeroData';
import { Node } from '../../../engine/ui';
import { HeroSimple, QianNengInfo, SkillInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { jobEffect } from './HeroJob';
import { HeroSkill } from './HeroSkill';

const { sent } = fakeServer();
const row = new Node();
const slots = [1, 2, 3, 4, 5].map((number) => {
  const slot = row.addChild(blankWidget(Skill));
  slot.name = `skill${number}`;
  return slot;
});
const skills = row.addScript(new HeroSkill());

const skill = (pos: number, needLv = 0) => Object.assign(new SkillInfo(), { id: 10 + pos, icon: pos, pos, needLv });
const places = () => slots.map(({ visible, x }) => (visible ? x : '-'));
const marks = (name: string) => slots.map((slot) => slot.childByName(name) !== null);

test('skills stand in their places, three of them further apart; locked ones tell their level', () => {
  skills.data = [skill(1), skill(2), skill(3, 40)];
  expect([places(), marks('lock')]).toEqual([
    [0, 101, 202, '-', '-'],
    [false, false, true, false, false],
  ]);
  skills.data = [1, 2, 3, 5].map((pos) => skill(pos));
  expect([places(), marks('lock')]).toEqual([[0, 85, 169, '-', 339], Array(5).fill(false)]);
});

test('stars open slots for skills; a tap leads to the choice, also where none is chosen', () => {
  HeroData.heroChange(Object.assign(new HeroSimple(), { heroUuid: 'a', star: 8 }));
  skills.heroUuid = 'a';
  skills.starData = [new QianNengInfo(1, skill(1), 6), new QianNengInfo(2, null, 8), new QianNengInfo(3, null, 9)];
  expect([places(), marks('lock'), marks('red')]).toEqual([
    [0, 101, 202, '-', '-'],
    [false, false, true, false, false],
    [false, true, false, false, false],
  ]);
  slots[1].emit('click', { stop() {} });
  expect(sent.at(-1)).toMatchObject({ name: 'CG_HERO_STAR_SKILL_QUERY', fields: { heroUuid: 'a' } });
});

test('each job has effects of its own', () => {
  expect([jobEffect(1, 'attack'), jobEffect(2, 'skill1'), jobEffect(3, 'skill2')]).toEqual([
    'atk001',
    'atk006',
    'atk011',
  ]);
});
