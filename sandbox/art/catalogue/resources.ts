import { mazeGround } from '../../maps/paths';
import { type BattlePicture, battlePicture } from '../../maps/pictures';
import { loadingBar } from '../bar';
import { whirlpool } from '../board';
import type { Pen } from '../brush';
import { bubble, strip } from '../caption';
import { clear, cloud, groundShadow, half, layered } from '../cover';
import type { Drawing } from '../drawing';
import { card, fallen, figureArt, portrait } from '../figure/figure';
import { clanFlag } from '../flag';
import { rowFrame } from '../frame';
import { creature, item, skill, treasure } from '../item';
import { hanging, label } from '../label';
import { digits, title } from '../lettering';
import { arrow, bead, emblem, sign } from '../mark';
import { logo, poster, slogans, vignette } from '../poster';
import { hash, Random } from '../random';
import { building } from '../scenery/building';
import { cityGround } from '../scenery/city';
import { constellation, towerTerrace } from '../scenery/heavens';
import { ground, landscape, tile } from '../scenery/landscape';
import type { MoodName } from '../scenery/moods';
import { cardBorder, cardGround, qualityColour, roundBorder } from '../slot';
import { spiritHead } from '../spirit';
import { gold, type MaterialName, warCamps } from '../style';
import { weapons } from '../things';
import { step } from './common';
import type { Rule } from './rules';
import { inNumerals, skinLabels } from './wordings';

/** Ids from here on belong to beasts and spirits, not to people. */
const firstBeast = 7000;
const isBeast = (id: string) => Number.parseInt(id, 10) >= firstBeast;

const feasts = [
  'present',
  'open-treasure-chest',
  'firework-rocket',
  'lotus',
  'peach',
  'shiny-purse',
  'crown',
  'scroll-unfurled',
  'gems',
  'trophy',
  'ingot',
  'dragon-balls',
  'crossed-swords',
  'magic-portal',
  'treasure-map',
  'star-formation',
  'asian-lantern',
  'gong',
] as const;
const grounds: readonly MaterialName[] = ['amber', 'cinnabar', 'jade', 'azure', 'violet', 'lacquer'];

/** What the activities of the main screen are about, by their panels. */
const occasions: Record<string, readonly [icon: string, ground: MaterialName]> = {
  1052: ['hourglass', 'violet'],
  2000: ['coins', 'amber'],
  2100: ['present', 'cinnabar'],
  2213: ['dragon-spiral', 'azure'],
  2316: ['calendar', 'jade'],
  2360: ['ticket', 'violet'],
  2391: ['shop', 'amber'],
  2401: ['firework-rocket', 'cinnabar'],
  2402: ['incense', 'violet'],
  2411: ['crossed-swords', 'azure'],
  2501: ['swap-bag', 'jade'],
  2700: ['shiny-purse', 'jade'],
};

/** The button of an activity: a feast in gold on a coloured medallion. */
function activity(id: string, size = 88): Drawing {
  const random = new Random(`activity ${id}`);
  const [icon, ground] = occasions[id] ?? [random.pick(feasts), random.pick(grounds)];
  return emblem(icon, ground, gold.main, size);
}

/** The large button of an activity: a hero on a card. */
function banner(hero: string): Drawing {
  const tier = 5 + (hash(hero) % 3);
  return { ...layered(layered(cardGround(tier), card(hero)), cardBorder(tier)), width: 104, height: 188 };
}

/** The dungeons in the order of their names in `wordings`: what stands there, and in which light. */
const modes: readonly (readonly [sight: Drawing, mood: MoodName])[] = [
  [building('gate', 1), 'jade'],
  [building('tower', 2), 'dusk'],
  [building('hall', 3), 'heaven'],
  [constellation(4, true), 'night'],
  [sign('maze', '#7fa8a0'), 'ink'],
  [sign('sword-in-stone', '#a9cfe4'), 'snow'],
  [sign('scroll-unfurled', '#dcc795'), 'dawn'],
  [building('furnace', 8), 'crimson'],
  [sign('skull-crossed-bones', '#cfc6b2'), 'dusk'],
  [sign('dragon-balls', '#e0a84c'), 'heaven'],
  [sign('linked-rings', '#62b391'), 'jade'],
  [sign('peach', '#ee9a7c'), 'dawn'],
  [sign('card-random', '#9a7ac0'), 'night'],
  [sign('wyvern', '#c9705c'), 'crimson'],
];

