import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import '../HeroDispatch';
import { HeroStarSkillPanel } from './HeroStarSkillPanel';
import { StarSkillLine } from './StarSkillLine';
import { StarSkillRow } from './StarSkillRow';

const { sent, bring, push } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const entry = (needStar: number, id: number) => ({ needStar, skill: { id, name: `skill ${id}`, icon: id } });
const entries = [entry(21, 5), entry(16, 1), entry(18, 3), entry(16, 2)];

const panel = showBlank(HeroStarSkillPanel);
const { listSwitch, listAll, txtName } = panel.ui;
listSwitch.template = () => blankWidget(StarSkillRow).setSize(500, 200);
listAll.template = () => blankWidget(StarSkillLine).setSize(500, 200);
for (const list of [listSwitch, listAll]) list.setSize(500, 900);

const rows = () => listSwitch.cells as StarSkillRow[];
const states = () => rows().map(({ ui }) => ui.slot1.ui.txtState.text);
const lines = () => (listAll.cells as StarSkillLine[]).map(({ ui }) => ui.txtName.text || ui.txtNone.text);

beforeEach(() => {
  panel.close();
  push('GC_HERO_LIST', { heroes: [{ heroUuid: 'tang', star: 18 }] });
  bring('GC_HERO_STAR_SKILL_QUERY', { heroUuid: 'tang', qianNeng: entries, usingSkillID: [2] });
  sent.length = 0;
  tips.mockClear();
});

test('skills come in groups, the lowest first; those of more stars are locked', () => {
  expect(states()).toEqual(['觉醒1星', '觉醒3星', '入圣解锁']);
  expect(lines()).toEqual(['skill 2', '请前往神通切换进行选择', '英雄达到入圣解锁']);
  expect(txtName.text).toBe('skill 1');
});

test('one that is not in use is asked for once, and changes with the answer', () => {
  panel.stageIndex = 3;
  const { slot1, slot2 } = rows()[0].ui;
  slot2.ui.ckbUse.emit('click');
  expect(sent).toEqual([]);
  slot1.ui.ckbUse.emit('click');
  slot1.ui.ckbUse.emit('click');
  expect(sent).toMatchObject([
    { name: 'CG_HERO_STAR_SKILL_ACTIVE', fields: { heroUuid: 'tang', id: 1, stageIndex: 3 } },
  ]);
  expect(slot1.ui.ckbUse.selected).toBe(false);
  push('GC_HERO_STAR_SKILL_ACTIVE', { heroUuid: 'tang', usingSkillID: [1] });
  expect(rows()[0].ui.slot1.ui.ckbUse.selected).toBe(true);
  expect(lines()[0]).toBe('skill 1');
});

test('an answer to a closed panel only tells the player', () => {
  panel.close();
  push('GC_HERO_STAR_SKILL_ACTIVE', { heroUuid: 'tang', usingSkillID: [1] });
  expect([tips.mock.calls, panel.isOpen]).toEqual([[['激活成功']], false]);
});
