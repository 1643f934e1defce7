import type { Field, Message } from '../../protocol/catalogue';
import type { ClientMessage } from '../../protocol/codec';
import type { Value, Values } from '../../protocol/samples';
import type { ServerFields } from '../../src/net/wire/messages';
import { messageOf, messages, records } from './catalogue';
import { details } from './details';
import { fill, type ServerMessage, type Subjects } from './fill';
import type { Player } from './Player';
import { activityID } from './world/activities';
import type { Item } from './world/items';
import type { Asked, World } from './world/World';

export const isObject = (value: Value): value is Values => typeof value === 'object' && value !== null;
export const isRecord = (value: Value): value is Values => isObject(value) && !Array.isArray(value);
const isItem = (value: Value): value is Values & Item => isRecord(value) && 'mainType' in value;
/** What an entry of a page brings. */
export const itemsIn = (entry: Values) => Object.values(entry).flat().filter(isItem);

/** Sends a page for what the client asks, or what it has asked for last. */
export function show(player: Player, name: ServerMessage, request: ClientMessage) {
  const isAskedFor = messageOf(request.name)!.kind === 'asks' || request.name.slice(3) === name.slice(3);
  if (isAskedFor || !player.shown.has(name)) player.shown.set(name, request);
  player.send(name, shownPage(player, name) as never);
}

/** A page that the client has asked for since its login, as it is now. Whatever a flow changes in it stays. */
export function shownPage<Name extends ServerMessage>(player: Player, name: Name) {
  const request = player.shown.get(name);
  return request && (pageFor(player.world, name, request) as unknown as ServerFields[Name]);
}

/** What tells pages of one message apart. */
const ids = /^(absID|panelID|id|type|queryType|day)$/;

export function pageFor(world: World, name: ServerMessage, request: ClientMessage) {
  const { given, subjects } = prepare(world, name, request);
  const parts = [given, ...Object.values(given).filter(isRecord)];
  const key = `${name} ${parts.flatMap(Object.entries).filter(([field]) => ids.test(field))}`;
  const source = JSON.stringify([given, subjects]);
  const before = world.pages.get(key);
  if (before?.source === source) return before.page;
  const made = fill(world, name, given as never, subjects);
  const page = structuredClone(made);
  if (before) redo(before.made, before.page, page);
  world.pages.set(key, { source, made, page });
  return page;
}

/** What was done on a page is done on the next one, too, where something else has changed in the world. */
function redo(made: Values, page: Values, next: Values) {
  for (const [name, after] of Object.entries(page)) {
    const [before, now] = [made[name], next[name]];
    if (isObject(before) && isObject(after)) {
      if (isObject(now)) redo(before, after, now);
      // A pack that is on sale keeps its number.
    } else if (before !== after || name === 'buyID') next[name] = after;
  }
  if (Array.isArray(page) && Array.isArray(next) && page.length < Number(made.length)) next.length = page.length;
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
    return [name, isRecord(value) ? { ...(echoed[name] as Values), ...value } : value];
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
