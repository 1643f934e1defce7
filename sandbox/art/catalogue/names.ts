import { barFill, barTrough } from '../bar';
import { button, roundButton, tab } from '../button';
import { bubble, field, strip } from '../caption';
import type { Drawing } from '../drawing';
import { rowFrame, tipFrame } from '../frame';
import { drawSign } from '../icons';
import { divider, label } from '../label';
import { digits, write } from '../lettering';
import { arrow, bead, brushSign, emblem, plainSign, sign, star, tickBox } from '../mark';
import { medal, pedestal } from '../medal';
import { Random } from '../random';
import { landscape, pageGround } from '../scenery/landscape';
import { cardBorder, cover, emptySlot, headBorder, itemSlot, selection } from '../slot';
import { gold, type MaterialName, materials } from '../style';
import { firstMatch, type Rule } from './rules';
import { signFor, signs } from './signs';

/** Colour words in file names. */
const colours: readonly (readonly [pattern: RegExp, material: MaterialName])[] = [
  [/hong(?!bao)|red|sb\b|shibai/, 'cinnabar'],
  [/lv\d*$|lvse|lvdi|green|_lv/, 'jade'],
  [/lan(?!g)|blue/, 'azure'],
  [/zi(?!ji|ti|di)|purple/, 'violet'],
  [/cheng(?!gong|hao|shi|ji)|orange/, 'amber'],
  [/huang(?!lou)|jin(?!g|du|ji|n)|yellow|gold/, 'brass'],
  [/hui|grey|gray|off|wei(?!z)/, 'iron'],
];

export function materialIn(name: string, otherwise: MaterialName): MaterialName {
  return colours.find(([pattern]) => pattern.test(name))?.[1] ?? otherwise;
}

const lastNumber = (name: string, otherwise = 1) => Number(/(\d+)\D*$/.exec(name)?.[1] ?? otherwise);

/** Skins of which one is chosen carry words like "on", "xuanzhong" or the number 1. */
const isChosen = (name: string) => /on$|over|xuanzhong|select|_s$|1$/.test(name) && !/wei|normal/.test(name);

/** An icon on a small round button. */
function signButton(name: string): Drawing {
  const base = roundButton(materialIn(name, 'lacquer'));
  const [icon] = signFor(name);
  return {
    ...base,
    draw(pen, width, height) {
      base.draw(pen, width, height);
      const side = Math.min(width, height) * 0.5;
      if (/wenhao|help/.test(name)) write(pen, '?', [width * 0.3, height * 0.22, width * 0.4, height * 0.52]);
      else drawSign(pen, icon, width / 2, height / 2 - 1, side, gold.light, '#3a2a1a');
    },
  };
}

/** The round red button with a brushed cross that closes windows. */
function closeButton(): Drawing {
  const base = roundButton('cinnabar');
  const cross = brushSign('cross', '#f6e8c6');
  return {
    ...base,
    width: 60,
    height: 60,
    draw(pen, width, height) {
      base.draw(pen, width, height);
      pen.translate(width * 0.28, height * 0.27);
      cross.draw(pen, width * 0.44, height * 0.44);
    },
  };
}

function buttonFor(name: string): Drawing {
  if (/guanbi|close/.test(name)) return closeButton();
  if (/jia(?!n)|add|plus/.test(name)) return brushSign('plus', gold.main);
  if (/jian(?!tou|g)|sub|minus/.test(name)) return brushSign('minus', gold.main);
  if (/jiantou|zuo|you(?!j|x|l)|left|right|prev|next|shang(?!d)|xia(?!o)/.test(name)) return arrowFor(name);
  if (signs.some(([pattern]) => pattern.test(name)) || /wenhao|help|yuan|icon/.test(name)) return signButton(name);
  return button(materialIn(name, 'jade'), lastNumber(name) > 1 ? 'small' : 'large');
}

function arrowFor(name: string): Drawing {
  const turns = [/you|right|next/, /xia|down|jiangdi/, /zuo|left|prev|fan/, /shang|up|tisheng/].findIndex((pattern) =>
    pattern.test(name),
  );
  const material = materialIn(name, 'brass');
  return arrow(Math.max(turns, 0), materials[material].light);
}

