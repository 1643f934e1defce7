import { expect, test } from 'vitest';
import { BagModel } from '../../../data/BagModel';
import { CampStarInfo, ItemData, LonghunData, SuipianInfo, YufuInfo } from '../../../net/wire/records';
import { lookOf } from './slotLook';

const { SUB_NORMAl, SUB_2, SUB_HUNPO, SUB_PET, SUB_6, SHENBING, MAIN_EQUIP, MAIN_FABAO, MAIN_ZHANJI, MAIN_LONGHUN } =
  BagModel;

function item(fields: Partial<ItemData>) {
  return Object.assign(new ItemData(), { id: 1, icon: 9, mainType: 1, subType: SUB_NORMAl, color: 3, cnt: 1 }, fields);
}

const pieces = (fields: Partial<SuipianInfo>) => Object.assign(new SuipianInfo(), { fullcnt: 50 }, fields);
const soul = (fields: Partial<LonghunData>) => Object.assign(new LonghunData(), fields);

/** Everything that shows, in few words: pictures by their names. */
function seen(fields: Partial<ItemData>, isTip = false) {
  const { icon, marks, stars, foot, progress } = lookOf(item(fields), isTip);
  const name = (skin: string) => skin.replace(/^.*\/(\w+\/\w+)\.png$/, '$1').replace('common/', '');
  const parts = [
    icon.skin && `${name(icon.skin)}${icon.scale ? ' small' : ''}`,
    ...marks.map(({ skin, text }) => name(skin) + (text ? ` "${text.text}"` : '')),
    ...Object.entries(stars).map(([kind, star]) => star && `${kind} stars ${star}`),
    foot.text && (foot.isLevel ? `level ${foot.text}` : `x${foot.text}`),
    progress && `${progress.have} of ${progress.need}`,
  ];
  return parts.filter(Boolean).join(', ');
}

test.each<[string, Partial<ItemData>, string]>([
  ['one thing', {}, 'item/9'],
  ['several', { cnt: 2 }, 'item/9, x2'],
  ['ten thousand', { cnt: 10_000 }, 'item/9, x10000'],
  ['more', { cnt: 10_001 }, 'item/9, x1万'],
  ['a thing without a picture', { icon: 0 }, ''],
  ['graded', { grade: 4 }, 'item/9, t_frame_pzb3 "4"'],
  ['levels', { mainType: MAIN_EQUIP, level: 4 }, 'item/9, item stars 4'],
  ['a limited thing', { jiaobiao: 1 }, 'item/9, image_xianding'],
  ['an unknown corner mark', { jiaobiao: 6 }, 'item/9'],
  [
    'pieces of a hero',
    { subType: SUB_HUNPO, cnt: 30, suipian: pieces({ star: 5, camp: 4, color: 6, colorBiaoQian: 1 }) },
    'heroHead/9 small, cm_type_s4, cm_icon_suipian, hero_color_a6, image_he, hero stars 5, x30',
  ],
  [
    'pieces of any hero',
    { subType: SUB_HUNPO, campStarInfo: new CampStarInfo(0, 4) },
    'item/9, cm_icon_zhanyinquan1xiao, cm_icon_suipian, hero stars 4',
  ],
  ['a wild piece', { subType: SUB_2, suipian: pieces({ star: 3 }) }, 'item/9, cm_icon_suipian'],
  ['an idle gain', { subType: SUB_6, suipian: pieces({}) }, 'item/9'],
  ['pieces of a pet', { subType: SUB_PET, cnt: 5 }, 'heroHead/9 small, cm_icon_suipian, x5'],
  ['no pieces of a weapon', { subType: SHENBING, cnt: 0 }, 'item/9'],
  ['a treasure', { mainType: MAIN_FABAO, subType: 2, faBaoBiaoQian: 3 }, 'item/9, fabao_type2, image_xumi'],
  ['a war record', { mainType: MAIN_ZHANJI }, 'skill/9'],
  ['a talisman', { yufu: Object.assign(new YufuInfo(), { star: 7 }) }, 'item/9, t_frame_pzb3 "7"'],
  [
    'a strengthened dragon soul',
    { mainType: MAIN_LONGHUN, cnt: 5, longhun: soul({ suit: 2, suitName: '苍龙', qianghuaLv: 12, star: 3 }) },
    'item/9, l_frame_sxdi2 "苍龙", soul stars 3, level +12',
  ],
  ['a plain dragon soul', { mainType: MAIN_LONGHUN, cnt: 5, longhun: soul({}) }, 'item/9'],
])('%s', (_what, fields, expected) => {
  expect(seen(fields)).toBe(expected);
});

test('in the bag the pieces of a hero are told on a bar, in a tip they are counted', () => {
  const fields = { subType: SUB_HUNPO, cnt: 30, posType: BagModel.POS_BAG, suipian: pieces({}) };
  expect(seen(fields)).toBe('heroHead/9 small, cm_icon_suipian, 30 of 50');
  expect(seen(fields, true)).toBe('heroHead/9 small, cm_icon_suipian, x30');
});

test('without an item nothing shows', () => {
  expect(lookOf(null)).toMatchObject({ frame: '', icon: { skin: '' }, marks: [], foot: { text: '' } });
});