/** The row of a mode: a place to go to. */
function modeBanner(number: string): Drawing {
  const size = { width: 660, height: 178 };
  const [sight, mood] = modes[(Number(number) - 1) % modes.length] ?? modes[0];
  const scenery = vignette(`mode ${number}`, size, mood);
  return {
    ...size,
    draw(pen, width, height) {
      scenery.draw(pen, width, height);
      pen.translate(width * 0.41, height * 0.07);
      sight.draw(pen, height * 0.96, height * 0.9);
    },
  };
}

/** The name of a mode, with the room around it that keeps it within its row. */
export function modeName(words: string): Drawing {
  const name = title(words, 'gold', 52);
  return {
    width: name.width + 32,
    height: name.height + 40,
    draw(pen) {
      pen.translate(20, 24);
      name.draw(pen, name.width, name.height);
    },
  };
}

const fruits = [
  'shiny-apple',
  'pear',
  'peach',
  'orange',
  'watermelon',
  'strawberry',
  'grapes',
  'cherry',
  'banana',
  // Better left alone.
  'unlit-bomb',
] as const;
const fruitColours = [
  '#d2564c',
  '#c5c46a',
  '#ee9a7c',
  '#e89a44',
  '#5f9a60',
  '#d9485c',
  '#8a68b0',
  '#c23c4c',
  '#e8c858',
  '#8f6aa0',
] as const;

