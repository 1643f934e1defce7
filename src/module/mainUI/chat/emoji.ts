import { LangManager } from '../../../core/screen';

const LAST = 68;

/** Shows the emoji codes of a chat text, "#07#", as pictures of so many pixels. */
export function withEmoji(markup: string, size: number) {
  return markup.replace(/#(\d\d)#/g, (token, code) =>
    Number(code) > LAST
      ? token
      : `<img src='${LangManager.getUIPath(`emoji/${code}.png`)}' width='${size}' height='${size}'/>`,
  );
}
