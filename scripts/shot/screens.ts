import { readdir, readFile } from 'node:fs/promises';
import { messageOf } from '../../sandbox/game/catalogue.ts';
import { sampleOf } from '../../sandbox/game/fill.ts';
import { hubWith } from '../../sandbox/game/world/hubs.ts';
import { World } from '../../sandbox/game/world/World.ts';

const ask = (panelID: number, param: number | string) =>
  `close() ?? (await import('/src/net/MsgSender.ts')).MsgSender.CG_PANEL_OPEN(${panelID}, '${param}')`;

/** What is done on another page, once that has come. */
const within = (page: string, request: string, act: string) => `close() ?? (await (async () => {
  (await import('/src/net/MsgSender.ts')).MsgSender.${request};
  for (let frames = 0; frames < 1000 && !panels.${page}.inStage(); frames++) await new Promise(requestAnimationFrame);
  panels.${page}.${act};
})())`;

/** A page of the first hero. */
const pageOfHero = (tab: number) =>
  within('HeroPanel', 'CG_HERO_DETAIL(HeroData.heros[0].heroUuid)', `tabs.show(${tab})`);

/** What opens the screens that samples by type can't fill. `BagModel` and `HeroData` are at hand. */
const openings: Record<string, string> = {
  BagOneKeyUse: `show((await import('/src/module/bag/BagOneKeyUse.ts')).openBoxes, BagModel.items2)`,
  FaBaoTip: 'open(BagModel.fabaos[0])',
  HeroPanel: pageOfHero(1),
  HeroDetail: pageOfHero(1),
  HeroEquip: pageOfHero(0),
  HeroUpStar: pageOfHero(2),
  HeroStoryPanel: 'show({ heroSimple: HeroData.heros[0] })',
  HeroSelectPanel: 'show(HeroData.heros, HeroData.heros.slice(0, 2), 3, () => {})',
  ItemGiftPreview: 'GC_BOX_SELECT_QUERY(BagModel.items2[0], 0, 3, BagModel.items2.slice(0, 7), Array(7).fill(1), [])',
  MailDetailDialog:
    "show({ sendTime: 1767225600 }, { title: '仙途来信', content: '愿君一路顺风。', items: BagModel.items2.slice(0, 4) })",
  MarqueeBanner: "data = '今晚八点，诸天争霸准时开启，敬请期待。'",
  PataPanel: ask(1057, ''),
  GcldMapPanel: within('GcldMainPanel', 'CG_GCLD_QUERY()', "ui.btnMap.emit('click')"),
  GQRotationRecordPanel: within(
    'GuoQingRotationPanel',
    `CG_PANEL_OPEN(${hubWith([2363])?.hubID}, '2363')`,
    "ui.btnLog.emit('click')",
  ),
  CaiQuanResult: within(
    'CaiQuanPanel',
    `CG_PANEL_OPEN(${hubWith([2375])?.hubID}, '2375')`,
    "ui.btnPaper.emit('click')",
  ),
  TowerKingRewardPanel:
    "show(20, { items: BagModel.items2.slice(0, 2), costItem: BagModel.items2[0] }, BagModel.items2.slice(0, 9), '仙途令')",
  ChongzhiMainPanel: ask(2000, ''),
  FuliPanel: ask(2100, ''),
  FundDay30: ask(2000, '2029'),
  ThemetokenRewardPanel: ask(2360, ''),
  ThemetokenTaskPanel: "close() ?? (await import('/src/net/MsgSender.ts')).MsgSender.CG_THEMETOKEN_QUERY(2)",
  ThemetokenJHSPanel: 'show(1, 1, false)',
  ThemetokenGetPanel:
    'show(BagModel.items2.slice(0, 4), BagModel.items2.slice(4, 9), { cost: 68, region: "CN" }, () => {})',
  HuodongPanel: ask(2401, ''),
  DailyTaskMainPanel: ask(2900, ''),
  HDEntrancePanel: ask(2405, ''),
  WishSelectPanel: 'show(HeroData.heros, 0, () => {})',
  ProbabilityPreviewPanel:
    'show2(BagModel.items2.slice(0, 14).map((item, index) => ({ item, rate: 1234, showFlag: [1, 2][index] ?? 0 })))',
};

/** The client's source files, which each picture asks for several times. */
let texts: Promise<string[]> | undefined;

async function readSources() {
  const files = (await readdir('src', { recursive: true })).filter((file) => /(?<!\.test)\.ts$/.test(file));
  return Promise.all(files.map((file) => readFile(`src/${file}`, 'utf8')));
}

function sources() {
  texts ??= readSources();
  return texts;
}