/** Pictures that the code finds by an id; names are paths below `res/image/` and the folder of a language. */
export const resourceRules: readonly Rule[] = [
  [/^item\/(780\d)/, spiritHead],
  [/^item\/(81\d\d)/, (id) => ({ ...treasure(id), width: 110, height: 110 })],
  [/^item\/(85\d\d)/, (id) => sign('talisman', qualityColour(2 + (Number(id) % 6)), 110)],
  [/^item\/(\w+)/, item],
  [/^heroHead\/(7[7-9]\d\d)/, spiritHead],
  [/^heroHead\/(\w+)/, (id) => (isBeast(id) ? creature(id) : portrait(id))],
  [/^(?:card|skin\/card)\/(\w+)/, (id) => (isBeast(id) ? creature(id, { width: 190, height: 300 }) : card(id))],
  [/^dead\/(\w+)/, fallen],
  [/^(?:drawCard|role|figure)\/(\w+)/, figureArt],
  [/^guide\/miniTip/, () => ({ ...bubble('left'), width: 380, height: 116 })],
  [/^guide\/(\w+)/, (id) => ({ ...portrait(id), width: 180, height: 180 })],
  [/^herohead_kuang\/(\d+)/, (id) => roundBorder(Number(id))],
  [/^unionFlag\/(\w+)/, clanFlag],
  [/^skill\/icon_type(\d)/, (kind) => bead(qualityColour(Number(kind) + 1), 26)],
  [/^skill\/(\w+)/, skill],
  [/^(?:fabao|dragonSoul|shenbing)\/(\w+)/, (id) => treasure(id)],
  [
    /^assistan\/(?:pet\/shenwei|lingshi)\/(s?)(\d)/,
    (small, tier) => emblem('third-eye', step(Number(tier) - 1), gold.light, small ? 64 : 160),
  ],
  [/^assistan\/pet\/(\w+)/, (id) => creature(id, { width: 240, height: 300 })],
  [
    /^assistan\/yufu\/btnbg\/\w*?(over|normal)\w*?_(\d|close)/,
    (state, level) => ({
      ...rowFrame({ ground: state === 'over' ? 'paper' : 'silk', trim: qualityColour(Number(level) || 0) }),
      width: 150,
      height: 96,
    }),
  ],
  [
    /^assistan\/yufu\/(\w+)\/([ng]?)(\d+)/,
    (folder, state, id) => {
      const colour = state === 'g' ? '#98918a' : qualityColour(2 + (Number(id) % 6));
      return sign('talisman', colour, folder === 'icon' ? 230 : 96);
    },
  ],
  [/^chat\/(?:small\/)?\w+_([01])$/, () => cloud({ width: 40, height: 30 }, '#e8d8a8')],
  [/^chat\/(?:small\/)?(\d+)/, (id) => rowFrame({ ground: 'paper', trim: qualityColour(1 + (Number(id) % 8)) })],
  [/^herobook\/(\d)(f?)/, (camp, front) => (front ? cloud({ width: 720, height: 220 }) : landscape(`book ${camp}`))],
  [/^loading\/jz_progressbg/, () => loadingBar(false)],
  [/^loading\/jz_progress_/, () => loadingBar(true)],
  [/^loading\/jz_txt/, () => digits('0123456789%', 'gold', 26, 36)],
  [
    /^loading\/(?:subBg\d+\/)?loading(\d)/,
    (number) => poster(`loading ${number}`, { size: { width: 720, height: 1680 }, figure: false, words: '仙途问道' }),
  ],
  // What the moving background begins with.
  [/^logo\/bg0/, () => landscape('the first page', 'heaven')],
  [/^logo\/bg(\d+)/, (number) => landscape(`login ${number}`, 'dawn')],
  [/^logo\//, () => logo()],
  [/^map\/shadow/, groundShadow],
  [/^taskMain\/tmb_font(\d+)/, (chapter) => title(`第${inNumerals(Number(chapter))}卦`)],
  [/^billboard\/p_frame_(\d+)/, (id) => vignette(`board ${id}`, { width: 672, height: 168 })],
  [/^jiban\/(\w+)/, (id) => vignette(`bond ${id}`, { width: 640, height: 150 })],
  [/^kingBattle\/(\d+)/, (division) => emblem('crown', step(Math.floor(Number(division) / 3)), gold.light, 150)],
  [
    /^gcld\/(\d+)_(\d)/,
    // Below it there is room for the city's name.
    (level, camp) => {
      const kind = level === '1' ? 'camp' : level === '2' ? 'gate' : 'hall';
      return layered(clear({ width: 500, height: 500 }), building(kind, warCamps[Number(camp)]![1]), 0.72);
    },
  ],
  [/^xmwarcity\/(\d)$/, (side) => ({ ...building('hall', Number(side)), width: 260, height: 245 })],
  [/^xmwarcity\/1(\d)$/, (side) => ({ ...building('tower', Number(side)), width: 190, height: 180 })],
  [/^xmwarcity\/2(\d)$/, (side) => ({ ...building('gate', Number(side)), width: 150, height: 142 })],
  [/^xmwarcity\//, () => ({ ...building('furnace', 1), width: 190, height: 180 })],
  [/^tower\/terrace/, towerTerrace],
  [/^copy\/(\d+)$/, modeBanner],
  [/^copy\/2048\/(\d+)/, (level) => bead(qualityColour(1 + (Number(level) % 8)), 140)],
  [
    /^copy\/fruitninja\/icon\/([12]?)0?(\d)$/,
    (part, id) => {
      const fruit = sign(fruits[Number(id)] as string, fruitColours[Number(id)], 220);
      return part ? half(fruit, part === '1' ? 'left' : 'right') : fruit;
    },
  ],
  [/^copy\/fruitninja\/weapon\/(\d+)/, (id) => treasure(id, weapons)],
  [/^copy\/marble\/icon\/3/, () => emblem('crossed-swords', 'cinnabar', gold.light, 90)],
  [/^copy\/marble\/icon\/4/, () => emblem('wingfoot', 'azure', gold.light, 90)],
  [/^copy\/marble\/icon\//, () => layered(bead('#c79a5a', 90), portrait('2014'), 0.72)],
  [/^copy\/fanpai\/bg\/(\d+)/, (id) => whirlpool(grounds[Number(id) % 5] as MaterialName, 140)],
  [/^copy\/fanpai\/item\/(\d+)/, item],
  [/^(?:iceSword|clan\/gujian\/icon)\/(\d+)$/, (id) => treasure(id, weapons)],
  [
    /^devil\/(\d)_(\d)/,
    (row, column) =>
      tile(
        'devil',
        { columns: 3, rows: 2 },
        { column: Number(column), row: Number(row) },
        { width: 1000, height: 1000 },
        true,
      ),
  ],
  [/^maze\/(\w+)/, mazeGround],
  [/^main\/youli\/pass/, () => vignette('the way', { width: 542, height: 246 })],
  [/^main\/youli\/map\/(\w+)/, (seed) => ground(`chapter ${seed}`, { width: 720, height: 1680 })],
  [/^yunying\/icon\/1(\d{4})/, banner],
  [
    /^(?:activity\/icon_open_|yunying\/icon\/|rolesystem\/|group\/|huodong\/(?:menu|fuli|sevenDayGift\/(?:btn|icon1?))\/|chongzhi\/tab\/)(\w+)/,
    (id) => activity(id),
  ],
  [/^huodong\/sevenDayGift\/iconbg2?\/(\w+)/, (id) => ({ ...roundBorder(hash(id)), width: 130, height: 130 })],
  [/^huodong\/sevenDayGift\/left\//, () => arrow(2, gold.main, 60)],
  [/^huodong\/mohu\/(\d+)/, (id) => sign('flame', qualityColour(Number(id) + 1), 90)],
  [/^skin\/frame_titledi/, () => strip('#5a241b', 0.85)],
  [/^(?:qr|clan\/paper)\/(\w+)/, (id) => vignette(id, { width: 300, height: 300 })],
  [/^hero\/skin\/\w+\/(\w+)/, (kind) => label(skinLabels[(Number(kind) || 1) % 4] ?? '限定', 'violet')],
  [/^server\/(\w+)/, (id) => poster(`news ${id}`)],
  [/^(.*(?:font|wish_title).*)/, (seed) => title(new Random(seed).pick(slogans))],
  [/^huodong\/weekzl\/task\//, () => rowFrame({ ground: 'lacquer' })],
  [
    /^((?:fuli\/(?:eightDay|hdShop)|huodong\/load|huodong\/(?:huicui|longgong|guoQing(?:\/bg)?|tianci)|huodong\/(?:weekzl\/bg|discountShop)|huodong\/sevenDayGift)\/(?:wish_bg)?\d+$)/,
    (seed) => landscape(seed),
  ],
  [/^huodong\/supremacy\/bg\//, () => landscape('supremacy', 'heaven')],
  [/^huodong\/themetoken\/((?:task)?[bB]g_\d)/, (seed) => landscape(seed)],
  [
    /^huodong\/(?:supremacy\/buy\/|themetoken\/buy)/,
    () => ({ ...rowFrame({ ground: 'paper' }), width: 640, height: 720 }),
  ],
  [/^fund\/(.+)/, (seed) => poster(seed, { size: { width: 700, height: 420 }, isBusy: true })],
  [/^fuli\/hdTask\/.+/, (seed) => poster(seed, { size: { width: 720, height: 330 }, figure: false })],
  [
    /^(?:copy|fuli|huodong|mail|tequan|sevenDayTarget)\/(.+)/,
    (seed) => poster(seed, { size: { width: 700, height: 420 } }),
  ],
  [/^(.*bg.*)/, (seed) => landscape(seed)],
];

/** Layers of maps: names are "folder/file" below `res/map/bg/`. */
export const mapRules: readonly Rule[] = [
  [
    /^(1000\d)\/(thumb\/)?(\d)_(\d)$/,
    (war, thumb, row, column) => {
      const place = { column: Number(column), row: Number(row) };
      const picture = tile(`war ${war}`, { columns: 3, rows: 4 }, place, { width: 500, height: 500 });
      if (!thumb) return picture;
      const draw = (pen: Pen) => {
        pen.scale(0.1, 0.1);
        picture.draw(pen, 500, 500);
      };
      return { width: 50, height: 50, draw };
    },
  ],
  [/^(\w+)\/(sky|field|floor|grove|balcony)$/, (folder, part) => battlePicture(folder, part as BattlePicture)],
  [/^(\w+)\/(?:city|ground)$/, (folder) => cityGround(folder)],
  [/^\w+\/titleDi/, () => hanging('', 'lacquer', { width: 38, height: 156 })],
  [/^\w+\/cloud/, () => cloud({ width: 920, height: 260 })],
  [/^123\/500504/, () => landscape('tower', 'dusk', { width: 376, height: 1117 })],
  [/^(\w+)\/(?:sky|far|back)/, (folder) => landscape(`map ${folder}`, undefined, { width: 1440, height: 1680 })],
  [
    /^(\w+)\/(.+)/,
    (folder, layer) => ground(`map ${folder} ${layer.replace(/\d+$/, '')}`, { width: 720, height: 1500 }),
  ],
];
