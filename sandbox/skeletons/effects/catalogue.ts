import { headline } from '../../art/lettering';
import { sign } from '../../art/mark';
import { hash } from '../../art/random';
import { building } from '../../art/scenery/building';
import { landscape } from '../../art/scenery/landscape';
import { materials } from '../../art/style';
import { cityBodies } from './city';
import { farGround, nearGround } from './discs';
import type { Act, Effect } from './effect';
import { aura, beam, blast, blessing, fire, halo, shot, slashHit, smoke, thunder } from './fights';
import {
  air,
  finger,
  flash,
  floating,
  frameLight,
  glory,
  growth,
  picture,
  raised,
  riches,
  roundLight,
  touch,
  twinkle,
  waiting,
} from './interface';
import { drift, entering, hold, span } from './moves';
import { glow, petal, puff, spark } from './sprites';
import { bird, bite, call, curtain, furnace, honour, menuIcon, placingArea, tower, treasure } from './things';

const gold = '#ecc25e';
const jade = '#62b89a';
const red = '#e25a45';
const blue = '#6fb0e0';
const violet = '#ac80da';
const white = '#fff0cc';
const ember = '#ee7a33';

/** What a fight of the sandbox shows, by the number that its skills name. */
export const fightEffects = {
  slash: 610001,
  flurry: 610002,
  fire: 610003,
  frost: 610004,
  thunder: 610005,
  heal: 610006,
  strengthen: 610007,
  weaken: 610008,
  shield: 610009,
  shot: 610010,
  fireShot: 610011,
  beam: 610012,
  dizzy: 610013,
  poison: 610014,
  cloud: 610015,
  hail: 610016,
} as const;

type Make = () => Effect;

/** What is not hung on a figure is shown as large as it is. */
const FIELD = 0.42;

const fights: Record<number, Make> = {
  610001: () => slashHit(white),
  610002: () => slashHit(gold, 3),
  610003: () => blast(ember),
  610004: () => blast(blue, '#cfe2ea'),
  610005: () => thunder('#9fb8f4'),
  610006: () => blessing(jade),
  610007: () => blessing(gold, false),
  610008: () => blast(violet, '#5a4a68'),
  610009: () => aura(gold, 'body'),
  610010: () => shot(blue, 0.4),
  610011: () => shot(ember, 0.4),
  610012: () => beam('#9fb8f4'),
  610013: () => aura(gold, 'head'),
  610014: () => aura('#8fbf5a', 'feet'),
  610015: () => smoke('#f2ecdc', FIELD),
  610016: () => flash(blue, 90),
};

const opening = (tone: string, words?: string) => () => curtain(tone, -760, words);
const page = {
  petals: () => air({ bits: petal('#dd938c', 30), mist: '#f4efe2' }),
  mist: () => air({ mist: '#f6f1e4', count: 0 }),
  glints: () => air({ bits: spark(gold, 34), way: [0, -240], shine: gold }),
  embers: () => air({ bits: spark(ember, 26), way: [120, -520], shine: ember }),
};

