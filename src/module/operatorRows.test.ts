import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../protocol/fakeServer';
import { registerClasses } from '../core/registry';
import '../core/ui/RulePanel';
import { showScene, tap } from '../core/ui/testing';
import { Press } from '../engine/input';
import { loader } from '../engine/loader';
import { buildScene } from '../engine/scene/build';
import type { SceneEntry } from '../engine/scene/format';
import type { Label, List, Node } from '../engine/ui';
import './clan/UnionDispatch';
import { ClanBattleLogPanel } from './clan/clanBattle/ClanBattleLogPanel';
import { ClanHuntLogPanel } from './clan/clanHunt/ClanHuntLogPanel';
import { Bracket } from './comp/contest/Bracket';
import type { BloodHeroHead } from './comp/head/BloodHeroHead';
import './jjcGod/JjcGodDispatch';
import { JjcGodSchedulePanel } from './jjcGod/JjcGodSchedulePanel';
import './maze/MazeDispatch';
import { MazeRevivePanel } from './maze/MazeRevivePanel';

// Operators' scenes name the rows and parts of a page by keys of their own, and attach no behaviour that the page knows.

registerClasses(import.meta.glob(['./module/{comp,jjcGod}/**/*.ts', '!**/*.test.ts'], { base: '../', eager: true }));
const { sent, push } = fakeServer();

type Props = NonNullable<SceneEntry['props']>;
const entry = (type: string, props: Props = {}, ...child: SceneEntry[]): SceneEntry => ({ type, props, child });
const named = (type: string, ...names: string[]) => names.map((name) => entry(type, { var: name }));
const row = (key: string, props: Props = {}) => entry('View', { runtime: `module/${key}`, ...props });
const keep = (path: string, ...parts: SceneEntry[]) =>
  loader.keep(`ui/panel/${path}.scene`, entry('View', { width: 600, height: 100 }, ...parts));
const textIn = (node: Node, name: string) => (node.childByName(name) as Label).text;

const complaints = [vi.spyOn(console, 'error'), vi.spyOn(console, 'warn')];
const heard = () => complaints.flatMap(({ mock }) => mock.calls.splice(0)).map(([text]) => String(text));

test('rows that are their scene alone are filled by the page', () => {
  keep(
    'clan/clanHunt/ClanHuntLogDamageItem',
    ...named('Label', 'txtHurt', 'imgCounted', 'imgNew'),
    ...named('Box', 'team'),
    ...named('Button', 'btnPlay', 'btnShare'),
  );
  const list = (name: string, key: string) => entry('List', { var: name, width: 600, height: 600 }, row(key));
  const page = showScene(
    ClanHuntLogPanel,
    entry(
      'View',
      {},
      entry('Box', { var: 'tab' }, ...named('Button', 'one', 'two')),
      list('listOwn', 'clan/clanHunt/ClanHuntLogDamageItem'),
      list('listClan', 'clan/clanHunt/ClanHuntLogFeatItem'),
      ...named('Box', 'boxEmpty'),
      ...named('Label', 'txtEmpty'),
      ...named('HtmlText', 'txtTip'),
    ),
  );
  push('GC_UNION_HUNT_LOG_MEMBER', { list: [{ hurt: 1200, flag: 2 }] });
  const [cell] = page.ui.listOwn.cells;
  expect([textIn(cell, 'txtHurt'), cell.childByName('imgCounted')?.visible]).toEqual(['1200', true]);
  expect(heard()).toEqual([]);
});

test('a log fills the list that the scene has for it', () => {
  const log = entry('List', { var: 'boxLog', width: 500, height: 600 }, row('clan/clanBattle/ClanBattleLogItem'));
  const page = showScene(ClanBattleLogPanel, entry('View', {}, log));
  push('GC_UNION_WAR_ATKLOG', { list: [{ ret: 2, name: 'a' }] });
  expect([page.ui.boxLog.children.at(-1)?.width, heard()]).toEqual([500, []]);
});

test('heroes to revive are chosen in a list whose rows alone say what they are', () => {
  keep(
    'comp/head/HeroHead',
    ...named('Image', 'imgBg', 'imgIcon', 'imgCamp', 'imgKuang', 'imgColor', 'imgSelect'),
    ...named('Label', 'txtLv'),
    ...named('Sprite', '_stars'),
  );
  keep('comp/head/BloodHeroHead', row('comp/head/HeroHead', { var: 'head' }), ...named('Image', 'imgBlood'));
  const list = entry('List', { var: 'list', width: 600, height: 600 }, row('maze/MazeReviveItem'));
  const page = showScene(
    MazeRevivePanel,
    entry(
      'View',
      {},
      list,
      row('comp/camp/CampSelect', { var: 'camps' }),
      ...named('Box', 'txtHint'),
      ...named('Button', 'btnOK'),
    ),
  );
  push('GC_TJMAZE_RECOVER_QUERY', {
    heroList: [
      { hp: 50, hpMax: 100, lv: 7 },
      { hp: 0, hpMax: 100, lv: 9 },
    ],
  });
  const cells = () => (page.ui.list.owner as List).cells as BloodHeroHead[];
  expect(cells().map(({ ui, gray }) => [ui.head.ui.txtLv.text, ui.imgBlood.width, gray])).toEqual([
    ['9', 0, true],
    ['7', 54, false],
  ]);
  page.ui.list.owner.emit('click', new Press(cells()[1], 0, 0));
  expect(cells().map(({ ui }) => ui.head.select)).toEqual([false, true]);
});

test('the heading of the god arena leads to its rules', () => {
  keep('jjcGod/JjcGodTitle', ...named('Label', 'txtTitle'), ...named('Image', 'btnHelp'));
  const title = buildScene(row('jjcGod/JjcGodTitle'));
  sent.length = 0;
  tap(title.childByName('btnHelp')!);
  expect(sent.map(({ name, fields }) => [name, ...Object.values(fields)])).toEqual([['CG_HELP_MISC_QUERY', 114]]);
});

test('parts of a page stand where its scene has a box for them', () => {
  keep('jjcGod/JjcGodScheduleTab', ...[10, 110].map((x) => entry('Button', { x, width: 90, height: 40 })));
  const schedule = showScene(
    JjcGodSchedulePanel,
    entry(
      'View',
      {},
      row('jjcGod/JjcGodPhase', { var: 'phase' }),
      entry('Box', { var: 'kindTab' }, ...named('Button', 'one', 'two')),
      row('jjcGod/JjcGodScheduleTab', { var: 'tab', y: 80, width: 600, height: 40 }),
      entry('Box', { var: 'bracket', x: 20, width: 680, height: 700 }, row('jjcGod/JjcGodScheduleHead')),
      ...named('Box', 'third'),
    ),
  );
  const { tab, bracket } = schedule.ui;
  expect([tab.owner.y, ...tab.tabs.map(({ x }) => x)]).toEqual([80, 10, 110, 210, 310, 410, 510, 610, 710]);
  expect([bracket instanceof Bracket, bracket.x, bracket.width]).toEqual([true, 20, 680]);
  sent.length = 0;
  tap(tab.tabs[7]);
  expect(sent.map(({ name, fields }) => [name, Reflect.get(fields, 'queryType')])).toEqual([
    ['CG_JJCGOD_SCHEDULE_QUERY', 8],
  ]);
});
