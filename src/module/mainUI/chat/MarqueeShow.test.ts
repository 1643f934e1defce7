import { expect, test, vi } from 'vitest';
import { Global } from '../../../core/Global';
import { register } from '../../../core/screen';
import { frame } from '../../../engine/frame';
import { GuideStep } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';
import { MarqueeShow } from './MarqueeShow';

test.each([
  ['in the city', null, 1, true],
  ['early in the tutorial', 1500, 1, false],
  ['late in the tutorial', 2001, 1, true],
  ['in a scene that stays free of it', null, 5, false],
  ['while the page is hidden', null, 1, false],
])('broadcasts roll: %s', (where, step, sceneType, isShown) => {
  vi.spyOn(frame, 'visible', 'get').mockReturnValue(where !== 'while the page is hidden');
  const banner = { data: '' };
  register({ MarqueeBanner: { getInstance: () => banner } });
  GuideManager.data = step === null ? null : Object.assign(new GuideStep(), { id: step });
  Global.sceneType = sceneType;
  MarqueeShow.show('恭喜');
  expect(banner.data).toBe(isShown ? '恭喜' : '');
});
