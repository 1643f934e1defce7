/*
 * Shows heads of heroes, teams of them and rows of stars across a spread of stars, camps, colours
 * and marks. One helper makes a hero's record from defaults, and another puts a record into a
 * head. Teams go another way: a scene is built from a description shared with the sandbox, and its
 * script is then looked up and given the data.
 */
import { headRow, healthList } from '../../sandbox/scenes/heroes';
import { buildScene } from '../../src/engine/scene/build';
import { set } from '../../src/engine/set';
import { HeroHead } from '../../src/module/comp/head/HeroHead';
import { HeroHeadListBlood } from '../../src/module/comp/head/HeroHeadListBlood';
import { HeroTeam } from '../../src/module/comp/head/HeroTeam';
import type { HeadEntry, HeadMarks } from '../../src/module/comp/head/headLook';
import { HeroStars } from '../../src/module/comp/star/HeroStars';
import { StarBar } from '../../src/module/comp/star/StarBar';
import { Stars } from '../../src/module/comp/star/Stars';
import { CombatObjInfo, DrawResult, HeroSimple } from '../../src/net/wire/records';
import { button } from '../looks';
import type { Page } from '../Page';

/**
 * Makes a new record for each call, so one sample can't change another. Unless `fields` says
 * otherwise they share the heroUuid 'a', which therefore can't tell them apart.
 */
export const hero = (fields: Partial<HeroSimple> = {}): HeroSimple =>
  set(
    new HeroSimple(),
    { id: 1014, heroUuid: 'a', icon: 1014, body: 1014, name: '杨戬', lv: 120, camp: 4, job: 1, star: 5, color: 5 },
    fields,
  );

/**
 * A null entry is allowed and gives the 'nobody' sample.
 */
function head(entry: HeadEntry | null, marks: HeadMarks = {}, settings: Partial<HeroHead> = {}) {
  const made = set(new HeroHead(), settings);
  made.data = entry;
  made.marks = marks;
  return made.setSize(130, 140);
}

const people = [1014, 2014, 3014, 2007, 3010, 1004, 2004, 3002];

function showHeads(page: Page) {
  page.heading('Heads by stars');
  for (const [index, star] of [0, 3, 4, 5, 8, 12, 16, 20, 21, 25].entries()) {
    // The remainders walk through people, camps and colours at different paces. Star 21 has index
    // 8, so it wraps to the first person, with camp 5 and color 6.
    const icon = people[index % people.length];
    const camp = [1, 4, 5][index % 3];
    page.add(`${star}`, head(hero({ icon, star, camp, color: 3 + (index % 5) })));
  }
  page.add('nobody', head(null));

  page.heading('Kinds');
  page.add('resonating', head(hero({ isGongming: 1 })));
  page.add('a core hero', head(hero({ colorBiaoQian: 1 }), {}, { isHeart: true }));
  page.add('a saint', head(hero({ camp: 6, icon: 6001, faXiangLv: 12, star: 15, color: 7 })));
  page.add('without level', head(hero(), {}, { isLV: false }));
  // An entry needn't be a plain hero: here a result wraps one and carries `isNew` itself, and the
  // fighter below is another type again.
  page.add('new', head(Object.assign(new DrawResult(hero({ icon: 3014 })), { isNew: 1 })));
  const fighter = Object.assign(new CombatObjInfo(), { icon: 2001, star: 9, lv: 30, camp: 5, color: 4 });
  page.add('a fighter', head(fighter));

  page.heading('What screens tell of them');
  // Typed by the keys of `HeadMarks`, so a misspelt or removed mark fails to compile.
  const marks: (keyof HeadMarks)[] = [
    'select',
    'red',
    'link',
    'lock',
    'task',
    'help',
    'backup',
    'gray',
    'heart',
    'glow',
  ];
  for (const [index, mark] of marks.entries()) {
    page.add(mark, head(hero({ icon: people[index % people.length] }), { [mark]: true }));
  }
  page.add('another level', head(hero(), { level: 240 }));
}

function showTeams(page: Page) {
  page.heading('Together');
  const row = page.add('a team', buildScene(headRow('team', 4)));
  // Three heroes go into a row asked to hold 4. The scene must contain a `HeroTeam`, or this line
  // throws.
  row.getComponent(HeroTeam)!.data = people.slice(0, 3).map((icon) => hero({ icon }));
  const list = page.add(
    'after a fight',
    buildScene(healthList('list', { width: 520, height: 146, direction: 'horizontal' })),
  );
  list.getComponent(HeroHeadListBlood)!.dataSource = people.map((icon, index) =>
    hero({ icon, hp: 100 - index * 25, hpMax: 100 }),
  );
}

function showStars(page: Page) {
  page.heading('Stars of heroes');
  for (const level of [1, 3, 5, 8, 13, 18, 21, 25, 40]) {
    const row = page.add(String(level), new HeroStars());
    row.data = level;
  }
  const rising = page.add('rising', new HeroStars());
  rising.data = 9;
  page.add(
    'once more',
    button('升星', () => {
      // Stays within 1 to 25: 9 goes to 10, and 25 goes back to 1. The new count is set before the
      // tween, which then plays for it.
      rising.data = (rising.data % 25) + 1;
      rising.tweenShow();
    }),
  );

  page.heading('Plain stars');
  for (const level of [0, 4, 7, 15]) {
    const row = page.add(String(level), set(new Stars(), { showsEmpty: true, spaceX: -6 }));
    row.data = level;
  }
  const plain = page.add('rising', new Stars());
  plain.data = 7;
  page.add(
    'once more',
    button('升星', () => {
      plain.data = (plain.data % 25) + 1;
      plain.tweenShow();
    }),
  );
  const bar = page.add('3 of 5', new StarBar());
  // The maximum goes in first, so that the 3 is counted out of 5.
  bar.setMaxCount(5);
  bar.setCount(3);
}

export function show(page: Page) {
  showHeads(page);
  showTeams(page);
  showStars(page);
}
