import { expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { showBlank } from '../../../core/ui/testing';
import { Node } from '../../../engine/ui';
import { HeroDetailInfo, type TutengBase } from '../../../net/wire/records';
import '../HeroDispatch';
import { placeBoxes, placeSpirits, spiritOrder } from './cardLayout';
import { HeroDetailTip } from './HeroDetailTip';
import { HeroStoryPanel } from './HeroStoryPanel';

const { bring, push } = fakeServer();

test('a story is told of the hero who was asked for, while the player listens', () => {
  const panel = showBlank(HeroStoryPanel);
  const tell = (heroID: number) =>
    push('GC_HERO_CHUANWEN_QUERY', { heroID, name: `hero ${heroID}`, body: 1, story: '' });
  panel.show(Object.assign(new HeroDetailInfo(), { heroSimple: { id: 5 } }));
  tell(4);
  expect(panel.ui.txtName.text).toBe('');
  tell(5);
  expect(panel.ui.txtName.text).toBe('hero 5');
  const { txtStory } = panel.ui;
  const told = { heroID: 5, name: '', body: 1, story: '大道在前，何须回首。'.repeat(75) };
  push('GC_HERO_CHUANWEN_QUERY', told);
  expect(txtStory.height).toBeGreaterThan(500);
  panel.close();
  tell(5);
  expect(panel.isOpen).toBe(false);
});

test.each([
  [6, 62.5, false],
  [7, 10, true],
])('%i spirits begin at %f and scroll: %s', (count, x, dragEnabled) => {
  expect(placeSpirits(count)).toEqual({ x, dragEnabled });
});

test('the saint comes first, then the best', () => {
  const spirit = (id: number, more: Partial<TutengBase> = {}) =>
    ({ id, type: 0, color: 5, star: 1, ...more }) as TutengBase;
  const all = [spirit(4), spirit(3), spirit(2, { star: 2 }), spirit(5, { color: 6 }), spirit(9, { type: 1, color: 4 })];
  expect(all.sort(spiritOrder).map(({ id }) => id)).toEqual([9, 5, 2, 3, 4]);
});

test('the card ends below the last box that shows', () => {
  const first = new Node().setPos(0, 100).setSize(10, 200);
  const boxes = [30, 50].map((height) => new Node().setSize(10, height));
  expect(placeBoxes(first, boxes)).toBe(300 + 22 + 30 + 22 + 50 + 70);
  expect(boxes.map(({ y }) => y)).toEqual([322, 374]);
  boxes[0].visible = false;
  expect([placeBoxes(first, boxes), boxes[1].y]).toEqual([442, 322]);
});

test('the next card begins on the first page of treasures', () => {
  const info = (name: string) => ({ info: { heroDetail: { heroSimple: { name }, faBaoLianXinJie: 0 } } });
  const card = showBlank(HeroDetailTip, undefined as never);
  bring('GC_HERO_SHARE_DATA', info('a'));
  card.ui.tabPages.selectedIndex = 1;
  bring('GC_HERO_SHARE_DATA', info('b'));
  expect([card.ui.tabPages.selectedIndex, card.ui.card.data?.name]).toEqual([0, 'b']);
});
