import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const TARGET = '.cache/faces';

interface Face {
  /** The package that it comes from. */
  name: string;
  /** What the client calls it. */
  family: string;
  /** Where one of these is found, nothing is downloaded. */
  local?: readonly string[];
  /** The words that players read in it on the login screen. */
  login: string;
  /** Those on the way into the city, and there. Others may come later. */
  city: string;
  /** The characters that stand in the code are mostly written in it. */
  isOwn?: boolean;
  /** What another file has for it. */
  lacks?: string;
}

/** Letters, digits and signs. */
const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 32 + index));

/** The brush writes 4 like 9, and ￥ like 4: the figures in its texts are those of the text face, a little bolder. */
const figures = '0123456789xX×%+-/¥￥';
const FIGURES = 'node_modules/@fontsource/noto-sans-sc/files/noto-sans-sc-latin-500-normal.woff2';

const brush: Face = {
  name: 'ma-shan-zheng',
  family: 'MyFont',
  isOwn: true,
  lacks: figures,
  login: '公告 适龄提示 帐号 进入游戏 重新加载 正在加载 登录中... 维护 火爆 新',
  city: `${ascii}
    天工台 门派 三界碑 坊市 排行 阴阳炉 灵圃 天宫 英雄 洞府 历练 斗法 助战 游历
    客服 聊天 好友 信件 任务 仙囊 主线 支线 战力 首充 限时 礼包 活动 佳节 试炼 班 一二三四五六七八九十`,
};

/** Browsers ask for it with the titles, too, which fall back on it. */
const texts: Face = {
  name: 'noto-sans-sc',
  family: 'Microsoft YaHei',
  // The Chinese faces that phones and computers have.
  local: [
    'PingFang SC',
    'PingFangSC-Regular',
    'Noto Sans CJK SC',
    'Noto Sans CJK SC Regular',
    'NotoSansCJKsc-Regular',
    'Noto Sans SC',
    'Source Han Sans SC',
    'HarmonyOS Sans SC',
    'MiSans',
    'Microsoft YaHei',
  ],
  login: `${ascii} ${brush.login}
    正在加载… 登录中 点击换区 我已阅读并同意《用户协议》及《隐私政策》 一二三四五六七八九十区洲界 火爆新服维护
    抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。`,
  city: `${brush.city}
    正在进入天宫... 储值福利中心 特惠集市 盛典祈福 争锋龙行 登录礼令 通关第章 云栈洞口 万亿 天小时分钟秒后 开启 等级：！`,
};

/** A rule of a face's style sheet: a file, and the characters that it has. */
const rule = /url\(\.\/files\/([^)]+\.woff2)\)[^}]*unicode-range: ([^;]+);/g;

const isInk = (code: number) => code >= 32;
const isChinese = (code: number) => code >= 0x3400 && code <= 0x9fff;
const codesIn = (text: string) => new Set(Array.from(text, (character) => character.charCodeAt(0)));

function codesOf(ranges: string) {
  return ranges.split(',').flatMap((range) => {
    const [first, last = first] = range
      .trim()
      .slice(2)
      .split('-')
      .map((code) => Number.parseInt(code, 16));
    return Array.from({ length: last - first + 1 }, (_, index) => first + index);
  });
}

function rangesOf(codes: readonly number[]) {
  const ranges: [first: number, last: number][] = [];
  for (const code of [...codes].sort((a, b) => a - b)) {
    const before = ranges.at(-1);
    if (before?.[1] === code - 1) before[1] = code;
    else ranges.push([code, code]);
  }
  const hex = (code: number) => code.toString(16);
  return ranges.map(([first, last]) => `U+${hex(first)}${last > first ? `-${hex(last)}` : ''}`).join();
}

/** The Chinese characters that the client itself writes. */
function ownCodes() {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((path) =>
    /(?<!\.test)\.ts$/.test(path),
  );
  return new Set([...codesIn(files.map((path) => readFileSync(join('src', path), 'utf8')).join(''))].filter(isChinese));
}

