import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { scene as rankScene } from '../../../sandbox/scenes/ui/panel/clan/clanBoss/ClanBossRankDialog';
import { registerClasses } from '../../core/registry';
import { controlsIn } from '../../core/screen';
import { askAgain } from '../../core/ui/askAgain';
import { FloatTip } from '../../core/ui/FloatTip';
import { PanelManager } from '../../core/ui/PanelManager';
import { showBlank, showScene } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { DevilBossEntry } from '../../net/wire/records';
import { DialogBottom } from '../comp/base/DialogBottom';
import { Grid } from '../comp/grid/Grid';
import { Grids } from '../comp/grid/Grids';
import '../mainUI/chat/ChatDispatch';
import '../places/mmo/MmoDispatch';
import { MmoRoom } from '../places/mmo/MmoRoom';
import { PanView } from '../places/PanView';
import { ClanBossRankDialog } from './ClanBossRankDialog';
import { damageParts } from './damageRow';
import './DevilDispatch';
import { DevilFightPanel } from './DevilFightPanel';
import { DevilMainPanel } from './DevilMainPanel';
import { RoomCamera } from './RoomCamera';

const { sent, push, cut, sentNow: said } = fakeServer();
const tips = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});
const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 20) frame.tick(20);
};

beforeEach(() => {
  sent.length = 0;
});
afterEach(() => vi.clearAllMocks());

test('the camera goes to a boss, stays a moment and comes back; the edges of the map hold it', () => {
  const window = new Node().setSize(700, 1000);
  const map = window.addChild(new PanView(3000, 2000));
  const camera = new RoomCamera(map);
  const [hero, boss] = [
    { x: 400, y: 600 },
    { x: 700, y: 600 },
  ];
  let now = 0;
  const step = (frames: number) => {
    for (let count = 0; count < frames; count++) camera.follow(hero, (now += 20));
    return map.tx;
  };
  expect(step(1)).toBe(400);
  camera.visit(boss);
  expect(step(4)).toBe(520);
  expect(step(7)).toBe(700);
  expect([step(20), camera.isAway]).toEqual([700, true]);
  step(60);
  expect([map.tx, camera.isAway]).toEqual([400, false]);
  hero.x = 10;
  expect(step(1)).toBe(350);
});

/** The player comes back over a new connection. Returns which pages he asks for. */
function reconnect() {
  sent.length = 0;
  cut()();
  PanelManager.onReconnect();
  return said().flatMap(([name, id]) => (name === 'CG_PANEL_OPEN' ? [id] : []));
}

test('who loses the connection while the room loads enters it anew, but not once he is there', () => {
  MsgSender.CG_PANEL_OPEN(2201, '');
  push('GC_DEVIL_QUERY');
  expect(reconnect()).toEqual([2201]);
  push('GC_DEVIL_QUERY');
  showBlank(DevilMainPanel);
  askAgain();
  expect(said()).toEqual([]);
});

