import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { register } from '../../../core/screen';
import { blankWidget } from '../../../core/ui/testing';
import type { Node } from '../../../engine/node';
import { HeroBagDotsInfo, HeroSimple, ItemData } from '../../../net/wire/records';
import { HeroCard } from './HeroCard';

const { sent } = fakeServer();
const book = { show: vi.fn() };
register({ HeroBookPanel: { getInstance: () => book } });

const hero = (fields: Partial<HeroSimple> = {}) =>
  Object.assign(new HeroSimple(), { id: 7, heroUuid: 'a', lv: 9, star: 5, camp: 4, color: 5 }, fields);

test('a card that gets another hero keeps nothing of the one before', () => {
  const card = blankWidget(HeroCard);
  const { spFight, spRed, paiming, txtHead, imgFaxiang, imgCore, stars, spFX } = card.ui;
  const { imgGrey } = card.ui;
  const effects = () => (spFX as Node).children.length;
  const seen = () => [
    imgGrey.visible,
    spFight.visible,
    spRed.visible,
    paiming.visible,
    imgFaxiang.visible,
    imgCore.skin !== '',
  ];
  card.data = hero({ star: 16, camp: 6, faXiangLv: 3, isHuanHua: 1 });
  card.state = 0;
  card.setFightRed(new Map([['a', new HeroBagDotsInfo('a', 1, 3)]]));
  expect([...seen(), txtHead.text, effects()]).toEqual([true, true, true, true, true, true, '本服第3', 1]);
  card.data = hero({ lv: 0 });
  expect([...seen(), stars.data, effects()]).toEqual([false, false, false, false, false, false, 0, 0]);
});

test('a scene may want no lights about the stars of its cards', () => {
  const lights = [false, true].map((noFx) => {
    const card = blankWidget(HeroCard);
    card.ui.stars.noFx = noFx;
    card.data = hero({ star: 18 });
    return card.ui.stars.children.flatMap(({ children }) => children).length;
  });
  expect(lights).toEqual([3, 0]);
});

test.each([
  ['missing', 0, '未获得', 'book'],
  ['to be activated', 1, '激活', 'CG_HERO_TUJIAN_UP_QUERY'],
  ['to rise', 2, '升级', 'CG_HERO_TUJIAN_UP_QUERY'],
  ['owned', 3, '', 'book'],
])('a tap in the book on a hero who is %s', (_what, state, word, answer) => {
  sent.length = 0;
  book.show.mockClear();
  const card = blankWidget(HeroCard);
  Object.assign(card, { isBookCard: true, activeItem: Object.assign(new ItemData(), { icon: 1, cnt: 50 }) });
  card.data = hero();
  card.state = state;
  const { lblNotGet, spAct, spActCnt, spUpgrade } = card.ui;
  const words = { 未获得: lblNotGet.visible, 激活: spAct.visible && spActCnt.visible, 升级: spUpgrade.visible };
  expect(Object.entries(words).flatMap(([text, isSeen]) => (isSeen ? [text] : []))).toEqual(word ? [word] : []);
  card.emit('click', { stop: vi.fn() });
  expect(book.show.mock.calls.length ? 'book' : sent[0].name).toBe(answer);
});
