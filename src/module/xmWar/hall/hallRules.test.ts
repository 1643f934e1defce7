import { expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { showBlank } from '../../../core/ui/testing';
import { XmwarStateInfo } from '../../../net/wire/records';
import { isOpen, verdictOf } from './guessRules';
import { shownRounds, trackLength, XmWarHall } from './XmWarHall';
import { byNeed } from './XmWarMemberPanel';
import { XmWarSignUpTab } from './XmWarSignUpTab';

const { sent } = fakeServer();

test('a stage that is told to be over is asked about again', () => {
  XmWarHall.enter(Object.assign(new XmwarStateInfo(), { state: 4, maxRound: 3 }), null, null, null, null);
  const { ui } = showBlank(XmWarSignUpTab);
  expect([ui.txtStage.text, sent.map(({ name }) => name)]).toEqual(['结算阶段：', ['CG_PANEL_OPEN']]);
});

test('the track shows three rounds, and how far the war is among them', () => {
  const shown = [0, 1, 2, 3].map((round) => [...shownRounds(round), trackLength(round)].join(' '));
  expect(shown).toEqual(['1 2 3 1', '1 2 3 1', '1 2 3 436', '2 3 4 436']);
});

test.each([
  [0, 0, 0, 0, ''],
  [2, 2, 2, 0, '恭喜你，猜对了！'],
  [0, 3, 3, 0, '很遗憾，错过了竞猜时间'],
  [1, 0, 1, 0, ''],
  [1, 3, 3, 1, '很遗憾，猜错了'],
])('answer %i, right is %i: ticked %i, crossed out %i, "%s"', (selectIndex, rightIndex, ticked, crossed, text) => {
  expect(verdictOf({ selectIndex, rightIndex })).toMatchObject({ ticked, crossed, text });
});

test('questions call for an answer only while teams are sent out', () => {
  expect([1, 2, 3].map((state) => isOpen({ selectIndex: 0, rightIndex: 0 }, state))).toEqual([false, true, false]);
});

test('members who have sent nobody come first, then by post and power', () => {
  const member = (curCnt: number, post: number, zhandouli: number) =>
    ({ curCnt, post, roleBase: { zhandouli } }) as never;
  const members = [member(1, 1, 9), member(0, 3, 5), member(0, 3, 7), member(0, 2, 1)];
  expect(members.sort(byNeed).map(({ roleBase }: { roleBase: { zhandouli: number } }) => roleBase.zhandouli)).toEqual([
    1, 7, 5, 9,
  ]);
});
