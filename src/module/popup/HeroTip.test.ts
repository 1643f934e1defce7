import { expect, test, vi } from 'vitest';
import { SoundManager } from '../../core/SoundManager';
import { register } from '../../core/screen';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { BiaoQian, DrawResult, HeroSimple, SkillInfo } from '../../net/wire/records';
import { HeroTip } from './HeroTip';

vi.spyOn(SoundManager, 'playSound').mockReturnValue(undefined);
const skills = { show: vi.fn() };
register({ FaxiangSkillsPanel: { getInstance: () => skills } });

const result = (fields: Partial<HeroSimple>, given: Partial<DrawResult> = {}) =>
  Object.assign(new DrawResult(Object.assign(new HeroSimple(), { id: 1, body: 1014, camp: 4 }, fields)), given);

function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 50) frame.tick(50);
}

test('a hero leaves at a tap, once all of him has come in', () => {
  const onClose = vi.fn();
  const tip = showBlank(HeroTip, result({ color: 6 }), onClose);
  pass(1400);
  tip.emit('click');
  expect(onClose).not.toHaveBeenCalled();
  pass(200);
  tip.emit('click');
  tip.close();
  expect(onClose).toHaveBeenCalledOnce();
});

test('a hero falls silent when he leaves or another one comes', () => {
  const voice = { stop: vi.fn() };
  vi.mocked(SoundManager.playSound).mockImplementation((id) => (id === 7 ? voice : undefined));
  const tip = showBlank(HeroTip, result({ cvSound: 7 }));
  pass(1000);
  tip.open(result({}));
  expect(voice.stop).toHaveBeenCalledOnce();
  tip.close();
});

test('a hero who is looked up in the middle of a row does not end it', () => {
  const next = vi.fn();
  const tip = showBlank(HeroTip, result({}), next);
  tip.open(result({ id: 2 }));
  expect(next).not.toHaveBeenCalled();
  tip.close();
  expect(next).toHaveBeenCalledOnce();
});

test('only what a hero has is shown', () => {
  const passive = Object.assign(new SkillInfo(), { id: 1, pos: 2 });
  const tip = showBlank(HeroTip, result({ color: 4 }, { beSkill: [passive] }));
  pass(2000);
  const { txtColor, skills: row, position, imgFaxiang } = tip.ui;
  expect([txtColor.text, row.data, position.width, imgFaxiang.visible]).toEqual(['', [], 0, false]);
  tip.close();
  showBlank(
    HeroTip,
    result({ color: 5 }, { skillList: [skill(1)], beSkill: [passive], biaoQian: [new BiaoQian(1, 'x')] }),
  );
  expect([txtColor.text, row.data.length, position.width, position.x]).toEqual(['极', 2, 55, 223.5]);
  tip.close();
});

const skill = (pos: number) => Object.assign(new SkillInfo(), { id: 9, pos });

test("a saint's badge leads to his faxiang and leaves him there", () => {
  const tip = showBlank(HeroTip, result({ camp: 6, faXiangLv: 3 }));
  pass(2000);
  expect(tip.ui.imgFaxiang.visible).toBe(true);
  const press = { stop: vi.fn() };
  tip.ui.imgFaxiang.emit('click', press);
  expect(skills.show).toHaveBeenCalledExactlyOnceWith(1, 3);
  expect([press.stop.mock.calls.length, tip.isOpen]).toEqual([1, true]);
  tip.close();
});
