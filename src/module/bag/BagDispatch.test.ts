import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { BagModel } from '../../data/BagModel';
import { ItemDescCache } from '../../data/ItemDescCache';
import { ItemData } from '../../net/wire/records';
import './BagDispatch';

const { sent, push } = fakeServer();
const ids = (items: ItemData[]) => items.map((item) => item.id);

/** Items with ids from 1 on. */
function fill(items: Partial<ItemData>[]) {
  push('GC_ITEM_LIST', { items: items.map((item, index) => ({ id: index + 1, cnt: 1, order: 0, color: 1, ...item })) });
}

beforeEach(() => {
  sent.length = 0;
  fill([]);
});

describe('how many the player has', () => {
  test('an item in the bag counts before the number of the same id', () => {
    fill([{ id: 7, cnt: 5 }]);
    push('GC_TIEM_DIGIT', { id: 7, value: 9 });
    expect(BagModel.getCountByID(7)).toBe(5);
    push('GC_ITEM_CHANGE', { id: 7, cnt: 0, item: null });
    expect(BagModel.getCountByID(7)).toBe(9);
    expect(BagModel.getItemByID(7)).toBeUndefined();
    expect(BagModel.getCountByID(8)).toBe(0);
  });

  test('a change brings a new item, a new record or only a new count, and tells of it', () => {
    const heard = vi.fn();
    BagModel.on(heard, heard);
    push('GC_ITEM_CHANGE', { id: 7, cnt: 2, item: { id: 7, cnt: 1, name: 'old', posType: 4 } });
    push('GC_ITEM_CHANGE', { id: 7, cnt: 3, item: null });
    expect(BagModel.getItemByID(7)).toMatchObject({ cnt: 3, name: 'old', posType: BagModel.POS_BAG });
    push('GC_ITEM_CHANGE', { id: 7, cnt: 3, item: { id: 7, name: 'new' } });
    expect(BagModel.getItemByID(7)).toMatchObject({ cnt: 3, name: 'new' });
    push('GC_ITEM_CHANGE', { id: 8, cnt: 3, item: null });
    expect(BagModel.getItemByID(8)).toBeUndefined();
    expect(heard.mock.calls).toEqual([[7], [7], [7], [8]]);

    BagModel.off(heard, heard);
    push('GC_ITEM_CHANGE', { id: 7, cnt: 4, item: null });
    expect(heard).toHaveBeenCalledTimes(4);
  });

  test('a cost is met by exactly as many', () => {
    fill([{ id: 7, cnt: 5 }]);
    expect([5, 6].map((cnt) => BagModel.enough(new ItemData(7, cnt)))).toEqual([true, false]);
  });

  test('a slot of the equipment takes the first item, or is emptied', () => {
    push('GC_EQUIP_LIST', { items: [{ id: 1, index: 3 }] });
    push('GC_EQUIP_CHANGE', { id: 2, index: 4, items: [{ id: 2 }, { id: 3 }] });
    expect([3, 4].map((slot) => BagModel.equipDict.get(slot)?.id)).toEqual([1, 2]);
    push('GC_EQUIP_CHANGE', { id: 2, index: 4, items: [] });
    expect(BagModel.equipDict.has(4)).toBe(false);
  });
});

describe('the pages of the bag', () => {
  const { MAIN_ITEM, MAIN_EQUIP, MAIN_FABAO, MAIN_QIWU, MAIN_SKIN, SUB_HUNPO, SUB_SHENQI, SUB_PET } = BagModel;
  const hunpo = (color: number, cnt: number, fullcnt: number, opflag = 1 << 7) => {
    return { mainType: MAIN_ITEM, subType: SUB_HUNPO, color, cnt, opflag, suipian: { fullcnt } } as Partial<ItemData>;
  };

  test('fragments: heroes that can be had now, then by quality, order and id', () => {
    fill([
      hunpo(6, 10, 50),
      hunpo(3, 30, 30),
      { ...hunpo(6, 10, 50), order: -1 },
      hunpo(7, 60, 50, 0),
      hunpo(6, 10, 50),
      { mainType: MAIN_ITEM, subType: SUB_SHENQI, color: 8 },
      { mainType: MAIN_ITEM, subType: SUB_PET, color: 8 },
    ]);
    expect(ids(BagModel.bagHunpos)).toEqual([2, 6, 4, 3, 1, 5]);
    expect(ids(BagModel.hunpos)).toEqual([2, 4, 3, 1, 5, 7]);
    expect(ids(BagModel.petHunpos1)).toEqual([]);
  });

  test('what belongs on which, however it came in', () => {
    fill([
      { id: 9, mainType: MAIN_FABAO, color: 1 },
      { id: 5, mainType: MAIN_FABAO, color: 2 },
      { id: 7, mainType: MAIN_ITEM, subType: BagModel.SUB_FABAOKUILEI },
      { id: 1, mainType: MAIN_SKIN },
      { id: 2, mainType: MAIN_ITEM, subType: BagModel.SUB_6, color: 3 },
      { id: 3, mainType: MAIN_EQUIP, subType: 4 },
      { id: 4, mainType: MAIN_EQUIP, subType: 5, color: 2 },
    ]);
    expect(ids(BagModel.fabaos)).toEqual([5, 9]);
    expect(ids(BagModel.fabaos1)).toEqual([5, 7, 9]);
    expect(ids(BagModel.items2)).toEqual([2, 1]);
    expect(ids(BagModel.equips)).toEqual([4, 3]);
    expect(ids(BagModel.getEquipsByPos(4))).toEqual([3]);
  });

  test('a page of curios is filled up to 35 cells', () => {
    fill([{ mainType: MAIN_QIWU }, { mainType: MAIN_QIWU }]);
    expect(ids(BagModel.qiwus)).toEqual([1, 2, ...Array(33).fill(0)]);
    expect(ids(BagModel.zhanqis)).toEqual(Array(35).fill(0));
  });
});

describe('descriptions of items', () => {
  const TIP = 1;
  const answer = (id: number, desc1: string) => push('GC_ITEM_DESC_QUERY', { key: TIP, id, desc1 });

  test('show at once as they are, again with the answer, and are asked for only once', () => {
    const draw = vi.fn();
    const item = new ItemData(21);
    ItemDescCache.request(item, TIP, draw);
    ItemDescCache.request(item, TIP, draw);
    expect(draw).toHaveBeenCalledTimes(2);
    answer(21, 'sharp');
    expect(draw).toHaveBeenCalledTimes(3);
    expect(item.desc1).toBe('sharp');

    sent.length = 0;
    const same = new ItemData(21);
    ItemDescCache.request(same, TIP, draw);
    expect(same.desc1).toBe('sharp');
    expect(sent).toEqual([]);
  });

  test('an answer that comes after the player has gone on to another item does not take its place', () => {
    const draw = vi.fn();
    ItemDescCache.request(new ItemData(22), TIP, draw);
    ItemDescCache.request(new ItemData(23), TIP, draw);
    draw.mockClear();
    answer(22, 'first');
    expect(draw).not.toHaveBeenCalled();
    answer(23, 'second');
    expect(draw).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ id: 23, desc1: 'second' }));
  });
});