/** The names that a file registers its screens under; what stands behind a colon is none. */
const registered = (text: string) =>
  [...text.matchAll(/^register\(\{([\w\s,]+)\}/gm)].flatMap(([, names]) => names.match(/\w+/g)!);

/** Walks about on the maps of other screens, and has nothing to show by itself. */
const ROOM = 'MmoRoom';

/** All screens that there are. */
export async function screenNames() {
  const names = (await sources()).flatMap(registered);
  return names.filter((name) => name !== ROOM).sort();
}

/** How surely a row of a dispatch file brings up a screen: it opens it, hands it the message, or calls it somehow. */
function rank(row: string, name: string) {
  const ways = [`{ open: '${name}' }`, `(?<!(?:shown|close): )'${name}'`, `panels\\.${name}\\b`];
  return ways.findIndex((way) => new RegExp(way).test(row));
}

/** Pages of hubs come up within them. */
async function openingInHub(name: string) {
  const pages = await readFile('src/module/comp/activity/HuodongPageFactory.ts', 'utf8');
  const [, ids] = new RegExp(`^  ${name}: \\[(.*)\\]`, 'm').exec(pages) ?? [];
  const place = ids && hubWith(ids.split(',').map(Number));
  return place ? ask(place.hubID, place.panelID) : undefined;
}

/** The rows of all dispatch files, a message each. */
async function routeRows() {
  const texts = (await sources()).filter((text) => text.includes('= routes({'));
  return texts.flatMap((text) => text.split(/^ {2}(?=GC_)/m).slice(1));
}

/** The messages that any step of a screen's own stores. */
export async function messagesAbout(name: string) {
  return (await routeRows()).filter((row) => row.includes(`'${name}'`)).map((row) => row.match(/^\w+/)![0]);
}

/** What the server must be asked for a screen that opens only with an answer. */
async function openingByRequest(name: string) {
  const row = (await routeRows()).find((text) => text.includes(`opens: '${name}'`));
  if (!row) return undefined;
  const [, known] = new RegExp(`opens: '${name}',[^}]*answers: \\[?(?:PanelId\\.PANEL_ID_|')?(\\w+)`).exec(row) ?? [];
  if (Number(known)) return ask(Number(known), '');
  const request = known ?? row.match(/^\w+/)![0].replace('GC', 'CG');
  const values = messageOf(request)?.fields.map(({ type, form }) => {
    return form === 'list' ? '[1]' : type === 'string' ? 'HeroData.heros[0].heroUuid' : '1';
  });
  return values && `close() ?? (await import('/src/net/MsgSender.ts')).MsgSender.${request}(${values.join()})`;
}

const openingOnTheWay = async (name: string) =>
  openings[name] ?? (await openingInHub(name)) ?? (await openingByRequest(name));

/** The server messages that lead to a screen, the surest first. */
export async function messagesFor(name: string) {
  if (await openingOnTheWay(name)) return [];
  const rows = await routeRows();
  const ranked = rows.map((row) => ({ message: row.match(/^\w+/)![0], rank: rank(row, name) }));
  const leading = ranked.filter((row) => row.rank >= 0).sort((first, second) => first.rank - second.rank);
  return leading.map(({ message }) => message);
}

const world = new World();

/** A value of a type as the source writes it: "number", "ItemData", "readonly HeroSimple[]". */
function sampleFor(type: string): unknown {
  const [, entry] = /^(?:readonly )?(\w+)\[\]$/.exec(type) ?? [];
  if (entry) {
    const entries = [0, 1, 2, 3].map((index) => sampleOf(world, entry, index));
    return entries.filter((value) => value !== undefined);
  }
  return sampleOf(world, type) ?? { number: 1, string: world.roles[1].name, boolean: false }[type] ?? null;
}

/** The call that opens a screen by its name, with samples for what it must be given: `open({"id":101})`. */
export async function openingOf(name: string) {
  const known = await openingOnTheWay(name);
  if (known) return known;
  const text = (await sources()).find((source) => registered(source).includes(name)) ?? '';
  const [, method = 'open', rest, listed = ''] =
    /^ {2}(?:override )?(open|show)\((\.{3}\w+: )?([^)]*)/m.exec(text) ?? [];
  // Values that belong together have a type of their own.
  const parameters = rest ? new RegExp(`^(?:export )?type ${listed} = \\[(.*?)\\];`, 'ms').exec(text)?.[1] : listed;
  const [needed] = (parameters ?? '').split(/[\w.]+(?:\?:|[^,]*=)/);
  const types = [...needed.matchAll(/\b\w+: ([^,]+)/g)].map(([, type]) => type.trim());
  return `${method}(${types.map((type) => JSON.stringify(sampleFor(type))).join()})`;
}