/** The effects that screens ask for by number or name, made for the places where they show them. */
const known: Record<string, Make> = {
  ...cityBodies,
  // Pages and their backgrounds, standing on the lower edge
  500102: page.embers,
  500103: page.mist,
  500113: page.mist,
  500114: page.glints,
  500115: page.petals,
  500506: page.mist,
  500508: page.mist,
  500510: page.petals,
  501402: page.embers,
  501403: page.mist,
  505002: page.petals,
  505003: page.mist,
  505012: () => floating(picture(building('pavilion'), 1.5), page.glints().main.parts, { y: -420, length: 9000 }),
  505013: () => growth(jade, 0.5),
  505022: page.glints,
  505023: page.petals,
  509002: page.mist,
  509003: page.petals,
  509012: () => scenery(),
  509014: () => palace(),
  509015: () => air({ mist: '#fffaf0', count: 0, height: 900 }),
  509016: () => air({ bits: petal('#e09a92', 34), count: 26, way: [-260, 520], height: 1680, shine: '#f6e2a8' }),
  601040: () => summoning(),
  601111: page.petals,
  601112: page.glints,
  601113: page.mist,
  601114: () => floating(picture(building('hall'), 1.1), page.glints().main.parts, { y: -420, length: 9000 }),
  601115: () => floating(picture(building('gate'), 1.1), page.glints().main.parts, { y: -420, length: 9000 }),
  601116: () => floating(picture(building('tower'), 1.1), page.glints().main.parts, { y: -420, length: 9000 }),
  601117: page.petals,
  601118: page.mist,
  602061: page.glints,
  // They stand on the lower edge of a wheel
  603052: () => air({ bits: spark(gold, 30), count: 10, way: [0, -160], width: 460, height: 560 }),
  603053: () => raised(glory(gold, 300, 'burst'), -270),
  603071: page.petals,
  map_hh: () => air({ mist: '#dfe6e6', count: 0, width: 1400 }),

  // Results that fill the page; the origin lies below the content
  600003: () => air({ bits: spark(gold, 40), way: [0, -90], height: 1500 }),
  600006: () => curtain(gold, -950),
  600010: () => curtain(gold, -855, '', 400, materials.paper.light),
  600011: () => arriving(raised(honour('恭喜获得', 'gold', 1.15), -1098)),
  600025: () => curtain(gold, -380, '', 840, '#2a1c14'),
  600026: page.glints,
  600027: () => honours(['最强输出', '最佳守护', '妙手回春', '并肩作战']),
  600029: () => curtain('#6f8296', -380, '', 840, '#1b2229'),
  601002: () => raised(flash(gold, 230), -1200, 360),
  601004: () => lasting(raised(glory(gold, 420), -1200)),
  601005: () => raised(flash(white, 320), -1200, 360),
  601024: () => restFirst(curtain(jade, -760, '', 640)),
  601043: () => raised(smoke('#fbf6ea', 2.2), -960),
  601101: () => raised(glory(jade, 480, 'burst'), -760),
  601134: opening(violet),
  601141: () => meditation(),
  601142: opening(jade),
  602004: () => curtain(gold, -708, '', 640, materials.paper.light),
  602044: () => curtain(gold, -480, '已通关', 200),

  // Slots, cards and buttons that can be pressed
  600001: touch,
  600002: () => frameLight(gold, 108, 108),
  600004: () => frameLight(gold, 116, 46),
  600008: () => frameLight(gold, 640, 60),
  600023: () => roundLight(gold, 38),
  600030: () => roundLight(gold, 34),
  600031: () => frameLight(gold, 256, 74),
  600100: () => roundLight(jade, 56),
  600101: () => frameLight(gold, 110, 110, 12, 0),
  600102: () => frameLight(red, 110, 110, 12, 0),
  600121: () => raised(frameLight(gold, 192, 358, 14, 0), -45, -8),
  600131: () => twinkle(red, 13),
  600132: () => twinkle(blue, 18),
  600200: () => roundLight(violet, 50),
  601011: () => frameLight(red, 180, 240, 12, 0),
  601012: () => frameLight(gold, 180, 240, 12, 0),
  601013: () => frameLight(violet, 180, 240, 12, 0),
  601045: () => frameLight(gold, 184, 350),
  601047: () => frameLight(gold, 184, 350),
  601051: () => glory(gold, 90),
  602012: () => frameLight(gold, 190, 62, 30),
  602031: () => frameLight(gold, 190, 62, 30),
  602043: () => frameLight(gold, 170, 430),
  603001: () => frameLight(gold, 190, 62, 30),
  603021: () => frameLight(gold, 315, 420),
  603031: () => frameLight(gold, 160, 60, 28),
  603041: () => glory(gold, 48),
  603073: () => frameLight(gold, 190, 62, 30),
  $anniu3: () => frameLight(gold, 210, 68, 32),
  anniu1: () => frameLight(gold, 210, 68, 32),
  anniu5: () => frameLight(gold, 200, 64, 30),
  $longshepipei: () => frameLight(blue, 240, 80, 38),
  $zljdt: () => roundLight(gold, 26),

  // Something has happened
  500201: () => call('开始'),
  500202: () => smoke('#f2ecdc'),
  600007: () => flash(gold, 60),
  600009: () => glory(gold, 320),
  600012: () => flash(gold, 110),
  601001: () => growth(gold),
  601003: () => wipe(),
  601021: () => flash(gold, 62),
  601022: () => flash(ember, 62),
  601031: () => flash(jade, 66),
  601046: () => flash(gold, 190),
  601048: () => flash(white, 160),
  602013: () => flash(red, 18),
  602014: () => riches(14),
  602041: () => smoke('#d9dee0', 0.5),
  602051: () => call('对决', 'red'),
  602083: () => flash(white, 44),
  602085: () => flash(blue, 50),
  602086: () => flash(red, 50),
  602091: () => flash(gold, 60),
  602093: () => call('开始', 'gold', 80),
  602111: () => slashHit(white),
  602121: () => flash(jade, 80),
  603011: () => riches(10),
  603012: () => riches(22),
  $dhjihuo: () => flash(ember, 70),
  $duizhan: () => call('对战', 'red'),
  $huode: () => glory(gold, 300, 'burst'),
  $xiuxing2: () => flash(jade, 64),
  $yishouFire: () => flash(ember, 34),
  eff010: () => smoke('#e8e2f0'),
  fx0001: () => smoke('#e9dcc0'),
  hit912: () => slashHit(gold),

  // Things that stand about
  500031: () => menuIcon('mountains', 'jade'),
  500033: () => menuIcon('swords-emblem', 'cinnabar'),
  500035: () => menuIcon('lotus', 'violet'),
  500037: () => menuIcon('dungeon-gate', 'azure'),
  500039: () => menuIcon('crossed-swords', 'amber'),
  500041: () => menuIcon('treasure-map', 'brass'),
  500203: () => placingArea(jade),
  $area1: () => placingArea(jade),
  600021: finger,
  602001: () => treasure('gourd', 170, '#c9803a', -90),
  602002: () => riches(8),
  602005: () => halo(gold),
  602011: () => fire(ember, 0.5),
  602071: () => treasure('crossed-swords', 52, '#8d8478'),
  602072: () => roundLight(gold, 30),
  602094: () => treasure('locked-chest', 92, '#d8a850', 0, 'open-chest'),
  602099: () => treasure('locked-chest', 92, '#c98f4a', -40),
  604001: () => farGround('meadow'),
  604002: () => farGround('sand'),
  604011: () => nearGround('meadow'),
  604012: () => nearGround('sand'),
  602131: () => fire(ember, 0.5),
  602132: () => guarded(),
  602133: () => halo(red, 70),
  603054: bird,
  603072: () => treasure('spiral-shell', 200, '#e2a9b4'),
  716007: () => honour('仙家魁首', 'pale'),
  716008: () => honour('妖族魁首', 'violet'),
  716009: () => honour('众生魁首', 'jade'),
  716010: () => honour('冠军'),
  716013: () => honour('诸天霸主'),
  $dhluzi: furnace,
  $dyqipao: bite,
  $fight: () => treasure('crossed-swords', 90, '#e6e2d4', -40),
  $loading: waiting,
  $qingqiu_fire: () => fire(ember, 0.8),
  $tiandi_mo: () => tower(red),
  $tiandi_xian: () => tower(blue),
  fx0029: () => halo(jade, 90),
  fx0053: () => halo(red, 120),
};

