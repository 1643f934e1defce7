import type { Message, RecordType } from '../../protocol/catalogue';
import { complete, type Given } from '../../protocol/codec';
import { fill as complement, sampleRecords, type Values } from '../../protocol/samples';
import type { ServerFields } from '../../src/net/wire/messages';
import { messageOf, messages, records } from './catalogue';
import { wordsFor } from './words';
import { at } from './world/names';
import type { World } from './world/World';

export type ServerMessage = keyof ServerFields;

/** Things that a request names: where an answer shows a thing of that type, it shows this one first. */
export type Subjects = { [Type in string]?: object };

type Sample = (world: World, index: number, given?: Values) => object | undefined;

const prices = [6, 30, 68, 128, 198, 328, 648];
const rewards: [id: number, count: number][] = [
  [102, 100],
  [101, 20_000],
  [501, 2],
  [202, 5_000],
  [111, 1],
  [203, 20],
  [3014, 10],
  [122, 5],
  [4002, 1],
  [281, 30],
];
const attributes = [101, 102, 103, 104, 109, 110, 203, 204];

/** The things of the world by record type; texts come from the word lists, all else from the names of the fields. */
const things: { [Type in string]: Sample } = {
  RoleBase: ({ roles }, index) => at(roles, index + 1),
  HeroSimple: ({ heroes }, index) => at(heroes, index),
  UnionSimple: ({ clans }, index) => at(clans, index),
  ItemData: (world, index, given) => {
    // One that is known by its id has nothing of another: a fragment's head, a weapon's level.
    if (given?.id) return world.item(Number(given.id));
    // Every list begins with another item.
    if (index === 0) current.lists++;
    const [id, cnt] = at(rewards, index + current.lists - 1);
    return { ...world.item(id), cnt };
  },
  AttrPair: (_, index) => ({ key: at(attributes, index), value: 1_200 - 90 * (index % 8) }),
  BuyItem: (world, index) => ({
    buyID: world.nextBuyID(),
    region: 'CN',
    cost: at(prices, index),
    icon: 102,
    name: `${at(prices, index)}元礼包`,
  }),
  SkillInfo: (_, index) => ({ id: 3001 + index, icon: 3001 + index, lv: 1 + (index % 5), need: 0, needLv: 0 }),
  PetBase: (_, index) => ({ id: 7611 + index, icon: 7611 + index, body: 7611 + index, bodyRate: 100 }),
};

let current: { world: World; subjects: Subjects; lists: number };

for (const record of records.values()) {
  const sample = things[record.name];
  sampleRecords[record.name] = (index, given) => {
    const subject = index === 0 && !given?.id && current.subjects[record.name];
    return { ...wordsFor(record, index), ...ownParts(record), ...(subject || sample?.(current.world, index, given)) };
  };
}

/** Where a name says so, it is the player himself who is shown: `atkRoleBase`, `myRank`. Dots shine where a page says so. */
function ownParts({ fields }: Message | RecordType) {
  const parts: Record<string, object | number> = {};
  for (const { name, type, form } of fields) {
    if (/(red|dot)(s|flags?|bits)?$/i.test(name)) parts[name] = form === 'list' ? [] : 0;
    if (form === 'list' || !/^(my|atk|own)/.test(name)) continue;
    const role = records.get(type)?.fields.find((field) => field.type === 'RoleBase' && field.form === 'one');
    if (type === 'RoleBase') parts[name] = current.world.me;
    else if (role) parts[name] = { [role.name]: current.world.me };
  }
  return parts;
}

/** All fields of a message: those that are given, the others from the world. */
export function fill<Name extends ServerMessage>(
  world: World,
  name: Name,
  given?: Given<ServerFields[Name]>,
  subjects: Subjects = {},
) {
  current = { world, subjects, lists: 0 };
  const message = messageOf(name)!;
  const known = { ...wordsFor(message, 0), ...ownParts(message), ...given } as Given<ServerFields[Name]>;
  return complete(name, known) as unknown as Given<ServerFields[Name]> & Values;
}

/** A record as answers hold it; nothing for a type that the wire doesn't know. */
export function sampleOf(world: World, type: string, index = 0) {
  const record = records.get(type);
  if (!record) return undefined;
  current = { world, subjects: {}, lists: 0 };
  return complement({ messages, records }, record, sampleRecords[type](index) as Values, index);
}
