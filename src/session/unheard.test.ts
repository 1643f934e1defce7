import { beforeEach, expect, test, vi } from 'vitest';
import { FloatTip } from '../core/ui/FloatTip';
import { emptyForFreshLogin } from '../data/freshLogin';
import { stage } from '../engine/stage';
import { MsgSender } from '../net/MsgSender';
import { unheard } from './unheard';

const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

function press(asks = true) {
  stage.emit('capture:click');
  if (asks) MsgSender.CG_PANEL_OPEN(2109, '');
}

function askInFormerLogin() {
  press();
  emptyForFreshLogin();
}

beforeEach(() => {
  tip.mockClear();
  emptyForFreshLogin();
});

test('who has asked for a screen hears once that it is still to come', () => {
  press();
  for (const message of ['GC_CHAT_LIST', 'GC_JINGDUAN_REDS', 'GC_GONGMING_LV']) unheard(message);
  expect(tip).not.toHaveBeenCalled();
  unheard('GC_LIMITSHOP_LIST');
  unheard('GC_LIMITSHOP_LIST');
  expect(tip.mock.calls).toEqual([['暂未开启']]);
});

test.each([
  ['has not pressed anything', () => {}],
  ['has pressed what asks for nothing', () => press(false)],
  ['has asked in a former login', askInFormerLogin],
])('nobody who %s hears of it', (_, act) => {
  act();
  unheard('GC_LIMITSHOP_LIST');
  expect(tip).not.toHaveBeenCalled();
});
