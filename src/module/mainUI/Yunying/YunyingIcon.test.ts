import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Global } from '../../../core/Global';
import { blankWidget } from '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { pool } from '../../../engine/pool';
import { stage } from '../../../engine/stage';
import { timers } from '../../../engine/timers';
import { Button, Image, Node } from '../../../engine/ui';
import { RoleBase } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import { IconColumns } from './IconColumns';
import { YunyingIcon1 } from './YunyingIcon1';
import { YunyingManager } from './YunyingManager';
import '../../yunying/huodong/YunyingGroupDispatch';

const { sent, push } = fakeServer();
const HOUR = 3600;

let now: number;
beforeEach(() => {
  now = Date.now();
  vi.spyOn(Date, 'now').mockImplementation(() => now);
  PlatformData.cur = new PlatformData();
  sent.length = 0;
});
afterEach(() => vi.restoreAllMocks());

function show(icon: object) {
  push('GC_YUNYING_LIST', { icons: [{ id: 7, pos: 1, name: '', red: 0, effect: 0, ...icon }] });
  const view = blankWidget(YunyingIcon1);
  view.setData(YunyingManager.getData(7)!);
  return view;
}

/** Lets some seconds pass; the icon looks at the time when they are over. */
function pass(seconds: number) {
  now += seconds * 1000;
  timers.run(now + 1e9, 0);
}

test('the last day is counted down, and then the server is asked until it tells', () => {
  const icon = show({ leftTime: 25 * HOUR });
  expect(icon.ui.txtTime.text).toBe('');
  pass(2 * HOUR);
  expect(icon.ui.txtTime.text).toBe('23时0分');
  pass(23 * HOUR + 1);
  expect(sent, 'a server that rounds down may not be ready yet').toEqual([]);
  pass(1);
  expect(icon.ui.txtTime.text).toBe('');
  pass(1);
  expect(sent).toEqual(Array(2).fill({ name: 'CG_YUNYING_UPDATE', fields: { id: 7 } }));
  icon.destroy();
});

test('an activity without an end is never asked about', () => {
  const icon = show({ leftTime: 0 });
  pass(100 * HOUR);
  expect([icon.ui.txtTime.text, sent.length]).toEqual(['', 0]);
  icon.destroy();
});

test('news of one activity moves no icon away from under a finger', () => {
  for (let count = 0; count < 2; count++) pool.put('YunyingIcon1', blankWidget(YunyingIcon1));
  const boxIcon1 = stage.addChild(new Node());
  new IconColumns({ boxIcon1, boxIcon2: new Node(), btnYunying: new Button(), imgYyRed: new Image() });
  push('GC_YUNYING_LIST', { icons: [7, 8].map((id) => ({ id, pos: 1, name: '', effect: 0 })) });
  frame.tick();
  const icons = [...boxIcon1.children];
  push('GC_YUNYING_UPDATE', { icon: { id: 8, pos: 1, name: '', effect: 0, red: 1 } });
  frame.tick();
  expect(boxIcon1.children.map((icon) => icons.indexOf(icon))).toEqual([0, 1]);
  boxIcon1.destroy();
});

test('updates change or add an icon; what is unknown cannot be deleted', () => {
  show({ name: 'old' });
  push('GC_YUNYING_UPDATE', { icon: { id: 8, name: 'second' } });
  push('GC_YUNYING_UPDATE', { icon: { id: 7, name: 'new' } });
  push('GC_YUNYING_DEL', { id: 9 });
  expect(YunyingManager.datas.map(({ name }) => name)).toEqual(['new', 'second']);
  push('GC_YUNYING_DEL', { id: 7 });
  expect(YunyingManager.datas.map(({ name }) => name)).toEqual(['second']);
});

test('a page of the publisher learns the name of the player, whatever is in it', () => {
  Global.GLOBAL_PUBLISHER_SITE = 'https://pages.test/';
  RoleData.data = Object.assign(new RoleBase(), { name: 'a&b=? 云#' });
  const openWindow = vi.spyOn(PlatformData.cur, 'openWindow').mockImplementation(() => {});
  show({ panelID: 3004 }).emit('click');
  const page = new URL(openWindow.mock.calls[0][0]);
  expect(page.pathname).toBe('/bwSdk/elsePages/KDQA.html');
  expect(page.searchParams.get('name')).toBe('a&b=? 云#');
  expect(sent[0].name).toBe('CG_PANEL_OPEN');
});
