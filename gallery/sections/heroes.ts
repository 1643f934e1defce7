/*
 * Shows the views for choosing and presenting heroes: panels opened by buttons, a filter by camp
 * and job, candidates and cards. Two modules are imported only for what they do on loading, and
 * the panels are then reached by name through `panels`. Records come from small helpers that lay
 * fields over defaults. The choice keeps its last answer, so it can be handed back when a panel
 * opens again.
 */
import { panels } from '../../src/core/panel';
import { HeroData } from '../../src/data/HeroData';
import { set } from '../../src/engine/set';
import { CampSelect } from '../../src/module/comp/camp/CampSelect';
import { HeroCard } from '../../src/module/comp/card/HeroCard';
import { CommonSelectItem } from '../../src/module/comp/heroSelect/CommonSelectItem';
import '../../src/module/comp/heroSelect/HeroSelectPanel';
import '../../src/module/popup/HeroTip';
import {
  BiaoQian,
  DrawResult,
  HeroBagDotsInfo,
  HeroSimple,
  ItemData,
  PetBase,
  SkillInfo,
} from '../../src/net/wire/records';
import { button, text } from '../looks';
import type { Page } from '../Page';

/**
 * One array serves all the results made below, so changing it in place would change each of them.
 */
const skills = [1, 2, 3].map((pos) =>
  Object.assign(new SkillInfo(), { id: pos, icon: 1000 + pos, name: '御剑术', pos, lv: 1, desc: '对敌人造成伤害。' }),
);

const hero = (fields: Partial<HeroSimple>): HeroSimple =>
  Object.assign(new HeroSimple(), { id: 1014, heroUuid: 'a', lv: 1, star: 5, job: 1, camp: 4, color: 5 }, fields);

function result(fields: Partial<HeroSimple>) {
  const tags = [new BiaoQian(1, '群攻'), new BiaoQian(3, '爆发'), new BiaoQian(4, '控制')];
  return Object.assign(new DrawResult(hero({ body: 1014, ...fields })), { skillList: skills, biaoQian: tags });
}

const kinds = [3014, 1014, 2014, 3010, 2008, 2007, 2004, 1004, 1001, 2002, 2001, 3002, 6001];
const owned = Array.from({ length: 40 }, (_, index) => {
  const id = kinds[index % kinds.length];
  // The thousands of an id give a first value for `camp`. Levels fall from 200 to 44, and stars
  // stay within 1 to 24.
  const look = { icon: id, camp: Math.floor(id / 1000), lv: 200 - index * 4, star: 1 + ((index * 7) % 24) };
  // The second `camp` must follow the spread, since it replaces the thousands with the real camp:
  // 3014 gives 3, and entry 3 of the table is 1. Thirteen kinds fill 40 places, so the index as
  // heroUuid tells repeats apart.
  return hero({ id, heroUuid: `${index}`, ...look, camp: [0, 4, 5, 1, 0, 0, 6][look.camp], color: 3 + (index % 5) });
});

function showChoice(page: Page) {
  page.heading('Choosing heroes');
  let chosen: HeroSimple[] = [];
  const heard = page.add('chosen', text('-'));
  const ask = (label: string, most: number, hint?: string) =>
    page.add(
      '',
      button(label, () => {
        // Set before each `show`, because the panel is shared and may still hold another caller's
        // value.
        panels.HeroSelectPanel.hideCamp6 = false;
        const answer = (list: unknown[]) => {
          chosen = list as HeroSimple[];
          heard.text = chosen.map(({ icon }) => icon).join() || '-';
        };
        // The answer of either button is kept for both. After six were chosen, the button for one
        // passes on just the first of them.
        panels.HeroSelectPanel.show(owned, chosen.slice(0, most), most, answer, hint);
      }),
    );
  ask('选一个', 1, '长按可查看英雄');
  ask('选六个', 6);
}

function showFilter(page: Page) {
  page.heading('Camps and jobs');
  // `HeroData` is shared, so this setting reaches beyond the page.
  HeroData.CAMP6_OPEN = 1;
  const camps = page.add('', new CampSelect());
  const heard = page.add('camp and job', text('0, 0'));
  camps.showJob(true);
  camps.setCampReds([2, 4]);
  camps.setHandler((camp, job) => {
    heard.text = `${camp}, ${job}`;
  });
}

function card(fields: Partial<HeroSimple>, settings: Partial<HeroCard> = {}) {
  const made = set(new HeroCard(), settings);
  made.data = hero({ body: 1014, name: '杨戬', lv: 120, ...fields });
  return made.setSize(200, 366);
}

function showCards(page: Page) {
  page.heading('Cards');
  page.add('3 stars', card({ star: 3, color: 3, body: 1016, name: '天兵' }));
  const first = page.add('in the line-up', card({ star: 18, color: 6, body: 2014, name: '孙悟空', camp: 5 }));
  // The key has to equal the card's heroUuid, which is 'a' by default.
  first.setFightRed(new Map([['a', new HeroBagDotsInfo('a', 1, 3)]]));
  page.add('a saint', card({ star: 24, color: 7, body: 6001, camp: 6, faXiangLv: 12, name: '九天玄女', isHuanHua: 1 }));

  page.add('a long name', card({ name: '三坛海会大神中坛元帅哪吒', body: 3014 }));
  const marked = page.add('marked', card({ name: '哪吒', body: 3014 }));
  marked.marks = { select: true, red: true };

  page.heading('In the book');
  const activeItem = Object.assign(new ItemData(), { icon: 1014, cnt: 50 });
  // The position of a caption is its state: 0 is missing and 3 is owned. Reordering the captions
  // would label the cards wrongly.
  for (const [state, caption] of ['missing', 'to be activated', 'to rise', 'owned'].entries()) {
    const shown = page.add(caption, card({ colorBiaoQian: 1 }, { hideLv: true, isBookCard: true, activeItem }));
    shown.state = state;
  }
}

function showCandidates(page: Page) {
  page.heading('Candidates');
  const item = Object.assign(new ItemData(), { id: 1, icon: 501, color: 4, cnt: 30, name: '聚灵丹' });
  const pet = Object.assign(new PetBase(), { icon: 7601, color: 6, star: 8, lv: 12, faxiangLv: -1, name: '玄龟' });
  for (const entry of [item, hero({ icon: 2014, name: '孙悟空', isLock: 1 }), pet]) {
    const candidate = page.add('', new CommonSelectItem());
    candidate.setData(entry);
    // Compares by identity, so just the pet is shown as selected.
    candidate.setSelected(entry === pet);
  }
}

export function show(page: Page) {
  page.heading('A new hero');
  const open = (label: string, shown: DrawResult) =>
    page.add(
      '',
      button(label, () => panels.HeroTip.open(shown)),
    );
  open('绝品', result({ name: '杨戬', color: 6, colorBiaoQian: 1 }));
  open('圣尊', result({ name: '九天玄女', body: 6001, color: 7, camp: 6, faXiangLv: 3 }));
  // Swaps in a new empty list instead of emptying the old one, which the other results share.
  open('良品', set(result({ name: '天兵', body: 1016, color: 3 }), { skillList: [] }));
  showChoice(page);
  showFilter(page);
  showCandidates(page);
  showCards(page);
}