/** The rule for a file, which lies beside the style sheet or in the package. */
function ruleOf({ family, local = [] }: Face, file: string, codes: readonly number[]) {
  if (!codes.length) return '';
  const sources = [...local.map((name) => `local("${name}")`), `url(${file}) format("woff2")`];
  return `@font-face{font-family:"${family}";font-display:swap;src:${sources.join()};unicode-range:${rangesOf(codes)}}\n`;
}

/** Others may be reading the file. */
function replace(name: string, content: string | Buffer) {
  const draft = join(TARGET, `${process.pid}-${name}`);
  writeFileSync(draft, content);
  renameSync(draft, join(TARGET, name));
}

/** The tool for it takes long to load, which a development server needn't wait for. */
async function subset(file: string, codes: Iterable<number>) {
  const { default: subsetFont } = await import('subset-font');
  return subsetFont(readFileSync(file), String.fromCharCode(...codes), { targetFormat: 'woff2' });
}

/** The rules for all files of a face but for the characters that have come first. */
async function laterRules(face: Face, first: ReadonlySet<number>, own: ReadonlySet<number>) {
  const folder = `node_modules/@fontsource/${face.name}`;
  let css = '';
  for (const [, file, ranges] of readFileSync(`${folder}/400.css`, 'utf8').matchAll(rule)) {
    const codes = codesOf(ranges).filter((code) => !first.has(code));
    const used = codes.filter((code) => own.has(code));
    css += ruleOf(
      face,
      `../../${folder}/files/${file}`,
      codes.filter((code) => !own.has(code)),
    );
    if (!used.length) continue;
    replace(file, await subset(`${folder}/files/${file}`, used));
    css += ruleOf(face, `./${file}`, used);
  }
  return css;
}

async function figuresRule(isBuild: boolean) {
  const codes = [...codesIn(figures)];
  if (!isBuild) return ruleOf(brush, `../../${FIGURES}`, codes);
  replace('figures.woff2', await subset(FIGURES, codes));
  return ruleOf(brush, './figures.woff2', codes);
}

/** Those of a development server stay until this file changes. */
function areMade() {
  const last = join(TARGET, 'later.css');
  return existsSync(last) && statSync(last).mtimeMs > statSync('scripts/faces.ts').mtimeMs;
}

/**
 * Makes the style sheets of the faces. They come in some hundred files of as many characters each. A build puts those of
 * the login screen and those of the city into two small files and all others into a sheet that comes later; of the
 * titles' face, those which the code has lie apart from the rest.
 */
export async function writeFaces({ isBuild = false } = {}) {
  if (!isBuild && areMade()) return;
  mkdirSync(TARGET, { recursive: true });
  const sheets = { first: await figuresRule(isBuild), later: '' };
  for (const face of [brush, texts]) {
    const lacking = codesIn(face.lacks ?? '');
    const written = (words: string) => [...codesIn(words)].filter((code) => isInk(code) && !lacking.has(code));
    const login = new Set(written(face.login));
    const city = new Set(written(face.city).filter((code) => !login.has(code)));
    const first = new Set([...lacking, ...(isBuild ? [...login, ...city] : [])]);
    const own = isBuild && face.isOwn ? ownCodes() : new Set<number>();
    sheets[isBuild ? 'later' : 'first'] += await laterRules(face, first, own);
    if (!isBuild) continue;
    const whole = `node_modules/@fontsource/${face.name}/files/${face.name}-chinese-simplified-400-normal.woff2`;
    for (const [part, codes] of Object.entries({ login, city })) {
      const file = `${face.name}-${part}.woff2`;
      replace(file, await subset(whole, codes));
      sheets.first += ruleOf(face, `./${file}`, [...codes]);
    }
  }
  replace('first.css', sheets.first);
  replace('later.css', sheets.later);
}
