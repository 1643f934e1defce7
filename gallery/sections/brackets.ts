/*
 * Shows the widgets that contests share: phases, the tree of fights, line-ups and guesses. Players
 * and heroes are made from a running number, so the same number always gives equal data. The eight
 * players are made once and used by both the brackets and the guesses.
 */
import { getStamp } from '../../src/core/text';
import { Bracket } from '../../src/module/comp/contest/Bracket';
import { GuessSlots } from '../../src/module/comp/contest/GuessSlots';
import { LineUpView } from '../../src/module/comp/contest/LineUpView';
import { PhaseBar } from '../../src/module/comp/contest/PhaseBar';
import { HeroSimple, PetIcon, RoleBase } from '../../src/net/wire/records';
import type { Page } from '../Page';

/**
 * `number` must lie within 0 to 7, as there are eight names. The power falls by 120,000 with each,
 * from 3,860,000 to 3,020,000.
 */
const player = (number: number) =>
  Object.assign(new RoleBase(), {
    uuid: `p${number}`,
    name: ['云中君', '醉卧沙场', '月下独酌', '一剑霜寒', '小桃红', '听雨', '长歌', '白泽'][number],
    head: 1001 + number,
    headFrame: 1,
    lv: 80 - number,
    zhandouli: 3_860_000 - 120_000 * number,
  });
const hero = (number: number) =>
  Object.assign(new HeroSimple(), { body: 1014 + number, icon: 1014 + number, lv: 60, color: 5, camp: 1 });

export function show(page: Page) {
  const players = Array.from({ length: 8 }, (_, number) => player(number));
  page.heading('Phases');
  page.add('ends in an hour', new PhaseBar()).show('32强-竞猜阶段', getStamp(3600));
  page.add('has no end', new PhaseBar()).show('休赛期');

  page.heading('Who has beaten whom');
  // The entries go round by round: all eight players, then 0, 3, 4 and 7 as winners of the first
  // round, then 0 and 7 as winners of the second. That makes 14; a fifteenth would be the winner
  // of the final.
  const fought = [...players, players[0], players[3], players[4], players[7], players[0], players[7]];
  const options = { greysLosers: true, hasOpenLines: true, replay: () => () => {} };
  page.add('the final is still to come', new Bracket().setSize(670, 900)).show(fought, options);
  page.add('on its side', new Bracket().setSize(670, 320)).show(players.slice(0, 3), { tree: [2, 2] });

  page.heading('Line-ups');
  const heroes = [0, 1, 2, 3, 4].map((at) => ({ px: 60 + 55 * at, py: 150 + 60 * (at % 3), hero: hero(at) }));
  const pets = [1, 2].map((pos) => Object.assign(new PetIcon(), { pos, petIcon: 7610 + pos }));
  page.add('with pets and helpers', new LineUpView()).show({ heroes, pets, helpers: [hero(5), hero(6)] }, true);
  page.add('alone', new LineUpView()).show({ heroes });

  page.heading('Guesses');
  const titles = ['第一名', '第二名', '第三名', '第四名'];
  // Each place is another case: the first guess is right, the second names player 1 where player 3
  // came in, the third has no result yet, and the fourth has not been made and carries the red
  // mark.
  const guesses = titles.map((title, at) => ({
    title,
    mine: at < 3 ? players[at] : null,
    real: at < 2 ? players[at * 3] : null,
    isRight: at < 2 ? at === 0 : undefined,
    red: at === 3,
  }));
  page.add('', new GuessSlots()).show(guesses, { pick: () => {} });
}
