import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SOURCE = 'node_modules/@fontsource/ma-shan-zheng';
const TARGET = '.cache/brush';

/** A rule of the face's style sheet: a file, and the characters that it has. */
const rule = /url\(\.\/files\/([^)]+\.woff2)\)[^}]*unicode-range: ([^;]+);/g;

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

/** The Chinese characters that the client itself writes: those of its titles and buttons. */
function ownCharacters() {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((path) =>
    /(?<!\.test)\.ts$/.test(path),
  );
  const characters = files.flatMap((path) => readFileSync(join('src', path), 'utf8').match(/[\u3400-\u9fff]/g) ?? []);
  return new Set(characters.map((character) => character.charCodeAt(0)));
}

function face(file: string, codes: readonly number[]) {
  if (!codes.length) return '';
  return `@font-face{font-family:MyFont;font-display:swap;src:url(${file}) format('woff2');unicode-range:${rangesOf(codes)}}\n`;
}

/** Others may be reading the file. */
function replace(name: string, content: string | Buffer) {
  const draft = join(TARGET, `${process.pid}-${name}`);
  writeFileSync(draft, content);
  renameSync(draft, join(TARGET, name));
}

/**
 * Makes the style sheet of the brush face. Its files hold some hundred characters each, of which titles need a few: a
 * build puts these into small files of their own, and all others come from the whole ones once somebody uses them.
 */
export async function writeBrush({ isBuild = false } = {}) {
  if (!isBuild && existsSync(join(TARGET, 'brush.css'))) return;
  mkdirSync(TARGET, { recursive: true });
  const own = isBuild ? ownCharacters() : new Set<number>();
  let css = '';
  for (const [, file, ranges] of readFileSync(join(SOURCE, '400.css'), 'utf8').matchAll(rule)) {
    const codes = codesOf(ranges);
    const used = codes.filter((code) => own.has(code));
    css += face(
      `../../${SOURCE}/files/${file}`,
      codes.filter((code) => !own.has(code)),
    );
    if (!used.length) continue;
    replace(file, await subset(file, used));
    css += face(`./${file}`, used);
  }
  replace('brush.css', css);
}

/** The tool for it takes long to load, which a development server needn't wait for. */
async function subset(file: string, codes: readonly number[]) {
  const { default: subsetFont } = await import('subset-font');
  const whole = readFileSync(join(SOURCE, 'files', file));
  return subsetFont(whole, String.fromCharCode(...codes), { targetFormat: 'woff2' });
}
