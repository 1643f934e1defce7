import { beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { panels } from '../../core/screen';
import { blankWidget, showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { HeroDetailInfo, HeroSimple } from '../../net/wire/records';
import { NeedItem2 } from '../comp/item/NeedItem2';
import { currentHero } from './currentHero';
import './HeroDispatch';
import { HeroUpStar } from './HeroUpStar';
import { HeroSkill } from './prefab/HeroSkill';
import { StageNode } from './starUp/StageNode';

const { sent, push } = fakeServer();
const celebrate = vi.spyOn(panels.CommonUpPanel, 'open').mockImplementation(() => {});

// The parts of these lie in scenes alone.
vi.spyOn(NeedItem2.prototype, 'onAwake').mockImplementation(() => {});
vi.spyOn(NeedItem2.prototype, 'data', 'set').mockImplementation(() => {});
vi.spyOn(HeroSkill.prototype, 'data', 'set').mockImplementation(() => {});
vi.spyOn(HeroSkill.prototype, 'starData', 'set').mockImplementation(() => {});

const free = { isLock: 0, linkHeroUuid: '', colorBiaoQian: 0, backupInd: 0 };
const hero = (heroUuid: string, star = 3, more = {}) => ({ id: 5, heroUuid, star, camp: 1, ...free, ...more });
const heroes = [
  hero('grows', 3, { bagIndex: 1 }),
  hero('same', 3, { bagIndex: 2 }),
  hero('other', 3, { id: 6, bagIndex: 3 }),
];
const thisHero = { type: 1, id: 5, star: 3, cnt: 1 };
const stages = (...active: number[]) =>
  active.map((isActive, index) => ({ stageIndex: index + 1, isActive, name: `${index}` }));

Object.assign(panels.HeroPanel, { inStage: () => true });
const page = showBlank(HeroUpStar);
const { listStages } = page.ui;
listStages.template = () => blankWidget(StageNode).setSize(100, 90);
listStages.setSize(400, 90);

/** What the server says of the next step. */
const tell = (heroUuid: string, star: number, more = {}) =>
  push('GC_HERO_STAR_QUERY', {
    info: { hero: { heroSimple: hero(heroUuid, star) }, upData: [{}], list: [thisHero], heroStage: [], ...more },
  });
/** The hero screen is on this hero. */
const see = (heroUuid: string) =>
  currentHero.take(new HeroDetailInfo(Object.assign(new HeroSimple(), hero(heroUuid))), true);
const tapUp = () => page.ui.btnUp.emit('click');
const requests = () => sent.filter(({ name }) => name !== 'CG_HERO_STAR_QUERY');
const shownStar = () => page.ui.stars.data;

beforeEach(() => {
  push('GC_HERO_LIST', { heroes });
  page.close();
  see('grows');
  page.show();
  frame.tick(3000);
  sent.length = 0;
  celebrate.mockClear();
});

test('what the next star leaves as it is shows as well', () => {
  const attrs = (health: number) => [
    { key: 101, value: health },
    { key: 102, value: 5 },
  ];
  tell('grows', 3, { upData: [{ leftAttr: attrs(10), rightAttr: attrs(20) }] });
  frame.tick(20);
  expect(page.ui.attrs.cnt).toBe(2);
});

test('a tap gives what is chosen, never the hero himself, and only once', () => {
  tapUp();
  expect(sent).toEqual([]);
  tell('grows', 3);
  tapUp();
  tapUp();
  const request = { heroUuid: 'grows', itemIDs: [5], selectIndexes: [2], source: 0 };
  expect(sent).toMatchObject([{ name: 'CG_HERO_STAR_DO', fields: request }]);
});

describe('who has made a step', () => {
  const made = () =>
    push('GC_HERO_STAR_DO', {
      heroUuid: 'grows',
      before: { heroSimple: hero('grows') },
      after: { heroSimple: hero('grows', 4) },
      stageIndex: 0,
      source: 0,
    });

  test('gives nothing again before he is told of the next one', () => {
    tell('grows', 3);
    tapUp();
    made();
    expect(celebrate).toHaveBeenCalledOnce();
    tapUp();
    expect(requests()).toHaveLength(1);
    tell('grows', 4);
    expect(shownStar()).toBe(4);
    tapUp();
    expect(requests()).toHaveLength(2);
  });

  test('may have been told of the next one before the result', () => {
    tell('grows', 3);
    tapUp();
    tell('grows', 4);
    made();
    tapUp();
    expect(requests()).toHaveLength(2);
  });
});

test('an answer about another hero, or one that the screen has left, changes nothing', () => {
  tell('grows', 3);
  tell('other', 9);
  expect(shownStar()).toBe(3);
  see('other');
  tapUp();
  expect(sent).toEqual([]);
  page.close();
  tell('other', 9);
  expect(page.inStage()).toBe(false);
});

test('a stage is asked for, activated and followed by the next one, behind the celebration', () => {
  const heroStage = stages(0, 0, 0, 0);
  const chosen = () => listStages.cells.findIndex((cell) => (cell as StageNode).ui.txtName.color === '#eac880');
  tell('grows', 16, { heroStage, stageIndex: 1 });
  expect(chosen()).toBe(0);
  listStages.mouseHandler?.('click', 2, undefined as never);
  expect(sent).toMatchObject([{ name: 'CG_HERO_STAR_QUERY', fields: { heroUuid: 'grows', stageIndex: 3 } }]);
  // What shows is still the first one.
  tapUp();
  expect(requests()).toEqual([]);
  tell('grows', 16, { heroStage, stageIndex: 3 });
  tapUp();
  expect(requests()).toMatchObject([
    { name: 'CG_HERO_STAGE_DO', fields: { stageIndex: 3, itemIDs: [5], selectIndexes: [2] } },
  ]);

  const { heroSimple } = { heroSimple: hero('grows', 16) };
  push('GC_HERO_STAGE_DO', { heroUuid: 'grows', before: { heroSimple }, after: { heroSimple } });
  tell('grows', 16, { heroStage: stages(0, 0, 1, 0), stageIndex: 1 });
  expect(chosen()).toBe(2);
  frame.tick(640);
  expect(chosen()).toBe(2);
  frame.tick(20);
  expect(chosen()).toBe(0);
});

test('a refused look at another stage leaves the one that is seen', () => {
  tell('grows', 16, { heroStage: stages(0, 0, 0, 0), stageIndex: 1 });
  listStages.mouseHandler?.('click', 2, undefined as never);
  push('GC_BROADCAST', { text: 'no' });
  tapUp();
  expect(requests()).toMatchObject([{ name: 'CG_HERO_STAGE_DO', fields: { stageIndex: 1 } }]);
});

test('whom the player has chosen to give stays chosen until he leaves, or has given him away elsewhere', () => {
  vi.spyOn(panels.CommonSelectPanel, 'show').mockImplementation((list, _places, onOK) => onOK([0], list));
  const list = [{ type: 3, star: 3, cnt: 1 }];
  const { costs } = page.ui;
  const choose = () => {
    tell('grows', 3, { list });
    costs.ui.item0.emit('click');
  };
  choose();
  // A press on the present tab begins the page anew where a question had no answer.
  page.show();
  tell('grows', 3, { list });
  expect(costs.getSelectID()).toHaveLength(1);
  page.close();
  page.show();
  tell('grows', 3, { list });
  tapUp();
  expect(requests()).toMatchObject([{ fields: { itemIDs: [] } }]);

  choose();
  expect(costs.ui.item0.ui.txtCnt.html).toContain('1</span>/1');
  push('GC_HERO_LIST', { heroes: heroes.slice(0, 1) });
  page.onRefresh();
  expect(costs.ui.item0.ui.txtCnt.html).toContain('0</span>/1');
});

test('closing in the middle leaves nothing behind', () => {
  tell('grows', 16, { heroStage: stages(0, 0, 0, 0), stageIndex: 1 });
  const { heroSimple } = { heroSimple: hero('grows', 16) };
  push('GC_HERO_STAGE_DO', { heroUuid: 'grows', before: { heroSimple }, after: { heroSimple } });
  tell('grows', 17);
  page.close();
  frame.tick(1000);
  page.show();
  tapUp();
  expect(requests()).toEqual([]);
  tell('grows', 18);
  expect(shownStar()).toBe(18);
});