describe('the room', () => {
  const room = DevilMainPanel.getInstance();
  const bosses = [
    { bossID: 1, name: 'one', lv: 1, hpRate: 50 },
    { bossID: 2, name: 'two', lv: 999, hpRate: 0, reviveTime: 60 },
  ];
  const unit = (objID: number, type: number, args: number[]) => ({
    objID,
    type,
    args,
    x: 300,
    y: 300,
    name: 'n',
    body: 1,
  });

  beforeEach(() => {
    room.close();
    push('GC_DEVIL_QUERY', { info: { bossList: bosses, maxCnt: 5, nowCnt: 3 } });
    showBlank(DevilMainPanel);
    push('GC_MMO_SCENE_ENTER', { enterStamp: 0, self: unit(1, 1, [0]) });
    sent.length = 0;
  });

  test('others can be hidden, the own figure can not', () => {
    push('GC_MMO_OBJ_ADD', { stamp: 0, obj: unit(2, 1, [0]) });
    push('GC_MMO_OBJ_ADD', { stamp: 0, obj: unit(3, 3, [1, 100, 0]) });
    const seen = () => [1, 2, 3].map((id) => MmoRoom.instance.findObj(id)?.visible);
    room.ui.ckbHide.selected = true;
    room.ui.ckbHide.emit('change', true);
    expect(seen()).toEqual([true, false, true]);
    // After a lost connection the server tells again who is there.
    push('GC_MMO_OBJ_ADD', { stamp: 0, obj: unit(2, 1, [0]), isEntering: 0 });
    expect(seen()).toEqual([true, false, true]);
    room.ui.ckbHide.selected = false;
    room.ui.ckbHide.emit('change', false);
    expect(seen()).toEqual([true, true, true]);
  });

  test('its chat shows what is said there, also by the server', () => {
    const add = vi.spyOn(room.ui.miniChat, 'addChat');
    push('GC_CHAT', { msg: { channel: 3, msg: 'a' } });
    for (const channel of [1, 3]) push('GC_CHAT_PAOMA', { msg: { channel, msg: `b${channel}` } });
    expect(add.mock.calls.map(([{ msg }]) => msg)).toEqual(['a', 'b3']);
  });

  test('a boss that is too strong is only told of', () => {
    const { list } = room.ui;
    expect(list.array.map((boss) => (boss as DevilBossEntry).bossID)).toEqual([1, 2]);
    list.mouseHandler?.('click', 1, null as never);
    expect(tips).toHaveBeenCalledWith('999等级方能挑战');
  });

  test('who asks for the room enters it anew: that happens only after a lost connection', () => {
    // Bosses are struck all the time, also while another page covers the room.
    room.visible = false;
    push('GC_DEVIL_BOSS_UPDATE', { bossID: 1, hpRate: 9 });
    askAgain();
    expect(said()).toEqual([]);
    // Once, also if the connection is lost again before the answer.
    for (const _ of [1, 2]) expect(reconnect()).toEqual([2201]);
    push('GC_DEVIL_QUERY');
    askAgain();
    expect(said()).toEqual([]);
  });

  test('the others hear of everybody who leaves, but not after a new login', () => {
    room.close();
    expect(said()).toEqual([['CG_MMO_LEAVE']]);
    room.open();
    sent.length = 0;
    PanelManager.isClear = true;
    room.close();
    PanelManager.isClear = false;
    expect(said()).toEqual([]);
  });
});

test('however often a boss is struck, he is asked for once in a while', () => {
  const dialog = showBlank(DevilFightPanel);
  push('GC_DEVIL_BOSS_DETAIL', { info: { bossID: 1, topList: [], killerData: null } });
  const strike = (bossID: number) => push('GC_DEVIL_BOSS_UPDATE', { bossID, hpRate: 9 });
  for (let blow = 0; blow < 5; blow++) strike(1);
  strike(2);
  expect(said()).toEqual([]);
  pass(2100);
  expect(said().filter(([name]) => name === 'CG_DEVIL_BOSS_DETAIL')).toEqual([['CG_DEVIL_BOSS_DETAIL', 1]]);
  dialog.close();
  strike(1);
  pass(2100);
  expect(said().filter(([name]) => name === 'CG_DEVIL_BOSS_DETAIL')).toEqual([]);
});

test('ten places show, the first three with medals; rewards that were told once are remembered', () => {
  registerClasses({
    './module/comp/base/DialogBottom.ts': { DialogBottom },
    './module/comp/grid/Grid.ts': { Grid },
    './module/comp/grid/Grids.ts': { Grids },
  });
  const { list } = showScene(ClanBossRankDialog, rankScene).ui;
  const board = (rewards: object[]) => {
    const rankList = [{ rank: 1, value: 12_345, clanName: 'c', roleBase: { name: 'a', zhandouli: 9 } }];
    push('GC_DEVIL_BOSS_BOARD', { bossID: 1, list: rewards, rankList, myData: { rank: 0 } });
  };
  board([{ minRank: 1, maxRank: 2, items: [{ id: 7 }] }]);
  board([]);
  frame.tick();
  const seen = (place: number) => {
    const { rewards, ...ui } = controlsIn(list.cellOf(place)!, damageParts);
    const { txtRank1, txtRank2, txtName, txtClanName, txtZhanli, txtDamage } = ui;
    const texts = [txtRank1, txtRank2, txtName, txtClanName, txtZhanli, txtDamage].map(({ text }) => text);
    return [...texts, rewards.data?.length].join(' ');
  };
  expect(list.array.length).toBe(10);
  expect([0, 1, 3].map(seen)).toEqual(['1  a (c) 战力：9 1.23万 1', '2  虚位以待    1', ' 4 虚位以待    0']);
});
