import { expect, test, vi } from 'vitest';
import { registerClasses } from '../../core/registry';
import '../../core/ui/testing';
import { AttrSet } from '../../data/AttrSet';
import { loader } from '../../engine/loader';
import { buildScene, type Vars } from '../../engine/scene/build';
import type { SceneEntry } from '../../engine/scene/format';
import { SceneNode } from '../../engine/scene/SceneNode';
import { scenes } from '../../engine/scene/store';
import { Image, Label, List, type Node } from '../../engine/ui';
import { AttrPair, BiaoQian, HeroSimple, SkillInfo } from '../../net/wire/records';
import { ZhanliUpBox } from '../hero/prefab/ZhanliUpBox';
import { AttrUp } from './attrUp/AttrUp';
import { CycleList } from './base/CycleList';
import { RolePosition } from './feature/RolePosition';
import { HeroHead } from './head/HeroHead';
import { Skill } from './skill/Skill';
import { Skills } from './skill/Skills';
import { HeroStars } from './star/HeroStars';
import { Stars } from './star/Stars';
import type { ZDL_effect } from './ZDL_effect';

// Scenes as operators have them: behaviour is attached by script entries, parts have names, samples fill the places.

registerClasses(
  import.meta.glob(['./module/{comp,hero/prefab}/**/*.ts', '!**/*.test.ts'], { base: '../..', eager: true }),
);

type Props = NonNullable<SceneEntry['props']>;

const entry = (type: string, props: Props = {}, ...child: SceneEntry[]): SceneEntry => ({ type, props, child });
const script = (runtime: string, props: Props = {}) => entry('Script', { runtime, x: 7, y: 9, ...props });

const stars = (...names: string[]) =>
  Array.from({ length: 5 }, (_, index) => {
    const look = { x: 18 + 36 * index, y: 18, pivotX: 18, pivotY: 18, skin: 'client/com/common/image_herostar1.png' };
    return entry('Image', { ...look, ...(names.length && { name: names[index] }) });
  });

const skillIcon = (x: number) =>
  entry(
    'Sprite',
    { x, width: 80, height: 80 },
    entry('Image', { name: 'bg', scaleX: 0.8, scaleY: 0.8 }),
    entry('Image', { name: 'icon', scaleX: 0.8, scaleY: 0.8 }),
    entry('Image', { name: 'lvDi' }),
    entry('Text', { name: 'txtLv', text: '1', runtime: 'engine.display.Text' }),
    script('module/comp/skill/Skill'),
  );

const column = (name: string, type: string, x: number) =>
  entry('Box', { name, x }, ...[0, 1, 2].map((row) => entry(type, { y: row * 40 })));

const head = entry(
  'View',
  { width: 130, height: 140, runtime: 'module/comp/head/HeroHead' },
  ...['imgBg', 'imgIcon', 'imgCamp', 'imgKuang', 'imgColor', 'imgLv'].map((name) => entry('Image', { var: name })),
  entry('Text', { var: 'txtLv' }),
  entry('Sprite', { var: '_stars', scaleX: 0.7, scaleY: 0.7 }, ...stars(), script('module/comp/star/HeroStars')),
  entry('Image', { var: 'imgSelect', visible: false }),
);

const panel = entry(
  'View',
  {},
  entry('Sprite', { var: 'pets', x: 5, width: 180, height: 36 }, ...stars('star1'), script('module/comp/star/Stars')),
  entry(
    'Sprite',
    { var: 'column' },
    ...stars(),
    script('module/comp/star/HeroStars', { align: 'v', noFx: 'true', spaceX: '0' }),
  ),
  entry('Sprite', { var: 'skills' }, skillIcon(0), skillIcon(100), script('module/comp/skill/Skills')),
  entry('Sprite', { var: 'icon' }, ...skillIcon(0).child!),
  entry(
    'Sprite',
    { var: 'position' },
    entry('Image', { name: 'bg' }),
    ...['f1', 'f2', 'f3', 'f4'].map((name) => entry('Button', { name, label: '标签' })),
    script('module/comp/feature/RolePosition'),
  ),
  entry(
    'Box',
    { var: 'attrs', width: 500 },
    column('attrDi', 'Image', 250),
    column('attrName', 'Label', 0),
    column('attrNow', 'Label', 120),
    column('attrUp', 'Label', 260),
    column('attrNew', 'Label', 380),
    script('module/comp/attrUp/AttrUp'),
  ),
  entry(
    'Sprite',
    { var: 'power', width: 566, height: 60 },
    entry(
      'Box',
      { name: 'txt1' },
      entry('Image', { name: 'bg', height: 46 }),
      entry('Text', { name: 'txt1', text: '战力' }),
      entry('DigitClip', { name: 'txtZL' }),
      entry('DigitClip', { name: 'txtAdd' }),
    ),
    entry('Image', { name: 'spAct' }, entry('Text', { name: 'txtAct' })),
    entry('HtmlText', { name: 'txtAttrs', html: '全体攻击 +100' }),
    script('module/hero/prefab/ZhanliUpBox'),
  ),
  entry('List', { var: 'prizes', runtime: 'module/comp/base/CycleList', width: 200, height: 90 }, entry('Label')),
);

function build(scene: SceneEntry) {
  const vars: Vars = new Map();
  buildScene(scene, vars);
  return <T extends Node>(name: string, type: new () => T) => {
    const found = vars.get(name);
    expect(found, name).toBeInstanceOf(type);
    return found as T;
  };
}

const seen = (node: Node) => node.children.filter((child) => child.visible);

