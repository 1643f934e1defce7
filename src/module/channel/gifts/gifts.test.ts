import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { type Panels, panels } from '../../../core/screen';
import { askAgain } from '../../../core/ui/askAgain';
import { PanelManager } from '../../../core/ui/PanelManager';
import { blankWidget, showBlank } from '../../../core/ui/testing';
import { Button } from '../../../engine/ui';
import { install } from '../../../net/install';
import '../../yunying/YunyingDispatch';
import type { ClaimButton } from '../../comp/feature/ClaimButton';
import { RewardRow } from '../../comp/feature/RewardRow';
import '../HwDispatch';
import { PlatformData } from '../PlatformData';
import { DouYinGiftPanel } from './DouYinGiftPanel';
import { FBShare } from './FBShare';
import { DesktopPanel, MeituanGiftDialog } from './MeituanGiftDialog';
import { QuestionSurvey } from './QuestionSurvey';
import { ScoreGiftPanel } from './ScoreGiftPanel';

let server: ReturnType<typeof fakeServer>;

beforeEach(() => {
  server = fakeServer();
  install({ panel: (name) => panels[name as keyof Panels] });
  PlatformData.cur = new PlatformData();
});

/** Taps the one button that shows, if any, and tells what the server hears. */
function tap({ claim }: { claim: ClaimButton }) {
  const button = claim.children.find((child) => child instanceof Button && child.visible);
  button?.emit('click');
  return heard();
}

const heard = () => server.sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));

test('a gift is asked for when it is earned, once', () => {
  const { ui } = showBlank(DouYinGiftPanel);
  server.push('GC_INGIFT_QUERY', { state: 0 });
  expect([tap(ui), tap(ui)]).toEqual([['CG_INGIFT_GET'], []]);
  server.push('GC_INGIFT_GET');
  expect(tap(ui)).toEqual([]);
  server.push('GC_INGIFT_QUERY', { state: 1 });
  expect(tap(ui)).toEqual([]);
});

test('Meituan: first the icon on the desktop, then the reward', () => {
  const { ui } = showBlank(DesktopPanel);
  const tapIn = (isGet: number, isRefresh: number) => {
    server.push('GC_MTDESKTOP_OP', { isGet, isRefresh });
    return tap(ui);
  };
  expect([tapIn(0, 0), tapIn(0, 1), tapIn(1, 1)]).toEqual([['CG_MTDESKTOP_OP 1'], ['CG_MTDESKTOP_OP 2'], []]);
});

test('Meituan: one dialog for those who subscribe and those who come back', () => {
  const dialog = showBlank(MeituanGiftDialog);
  server.push('GC_MTFUFANG_QUERY', { state: 1 });
  expect(tap(dialog.ui)).toEqual(['CG_MTFUFANG_GET']);
  // This is about the other form.
  server.push('GC_MTDINGYUE_QUERY', { state: 2 });
  expect(dialog.inStage()).toBe(true);
  server.push('GC_MTDINGYUE_QUERY', { state: 0 });
  expect(tap(dialog.ui)).toEqual(['CG_MTDINGYUE_STATE']);
  server.push('GC_MTDINGYUE_QUERY', { state: 2 });
  expect(dialog.inStage()).toBe(false);
});

test.each([
  [4, 0],
  [5, 1],
])('%i stars lead to the app store %i times', (score, times) => {
  const jumpScore = vi.spyOn(PlatformData.cur, 'jumpScore');
  const dialog = showBlank(ScoreGiftPanel, []);
  expect(tap(dialog.ui)).toEqual([]);
  dialog.ui[`btnStar${score}` as 'btnStar4'].emit('click');
  expect(tap(dialog.ui)).toEqual(['CG_HW_GAME_SCORE_GET']);
  expect(jumpScore).toHaveBeenCalledTimes(times);
  expect(dialog.inStage()).toBe(false);
});

test('who tells his friends of the game gets the reward once the shell says that he has', () => {
  const { list } = showBlank(FBShare).ui;
  const row = blankWidget(RewardRow);
  let share: unknown[] = [];
  PlatformData.cur.fbShare = (...told) => {
    share = told;
  };
  const tapRow = () => {
    list.renderHandler?.(row, 0, list.array[0]);
    return tap(row.ui);
  };
  const push = (status: number) =>
    server.push('GC_HW_FACEBOOK_QUERY', { list: [{ id: 3, code: 'https://example.com/a', desc: '分享', status }] });
  push(0);
  expect(tapRow()).toEqual([]);
  (share[2] as () => void)();
  expect([share[0], heard()]).toEqual(['https://example.com/a', ['CG_HW_FACEBOOK_FINISH https://example.com/a']]);
  push(1);
  expect(tapRow()).toEqual(['CG_HW_FACEBOOK_GET 3']);
});

test('whoever comes back to the questionnaire is told anew of its reward', () => {
  const survey = showBlank(QuestionSurvey);
  server.push('GC_HW_WENJUAN_QUERY', { items: [{}] });
  PanelManager.checkRefresh();
  expect(heard()).toEqual(['CG_PANEL_OPEN 3006  0']);
  expect(survey.inStage()).toBe(true);
});

test('whoever comes back to his shares over a new connection is told anew of them', () => {
  const shares = showBlank(FBShare);
  server.push('GC_HW_FACEBOOK_QUERY', { list: [] });
  askAgain(shares);
  expect(heard()).toEqual(['CG_HW_FACEBOOK_QUERY']);
});
