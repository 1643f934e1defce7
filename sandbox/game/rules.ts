import type { ClientMessage } from '../../protocol/codec';
import type { Value, Values } from '../../protocol/samples';
import { answers, heralds, isFight } from './answers';
import { messageOf } from './catalogue';
import type { ServerMessage } from './fill';
import { startFight } from './flows/combat';
import type { Player } from './Player';
import { make, pageNow, show, shownPage } from './pages';
import { answersTo, type Topic } from './panels';
import { GOLD, type Item, JADE } from './world/items';

/** Kinds of fight. */
const REPLAY = 9;
const RANKED = 15;

type Topics = readonly Topic[];

/** Answers every request that has no flow of its own. Returns whether there was anything to say. */
export function respond(player: Player, request: ClientMessage) {
  if (isFight(request.name)) {
    startFight(player, { combatType: request.name.startsWith('CG_KINGBATTLE') ? RANKED : REPLAY });
    return true;
  }
  const topics = topicsFor(player, request);
  if (!topics) return false;
  if (isAction(request.name)) act(player, request, topics);
  else for (const name of withHeralds(topics)) show(player, name, request);
  return true;
}

/** From the tables, else the message of the same name, else the page that the request belongs to. */
function topicsFor(player: Player, { name, fields }: ClientMessage): Topics | undefined {
  if (name === 'CG_PANEL_OPEN') return answersTo(player, fields);
  const answer = answers[name];
  if (answer) return typeof answer === 'function' ? answer(player, fields as never) : answer;
  const topic = name.slice(3) as Topic;
  const page = messageOf(`GC_${topic}`) ? topic : pagesOf(topic)[0];
  return page && [page];
}

const withHeralds = (topics: Topics) =>
  topics.flatMap((topic) => [heralds[topic] ?? [], topic].flat() as Topics).map(nameOf);
const nameOf = (topic: Topic): ServerMessage => `GC_${topic}`;

/** The pages that a request may belong to, the nearest first: JJC_BOX_GET to JJC_BOX_QUERY, then to JJC_QUERY. */
function pagesOf(topic: string) {
  const words = topic.split('_');
  const families = words.slice(1).map((_, index) => words.slice(0, -1 - index).join('_'));
  const names = families.flatMap((family) => [`${family}_QUERY`, `${family}_LIST`, family]);
  return names.filter((name) => messageOf(`GC_${name}`)) as Topic[];
}

const isWin = (name: string) => /_(GET|BUY|DELIVER)$|_GET_(REWARD|DAILY|TOTAL|FIGHT)/.test(name);
const isAction = (name: string) => isWin(name) || /_(DO|UP|ACTIVE|USE|ONEKEY|QUICK|DRAW)$/.test(name);

/** Changes the bag, confirms, shows the page as it is now, and what was won: in this order, as the client expects it. */
function act(player: Player, request: ClientMessage, topics: Topics) {
  const confirmations = withHeralds(topics);
  const pages = [...confirmations, ...pagesOf(request.name.slice(3)).map(nameOf)].filter((name) =>
    player.shown.has(name),
  );
  const page = pages.find((name) => entryFor(player, name, request)) ?? pages[0];
  if (askedAnyTime.includes(request.name) && entryFor(player, page, request)?.state !== READY) {
    return player.say('奖励尚不可领取');
  }
  const isClaim = isWin(request.name);
  const won = isClaim ? claim(player, page, request) : [];
  if (isClaim && !won.length) return player.say('今日已领取');
  if (!isClaim && !spend(player, page, request)) return;

  const names = [...new Set([...confirmations, page ?? []].flat())];
  const answers = names.map((name) => pageNow(player, name) ?? make(player.world, name, request));
  // What a draw shows is the player's.
  const drawn = answers.filter((_, index) => !isClaim && !player.shown.has(names[index])).flatMap(itemsIn);
  player.giveAll([...won, ...drawn]);
  for (const [index, name] of names.entries()) player.send(name, answers[index] as never);
  // Some answers show in a popup of their own what was won.
  if (won.length && !answers.some(({ items }) => items)) player.send('GC_ITEM_GET_LIST', { items: won });
}

