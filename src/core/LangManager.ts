import { install } from '../engine/install';
import { textOf } from './json';

/** What takes the place of a placeholder. */
export type LangArg = string | number | null | undefined;

/** A language's file: the game's Chinese texts, word for word, with their translations. */
export interface LangPack {
  lang?: Record<string, string | number>;
}

const CN = 'cn';

let language = CN;
/** A map has no names of its own: any text is looked up here, also what players call themselves. */
let translations: ReadonlyMap<string, string> = new Map();

const translate = (text: string) => (language !== CN && translations.get(text)) || text;

/** The text in the player's language. With arguments, {1} to {9} in it are replaced by their translations. */
export function getLang(text: string, args?: readonly LangArg[]): string {
  return args ? getLangArg(text, args) : translate(text);
}

function getLangArg(text: string, args: readonly LangArg[]): string {
  return translate(text).replace(/\{([1-9])\}/g, (_, place) => translate(String(args[place - 1] ?? '')));
}

/** The player's language. It is fixed at the start: "cn", the language of all texts in the code, or any other code. */
export const LangManager = {
  /** From here on every file that is loaded and every text that is shown is that of the language. */
  init(code: string) {
    language = code;
    install({ resolvePath: LangManager.formatPath, translate });
  },

  /** Takes the language's texts. Without a pack everything stays in Chinese. */
  initText(pack?: LangPack) {
    // Tables turn what looks like a number into one.
    translations = new Map(Object.entries(pack?.lang ?? {}).map(([text, own]) => [text, textOf(own)]));
  },

  getLang,
  getLangArg,

  /** The language's own file in place of a Chinese one. Files without words in them are the same for all. */
  formatPath(path: string) {
    if (language === CN) return path;
    const picture = path.replace('res/image/cn/', `res/image/${language}/`);
    return picture === path ? path.replace('ui/cn/', `ui/${language}/`) : picture;
  },

  getUIPath(path: string) {
    return `ui/${language}/${path}`;
  },
};
