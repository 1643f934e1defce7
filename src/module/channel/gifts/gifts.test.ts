import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { type Panels, panels } from '../../../core/panel';
import { showBlank } from '../../../core/ui/testing';
import { Button } from '../../../engine/controls/Button';
import { install } from '../../../net/install';
import '../../yunying/YunyingDispatch';
import type { ClaimButton } from '../../comp/feature/ClaimButton';
import '../HwDispatch';
import { PlatformData } from '../PlatformData';
import { DouYinGiftPanel } from './DouYinGiftPanel';
import { DesktopPanel, MeituanGiftDialog } from './MeituanGiftDialog';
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
  return server.sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
}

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