const skies = ['hong', 'lan'];
const strokes: readonly Make[] = [() => slashHit(white), () => slashHit(gold, 2), () => slashHit(gold, 3)];
const shots: readonly Make[] = [() => shot(gold), () => slashHit(jade), () => blast(jade)];
const spells: readonly Make[] = [() => shot(violet), () => thunder('#9fb8f4'), () => blast(violet)];
const anything: readonly Make[] = [
  () => glory(gold, 200),
  () => flash(jade, 90),
  () => growth(gold),
  () => halo(violet),
];

/** The effect of an id; one that nobody listed gets what suits its number. */
export function effectOf(id: string): Effect {
  const listed = known[id] ?? fights[Number(id)];
  if (listed) return listed();
  const attack = /^atk(\d+)$/.exec(id);
  if (attack) {
    // Four numbers for each calling, of which three are used.
    const index = Number(attack[1]) - 1;
    return [strokes, shots, spells][Math.floor(index / 4) % 3][(index % 4) % 3]();
  }
  const tower3 = /^\$tiandi_(hong|lan)\d/.exec(id);
  if (tower3) return tower(tower3[1] === skies[0] ? red : blue);
  if (/^7160\d\d$/.test(id))
    return honour(['名动三界', '一战成名', '天下无双', '剑指苍穹'][hash(id) % 4], 'gold', 0.42);
  return anything[hash(id) % anything.length]();
}

/** For a page that plays its second action first and then goes on with the first one. */
function restFirst(effect: Effect): Effect {
  return { ...effect, acts: { ...effect.acts, animation: effect.main, idle: effect.acts?.show ?? effect.main } };
}

