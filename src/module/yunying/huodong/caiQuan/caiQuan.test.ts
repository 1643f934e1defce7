import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../../protocol/fakeServer';
import { showBlank } from '../../../../core/ui/testing';
import '../ActivityDispatch';
import { CaiQuanPanel } from './CaiQuanPanel';

const { sent, push } = fakeServer();

const play = (choose: number, result: number, leftTime = -1) =>
  push('GC_ABS_FINGER_GUESS_QUERY', { absID: 7, choose, result, leftTime });

test.each([
  ['before a round there is a choice', 0, 0, '', ''],
  ['scissors have won', 1, 1, 'icon_jiandao3', '胜利'],
  ['rock was drawn', 2, 2, 'icon_shitou', '平局'],
  ['paper has lost', 3, 3, 'icon_bu2', '失败'],
])('%s', (_name, choose, result, picture, text) => {
  play(choose, result);
  const { ui } = showBlank(CaiQuanPanel);
  const act = vi.spyOn(ui.figure, 'play');
  play(choose, result);
  expect(act, 'the opponent shows off for each round').toHaveBeenLastCalledWith('show');
  expect([ui.hands.visible, ui.boxOutcome.visible]).toEqual([result === 0, result !== 0]);
  expect(ui.imgHand.skin).toBe(picture && `ui/com/huodong/caiQuan/${picture}.png`);
  expect([ui.txtOutcome.text, ui.txtTime.text]).toEqual([text, '']);
});

test('a round is played with one hand, and told to everybody with one press', () => {
  play(0, 0);
  const { ui } = showBlank(CaiQuanPanel);
  sent.length = 0;
  for (const button of [ui.btnPaper, ui.btnRock, ui.btnShare]) button.emit('click');
  expect(sent.map(({ name, fields }) => [name, ...Object.values(fields)])).toEqual([
    ['CG_ABS_FINGER_GUESS_DO', 7, 3],
    ['CG_CHAT_PAOMA', 1245],
    ['CG_PANEL_OPEN', 1079, '', 0],
  ]);
});
