import { afterEach, describe, expect, it } from 'vitest';
import { stage } from '../engine/stage';
import { Global } from './Global';

const defaults = { ...Global };

afterEach(() => {
  Object.assign(Global, defaults);
});

/** The usable area on a screen, as x, y, width, height, and how many black bars surround it. */
function areaOn(width: number, height: number) {
  stage.resize(width, height);
  Global.onResize();
  const { STAGE_PX, STAGE_PY, STAGE_WIDTH, STAGE_HEIGHT, uiroot, blackBars } = Global;
  expect([uiroot.x, uiroot.y]).toEqual([STAGE_PX, STAGE_PY]);
  expect(uiroot.children.at(-1)).toBe(blackBars);
  const area = [STAGE_PX, STAGE_PY, STAGE_WIDTH, STAGE_HEIGHT].map((value) => Math.round(value * 10) / 10);
  const bounds = blackBars.graphics.view.getLocalBounds();
  return { area, above: bounds.minY === -300, below: bounds.maxY > STAGE_HEIGHT + 200, beside: bounds.minX < 0 };
}

describe('the usable area', () => {
  it.each([
    ['a usual phone', 1080, 1920, {}, [0, 0, 720, 1280], ''],
    ['a long phone just below the limit', 1080, 2213, {}, [0, 0, 720, 1475.3], ''],
    ['a long phone at the limit', 1080, 2214, {}, [0, 36.9, 720, 1402.2], 'above below'],
    ['the longest phone', 1080, 2880, {}, [0, 120, 720, 1680], 'above below'],
    ['a tablet', 1536, 2048, {}, [120, 0, 720, 1280], 'beside'],
    ['an uncut screen', 1080, 2880, { XIAOMI_TISHEN: 1 }, [0, 120, 720, 1680], ''],
    ['a status bar', 720, 1560, { statusBarHeight: 40 }, [0, 118, 720, 1437], 'below'],
    ['the iOS shell', 720, 1280, { GLOBAL_PF: 'ios_bwk' }, [0, -5, 720, 1280], 'above below'],
  ])('fits %s', (_screen, width, height, settings, area, bars) => {
    Object.assign(Global, settings);
    const { area: found, ...around } = areaOn(width, height);
    expect(found).toEqual(area);
    expect(Object.keys(around).filter((side) => around[side as keyof typeof around])).toEqual(
      bars ? bars.split(' ') : [],
    );
  });
});

it('names the account only when there is one', () => {
  expect(Global.getAccount()).toBe('');
  Global.GLOBAL_SERVER_ID = 12;
  expect(Global.getAccount()).toBe('');
  Global.ACCOUNT = 'abc';
  expect(Global.getAccount()).toBe('12-abc');
  Global.GLOBAL_SERVER_ID = 0;
  expect(Global.getAccount()).toBe('abc');
});

it('encodes settings in addresses', () => {
  Global.GLOBAL_NOTICE_QUERY = 'https://a.b/n.php';
  Global.GLOBAL_APPID = 'a&b=玩\ud83d';
  expect(Global.getGlobalNoticeQuery()).toBe('https://a.b/n.php?gamePlatform=h5&appid=a%26b%3D%E7%8E%A9%EF%BF%BD');
  Global.GLOBAL_NOTICE_QUERY = 'https://a.b/?r=n';
  expect(Global.getGlobalNoticeQuery()).toMatch(/\?r=n&gamePlatform=h5&/);
});

it('takes numbers that are written as something else', () => {
  const written = { IS_TISHEN: '0', GLOBAL_SDK_LOGIN: false, GLOBAL_LOGIN_MUSIC: null, TARGET_SERVER_ID: '12' };
  Object.assign(Global, written, { ACCOUNT: '7' });
  Global.readSettings();
  const read = { IS_TISHEN: 0, GLOBAL_SDK_LOGIN: 0, GLOBAL_LOGIN_MUSIC: 1, TARGET_SERVER_ID: 12 };
  expect({ ...Global }).toMatchObject({ ...read, ACCOUNT: '7' });
});

it('finds the files of a body', () => {
  expect(Global.getSpineData(600001)).toBe('res/spine/600001.bin');
  Global.GLOBAL_LANG = 'hk';
  expect(Global.getSpineTex(600001)).toBe('res/image/hk/spine/600001.png');
  Global.censor = { 600001: true };
  expect(Global.getSpineData(600001)).toBe('res/spine_censor/600001.bin');
  expect(Global.getSpineData('constructor')).toBe('res/image/hk/spine/constructor.bin');
});
