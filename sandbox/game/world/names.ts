/** Word lists that names are put together from. */

/** The entry for a place in a list; goes round where the list is shorter. */
export const at = <T>(list: readonly T[], index: number) => list[index % list.length];

const playerNames = (
  '云中君 醉卧沙场 月下独酌 一剑霜寒 小桃红 听雨 南山客 白衣卿相 不知火 半盏清茶 青衫故人 长安旧梦 ' +
  '踏雪寻梅 北冥有鱼 扶摇直上 墨染山河 笑看风云 江湖夜雨 清风徐来 采薇 沧浪 竹影 孤舟蓑笠 星垂平野 ' +
  '乘风破浪 花间一壶酒 梦里不知 一蓑烟雨 归去来兮 大漠孤烟 剑指苍穹 素手煎茶 临江仙 雪满弓刀 逍遥游 忘川渡 ' +
  '九歌 浮生若梦 凌波微步 御剑乘风'
).split(' ');

/** Eighty names without a second of the same kind. */
export const playerName = (index: number) =>
  at(playerNames, index) + (index < playerNames.length ? '' : at(['・天', '・玄', '・真'], Math.floor(index / 40) - 1));

export const clanNames = '凌霄阁 蓬莱岛 昆仑墟 青云门 万剑宗 瑶池会 玄天殿 紫霞洞 太虚观 琅琊台 雷音寺'.split(' ');

export const serverNames = '三界一区 四洲二区 蓬莱三区 昆仑四区'.split(' ');
