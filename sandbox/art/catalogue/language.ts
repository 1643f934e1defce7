import { button, tab } from '../button';
import { clear } from '../cover';
import type { Drawing } from '../drawing';
import { emoji } from '../emoji';
import { rowFrame } from '../frame';
import { hanging, label, stamp } from '../label';
import { headline, type InkName, seal, title, write } from '../lettering';
import { medal } from '../medal';
import { logo, poster } from '../poster';
import { Random } from '../random';
import { landscape } from '../scenery/landscape';
import { headBorder, itemSlot, qualityColour } from '../slot';
import { type MaterialName, quality } from '../style';
import { byName, materialIn } from './names';
import { readPinyin } from './pinyin';
import { firstMatch, type Rule } from './rules';
import { campWords, inLanguage, qualityWords, wordings } from './wordings';

const campColours = ['#857e6c', '#508769', '#508769', '#508769', '#4F6C91', '#7E558C', '#BD942D'] as const;

/** Glyphs of damage numbers, by the letters before them: on whom they fall and how. */
const damage: Record<string, InkName> = { w: 'pale', r: 'jade', y: 'gold', red: 'red' };
const unitLetters: Record<string, string> = { d: '.', w: '万', y: '亿' };
const narrow: Record<string, number | undefined> = { d: 26, 1: 42 };

/** Seen on any ground; all but those of great blows at less than half their size. */
function damageGlyph(kind: string, glyph: string): Drawing {
  const isPoint = glyph === 'd';
  const size = kind === 'y' ? 1 : 1.25;
  return {
    width: Math.round((narrow[glyph] ?? 60) * size),
    height: Math.round(70 * size),
    draw(pen, width, height) {
      const [y, high] = isPoint ? [height * 0.6, height * 0.3] : [6, height - 12];
      write(pen, unitLetters[glyph] ?? glyph, [5, y, width - 10, high], damage[kind], 11 * size);
    },
  };
}

/** A whole tab, told by its sign. */
function signTab(seed: string, isChosen = false): Drawing {
  const plate = tab(isChosen);
  const sign = byName(seed);
  return {
    width: 216,
    height: 80,
    chosen: isChosen ? undefined : signTab(seed, true),
    draw(pen, width, height) {
      pen.save();
      plate.draw(pen, width, height);
      pen.restore();
      pen.translate(18, 18);
      sign.draw(pen, 48, 48);
    },
  };
}

const rules: readonly Rule[] = [
  // The pages of events write their own titles.
  [/^((?:fuli|huodong|sevenDayTarget)\/(?:.*bg(?:login)?)?\d+$)/, (seed) => landscape(seed)],
  [/^emoji\/(\d+)/, (code) => emoji(Number(code))],
  [/^combat\/(red|w|r|y)([0-9dwy])$/, damageGlyph],
  [
    /^terr\/icon_zhushou(\d)/,
    (side) => label(side === '1' ? '' : '敌方', side === '1' ? 'azure' : 'cinnabar', 'seal', 34),
  ],
  [/^combat\/zd_frame_yishoukong/, () => headBorder(1)],
  [/^combatEnd\/img_zaijie/, () => headline('再接再厉', 'pale', '#3a4a58')],
  [/^combatDataStatice\/frame_yishoutubiao/, () => seal('兽', '#6f8068', false, 96)],
  [/hero_color_a(\d)/, (level) => seal(qualityWords[Number(level)] ?? '凡', qualityColour(Number(level)), false, 50)],
  [
    /(?:^|\/)color_a(\d)/,
    (level) => seal(qualityWords[Number(level)] ?? '凡', qualityColour(Number(level)), false, 62),
  ],
  [/cm_type(\d)/, (camp) => seal(campWords[Number(camp)] ?? '众', campColours[Number(camp)] ?? '#508769', true, 62)],
  [/cm_icon_zhanyinquan1(xiao)?/, (small) => seal('全', '#857e6c', true, small ? 36 : 62)],
  [/yl_yinzhang_wan/, () => seal('完', '#a8443a', false, 90)],
  [/Xxmzzb_rank(\d)/, (place) => medal(Number(place), true)],
  [/^shouling\/ls_frame_(\d)/, () => itemSlot(1)],
  [/^xuanShang\/qy_frame_(\d)/, (grade) => rowFrame({ ground: 'paper', trim: qualityColour(Number(grade)) })],
  [
    /^mail\/y_frame_(wei|yi)/,
    (read) => rowFrame({ ground: read === 'wei' ? 'paper' : 'slate', trim: read === 'wei' ? quality[7] : undefined }),
  ],
  [
    /^limitGift\/title(\d+)/,
    (number) => headline(new Random(number).pick(['限时特惠', '仙缘礼包', '飞升大礼', '机缘已至'])),
  ],
  [/(?:^login\/.*logo|^logo)/, () => logo()],
  [/^tequan\/(\d+)$/, (seed) => signTab(seed)],
  // Its heroes are yet to be drawn.
  [/^(fuli\/thousandRaffle\/tmqc_bg)/, (name) => poster(name, { words: wordings[name], figure: false })],
];

