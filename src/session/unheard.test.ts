import { expect, test, vi } from 'vitest';
import { FloatTip } from '../core/ui/FloatTip';
import { emptyForFreshLogin } from '../data/freshLogin';
import { stage } from '../engine/stage';
import { unheard } from './unheard';

test('only who has asked hears that a screen is still to come, and only once', () => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  unheard('GC_SHOP_QUERY');
  stage.emit('capture:click');
  emptyForFreshLogin();
  unheard('GC_SHOP_QUERY');
  expect(tip).not.toHaveBeenCalled();
  stage.emit('capture:click');
  unheard('GC_CHAT');
  expect(tip).not.toHaveBeenCalled();
  unheard('GC_SHOP_QUERY');
  unheard('GC_SHOP_QUERY');
  expect(tip.mock.calls).toEqual([['暂未开启']]);
});
