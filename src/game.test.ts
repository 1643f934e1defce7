import { beforeEach, describe, expect, test, vi } from 'vitest';
import { parseCatalogue } from '../protocol/catalogue';
import { encode } from '../protocol/codec';
import { fakeServer } from '../protocol/fakeServer';
import { SoundManager } from './core/SoundManager';
import { PopupQueue } from './core/ui/PopupQueue';
import { PlatformData } from './module/channel/PlatformData';
import { FruitNinjaConf } from './module/copy/fruitninja/FruitNinjaConf';
import { install } from './net/install';
import { int16, startReading } from './net/reader';
import { areas } from './net/wire/catalogue';
import { decoders } from './net/wire/decoders';
import type { ServerFields } from './net/wire/messages';

type Handlers = Record<string, (...fields: unknown[]) => void>;

/** Every panel writes down what is asked of it; either all of them are on the stage or none is. */
const stand = vi.hoisted(() => {
  const made = new Map<string, object>();
  const world = { isShown: false, calls: [] as [panel: string, method: string, args: unknown[]][] };
  const makePanel = (panel: string) =>
    new Proxy<Record<string, unknown>>(
      { inStage: () => world.isShown, datas: undefined, toString: () => panel },
      {
        get(held, method: string | symbol) {
          if (typeof method === 'symbol') return undefined;
          if (method in held) return held[method];
          if (method === 'isOpen') return world.isShown;
          return (...args: unknown[]) => {
            world.calls.push([panel, method, args]);
            return world.isShown;
          };
        },
      },
    );
  const panelOf = (name: string) => {
    if (!made.has(name)) made.set(name, makePanel(name));
    return made.get(name)!;
  };
  const panels = new Proxy({}, { get: (_, name: string) => panelOf(name) });
  return { world, panelOf, panels };
});

vi.mock('./core/panel', async (original) => ({ ...(await original<object>()), panels: stand.panels }));

const { messages } = parseCatalogue(areas);
const files = import.meta.glob<Record<string, Handlers>>('./**/*Dispatch.ts', { eager: true });
const namespaces = Object.values(files).flatMap((file) => Object.entries(file));
const handlers = Object.assign({}, ...namespaces.map(([, rows]) => rows)) as Handlers;
const { sent } = fakeServer();

/** What the decoder makes of a message with these fields; of the others no two numbers or texts are the same. */
function fieldsOf(name: string, given: object) {
  const distinct = messages.get(name)!.fields.map((field, at) => {
    const value = field.type === 'string' ? `text ${at}` : 50 + at;
    return [field.name, field.form === 'one' && /^[a-z]/.test(field.type) ? value : undefined];
  });
  startReading(encode(name as keyof ServerFields, { ...Object.fromEntries(distinct), ...given }));
  int16();
  const [, read] = decoders[int16()];
  return read();
}

/** Hands a message on and tells who was asked for what, in the names of its fields; "Panel" alone gets them all. */
function trace(name: string, isShown: boolean, given = {}) {
  const fields = fieldsOf(name, given);
  const names = messages.get(name)!.fields.map((field) => field.name);
  const describeArg = (arg: unknown) => names[fields.indexOf(arg)] ?? (typeof arg === 'function' ? 'answer' : arg);
  stand.world.isShown = isShown;
  stand.world.calls = [];
  sent.length = 0;
  handlers[name](...fields);
  const asked = stand.world.calls.map(([panel, method, args]) => {
    const getsAll = method === name && args.length === fields.length && args.every((arg, at) => arg === fields[at]);
    return getsAll ? panel : `${panel}.${method}(${args.map(describeArg).join()})`;
  });
  return [...asked, ...sent.map((message) => message.name)].join(' ');
}

