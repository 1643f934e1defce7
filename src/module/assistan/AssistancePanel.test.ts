import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { register } from '../../core/screen';
import { RoleSystemId } from '../../core/tables/RoleSystemId';
import { showBlank } from '../../core/ui/testing';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { BaoyuInfo, RoleSystemState } from '../../net/wire/records';
import '../stove/ZhuzhanDispatch';
import { emptyForFreshLogin } from '../../data/freshLogin';
import { AssistancePanel } from './AssistancePanel';
import { AssistantHelper } from './AssistantHelper';
import { hubSystems } from './hubRules';

const {
  ROLE_SYS_ID_10045: PETS,
  ROLE_SYS_ID_10088: DRAGON_SOULS,
  ROLE_SYS_ID_10094: SHENBING,
  ROLE_SYS_ID_10099: LINGGEN,
} = RoleSystemId;

const { sent, push } = fakeServer();
const turnTo = vi.fn();
const bar = { show: () => {}, onTab: turnTo };
register({ HeadBar: { getInstance: () => bar }, MenuBar: { getInstance: () => bar } });

const hub = AssistancePanel.getInstance();
const names = () => sent.splice(0).map(({ name }) => name);

/** What operators' scenes have in each button. */
function furnish() {
  for (const { button } of hubSystems) {
    if (hub.ui[button].children.length) continue;
    const plate = Object.assign(new Image(), { name: 'bg' });
    const parts = { txt: new Label(), iconRed: new Image(), spLock: new Image() };
    for (const [name, part] of Object.entries(parts)) plate.addChild(Object.assign(part, { name }));
    hub.ui[button].addChild(plate);
    hub.ui[button].addChild(Object.assign(new Node(), { name: 'spFx' }));
  }
  hub.refreshReds();
}

const setStates = (states: Record<number, number>) =>
  RoleData.systemList.replace(
    hubSystems.map(({ id }) => Object.assign(new RoleSystemState(), { id, state: states[id] ?? 2 })),
  );
const seen = () => hubSystems.filter(({ button }) => hub.ui[button].visible).map(({ caption }) => caption);

beforeEach(() => {
  hub.close();
  setStates({});
  sent.length = 0;
});

test('an answer opens the hub once, however long its scene takes; one that fails stays closed', () => {
  hub.update = () => {};
  MsgSender.CG_PANEL_OPEN(1075, '');
  names();
  push('GC_ZHUZHAN_ENTER');
  push('GC_ZHUZHAN_ENTER');
  expect([hub.isOpen, names()]).toEqual([true, []]);
  hub.onErr();
  push('GC_ZHUZHAN_ENTER');
  expect([hub.isOpen, names()]).toEqual([false, []]);
  showBlank(AssistancePanel);
  names();
  push('GC_ZHUZHAN_ENTER');
  expect(names()).toEqual([]);
});

test('systems come into sight one by one, as they open', () => {
  showBlank(AssistancePanel);
  furnish();
  const always = ['法宝', '玉符', '葫芦', '守护'];
  expect(seen()).toEqual(always);
  setStates({ [DRAGON_SOULS]: 0 });
  frame.tick(0);
  expect(seen()).toEqual(['法宝', '灵侍', '玉符', '葫芦', '守护', '龙魂']);
  setStates({ [LINGGEN]: 0 });
  frame.tick(0);
  expect(seen(), 'the last one that opens brings all the others').toHaveLength(9);
  RoleData.systemList.replace([]);
  frame.tick(0);
  expect(seen(), 'a system that was never told of is not hidden').toHaveLength(9);
});

test('a locked system looks so, never flashes, and is asked for all the same', () => {
  showBlank(AssistancePanel);
  furnish();
  setStates({ [PETS]: 1, [SHENBING]: 4 });
  frame.tick(0);
  const look = (button: 'btnPet' | 'btnFaBao') => {
    const plate = hub.ui[button].childByName('bg')!;
    return ['iconRed', 'spLock'].map((name) => plate.childByName(name)!.visible);
  };
  expect([look('btnPet'), look('btnFaBao')]).toEqual([
    [true, false],
    [false, true],
  ]);
  const flashed = new Set<string>();
  for (let time = 0; time < 6000; time += 100) {
    frame.tick(100);
    for (const { button, caption } of hubSystems)
      if (hub.ui[button].childByName('spFx')!.children.length) flashed.add(caption);
  }
  expect([...flashed]).toEqual(['神兵']);
  names();
  hub.ui.btnFaBao.emit('click');
  expect(names()).toEqual(['CG_PANEL_OPEN']);
});

test('the way home closes what stands on it; data of a former account is gone', () => {
  showBlank(AssistancePanel);
  AssistantHelper.register(hub);
  expect(AssistantHelper.panels).toEqual([hub]);
  AssistantHelper.toHome();
  expect([hub.isOpen, turnTo.mock.calls]).toEqual([false, [[0]]]);
  AssistantHelper.bases = [new BaoyuInfo()];
  emptyForFreshLogin();
  expect(AssistantHelper.bases).toEqual([]);
});

test.each([
  [5, 3, '极品三阶'],
  [7, 0, '圣品'],
  [4, 10, '卓品一十阶'],
])('colour %i at stage %i is %s', (color, star, text) => {
  const label = new Label();
  AssistantHelper.setPhase(label, { color, star });
  expect(label.text).toBe(text);
});
