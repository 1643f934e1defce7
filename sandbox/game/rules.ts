import type { ClientMessage } from '../../protocol/codec';
import type { Values } from '../../protocol/samples';
import { answers, heralds, isFight } from './answers';
import { messageOf } from './catalogue';
import type { ServerMessage } from './fill';
import { startFight } from './flows/combat';
import type { Player } from './Player';
import { isRecord, itemsIn, make, show, shownPage } from './pages';
import { answersTo, type Topic } from './panels';
import { hadBy, READY } from './world/gifts';
import { JADE } from './world/items';

/** Kinds of fight. */
const REPLAY = 9;
const RANKED = 15;

type Topics = readonly Topic[];

/** Answers every request that has no flow of its own. Returns whether there was anything to say. */
export function respond(player: Player, request: ClientMessage) {
  if (isFight(request.name)) {
    const isRanked = request.name === 'CG_KINGBATTLE_MATCH_OK';
    startFight(player, isRanked ? { combatType: RANKED } : { combatType: REPLAY, isReplay: true });
    return true;
  }
  const topics = topicsFor(player, request);
  if (!topics) return false;
  if (isClaim(request.name)) claim(player, request, topics);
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

const isClaim = (name: string) => /_(GET|DELIVER)$|_GET_(REWARD|DAILY|TOTAL|FIGHT)/.test(name);

/** Gives what waits on a page, confirms, shows the page as it is now, and what was won, as the client expects it. */
function claim(player: Player, request: ClientMessage, topics: Topics) {
  const answers = withHeralds(topics);
  const { page, rewards } = rewardsFor(player, request, answers);
  const reward = rewards.find((one) => one[markOf(one)] === ready[markOf(one)]);
  // What no page counts can be had once.
  const deed = [request.name, ...Object.values(request.fields)].join(' ');
  if (rewards.length ? !reward : hadBy(player.world).has(deed)) return player.say('暂无可领取的奖励');
  hadBy(player.world).add(deed);
  if (reward) reward[markOf(reward)] = claimed[page!] ?? ready[markOf(reward)] + 1;

  const { itemsBuy: _, ...free } = reward ?? {};
  const items = itemsIn(free);
  const won = items.length ? items : [{ id: JADE, cnt: 50 }];
  player.giveAll(won);
  const told = [...new Set([...answers, page ?? []].flat())].map((name) => {
    const answer = pageOf(player, name) ?? make(player.world, name, request);
    player.send(name, answer as never);
    return answer;
  });
  // Some answers show in a popup of their own what was won.
  if (!told.some((answer) => answer.items)) player.send('GC_ITEM_GET_LIST', { items: won });
}

const pageOf = (player: Player, name: ServerMessage) => shownPage(player, name) as unknown as Values | undefined;

/** The rewards with the number that the request ends with, on the nearest of the pages that it may belong to. */
function rewardsFor(player: Player, { name, fields }: ClientMessage, answers: ServerMessage[]) {
  const numbers = Object.values<unknown>(fields).filter((value) => typeof value === 'number');
  const pages = [...answers, ...pagesOf(name.slice(3)).map(nameOf)].flatMap((page) => {
    const shown = pageOf(player, page);
    return shown ? [{ page, rewards: rewardsIn(shown, numbers.at(-1)) }] : [];
  });
  return pages.find(({ rewards }) => rewards.length) ?? pages[0] ?? { rewards: [] };
}

function rewardsIn(page: Values, number?: number): Values[] {
  const parts = Object.values(page).flat().filter(isRecord);
  const isMeant = (part: Values) =>
    markOf(part) &&
    Object.keys(part).some((name) => /^(id|index|day)$|(ID|Index)$/.test(name) && part[name] === number);
  return [...parts.filter(isMeant), ...parts.flatMap((part) => rewardsIn(part, number))];
}

/** What tells of a reward whether it was claimed, with its value as long as it can be. */
const ready: Record<string, number> = { state: READY, status: READY, isGetFree: 0 };
const markOf = (reward: Values) => Object.keys(ready).find((name) => name in reward)!;
/** The value afterwards, where it isn't the next one. */
const claimed: { [Name in ServerMessage]?: number } = {
  GC_UNION_GUJIAN_TASK_QUERY: 3,
  GC_ABS_DAYREWARD_QUERY: 3,
  GC_SPRING_BOSS_QUERY: 3,
};