/** Comes in with its first action. */
function arriving(effect: Effect): Effect {
  return { ...effect, acts: { ...effect.acts, animation: entering(effect.main), idle: effect.main } };
}

/** Comes in and then goes on for so long that nobody sees its end. */
function lasting(effect: Effect): Effect {
  const { length, parts } = effect.main;
  const long: Act = {
    length: length * 2,
    parts: parts.map((part) => ({
      ...part,
      at(way) {
        const state = part.at((way * 2) % 1);
        return { ...state, alpha: (state.alpha ?? 1) * span(way, 0, 0.05) };
      },
    })),
  };
  return { ...effect, acts: { animation: long } };
}

/** The far view behind the first page. */
function scenery(): Effect {
  return floating(picture(landscape('the first page', 'heaven'), 1, 0.8), [], { y: -840, lift: 0, length: 9000 });
}

/** The hall at night where heroes are summoned, and the light that calls them. Its pictures fill two pages. */
function summoning(): Effect {
  const glints = air({ bits: spark(violet, 40), way: [0, -420], shine: violet, height: 1680 }).main.parts;
  const hall = hold(picture(building('hall', 3), 1.7), { y: -640 }, { y: 5 });
  const night = floating(picture(landscape('summon', 'night')), [hall, ...glints], { y: -840, lift: 0, length: 9000 });
  const call = raised(glory('#d8c4ff', 400), -700).acts!.show;
  const show = { length: 1500, parts: [...night.acts!.show.parts, ...call.parts] };
  return { ...night, acts: { show }, pageSize: 1700 };
}

/** Somebody who rests in a wheel of light. */
function meditation(): Effect {
  const wheel = glory(jade, 330).main;
  const sage = hold(picture(sign('meditation', '#f0e2b8', 330)), { y: -10 }, { y: 8, rounds: 2 });
  const main = { ...wheel, parts: [...wheel.parts, sage] };
  return { width: 660, height: 660, main, acts: { show: entering(main, 900, 0.4) } };
}

/** The palace that floats before it. */
function palace(): Effect {
  const clouds = drift(puff('#fffaf0', 380), {
    count: 7,
    width: 620,
    height: 70,
    way: [120, 0],
    at: [0, -560],
    size: [0.7, 1.3],
    seed: 'palace',
  });
  return floating(
    picture(building('hall'), 1.35),
    [
      hold(picture(building('tower'), 0.7), { x: 230, y: -740 }, { y: 6, behind: 0.3 }),
      hold(glow('#fff2c4', 640, 0.4), { y: -760 }, { alpha: 0.4 }),
      ...clouds,
    ],
    { y: -760, lift: 10, length: 9000 },
  );
}

/** Clouds that shut out one page and clear up on the next; played backwards as well. */
function wipe(): Effect {
  const cloud = puff('#f4efe2', 520);
  return {
    width: 720,
    height: 1600,
    main: {
      length: 733,
      parts: Array.from({ length: 14 }, (_, index) => {
        const y = ((index % 7) - 3) * 240;
        const side = index < 7 ? -1 : 1;
        return {
          sprite: cloud,
          at: (way: number) => ({
            x: side * (620 - 1240 * way),
            y: y + side * 60,
            size: 1.5,
            alpha: Math.min(1, 4 * Math.min(way, 1 - way)),
          }),
        };
      }),
    },
  };
}

/** Shields about a place that is held; it comes in two sizes. */
function guarded(): Effect {
  const small = halo(blue, 80).main;
  const large = halo(blue, 110).main;
  return { width: 300, height: 200, main: small, acts: { 1: small, 2: large } };
}

/** Four words of praise, each with an entrance and a rest. The page writes the hero's name on the plate below them. */
function honours(words: string[]): Effect {
  const plate = hold(picture(headline('', 'gold', '#3a2418'), 0.6), { x: -42, y: 90 });
  const acts = words.flatMap((word, index) => {
    const { main } = honour(word);
    const whole = { ...main, parts: [plate, ...main.parts] };
    return [
      [`show${index + 1}`, entering(whole)],
      [`idle${index + 1}`, whole],
    ] as const;
  });
  const effect = { width: 280, height: 90, main: honour(words[0]).main, acts: Object.fromEntries(acts) };
  return raised(effect, -960, 170);
}
