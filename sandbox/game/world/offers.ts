import { gift, hadBy } from './gifts';
import { JADE } from './items';
import type { Asked, World } from './World';

export const LAST_VIP = 15;
/** What each level takes. */
export const NEXT_VIP = 6480;

const one = (world: World, id: number, cnt: number) => ({ ...world.item(id)!, cnt });

const privileges = [
  '每日竞技场挑战次数增加{1}次',
  '离线收益时间延长{1}小时',
  '悬赏任务刷新次数增加{1}次',
  '快速作战次数增加{1}次',
];

/** What VIP levels, cards and first payments bring, by the answer that tells it. */
export const offerDetails = {
  GC_VIP_POWER_QUERY: (world: World, asked: Asked) => {
    const level = Math.min(LAST_VIP, Number(asked.lv ?? world.vipLv));
    const had = hadBy(world);
    const isReached = level <= world.vipLv;
    const rows = privileges.map((text, index) => ({
      ...{ id: index + 3, desc: text.replace('{1}', String(level + index)), needLv: index > 2 ? level : 0 },
    }));
    return {
      ...{ nowLv: level, maxLv: LAST_VIP, showVipExp: 1, dailyGetExp: had.has('vip exp') ? 7200 : 0 },
      dotList: Array.from({ length: LAST_VIP + 1 }, (_, lv) => Number(lv <= world.vipLv && !had.has(`vip gift ${lv}`))),
      list: [
        {
          ...{ id: level, fakeZuanshi: 1000, needZuanshi: level ? 300 : 0, needLv: level },
          ...gift(
            world,
            `vip pack ${level}`,
            isReached,
            [501, 111, 203].map((id) => ({ id, cnt: 5 })),
          ),
        },
        { id: level, ...gift(world, `vip gift ${level}`, isReached, [{ id: JADE, cnt: 10 * (level + 1) }]) },
        ...rows,
      ],
    };
  },
  GC_VIP_DAILY_GET_QUERY: (world: World) => ({
    ...{ todayGet: one(world, 202, 50), runningDay: 3, nextGet: one(world, 202, 60) },
  }),
  GC_YUEKA_TEQUAN_QUERY: (world: World) => ({
    list: [30, 98].map((needCnt, index) => ({
      ...{ type: index + 1, isBuy: 1 - index, leftDay: index ? 0 : 23, needCnt, nowCnt: index ? 42 : 30 },
      ...{ itemsDaily: [one(world, JADE, index ? 200 : 100)], dailyGet: 0, desc: '累计充值|元即可激活' },
    })),
    ...{ panelID: 2014, subPanelID: 0, item: one(world, 501, 10) },
  }),
  GC_TEQUANSHOP_QUERY: (world: World, { panelParam }: Asked) => {
    const tabs = [2016, 2021, 2015];
    const panelID = tabs.find((id) => id === Number(panelParam)) ?? tabs[0];
    const isForJade = panelID === 2015;
    return {
      ...{ panelID, tabs },
      list: ['聚灵特权', '奇遇特权'].map((name, index) => ({
        ...{
          id: index + 1,
          name,
          needZuanshi: 680,
          cnt: 0,
          maxCnt: 1,
          leftTime: isForJade ? 0 : 30 * 86_400,
          buyItem: isForJade ? [] : [{}],
        },
        desc: isForJade ? '每日额外获得一次奇遇' : '聚灵速度提升三成|离线收益延长四小时|每日多一次快速聚灵',
        items: [501, 111, 203].map((id) => one(world, id, 10)),
      })),
    };
  },
  GC_TEHUIDAILY_QUERY: (world: World) => ({
    ...{
      desc: '每日|特惠|礼包|一键购买',
      freeFlag: 0,
      freeItems: [one(world, JADE, 20), one(world, 202, 500)],
      day: 1,
    },
    buyAll: { cost: 30 },
    libao: [6, 12, 30].map((cost, index) => ({
      ...{ id: index + 1, desc: `${['小', '中', '大'][index]}份特惠|`, state: 0, buyItem: { cost } },
      item: [501, 111, 203, 122].slice(0, index + 2).map((id) => one(world, id, cost)),
    })),
  }),
  GC_FIRST_CHARGE_QUERY: (world: World) => ({
    list: [6, 98].map((cost, index) => ({
      ...{ id: index + 1, states: [index ? 0 : 2, index ? 0 : 1, 0], isBuy: 1 - index, buyItem: { cost } },
      ...{ item1s: [501, 111, 203, 122].map((id) => one(world, id, cost)) },
      ...{ item2s: [501, 202].map((id) => one(world, id, cost)), item3s: [one(world, 501, cost)] },
    })),
  }),
  GC_BLADEMASTER_QUERY: (world: World) => ({
    info: {
      ...{ leftTime: 160 * 3600, maxValue: 3, nowValue: 1, state: 0, item: one(world, 501, 10) },
      list: ['激活珍玩月卡', '通关浮屠塔三十层', '唤灵十次'].map((desc, index) => ({
        ...{ id: index + 1, desc, state: index, panelID: [2004, 1057, 1004][index], item: one(world, JADE, 100) },
      })),
    },
  }),
  GC_DAILY_TOPUP_QUERY: (world: World) => ({
    ...{ cur: 50, desc: '今日已累计充值', isGoto: 0 },
    list: [6, 98, 328].map((max, index) => ({
      ...{ id: index + 1, cur: 50, max, state: index ? 0 : 1 },
      reward: [501, 111, 203].slice(0, index + 1).map((id) => one(world, id, max)),
    })),
  }),
  GC_JINBI_EXCHANGE_QUERY: () => ({
    ...{ leftTime: 7200, isShowDesc: 1 },
    list: [0, 20, 50].map((needZuanshi, index) => ({
      ...{ id: index + 1, jinbiCnt: 100_000 * (index + 1), leftCnt: 2 * index + 1, needZuanshi },
      ...{ gujianAdd: index ? 30 : 0, gujianName: '铸剑阁' },
    })),
  }),
};