test('a scene whose behaviour is attached works like one whose nodes name their classes', () => {
  const complaints = [vi.spyOn(console, 'error'), vi.spyOn(console, 'warn')];
  const get = build(panel);
  const pets = get('pets', Stars);
  pets.data = 7;
  expect([pets.x, pets.children.length, seen(pets).length, seen(pets)[0].name]).toEqual([5, 5, 2, 'star1']);

  const column = get('column', HeroStars);
  column.data = 3;
  expect(seen(column).map(({ x, y }) => [x, y])).toEqual([0, 1, 2].map((index) => [-5, -3.5 + 36 * index]));

  const skills = get('skills', Skills);
  skills.data = [Object.assign(new SkillInfo(), { id: 4, icon: 4, lv: 3, pos: 2 })];
  expect(skills.children.map(({ visible }) => visible)).toEqual([false, true]);
  expect((skills.children[1] as Skill).ui.txtLv.text).toBe('3');

  // The skill has a part of the name that the panel gives it.
  const icon = get('icon', Skill);
  icon.data = skills.data[0];
  expect(icon.ui.icon.skin).toBe('res/image/com/skill/4.png');

  const position = get('position', RolePosition);
  position.data = [new BiaoQian(1, '群攻')];
  expect([position.width, ...seen(position).map(({ name }) => name)]).toEqual([55, 'f1']);

  const attrs = get('attrs', AttrUp);
  attrs.data = [[new AttrPair(AttrSet.HP, 100)], [new AttrPair(AttrSet.HP, 150)]];
  const texts = attrs.children.map(({ children }) => children.filter((part) => part.visible));
  expect(texts.flat().map((part) => (part instanceof Label ? part.text : ''))).toEqual([
    '',
    '气血',
    '100',
    '+50',
    '150',
  ]);

  const power = get('power', ZhanliUpBox);
  power.setData2('', 1000, 1200, []);
  expect([power.ui.txtAdd.value, power.childByName('txtAttrs')]).toEqual(['+200', null]);

  const prizes = get('prizes', List).getComponent(CycleList);
  prizes?.start(['a', 'b']);
  expect(prizes?.list.cells.length).toBe(2);
  expect(complaints.flatMap(({ mock }) => mock.calls)).toEqual([]);
});

test('the power of a hero takes the word and the look of the digits from its scene', () => {
  const parts = [
    entry('Text', { var: 'lblZdl', text: '战力' }),
    entry('Text', { var: 'txtZL', text: '0', color: '#abcdef' }),
  ];
  const power = buildScene(entry('View', { runtime: 'module/comp/ZDL_effect' }, ...parts)) as ZDL_effect;
  power.zdl = 27;
  const shown = seen(power) as Label[];
  expect([shown.map(({ text }) => text), shown[2].color]).toEqual([['战力', '2', '7'], '#abcdef']);
});

test('a head loses the samples of its scene', () => {
  loader.keep('ui/panel/comp/head/HeroHead.scene', head);
  for (const placed of [head, entry('Box', { runtime: 'ui.ui.panel.comp.head.HeroHeadUI' })]) {
    const made = buildScene(placed) as HeroHead;
    expect(made).toBeInstanceOf(HeroHead);
    made.data = Object.assign(new HeroSimple(), { star: 8, lv: 9 });
    expect([made.childByName('imgLv'), made.ui.txtLv.text, seen(made.ui._stars).length]).toEqual([null, '9', 3]);
    expect(made.children.filter(({ name }) => name === 'imgBg')).toHaveLength(1);
  }
});

test('a scene without behaviour is placed by its dotted name', () => {
  loader.keep(
    'ui/panel/assistan/totem/TotemGrid.scene',
    entry('View', {}, entry('Label', { var: 'txtName', text: 'a' })),
  );
  const made = buildScene(entry('View', { runtime: 'ui.ui.panel.assistan.totem.TotemGridUI', x: 3 }));
  expect([made.x, (made.childByName('txtName') as Label).text]).toEqual([3, 'a']);
});

test('a class answers to the key that scenes have for it, wherever it lies', () => {
  class YufuTip1 extends SceneNode {
    override onBuilt() {}
  }
  registerClasses({ './module/assistan/yufu/YufuTip1.ts': { YufuTip1 } });
  for (const folder of ['', 'tip/']) {
    expect(buildScene(entry('Box', { runtime: `module/assistan/yufu/${folder}YufuTip1` }))).toBeInstanceOf(YufuTip1);
  }
});

test('a key that nobody knows is named once', () => {
  const heard = vi.spyOn(console, 'warn').mockReset();
  const lost = () =>
    entry('Image', { runtime: 'module/comp/skill/Talent', skin: 'a.png' }, script('module/lost/Script'));
  const made = [buildScene(lost()), buildScene(lost())];
  expect(made[0]).toBeInstanceOf(Image);
  const told = heard.mock.calls.map(([text]) => /"(.+)"/.exec(text)?.[1]);
  expect(told.sort()).toEqual(['module/comp/skill/Talent', 'module/lost/Script']);
});

test('the sample of a large background is never loaded', () => {
  const asked = vi.spyOn(loader, 'load');
  const ground = entry('Image', { runtime: 'module/comp/base/BgImage', skin: 'ui/com/assistan/h_bg_5.jpg' });
  const made = buildScene(ground) as Image;
  const done = vi.fn();
  scenes.awaitGrounds(entry('View', {}, ground), 100, done);
  expect([made.skin, asked.mock.calls.length, done.mock.calls.length]).toEqual(['', 0, 1]);
  made.skin = 'ui/com/assistan/h_bg_6.jpg';
  expect(made.skin).toBe('ui/com/assistan/h_bg_6.jpg');
});
