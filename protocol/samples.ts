import type { Catalogue, Field, Message, RecordType } from './catalogue';

export type Value = string | number | null | Value[] | Values;
export type Values = { [name: string]: Value };

/**
 * Records that samples are taken from instead, by type: the sandbox puts the things of its world here. They are told
 * what is known of the record already.
 */
export const sampleRecords: Record<string, (index: number, given?: Values) => object> = {};

/** Some day in 2025, so that pictures with dates stay the same. */
const NOON = 1_750_000_000;
const HOUR = 3600;

type Rules<T> = [field: RegExp, value: (index: number) => T][];

const pick =
  <T>(...values: T[]) =>
  (index: number) =>
    values[index % values.length];

/** The first rule that fits a field's name counts; `index` tells the entries of a list apart. */
const numbers: Rules<number> = [
  [/^isJson$|lock|isBuy|isGet|noShow|hid|unused/i, () => 0],
  [/^(is|can|has)[A-Z]|red|dot/, () => 1],
  [/state|status|flag/i, (index) => index % 3],
  [/left(time|sec)|cd$|reviveTime/i, (index) => (index + 1) * HOUR],
  [/time|stamp|^ts$/i, (index) => NOON - index * HOUR],
  [/^need|max/i, () => 100],
  [/^(now|cur)/i, (index) => 30 + index * 10],
  [/color|quality/i, (index) => 1 + (index % 6)],
  [/camp|star/i, (index) => 1 + (index % 5)],
  [/^job$/, (index) => 1 + (index % 4)],
  [/lv|level/i, (index) => 60 - index],
  [/rate|scale/i, () => 100],
  [/zhandouli|power|zdl|hurt|^hp/i, (index) => 1_280_000 - index * 70_000],
  [/price|cost/i, (index) => 10 * (index + 1)],
  [/^panelID/, () => 1007],
  [/icon|head|body|bg|(hero|item|skin|pet)ID/i, (index) => 1001 + index],
  [/^(p|pos)?[xy]\d?$/i, (index) => 100 + 60 * index],
];

const texts: Rules<string> = [
  [/param|args|effect|json|color|stroke/i, () => ''],
  [/region/i, () => 'CN'],
  [/svrName/, () => '三界一区'],
  [/(union|clan)Name/i, pick('凌霄阁', '蓬莱岛', '昆仑')],
  [/name|title/i, pick('玄天', '紫霞', '青云', '赤焰', '白泽', '沧海')],
  [/desc|tip|content|msg|text|story|talk/i, pick('提升全体英雄的攻击与生命', '每日零点重置', '完成后可以领取奖励')],
];

const namesByOwner: Record<string, (index: number) => string> = {
  ItemData: pick('玄铁剑', '灵玉', '金创药', '紫金葫芦', '神兵碎片', '凤羽'),
  HeroSimple: pick('哪吒', '杨戬', '雷震子', '姜子牙', '妲己', '龙女'),
  RoleBase: pick('云中君', '醉卧沙场', '月下独酌', '一剑霜寒', '小桃红', '听雨'),
  SkillInfo: pick('三昧真火', '天雷破', '定身咒', '风卷残云'),
};

/** A value that looks like the real thing in a field of that name. */
function sampleValue(field: Field, owner: string, index: number): string | number {
  if (field.type === 'string') {
    if (/uuid$/i.test(field.name)) return `${field.name}-${index + 1}`;
    if (field.name === 'name' && namesByOwner[owner]) return namesByOwner[owner](index);
    return find(texts, field.name)?.(index) ?? '';
  }
  const value = find(numbers, field.name)?.(index) ?? index + 1;
  return field.type === 'int8' ? Math.min(value, 100) : field.type === 'int16' ? Math.min(value, 30_000) : value;
}

function find<T>(rules: Rules<T>, name: string) {
  return rules.find(([pattern]) => pattern.test(name))?.[1];
}

/** Lists grow shorter the deeper they lie. */
const LENGTHS = [6, 3, 2, 1];

/** All fields of a message or record: those that are given, and samples for the others. */
export function fill(catalogue: Catalogue, owner: Message | RecordType, given: Values, index = 0, depth = 0): Values {
  const unknown = Object.keys(given).find((name) => !owner.fields.some((field) => field.name === name));
  if (unknown) throw new Error(`${owner.name} has no field ${unknown}`);

  const fillOne = (field: Field, value: Value | undefined, place: number) => {
    const record = catalogue.records.get(field.type);
    if (!record) return value ?? sampleValue(field, owner.name, place);
    const known = { ...sampleRecords[field.type]?.(place, value as Values), ...(value as Values) };
    return fill(catalogue, record, known, place, depth + 1);
  };
  const fillField = (field: Field, value: Value | undefined) => {
    if (field.form === 'one') return fillOne(field, value, index);
    if (field.form === 'list') {
      const entries = (value as Value[]) ?? Array.from({ length: LENGTHS[depth] ?? 1 });
      return entries.map((entry, place) => fillOne(field, entry, place));
    }
    // An item is a weapon or a fragment or a rune, never all of them.
    const isAbsent = value === null || (value === undefined && owner.name === 'ItemData');
    return isAbsent ? null : fillOne(field, value, index);
  };
  return Object.fromEntries(owner.fields.map((field) => [field.name, fillField(field, given[field.name])]));
}
