import { beforeEach, expect, test, vi } from 'vitest';
import { Area, panel, several } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { Button, Node } from '../../../engine/ui';
import { Tab } from '../base/Tab';
import { TabHost, type TabRow } from './TabHost';

class First extends panel({ scene: 'first.scene', controls: {} }, SubPanel) {}
class Second extends panel({ scene: 'second.scene', controls: {} }, SubPanel) {}

let locked = '';
let hasRed = false;
const rows: TabRow[] = [
  { label: '甲', isShown: () => false },
  { label: '乙', page: () => First.getInstance(), red: () => hasRed },
  { label: '丙', page: () => Second.getInstance(), lock: () => locked },
];

function host(onSelect?: () => void) {
  const bar = stage.addChild(new Node());
  const buttons = rows.map(() => bar.addChild(new Button()));
  for (const button of buttons) button.addChild(new Node()).name = 'red';
  const tabs = new TabHost(bar.addScript(new Tab()), { rows, look: 'row', room: stage.addChild(new Node()), onSelect });
  return { tabs, buttons };
}

beforeEach(() => {
  locked = '';
  hasRed = false;
  for (const page of [First, Second]) page.getInstance().close();
});

test('texts, red dots and what is shown follow the table', () => {
  const { tabs, buttons } = host();
  tabs.show();
  expect(tabs.index, 'the first one that is shown').toBe(1);
  expect(buttons.map(({ label, visible }) => [label, visible])).toEqual([
    ['甲', false],
    ['乙', true],
    ['丙', true],
  ]);
  hasRed = true;
  tabs.draw();
  expect(buttons.map((button) => button.childByName('red')!.visible)).toEqual([false, true, false]);
});

test('only the page of the selected tab is open, and none once the host has closed', () => {
  const { tabs, buttons } = host();
  const open = () => [First, Second].map((page) => page.getInstance().isOpen);
  tabs.show();
  expect(open()).toEqual([true, false]);
  buttons[2].emit('click');
  expect(open()).toEqual([false, true]);
  tabs.close();
  expect([open(), tabs.index]).toEqual([[false, false], -1]);
});

test('pages that the player may turn to are fetched once the first has come in', () => {
  const fetch = vi.spyOn(Second.getInstance(), 'prepare');
  const { tabs } = host();
  const stay = (ms: number) => {
    tabs.show();
    frame.tick(ms);
    tabs.close();
    frame.tick(1000);
    return fetch.mock.calls.length;
  };
  locked = '未开启';
  expect(stay(1000)).toBe(0);
  locked = '';
  expect([stay(100), stay(1000)]).toEqual([0, 1]);
});

test('a locked tab tells why and is never entered; what the panel does to a selected button stays', () => {
  const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
  const { tabs, buttons } = host(() => {
    buttons[1].labelColors = '#123456';
  });
  locked = '60级开启';
  tabs.show(2);
  buttons[2].emit('click');
  expect([tabs.index, buttons[1].labelColors]).toEqual([1, '#123456']);
  expect(tip).toHaveBeenCalledExactlyOnceWith('60级开启');
});

test('the tabs of a panel close with it', () => {
  class Screen extends panel({ scene: 'screen.scene', controls: { tab: several(1, Tab), room: Area } }) {
    tabs!: TabHost;
    protected override init() {
      this.tabs = new TabHost(this.ui.tab, { rows, look: 'row', room: this.ui.room });
    }
    protected override onShow() {
      this.tabs.show();
    }
  }
  const screen = showBlank(Screen);
  const isThere = () => [First.getInstance().isOpen, screen.tabs.index];
  expect(isThere()).toEqual([true, 1]);
  screen.close();
  expect(isThere()).toEqual([false, -1]);
});