function frameFor(name: string): Drawing {
  if (/qipao|duihua|talk|bubble|ltk/.test(name)) return bubble('left');
  if (/touxiang|head/.test(name)) return headBorder(lastNumber(name, 5));
  if (/daoju|wupin|item|grid/.test(name)) return itemSlot(lastNumber(name, 1));
  if (/huobi|input|shuru|shuliang|sousuo|vip|zhanli|fuwuqi|server|dengji/.test(name)) return field();
  if (/jiesuo|kong|add|jia(?!n)|suo/.test(name)) return emptySlot();
  if (/tips?$|tishi/.test(name)) return tipFrame({ ground: 'lacquer' });
  if (/wenzi|wz|mingzi|mingcheng|title|tit|biaoti|zi?di$|shijian|djs|duiwu|jieguo|heng/.test(name)) return strip();
  const material = materialIn(name, 'paper');
  return rowFrame({ ground: material === 'brass' ? 'silk' : material === 'iron' ? 'slate' : material });
}

function iconFor(name: string): Drawing {
  if (/hongdian|reddot/.test(name)) return bead('#d2402f');
  if (/arrow/.test(name)) return arrowFor(name);
  if (/gou(?!m)|dui|right|tick/.test(name)) return brushSign('tick', '#6fae78');
  if (/cha(?!k)|cuo|wrong|_x$/.test(name)) return brushSign('cross', '#c25648');
  if (/wenhao|help/.test(name)) return sign('help');
  if (/xingxing|star/.test(name)) return star(/0$|hui|2$/.test(name) ? '#8a8478' : '#f0c24a');
  if (/dian(?!s?shi)|dot/.test(name)) return bead(/[02]$/.test(name) ? '#8a8478' : '#e0a84c', 22);
  if (/paiming|rank|^p_icon/.test(name)) return medal(lastNumber(name, 4), true);
  const [icon, colour] = signFor(name);
  return sign(icon, /2$|hui|off/.test(name) ? '#8f8b82' : colour, 60);
}

function groundFor(name: string): Drawing {
  if (/page|paper|zhi|list/.test(name)) return pageGround(name, /hei|an|dark/.test(name));
  return /menu|bar|bottom|item/.test(name) ? rowFrame({ ground: 'lacquer' }) : landscape(name);
}

/** What a name asks for, by the first word that matches. */
const kinds: readonly Rule[] = [
  [/checkbox|(?<!ico_)gouxuan|radio|danxuan/, tickBox],
  [/slider|huadong/, () => barTrough({ width: 220, height: 16 })],
  [/(.*(?:btn|button|anniu).*)/, buttonFor],
  [/(.*jiantou.*)/, arrowFor],
  [/(.*(?:tab|yeqian|toggle).*)/, (name) => tab(isChosen(name))],
  [/(.*(?:progressbg|progress_bg|barbg|jindudi|tiaodi|troughs?).*)/, () => barTrough()],
  [/(.*(?:progress|jindu|xuetiao|hpbar|_bar|^bar).*)/, (name) => barFill(materials[materialIn(name, 'brass')].main)],
  [/(.*(?:tag|biaoqian).*)/, (name) => label('', materialIn(name, 'cinnabar'))],
  [/(.*(?:mask|mengban|zhezhao).*)/, () => cover()],
  [/(?:select|xuanzhong|xuankuang)/, () => selection()],
  [/(?:line|(?:^|_)xian\d*$|fenge)/, () => divider()],
  [/(?:num|shuzi|digit)/, () => digits('0123456789', 'gold')],
  [/(.*(?:dizuo|taizi|zuo$).*)/, (name) => pedestal(lastNumber(name, 4))],
  [/(.*(?:icon|ico_|dot|star|image_xing).*)/, iconFor],
  [/card_?(\d)?/, (level) => cardBorder(Number(level || 5))],
  [/(.*(?:frame|kuang|rongqi|di\d*$).*)/, frameFor],
  [/(.*(?:bg|beijing|back).*)/, groundFor],
  [/(.*(?:title|biaoti|font|txt).*)/, () => strip('#4a2a1f', 0.8)],
  [/(.*suo.*)/, () => plainSign('padlock', '#e6dcc0', '#3a322c')],
];

/** A fitting picture for a path that nobody listed, read from the words in its file name, then in its folder. */
export function byName(path: string): Drawing {
  const file = path.slice(path.lastIndexOf('/') + 1).toLowerCase();
  const found = firstMatch(kinds, file);
  if (found) return found;
  const [icon, colour] = signFor(/[a-z]{3}/.test(file) ? file : path.toLowerCase());
  return emblem(icon, new Random(path).pick(['jade', 'amber', 'azure', 'violet', 'cinnabar'] as const), colour);
}
