import type { Field, Message } from '../../protocol/catalogue';
import type { ClientMessage } from '../../protocol/codec';
import type { Value, Values } from '../../protocol/samples';
import { messageOf, messages, records } from './catalogue';
import { details } from './details';
import { fill, type ServerMessage, type Subjects } from './fill';
import type { Player } from './Player';
import { activityID } from './world/activities';
import type { Item } from './world/items';
import type { Asked, World } from './world/World';

const MOST_PAGES = 1000;

/** Sends a page for what the client asks, or what it has asked for last. */
export function show(player: Player, name: ServerMessage, request: ClientMessage) {
  const isAskedFor = messageOf(request.name)!.kind === 'asks' || request.name.slice(3) === name.slice(3);
  if (isAskedFor || !player.shown.has(name)) player.shown.set(name, { key: '', request });
  const page = pageNow(player, name)!;
  player.send(name, page as never);
  return page;
}

/** The same page as before, with what has been done on it, as long as nothing else has changed. */
export function pageFor(world: World, name: ServerMessage, request: ClientMessage) {
  const { pages } = world;
  const key = `${name} ${JSON.stringify(prepare(world, name, request))}`;
  if (!pages.has(key)) pages.set(key, make(world, name, request));
  // Nobody goes back to what he has seen so long ago.
  if (pages.size > MOST_PAGES) pages.delete([...pages.keys()][0]);
  return { key, page: pages.get(key)! };
}

/** A page that the client has asked for since its login, as it has last seen it. */
export function shownPage(player: Player, name: ServerMessage): Values | undefined {
  return player.world.pages.get(player.shown.get(name)?.key ?? '');
}

/** The same as it is now, to be sent. */
export function pageNow(player: Player, name: ServerMessage): Values | undefined {
  const request = player.shown.get(name)?.request;
  if (!request) return undefined;
  const { key, page } = pageFor(player.world, name, request);
  player.shown.set(name, { key, request });
  // The money that a page shows is what the player has.
  const purse = ((page.info as Values | undefined) ?? page).showItem as Item | null | undefined;
  if (purse) purse.cnt = player.world.item(purse.id)?.cnt ?? purse.cnt;
  return page;
}

/** An answer that is used once. */
export function make(world: World, name: ServerMessage, request: ClientMessage): Values {
  const { given, subjects } = prepare(world, name, request);
  return fill(world, name, given as never, subjects);
}

function prepare(world: World, name: ServerMessage, request: ClientMessage) {
  const asked = askedFor(request);
  const given = merge(echo(messages.get(name)!, request, asked), details[name]?.(world, asked) as Values);
  return { given, subjects: subjectsOf(world, asked) };
}

function askedFor({ name, fields }: ClientMessage): Asked {
  if (name !== 'CG_PANEL_OPEN') return fields;
  // The page of an activity is opened with the activity's id.
  return { ...fields, absID: Number(fields.panelParam) || activityID(fields.panelID) };
}

/** What the answer repeats of the request: the fields of the same name, and the leading ones as long as kinds agree. */
function echo(answer: Message, request: ClientMessage, asked: Asked) {
  const given: Values = {};
  const leading = request.name === 'CG_PANEL_OPEN' ? [] : messages.get(request.name)!.fields;
  let inStep = true;
  answer.fields.forEach((field, place) => {
    const record = records.get(field.type);
    if (record) {
      const same = field.form === 'one' ? repeat(record.fields, asked) : {};
      if (Object.keys(same).length) given[field.name] = same;
      inStep = false;
    } else {
      const twin = leading[place];
      inStep &&= twin?.type === field.type && twin.form === field.form;
      Object.assign(given, inStep ? { [field.name]: asked[twin.name] } : {}, repeat([field], asked));
    }
  });
  return given;
}

function repeat(fields: readonly Field[], asked: Asked): Values {
  const same = fields.filter(({ name, type, form }) => {
    return form === 'one' && !records.has(type) && typeof asked[name] === (type === 'string' ? 'string' : 'number');
  });
  return Object.fromEntries(same.map(({ name }) => [name, asked[name] as Value]));
}

function merge(echoed: Values, given: Values = {}): Values {
  const both = Object.entries(given).map(([name, value]) => {
    const isRecord = typeof value === 'object' && value !== null && !Array.isArray(value);
    return [name, isRecord ? { ...(echoed[name] as Values), ...value } : value];
  });
  return { ...echoed, ...Object.fromEntries(both) };
}

/** The things whose ids the request names. */
function subjectsOf(world: World, asked: Asked): Subjects {
  return {
    HeroSimple: world.heroes.find(({ heroUuid }) => heroUuid === asked.heroUuid),
    RoleBase: world.roles.find(({ uuid }) => uuid === asked.uuid),
    UnionSimple: world.clans.find(({ unionUuid }) => unionUuid === asked.unionUuid),
    ItemData: world.item(Number(asked.itemID ?? asked.id)),
  };
}
