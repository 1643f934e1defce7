import { afterAll, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { FloatTip } from '../../../core/ui/FloatTip';
import { blankWidget } from '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { RoleBase } from '../../../net/wire/records';
import { RoleHead } from './RoleHead';

const { sent } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const role = (fields: Partial<RoleBase>) => Object.assign(new RoleBase(), { head: 101, headFrame: 3 }, fields);

afterAll(() => {
  RoleData.data = undefined;
});

test("a tap asks for a player's card, but not for the own one", () => {
  RoleData.data = role({ uuid: 'me' });
  const head = blankWidget(RoleHead);
  head.queryType = 1;
  const press = { stop: vi.fn() };
  for (const uuid of ['me', 'you']) {
    head.data = role({ uuid, svrIndex: 4 });
    head.emit('click', press);
  }
  head.data = null;
  head.emit('click', press);
  expect(tip).toHaveBeenCalledExactlyOnceWith('你不认识自己了吗？');
  expect(sent).toEqual([{ name: 'CG_ROLE_PLAYER_INFO', fields: { queryType: 1, uuid: 'you', svrIndex: 4 } }]);
  expect(press.stop).toHaveBeenCalledTimes(3);
});

test('a frame is a picture or alive, and goes with its player', () => {
  const head = blankWidget(RoleHead);
  const { imgFrame } = head.ui;
  const seen = () => [imgFrame.skin, imgFrame.childByName('kuangFx') !== null];
  head.data = role({ headFrameDynamic: 1 });
  expect(seen()).toEqual(['', true]);
  head.data = role({});
  expect(seen()).toEqual(['res/image/com/herohead_kuang/3.png', false]);
  head.data = null;
  expect(seen()).toEqual(['', false]);
});