/** What a page counts down until something is sure, and then once more. */
const untilSure = ['drawLeftCnt', 'goodLeftCnt'];
const ROUND = 80;

/** Takes one of the attempts that the page counts, else what it asks for one or for ten, else some gold. */
function spend(player: Player, page: ServerMessage | undefined, { fields }: ClientMessage) {
  const shown: Values = (page && shownPage(player, page)) ?? {};
  const part = isObject(shown.info) ? shown.info : shown;
  if (typeof part.leftCnt === 'number') {
    if (!part.leftCnt) player.say('次数不足');
    return part.leftCnt-- > 0;
  }
  const { count = 1, drawCnt = count } = fields as { count?: number; drawCnt?: number };
  const place = drawCnt > 1 ? 2 : 1;
  const price = [part[`costItem${place}`], part[`useItem${place}`], part.item].find(isItem);
  if (!player.pay([price ?? { ...player.world.item(GOLD)!, cnt: 1000 }])) return false;
  for (const name of untilSure) if (name in part) part[name] = ((Number(part[name]) + ROUND - drawCnt - 1) % ROUND) + 1;
  return true;
}

/** The state of a claimed entry; 2 on most pages. */
const claimed: { [Name in ServerMessage]?: number } = {
  GC_UNION_GUJIAN_TASK_QUERY: 3,
  GC_ABS_DAYREWARD_QUERY: 3,
  GC_SUPER_FUND_QUERY: 1,
  GC_SPRING_BOSS_QUERY: 3,
  GC_HEROSTAR_PLAN_QUERY: 1,
};

/** The client asks for these rewards whether they are due or not. */
const askedAnyTime = ['CG_ABS_DAYREWARD_GET', 'CG_ABS_QIMEN_GET'];
const READY = 1;

/** The entry of the page whose number the request ends with. */
function entryFor(player: Player, page: ServerMessage | undefined, { fields }: ClientMessage) {
  const numbers = Object.values<unknown>(fields).filter((value) => typeof value === 'number');
  return page && findEntry(shownPage(player, page)!, numbers.at(-1));
}

/** Marks the entry that is asked for; what it held is won. */
function claim(player: Player, page: ServerMessage | undefined, request: ClientMessage): Item[] {
  const entry = entryFor(player, page, request);
  if (page && entry) entry[stateOf(entry)!] = claimed[page] ?? 2;
  else if (page && !takeGift(shownPage(player, page)!)) return [];
  const { itemsBuy: _, ...free } = entry ?? {};
  const items = itemsIn(free);
  return items.length ? items : [{ ...player.world.item(JADE)!, cnt: 50 }];
}

/** What tells of the gift of the day that it is taken. */
const taken = { dailyGet: 1, dailyReward: 1, btnGiftRed: 0 };

/** Whether there was one to take, or the page doesn't tell. */
function takeGift(page: Values) {
  for (const part of [page, page.info].filter(isObject))
    for (const [name, value] of Object.entries(taken)) {
      if (part[name] === value) return false;
      if (name in part) part[name] = value;
    }
  return true;
}

const isObject = (value: Value): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isItem = (value: Value): value is Values & Item => isObject(value) && 'mainType' in value;
const itemsIn = (entry: Values) => Object.values(entry).flat().filter(isItem);
const stateOf = (entry: Values) => ['state', 'status', 'isGetFree'].find((name) => name in entry);

/** The first entry of any list in a page that has the number for its id and can be claimed. */
function findEntry(page: Values, number?: number): Values | undefined {
  const parts = Object.values(page).flat().filter(isObject);
  const isMeant = (entry: Values) =>
    stateOf(entry) &&
    Object.keys(entry).some((name) => /^(id|index|day)$|(ID|Index)$/.test(name) && entry[name] === number);
  const meant = parts.filter(isMeant);
  return (
    meant.find(({ state }) => state === READY) ?? meant[0] ?? parts.map((part) => findEntry(part, number)).find(Boolean)
  );
}
