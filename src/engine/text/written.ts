// What players write is shown as it is: no sign of it means anything, however it gets into a text with markup.

const MARKUP = /[&<>"'$]/g;
/** The first of the characters that nobody else uses; each sign has a stand-in among them until it is painted. */
const STAND_INS = 0xe000;

/** Stand-ins, and the marks that turn the direction of all that follows them, also of what others wrote. */
const unseen = /[\ue020-\ue03f\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

/** A player's text for a place in another one, which may or may not hold markup. */
export const literal = (text: string) =>
  text.replace(MARKUP, (sign) => String.fromCharCode(STAND_INS + sign.charCodeAt(0)));

const colored = /(<(?:span|font) color=(?:'#[\da-f]{6}'|"#[\da-f]{6}") *>)([^<>]*)(<\/(?:span|font)>)/i;

/**
 * The server may name an item in the colour of its quality, among texts of players. `plain` gets all but the tags of
 * such parts. No player's name is long enough for one.
 */
export const keepColors = (text: string, plain: (part: string) => string) =>
  text
    .split(colored)
    .map((part, place) => (place % 2 ? part : plain(part)))
    .join('');

/** What is painted of a text. */
export const seen = (text: string) =>
  text.replace(unseen, (sign) => (sign < '\ue000' ? '' : String.fromCharCode(sign.charCodeAt(0) - STAND_INS)));

/** On one line, however somebody has broken it. */
export const oneLine = (text: string) => text.replace(/\s+/g, (blank) => (/[\r\n]/.test(blank) ? ' ' : blank));

/** More than anybody can write in this client. */
const LONGEST = 300;

/** Of sane length: others may have sent as much as the wire allows, to push away all that was said before. */
export const brief = (text: string) =>
  text.length > LONGEST ? `${text.slice(0, LONGEST).replace(/[\ud800-\udbff]$/, '')}…` : text;
