import { DrawResult, HeroSimple } from '../../net/wire/records';

type Row = [
  id: number,
  name: string,
  color: number,
  star: number,
  camp: number,
  job: number,
  power: number,
  sortid: number,
  voice: number,
];

const rows: Row[] = [
  [2004, '黑熊精', 5, 5, 5, 5, 1077, 899, 20041],
  [1015, '仙女', 3, 3, 4, 0, 37, 1312, 0],
  [2001, '蜘蛛精', 4, 4, 5, 2, 770, 1200, 20011],
  [3015, '蟹将', 3, 3, 1, 0, 37, 1332, 0],
  [2016, '奔波儿灞', 3, 3, 5, 0, 37, 1321, 0],
  [2002, '虎先锋', 4, 4, 5, 1, 779, 1199, 20021],
  [1016, '天兵', 3, 3, 4, 0, 37, 1311, 0],
  [3014, '哪吒', 6, 5, 1, 1, 2000, 396, 30141],
  [2015, '精细鬼', 3, 3, 5, 0, 37, 1322, 0],
  [3016, '虾兵', 3, 3, 1, 0, 37, 1331, 0],
  [1014, '杨戬', 6, 5, 4, 1, 2000, 196, 10141],
  [2008, '青狮王', 6, 5, 5, 1, 1314, 597, 20081],
  [2007, '大鹏王', 6, 5, 5, 6, 1391, 2007, 20071],
  [3002, '空空儿', 4, 4, 1, 1, 752, 1299, 30021],
  [2014, '孙悟空', 6, 5, 5, 6, 2000, 296, 20141],
  [1004, '鹤仙人', 5, 5, 4, 2, 1118, 799, 10041],
  [1001, '巨灵神', 4, 4, 4, 5, 816, 1100, 10011],
  [3010, '唐三藏', 6, 5, 1, 4, 2000, 400, 30101],
];

const heroes = new Map(
  rows.map(([id, name, color, star, camp, job, zhandouli, sortid, cvSound]) => {
    const look = { id, body: id, icon: id, name, color, star, camp, job, lv: 1 };
    return [id, Object.assign(new HeroSimple(), look, { zhandouli, sortid, cvSound })];
  }),
);

/** What the player draws for a taste of the game, and where the best hero of each draw stands in it. */
const draws = [
  { best: 8, ids: [2004, 1015, 2001, 3015, 2016, 2002, 3015, 1016, 3014, 2015] },
  { best: 2, ids: [3016, 1016, 1014, 3016, 2002, 2015, 2008, 1016, 2015, 2016] },
  { best: 6, ids: [2016, 3016, 2015, 3015, 2007, 3002, 2014, 1016, 1015, 2015] },
  { best: 9, ids: [3016, 1015, 1004, 3015, 3002, 1016, 3015, 1001, 3015, 3010] },
];

export const tasteDraws = draws.map(({ best, ids }) => {
  const results = ids.map((id) => Object.assign(new DrawResult(), { isHero: 1, heroSimple: heroes.get(id)! }));
  return { results, best: results[best].heroSimple };
});