/** Pictures with words on them; `name` is the path below the language folder, without its ending. */
export function inWords(name: string, language: string, photo: boolean): Drawing {
  const found = firstMatch(rules, name);
  if (found) return found;
  const file = name.slice(name.lastIndexOf('/') + 1).trim();
  const known =
    wordings[name.trim()] ??
    readPinyin(
      file
        .replace(/^(?:[a-z]{1,6}_)*(?:font|fong|txt|image|img|icon|tag|btn|frame|toggle|title|biaoti|bg)_?/i, '')
        .replace(/\d+$/, ''),
    );
  const words = known && inLanguage(known, language);
  if (words && /drawGift\/bg_/.test(name)) return shopGround(name, words);
  if (photo || /(?:^|_)(?:bg|ad|baner|banner)/.test(file)) return poster(name, words ? { words } : {});
  return words ? written(words, file) : unwritten(file);
}

/** The page of a shop, with its name above the packs. */
function shopGround(name: string, words: string): Drawing {
  const view = landscape(name, 'dusk');
  return {
    ...view,
    draw(pen, width, height) {
      pen.save();
      view.draw(pen, width, height);
      pen.restore();
      write(pen, words, [width * 0.07, height * 0.2, width * 0.56, height * 0.07], 'gold');
    },
  };
}

const lostWords = /败|未|维护|休/;

/** Some names tell it. */
function sealColour(words: string, file: string) {
  const [, named] = /(hong|lv)di$/.exec(file) ?? [];
  if (named) return named === 'lv' ? '#508769' : '#a8443a';
  return lostWords.test(words) ? '#4F6C91' : '#a8443a';
}

function written(words: string, file: string): Drawing {
  const length = [...words].length;
  if (/btn|button/.test(file)) return withWords(button(materialIn(file, 'amber')), words);
  if (/chenggong|shibai|shengli|image_s[bl]$|image_(?:ji|sheng|qiang)|frame_des/.test(file))
    return headline(words, lostWords.test(words) ? 'pale' : 'gold', lostWords.test(words) ? '#46525c' : '#8a3f2c');
  if (/geted|yilingqu|shouqing|dacheng|dengding|yitongguan/.test(file)) return stamp(words);
  if (length === 1) return seal(words, sealColour(words, file), /di$|font/.test(file), /font/.test(file) ? 90 : 44);
  if (/(?:font|icon)_(?:dajiang|xiyou)|wuku\//.test(file)) return label(words, 'cinnabar');
  if (/font|txt|title/.test(file)) return title(words);
  if (/zhushou|hanging/.test(file)) return hanging(words, 'azure');
  const material: MaterialName = lostWords.test(words)
    ? 'iron'
    : materialIn(file, length > 2 || words === '流畅' ? 'jade' : 'cinnabar');
  return label(words, material);
}

function unwritten(file: string): Drawing {
  if (/^(?:font|txt)/.test(file)) return title(new Random(file).pick(['仙缘', '机缘', '奇遇', '福泽']));
  return file ? byName(file) : clear();
}

function withWords(base: Drawing, words: string): Drawing {
  return {
    ...base,
    width: Math.max(base.width, [...words].length * 44 + 70),
    draw(pen, width, height) {
      base.draw(pen, width, height);
      write(pen, words, [width * 0.2, height * 0.16, width * 0.6, height * 0.58], 'gold');
    },
  };
}
