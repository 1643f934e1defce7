/** What people say, in the chat and in the city. */

export const chatLines = [
  '有没有一起打门派首领的？',
  '今天终于唤出哪吒了！',
  '求好友，每天送情义',
  '逐鹿之战还差两位道友',
  '新来的，请多关照',
  '天工台这次出了双属性，运气不错',
  '谁知道九重天第八十层怎么过？',
  '坊市的星石记得买',
];

/** What is said beside the fights of contests. */
export const spectatorLines = [
  '这一场我押左边',
  '右边的阵容更稳吧？',
  '昨天押对了，今天接着来',
  '快开打了，都别走开',
  '听说上届冠军也在这一组',
  '无论谁赢，都是好戏',
];

export const announcements = [
  '恭喜玩家月下独酌在三界碑唤得绝品英雄孙悟空！',
  '门派凌霄阁在逐鹿之战中拔得头筹！',
  '今晚八点，诸天争霸准时开启，敬请期待。',
];

/** Figures of the city that speak, and their lines. */
export const citizens = [
  { configID: 1, npcID: 6005, lines: ['今日宜修行，忌偷懒。', '听说灵圃的仙桃熟了。'] },
  { configID: 8006, npcID: 8006, lines: ['且慢且慢，路还长着呢。', '慢一点，才看得清风景。'] },
  { configID: 3, npcID: 1004, lines: ['云深处，自有归鹤。'] },
  { configID: 4, npcID: 3007, lines: ['坊市今日上新，去瞧瞧？', '谁看见我的酒葫芦了？'] },
];

export const bubbles = ['三界之巅，舍我其谁！', '诸位道友，承让了。', '想学剑？先扫三年落叶。'];
