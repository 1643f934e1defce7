import { beforeEach, describe, expect, test, vi } from 'vitest';
import { install, type Socket } from './install';
import { MsgSender } from './MsgSender';

class FakeSocket implements Socket {
  binaryType: BinaryType = 'blob';
  readyState: Socket['readyState'] = 0;
  frames: string[] = [];
  onopen: Socket['onopen'] = null;
  onclose: Socket['onclose'] = null;
  onerror: Socket['onerror'] = null;
  onmessage: Socket['onmessage'] = null;

  send(frame: unknown) {
    this.frames.push(Buffer.from(frame as ArrayBuffer).toString('hex'));
  }
  close() {
    this.readyState = 3;
  }
  happen(event: 'open' | 'close' | 'error') {
    if (event === 'open') this.readyState = 1;
    this[`on${event}`]?.call(this as unknown as WebSocket, {} as never);
  }
}

let sockets: FakeSocket[];
let tip: ReturnType<typeof vi.fn<(text: string) => void>>;
const connection = { onConnect: vi.fn(), onFailed: vi.fn(), onError: vi.fn(), onClose: vi.fn() };

beforeEach(() => {
  vi.clearAllMocks();
  sockets = [];
  tip = vi.fn();
  install({
    connection,
    tip,
    openSocket: () => {
      const socket = new FakeSocket();
      sockets.push(socket);
      return socket;
    },
  });
  MsgSender.giveUp();
  MsgSender.clearMsgQueue();
});

function open() {
  MsgSender.connect('ws://server', '12-li');
  sockets[sockets.length - 1].happen('open');
  return sockets[sockets.length - 1];
}

describe('frames', () => {
  test.each<[string, () => void, string]>([
    ['no fields', () => MsgSender.CG_HEART_BEAT(), '00 00 00 D7'],
    ['a text', () => MsgSender.CG_HERO_DETAIL('abc'), '00 05 00 0F 00 03 61 62 63'],
    ['a number for a text', () => MsgSender.CG_HERO_DETAIL(12 as never), '00 04 00 0F 00 02 31 32'],
    ['nothing for a text', () => MsgSender.CG_HERO_DETAIL(null as never), '00 02 00 0F 00 00'],
    ['two bytes a character', () => MsgSender.CG_HERO_DETAIL('é'), '00 04 00 0F 00 02 C3 A9'],
    ['three bytes a character', () => MsgSender.CG_HERO_DETAIL('中'), '00 05 00 0F 00 03 E4 B8 AD'],
    ['two units a character', () => MsgSender.CG_HERO_DETAIL('😀'), '00 08 00 0F 00 06 ED A0 BD ED B8 80'],
    ['the field left out', () => MsgSender.CG_PANEL_OPEN(1007, ''), '00 07 00 AA 00 00 03 EF 00 00 00'],
    ['an empty list', () => MsgSender.CG_MMO_OBJ_ROUTE([]), '00 02 05 0C 00 00'],
    [
      'two lists',
      () => MsgSender.CG_HERO_STAR_DO('abc', [5, 6], [1], 1),
      '00 14 00 36 00 03 61 62 63 00 02 00 00 00 05 00 00 00 06 00 01 00 01 01',
    ],
    [
      'a number beyond 32 bits',
      () => MsgSender.CG_JJCTEAM_SET(999999999999, 1, 0),
      '00 0A 06 37 42 6D 1A 94 A1 FF E0 00 01 00',
    ],
    ['int8 wraps', () => MsgSender.CG_COMBAT_CLIENT_FINISH(300), '00 01 00 91 2C'],
    ['int16 below 0', () => MsgSender.CG_GCLD_CITY_QUERY(-1), '00 02 05 E8 FF FF'],
    ['int32 cuts a fraction', () => MsgSender.CG_ITEM_PATH(-2.9), '00 04 00 28 FF FF FF FE'],
    ['not a number', () => MsgSender.CG_ITEM_PATH(Number.NaN), '00 04 00 28 00 00 00 00'],
  ])('%s', (_, send, frame) => {
    const socket = open();
    send();
    expect(socket.frames).toEqual([frame.replaceAll(' ', '').toLowerCase()]);
  });

  test('a text that does not fit is refused with a tip, and the next message goes out as ever', () => {
    const socket = open();
    MsgSender.CG_CDK('x'.repeat(1018));
    expect(socket.frames[0]).toHaveLength(2 * 1024);
    MsgSender.CG_CDK('x'.repeat(1019));
    MsgSender.CG_CHAT(1, '字'.repeat(400));
    MsgSender.sendQueue();
    expect(socket.frames).toHaveLength(1);
    expect(tip).toHaveBeenCalledTimes(2);
    MsgSender.CG_HEART_BEAT();
    expect(socket.frames[1]).toBe('000000d7');
  });
});

