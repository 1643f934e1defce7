import type { ClientMessage } from '../../protocol/codec';
import type { Value, Values } from '../../protocol/samples';
import { answers, heralds, isFight } from './answers';
import { messageOf } from './catalogue';
import type { ServerMessage } from './fill';
import { startFight } from './flows/combat';
import type { Player } from './Player';
import { make, show, shownPage } from './pages';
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
  const names = families.flatMap((family) => [`${family}_QUERY`, `${family}_LIST`]);
  return names.filter((name) => messageOf(`GC_${name}`)) as Topic[];
}

const isWin = (name: string) => /_(GET|BUY|DELIVER)$|_GET_(REWARD|DAILY|TOTAL|FIGHT)/.test(name);
const isAction = (name: string) => isWin(name) || /_(DO|UP|ACTIVE|USE|ONEKEY|QUICK|DRAW)$/.test(name);

/** Changes the bag, confirms, shows the page as it is now, and what was won: in this order, as the client expects it. */
function act(player: Player, request: ClientMessage, topics: Topics) {
  const confirmations = withHeralds(topics);
  const page = [...confirmations, ...pagesOf(request.name.slice(3)).map(nameOf)].find((name) => player.shown.has(name));
  if (askedAnyTime.includes(request.name) && entryFor(player, page, request)?.state !== READY) {
    return player.say('奖励尚不可领取');
  }
  const won = isWin(request.name) ? claim(player, page, request) : [];
  if (won.length) player.giveAll(won);
  else player.give(GOLD, -1000);

  const answers = [...new Set([...confirmations, page ?? []].flat())].map((name) => {
    const answer = shownPage(player, name) ?? make(player.world, name, request);
    player.send(name, answer as never);
    return answer;
  });
  // Some answers show in a popup of their own what was won.
  if (won.length && !answers.some(({ items }) => items)) player.send('GC_ITEM_GET_LIST', { items: won });
}

/** The state of a claimed entry; 2 on most pages. */
const claimed: { [Name in ServerMessage]?: number } = {
  GC_UNION_GUJIAN_TASK_QUERY: 3,
  GC_ABS_DAYREWARD_QUERY: 3,
  GC_SUPER_FUND_QUERY: 1,
  GC_SPRING_BOSS_QUERY: 3,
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
  const items = Object.values(entry ?? {})
    .flat()
    .filter(isItem);
  return items.length ? items : [{ ...player.world.item(JADE)!, cnt: 50 }];
}

const isObject = (value: Value): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isItem = (value: Value): value is Values & Item => isObject(value) && 'mainType' in value;
const stateOf = (entry: Values) => ['state', 'status'].find((name) => name in entry);

/** The first entry of any list in a page that has the number for its id and can be claimed. */
function findEntry(page: Values, number?: number): Values | undefined {
  const parts = Object.values(page).flat().filter(isObject);
  const isMeant = (entry: Values) =>
    stateOf(entry) &&
    Object.keys(entry).some((name) => /^(id|index|day)$|(ID|Index)$/.test(name) && entry[name] === number);
  return parts.find(isMeant) ?? parts.map((part) => findEntry(part, number)).find(Boolean);
}
