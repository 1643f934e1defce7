/** One blank in markup. */
export const SPACE = '&nbsp;';
/** A line break in markup. */
export const BR = '<br/>';

export const redColor = '#bd4b50';
export const greenColor = '#508769';

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** A plain text as markup. Whatever players or servers wrote as plain text must pass through here. */
export function esc(text: string) {
  return text.replace(/[&<>"']/g, (sign) => escapes[sign]);
}

/** Markup in a colour and, unless `size` is 0, a size of its own. */
export function font(markup: string | number, color: string, size = 0) {
  const style = size ? `style = 'font-size:${size}px'` : '';
  return `<span color='${color}' ${style}>${markup}</span>`;
}

/** Markup that stays on one line if it can, like a name and its value. */
export const together = (markup: string) => `<span style='white-space:nowrap'>${markup}</span>`;

/** The colour of an owned count beside a cost. */
export function getColorLight(isShort: boolean) {
  return isShort ? redColor : '#66635e';
}
