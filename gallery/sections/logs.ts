/*
 * Shows two log lists and a barrage, all fed with made-up lines. The first list gets stamped
 * entries passed through byDay, the second gets finished lines that each leave out other fields.
 * The barrage receives its lines once, and a button flips its isOn.
 */
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { Barrage } from '../../src/module/comp/feature/Barrage';
import { byDay, LogList } from '../../src/module/comp/feature/LogList';
import { LogEntry } from '../../src/net/wire/records';
import { box, button, text } from '../looks';
import type { Page } from '../Page';

const DAY = 86_400;

export function show(page: Page) {
  const now = Date.now() / 1000;
  const said = [
    '青云为长歌完成了祈愿',
    '<span color="#9b4e41">听雨</span>在试炼中造成3.2亿伤害，门派众人无不叹服，纷纷前来观战',
  ];

  page.heading('Logs');
  const days = page.add('by day', box(320, 360, '#efe8d8'));
  // Stamps are in seconds, like DAY. The four entries lie 0, 60, 86400 and 86490 seconds back, so
  // more than one day occurs, and index % 2 takes the two sentences in turn.
  new LogList(days).lines = byDay([0, 60, DAY, DAY + 90].map((ago, index) => new LogEntry(said[index % 2], now - ago)));
  const fights = page.add('with stamps, and what can be seen again', box(320, 360, '#efe8d8'));
  new LogList(fights).lines = [
    { time: '2小时前', html: said[1], hasWon: true, replay: () => {} },
    { title: '第三轮', time: '05/20 12:00:07', html: said[0], hasWon: false },
    { title: '第二轮', html: said[0], replay: () => {} },
  ];

  page.heading('A barrage');
  const sky = page.add('in lanes', new Node().setSize(672, 190));
  const barrage = sky.addChild(
    new Barrage<{ html: string }>({
      lanes: 2,
      every: 500,
      make: () => text(''),
      show: (row, { html }) => set(row as ReturnType<typeof text>, { text: html }),
    }),
  );
  barrage.lines = Array.from({ length: 20 }, (_, index) => ({ html: `${index + 1}号弟子造成${index * 37}万伤害` }));
  page.add(
    'on and off',
    button('弹幕', () => (barrage.isOn = !barrage.isOn), 'lan'),
  );
}