beforeEach(() => {
  install({ panel: stand.panelOf });
  PlatformData.cur = stand.panelOf('PlatformData') as PlatformData;
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

test.each(namespaces)('%s has a row for each of its messages, and all of them work', (namespace, rows) => {
  const expected = [...messages.values()].filter((message) => message.namespace === namespace);
  expect(Object.keys(rows).sort()).toEqual(expected.map(({ name }) => name).sort());
  for (const name of Object.keys(rows)) {
    for (const isShown of [false, true]) expect(() => trace(name, isShown), name).not.toThrow();
  }
});

/** Each page of the open hero panel takes what it shows. */
const shownHero =
  'HeroPanel.GC_HERO_DETAIL(detail,canShowFaXiang) HeroDetail.GC_HERO_DETAIL(detail,openFlag,tabReds) ' +
  'HeroEquip.reflushDetail(detail,tabReds) HeroFaxiang.reflushDetail(detail) ' +
  'FabaoChangePanel.reflushDetail(detail,faBaoDot) FabaoPresetPanel.reflushDetail(detail)';

/** All that is more than to hand a message with its fields to a panel. */
const cases: [message: string, given: object, whileClosed: string, whileShown?: string][] = [
  // The main screen and the channels
  ['GC_PANEL_OPEN', { panelID: 1001 }, 'MenuBar.onHome()'],
  ['GC_PANEL_OPEN', { panelID: 1007 }, 'HeroListPanel.open(0)'],
  ['GC_PANEL_OPEN', { panelID: 1031 }, 'CreateRolePanel.open()'],
  ['GC_PANEL_OPEN', { panelID: 1044 }, ''],
  ['GC_PANEL_OPEN', { panelID: 1050 }, 'BagPanel.open()'],
  ['GC_PANEL_OPEN', { panelID: 1051 }, 'ClanYuanzhengDoorPanel.open()'],
  ['GC_PANEL_OPEN', { panelID: 1079, param: '2' }, 'ChatPanel.open(2)', ''],
  ['GC_PANEL_OPEN', { panelID: 1079, param: '3' }, 'ChatPanel.open(-1)', ''],
  ['GC_PANEL_OPEN', { panelID: 1103 }, 'StovePanel.show(0)'],
  ['GC_PANEL_OPEN', { panelID: 1110 }, 'ForgePanel.open(1)'],
  ['GC_PANEL_OPEN', { panelID: 3002 }, 'VipServicePanel.open()'],
  ['GC_PANEL_CLOSE', { panelID: 1044 }, 'CombatReady.close()'],
  ['GC_PANEL_CLOSE', { panelID: 1001 }, ''],
  ['GC_BATTLE_QUERY', { isUpdate: 1 }, '', 'YouliPanel.GC_BATTLE_QUERY(info)'],
  ['GC_BATTLE_QUERY', { isUpdate: 0 }, 'YouliPanel.GC_BATTLE_QUERY(info)'],
  ['GC_HW_GAME_SCORE_QUERY', {}, 'ScoreGiftPanel.open(scoreList)', 'DrawCardPanel'],
  ['GC_HW_WENJUAN_QUERY', {}, 'QuestionSurvey.open(items) QuestionSurvey'],
  ['GC_REPORT', { json: '{"a":1}' }, 'PlatformData.GC_REPORT([object Object])'],
  ['GC_REPORT', { json: 'null' }, ''],
  ['GC_REPORT', { json: '{' }, ''],

  // Heroes
  [
    'GC_DRAWCARD_DRAW',
    { drawType: 11 },
    'DrawCardPanel.setData(drawType,unused,isFirst,items) DailyTaskTip.GC_DRAWCARD_DRAW(items)',
  ],
  [
    'GC_DRAWCARD_DRAW',
    { drawType: 3 },
    'DrawGodPanel.setData(drawType,unused,isFirst,items) DailyTaskTip.GC_DRAWCARD_DRAW(items)',
  ],
  ['GC_DRAWCARD_DRAW_LIST', {}, '', 'DrawGodPanel.startDraw(cardList)'],
  ['GC_TALK_QUERY', { talk: { op: 1 } }, 'CombatReady'],
  ['GC_TALK_QUERY', { talk: { op: 2 } }, 'GroupPanel'],
  ['GC_TALK_QUERY', { talk: { op: 3 } }, ''],
  ['GC_HERO_ADD', {}, '', 'HeroListPanel.reflushHero() CombatReady.refreshHero(hero) GroupPanel.refreshHero(hero)'],
  ['GC_HERO_DETAIL', { openFlag: 0 }, '', shownHero],
  ['GC_HERO_DETAIL', { openFlag: 1 }, 'HeroPanel.show(detail,canShowFaXiang)', shownHero],
  ['GC_HERO_UP_QUERY', {}, 'HeroPanel.reflushDetail([object Object])', 'HeroDetail.GC_HERO_UP_QUERY(info)'],
  ['GC_HERO_UP_DO', { result: 0 }, 'HeroDetail.GC_HERO_UP_DO(result,zhandouli) HeroPanel.GC_HERO_UP_DO()'],
  [
    'GC_HERO_UP_DO',
    { result: 1 },
    'HeroDetail.GC_HERO_UP_DO(result,zhandouli) ' +
      'CommonUpPanel.open(result,unused,maxLv,unused2,oldAttrs,newAttrs,zhandouli) HeroPanel.GC_HERO_UP_DO()',
  ],
  ['GC_HERO_STAR_DO', { source: 0 }, 'HeroUpStar'],
  ['GC_HERO_STAR_DO', { source: 1 }, 'StovePanel.GC_HERO_STAR_DO()'],
  ['GC_HERO_STAR_DO', { source: 2 }, ''],
  ['GC_HERO_SHENMO_LINK_DO', {}, 'FaxiangLinkPanel.close() FaxiangLinkRetPanel'],
  ['GC_HERO_LEADER_UP', { upType: 1 }, 'LeaderUpPanel PlatformData.report(lv_up)'],
  ['GC_HERO_LEADER_UP', { upType: 4 }, 'LeaderUpPanel PlatformData.report(lv_up) LeaderUpPanel.checkUp(upType)'],

  // The bag
  ['GC_ITEM_COMMON_BUY_QUERY', {}, 'CommonBuyPanel.open(,,item,102,price)'],
  ['GC_BOX_SELECT_QUERY', { op: 0 }, 'ItemGiftPreview'],
  ['GC_BOX_SELECT_QUERY', { op: 1 }, 'ItemGiftUse'],
  ['GC_BOX_SELECT_QUERY', { op: 2 }, ''],
  ['GC_ITEM_CHECK', { kind: 1 }, 'ItemTip.open(item)'],
  ['GC_ITEM_CHECK', { kind: 3 }, ''],

  // Forging and assistants
  ['GC_ZHUZHAN_EQUIP', {}, 'StoveQianghua2.reflush_equip(putons,colorMaster) ForgePanel.GC_ZHUZHAN_EQUIP()'],
  ['GC_TIANZUNDRAW_QUERY', {}, 'FaBaoMainPanel TianZunPanel', 'FuliPanel.close() FaBaoMainPanel TianZunPanel'],
  ['GC_TIANZUNDRAW_SELECT_DO', {}, 'TianZunAutoPanel.close() TianZunPanel'],
  [
    'GC_LIUJINDRAW_QUERY',
    {},
    'LingshiMainPanel TotemDrawPanel.GC_LIUJINDRAW_QUERY(giftLeftTime,list,leftCnt,cost,selectItem,isDot)',
    'FuliPanel.close() LingshiMainPanel ' +
      'TotemDrawPanel.GC_LIUJINDRAW_QUERY(giftLeftTime,list,leftCnt,cost,selectItem,isDot)',
  ],
  [
    'GC_RUYIPAINT_QUERY',
    {},
    'PetMainPanel.GC_RUYIPAINT_QUERY(redFlag) PetDrawCardPanel PetGiftListPanel.setTime(leftTime)',
    'FuliPanel.close() ' +
      'PetMainPanel.GC_RUYIPAINT_QUERY(redFlag) PetDrawCardPanel PetGiftListPanel.setTime(leftTime)',
  ],
  ['GC_BAOYU_MAIN_QUERY', {}, 'GourdMainPanel', 'GourdMainPanel GourdUpPanel.refreshTypeList()'],

  // Dungeons and arenas
  ['GC_FUBEN_REWARD_QUERY', {}, '', 'FubenRewardPanel'],
  ['GC_MAGICSEA_QUERY', {}, 'JiuTianSelectPanel.close() JiuTianPanel'],
  ['GC_JJC_QUERY', {}, 'JjcPanel.open(info,opponents,topThree)', 'JjcPanel'],
  ['GC_JJC_SEASON_END', {}, '', 'CG_PANEL_OPEN'],
  ['GC_JJC_SET_QUICK', {}, '', 'JjcPanel'],
  ['GC_JJC_CHENGJIU_REWARD_GET', {}, 'JjcChengjiuPanel JjcPanel.GC_JJC_CHENGJIU_REWARD_GET(isRed)'],
  [
    'GC_KINGBATTLE_REWARD_QUERY',
    {},
    'KingWarRewardPanel.GC_KINGBATTLE_REWARD_QUERY(rtype,score,lvName,lvNameMax,maxScore,redFlag)',
  ],

  // Skins
  ['GC_HERO_SKIN_LIST_QUERY', { target: 1 }, 'SkinBagPanel.GC_HERO_SKIN_LIST_QUERY(list)'],
  ['GC_HERO_SKIN_LIST_QUERY', { target: 2 }, 'SkinSelectPanel.GC_HERO_SKIN_LIST_QUERY(list)'],
  ['GC_HERO_SKIN_DETAIL_QUERY', { target: 1 }, 'SkinPanel.GC_HERO_SKIN_DETAIL_QUERY(detail,itemPrice)'],
  ['GC_HERO_SKIN_DETAIL_QUERY', { target: 2 }, 'SkinSkillPanel.show(detail)'],
  ['GC_HERO_SKIN_VIEW_QUERY', { target: 2 }, 'SkinTip.GC_HERO_SKIN_VIEW_QUERY(detail)'],
  [
    'GC_HERO_SKIN_VIEW_QUERY',
    { target: 1 },
    'SkinTip.GC_HERO_SKIN_VIEW_QUERY(detail)',
    'SkinTip.GC_HERO_SKIN_VIEW_QUERY(detail) ItemTip.GC_HERO_SKIN_VIEW_QUERY()',
  ],
  ['GC_HERO_SKIN_STAR_UP', { kind: 0 }, 'SkinBagPanel.change([object Object]) SkinViewPanel.show(detail,true)'],
  ['GC_HERO_SKIN_STAR_UP', { kind: 1 }, 'SkinBagPanel.change([object Object]) SkinPanel.GC_HERO_SKIN_STAR_UP(detail)'],

  // Social, shops and events
  ['GC_BILLBOARD_QUERY', { directQuery: 0 }, 'BillboardMainPanel'],
  ['GC_BILLBOARD_QUERY', { directQuery: 3 }, 'BillboardPanel.setSingle() BillboardPanel'],
  ['GC_BUBBLE_LOGIN', {}, 'MainCityScene BillboardPanel.GC_BUBBLE_LOGIN(topRoleName,topRoleBody,bubbles)'],
  ['GC_SHOP_QUERY', { shopInfo: { shopType: 103 } }, 'StovePetShopPanel.GC_SHOP_QUERY(shopInfo,goods)'],
  ['GC_SHOP_QUERY', { shopInfo: { shopType: 1 } }, 'ShopPanel'],
  ['GC_SHOP_BUY', { shopType: 102 }, 'StovePetShopPanel'],
  ['GC_SHOP_BUY', { shopType: 103 }, 'ShopPanel'],
  ['GC_FUND_TAB', { panelID: 2030 }, ''],
  ['GC_YUNYING_GROUP_LIST', { panelID: 2600 }, ''],
  ['GC_YUNYING_GROUP_UPDATE', { panelID: 2412 }, 'FuliPanel.refreshData(tab)'],
  [
    'GC_YUNYING_SHOWBTN',
    { panelID: 1106 },
    'TianZunPanel.GC_YUNYING_SHOWBTN(icon)',
    'FaBaoMainPanel.close() TianZunPanel.GC_YUNYING_SHOWBTN(icon)',
  ],
  ['GC_AUTO_BUY_SET', {}, 'ShopPanel.GC_AUTO_BUY_SET(autoFlag)'],
  ['GC_BUY_OK', {}, 'PlatformData.onPayOK(buyItem,value)'],
  ['GC_BUY_CHECK', {}, 'PayHelper.check(buyItem)', 'PayHelper.check(buyItem) PlatformData.pay(buyItem,1)'],
  [
    'GC_BUY_COUPON_QUERY',
    { name: 'B', coupon: { cnt: 2, name: 'A' } },
    'Alert.open(2,是否消耗2个【A】充值【B】？,answer)',
  ],
  ['GC_VIP_INFO', {}, 'HeadBar.changeRole()'],
  [
    'GC_HEROWAR_WINS_QUERY',
    {},
    'DragonPkPanel.GC_HEROWAR_WINS_QUERY(winCnt,losCnt,state,role,reviveCost,reviveCntLeft,isQuick,quickTip)',
  ],
  [
    'GC_THEMETOKEN_REWARD_QUERY',
    { startTime: 10, endTime: 25 },
    'ThemetokenPanel.GC_THEMETOKEN_REWARD_QUERY(ad,reds,adItem) ' +
      'ThemetokenRewardPanel.GC_THEMETOKEN_REWARD_QUERY(ad,unused,adItem,15,nowProcess,list,buyJHS,reds)',
  ],
  ['GC_THEMETOKEN_REWARD_GET', { buyItems: [] }, 'CommonRewardPanel.show(items)'],
  ['GC_THEMETOKEN_REWARD_GET', { buyItems: [{}] }, 'ThemetokenGetPanel.show(items,moreItems,[object Object],answer)'],
  ['GC_THEMETOKEN_TASK_QUERY', {}, 'ThemetokenPanel.GC_THEMETOKEN_TASK_QUERY(type,reds) ThemetokenTaskPanel'],
];

test.each(cases)('%s %o', (name, given, whileClosed, whileShown = whileClosed) => {
  expect(trace(name, false, given)).toBe(whileClosed);
  expect(trace(name, true, given)).toBe(whileShown);
});

test.each([
  ['activated', 1, [], 31],
  ['activated, of low quality', 1, [{}], 30],
  ['of higher quality', 2, [], 33],
  ['of higher quality, still low', 2, [{}], 32],
])('a gourd is celebrated: %s', (_, kind, qualityAttrs, type) => {
  const calls = `CommonUpPanel.open(${type},detail,oldAttrs,newAttrs) GourdUpPanel.GC_BAOYU_DETAIL_QUERY(detail)`;
  expect(trace('GC_BAOYU_UP', false, { kind, detail: { qualityAttrs } })).toBe(calls);
});

test('volumes travel in tenths', () => {
  trace('GC_SETTING_SYSTEM', false, { musicVolume: 7, soundVolume: 0 });
  expect([SoundManager.musicVolume, SoundManager.soundVolume]).toEqual([0.7, 0]);
});

test('the fruit game knows its weapons when its panel hears of them', () => {
  trace('GC_FRUIT_NINJA_QUERY', false, { weapons: [{ weaponID: 3 }, { weaponID: 4 }] });
  expect([4, 5].map((id) => FruitNinjaConf.getWeaponConf(id)?.weaponID)).toEqual([4, undefined]);
});

describe('in their own time', () => {
  test('a risen VIP level waits for the popups before it', () => {
    PopupQueue.ins.clear();
    PopupQueue.ins.setOpen();
    expect(trace('GC_VIP_CHANGE', false)).toBe('');
    PopupQueue.ins.shift();
    expect(stand.world.calls[0]).toMatchObject(['VipLvupPanel', 'GC_VIP_CHANGE', [50, 51, {}]]);
  });

  test('the tower board needs its tiers first', () => {
    Object.assign(stand.panelOf('TowerKingPanel'), { datas: undefined });
    expect(trace('GC_TOWER_KING_QUERY', true)).toBe('');
    trace('GC_TOWER_KING_LIST', true);
    expect(trace('GC_TOWER_KING_QUERY', true)).toBe('TowerKingPanel TowerKingRewardPanel.close()');
  });
});
