/*
 * Shows the rows and figures that contests have in common: duels, tiers of prizes, players on a
 * stand, requests and the switches for fights. Two players, `left` and `right`, appear throughout,
 * and the heroes and items come from the helpers of other sections. The last three widgets are
 * filled by functions that take existing nodes, so those nodes are made and placed before the
 * call.
 */
import { getStamp } from '../../src/core/text';
import { CheckBox } from '../../src/engine/controls/CheckBox';
import { List } from '../../src/engine/controls/List';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { type Duel, DuelRow } from '../../src/module/comp/contest/DuelRow';
import { PlayerRow } from '../../src/module/comp/contest/PlayerRow';
import { PlayerStand } from '../../src/module/comp/contest/PlayerStand';
import { showAttempts } from '../../src/module/comp/contest/showAttempts';
import { showSkip } from '../../src/module/comp/contest/showSkip';
import { showTiers, type Tier, TierRow } from '../../src/module/comp/contest/TierRow';
import { MsgSender } from '../../src/net/MsgSender';
import { RoleBase } from '../../src/net/wire/records';
import { common, text } from '../looks';
import type { Page } from '../Page';
import { hero } from './heads';
import { item } from './slots';

/**
 * What both players have in common; each adds its own name and looks on top.
 */
const look = { lv: 86, headFrame: 1, zhandouli: 3_860_000 };
const left = set(new RoleBase(), look, { uuid: 'a', name: '青云', head: 1004, body: 1004, chenghaoIcon: 716_001 });
const right = set(new RoleBase(), look, { uuid: 'b', name: '一二三四五六七八', head: 1005, body: 2014 });

/**
 * Three kinds of the same row: a fight with a change of points on both sides, a bet with a
 * verdict, and a side that has no role and brings its name and note itself.
 */
const duels: Duel[] = [
  {
    ...{ left: { role: left, change: 12 }, right: { role: right, change: -12 }, won: 1, time: '3小时前' },
    ...{ replay: () => {}, share: () => {} },
  },
  {
    ...{ left: { role: left, isBetOn: true }, right: { role: right }, title: '十六强', time: '2天前' },
    verdict: { text: '押注正确', isGood: true },
  },
  { left: { role: null, name: '凌霄战队', note: '1286万', change: '不变' }, right: { role: right }, won: 2 },
];

export function show(page: Page) {
  page.heading('Who has fought whom');
  // The captions are matched by position, so a further duel needs a further caption, or its sample
  // would read 'undefined'.
  for (const [index, duel] of duels.entries()) page.add(['a fight', 'a bet', 'teams'][index], new DuelRow()).show(duel);

  page.heading('What ranks get');
  // The colour follows from the icon: 101 and 501 give 2, and 102 gives 3.
  const items = [101, 102, 501].map((icon) => item({ id: icon, icon, cnt: 20, color: 1 + (icon % 5) }));
  const place = page.add('and what the player gets', new Node().setSize(560, 450));
  const list = place.addChild(new List()).setSize(560, 336);
  list.spaceY = 8;
  list.template = () => new TierRow();
  // Lies 10 below the list, which ends at 336, and so stays in view while the list scrolls. The
  // holder's height of 450 leaves 104 for it.
  const own = place.addChild(new TierRow()).setPos(0, 346);
  const tiers: Tier[] = [1, 2].map((rank) => ({ min: rank, max: rank, items }));
  tiers.push({ min: 3, max: 3, items, text: '4强', seal: 'ui/com/zhutian/frame_tuan3.png' });
  // The ranks 1 to 3 have a tier each, and the last one spans 4 to 10 and lacks the first item.
  // The player's rank of 7 falls into that last tier.
  showTiers(list, own, [...tiers, { min: 4, max: 10, items: items.slice(1) }], 7);

  page.heading('Players who stand');
  const like = { count: 12_400, isDone: false, send: () => {} };
  page.add('on a podium', new PlayerStand()).show(left, { place: 1, lines: ['战力：386万', '积分：1286'], like });
  page.add('as an opponent', new PlayerStand()).show(right, { place: 12, lines: ['386万'] });
  page.add('nobody', new PlayerStand()).show(null, { place: 3 });

  page.heading('Who wants to come in');
  // `Number` turns the comparison into 0 or 1, so only the sixth hero, at index 5, is marked with
  // 1.
  const heroes = [1014, 2014, 3014, 2007, 3010, 1004].map((icon, index) =>
    hero({ icon, backupInd: Number(index > 4) }),
  );
  // Both choices send a heartbeat in place of an answer to the request.
  const actions = ['同意', '拒绝'].map((label) => ({ label, act: () => MsgSender.CG_HEART_BEAT() }));
  page.add('with a choice', new PlayerRow()).show({ role: right, heroes, actions });
  // `done` takes the place of `actions`, so this row has a text where the other has buttons.
  page.add('asked already', new PlayerRow()).show({ role: left, heroes, done: '已邀请' });

  page.heading('Fights');
  const skip = page.add('ticked by the answer alone', new CheckBox(common('cm_checkbox')));
  set(skip, { label: '跳过战斗', labelSize: 22, labelColors: '#dcd8c8' });
  // `send` does nothing here, so a tap asks for no answer and the tick stays as `isOn` has set it.
  showSkip(skip, { isOn: true, refusal: '10级后可跳过', send: () => {}, answer: 'GC_JJC_SET_QUICK' });
  // 3725 seconds are 1 hour, 2 minutes and 5 seconds, which gives each unit of the time something
  // to show.
  showAttempts(page.add('attempts', text('', { width: 360 })), { left: 2, most: 5, nextAt: getStamp(3725) });
}