describe('queue', () => {
  test('frames made without a connection wait, and leave in order behind what was sent since', () => {
    MsgSender.CG_HERO_DETAIL('a');
    MsgSender.CG_HERO_DETAIL('b');
    const socket = open();
    MsgSender.CG_HEART_BEAT();
    MsgSender.sendQueue();
    MsgSender.sendQueue();
    expect(socket.frames).toEqual(['000000d7', '0003000f000161', '0003000f000162']);
  });

  test('what was said earlier goes out first, also while the server takes the player back', () => {
    open();
    MsgSender.CG_HW_FACEBOOK_FINISH('lasts');
    MsgSender.giveUp();
    MsgSender.CG_HERO_DETAIL('a');
    const socket = open();
    MsgSender.CG_HERO_DETAIL('b');
    MsgSender.sendQueue(() => MsgSender.CG_HERO_DETAIL('pages'));
    const texts = socket.frames.map((frame) => Buffer.from(frame, 'hex').toString('latin1', 6));
    expect(texts).toEqual(['lasts', 'pages', 'a', 'b']);
  });

  test('a fresh login drops them', () => {
    MsgSender.CG_HERO_DETAIL('a');
    const socket = open();
    MsgSender.clearMsgQueue();
    MsgSender.sendQueue();
    expect(socket.frames).toEqual([]);
  });

  test('a socket that is closing gets no more frames', () => {
    const socket = open();
    socket.readyState = 2;
    MsgSender.CG_HEART_BEAT();
    expect(socket.frames).toEqual([]);
    expect(MsgSender.isConnect).toBe(true);
  });
});

describe('connection', () => {
  test('opens once, however often it is asked for', () => {
    const log = vi.spyOn(console, 'log').mockImplementation(() => {});
    MsgSender.connect('ws://server', '12-li');
    MsgSender.connect('ws://server', '12-li');
    expect(log).toHaveBeenLastCalledWith('msg connect 正在连接中');
    sockets[0].happen('open');
    MsgSender.connect('ws://server', '12-li');
    expect(log).toHaveBeenLastCalledWith('msg connect 连接已存在');
    expect(sockets).toHaveLength(1);
    expect(sockets[0].binaryType).toBe('arraybuffer');
    expect(connection.onConnect).toHaveBeenCalledExactlyOnceWith('12-li');
  });

  test.each(['error', 'close'] as const)('an %s ends it and a new one may follow', (event) => {
    open().happen(event);
    expect(event === 'error' ? connection.onError : connection.onClose).toHaveBeenCalledExactlyOnceWith(3);
    expect([MsgSender.isConnect, MsgSender.isConnecting]).toEqual([false, false]);
    open();
    expect(MsgSender.isConnect).toBe(true);
  });

  test('a socket that was given up is closed and touches the next one no more', () => {
    const first = open();
    MsgSender.giveUp();
    expect(first.readyState).toBe(3);
    const second = open();
    for (const event of ['open', 'error', 'close'] as const) first.happen(event);
    expect(MsgSender.isConnect).toBe(true);
    expect(second.readyState).toBe(1);
    expect(connection.onClose).not.toHaveBeenCalled();
  });

  test('an address that no socket takes is reported like any failure', () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    install({
      openSocket: () => {
        throw new SyntaxError('bad address');
      },
    });
    MsgSender.connect('', '12-li');
    expect(connection.onError).toHaveBeenCalledOnce();
    expect(MsgSender.isConnecting).toBe(false);
  });
});
