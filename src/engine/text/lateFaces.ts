import { frame } from '../frame';
import { host } from '../host';

/** Something that lays out texts, and does so again when their faces have come. */
interface Reader {
  readonly destroyed: boolean;
  faceCame(): void;
}

type Words = Map<string, Set<string>>;

/** By the canvas's name of their face: what was measured, perhaps with another one in its place. */
const guesses: Words = new Map();
/** Of these, what nobody has asked the page about yet. */
const unchecked: Words = new Map();
let readers = new Set<Reader>();
let isGuessing = false;
let willCheck = false;
/** There was no time to ask about all of it before texts were painted. */
let isBehind = false;
/** The page has named all its faces. */
let areNamed = true;
let measureAgain = (_font: string, _words: ReadonlySet<string>) => false;

function add(words: Words, font: string, word: string) {
  const known = words.get(font);
  if (known) known.add(word);
  else words.set(font, new Set([word]));
}

/** Has what was measured too early measured again; the listener tells whether anything has changed. */
export function onFaceCome(listener: typeof measureAgain) {
  measureAgain = listener;
}

function checkSoon() {
  if (willCheck) return;
  willCheck = true;
  frame.post(() => {
    willCheck = false;
    checkFaces();
  });
}

/** The page names most of its faces later: whatever was measured until then is asked about again. */
export async function awaitFaces(names: Promise<unknown>) {
  areNamed = false;
  await names.catch(() => console.warn('The list of faces could not be loaded: texts look plainer.'));
  areNamed = true;
  for (const [font, words] of guesses) unchecked.set(font, new Set(words));
  checkSoon();
}

/** To be called with each text that is measured for the first time. */
export function noteMeasured(word: string, font: string) {
  isGuessing = true;
  add(guesses, font, word);
  checkSoon();
  add(unchecked, font, word);
}

/** To be called with each width that is used again. */
export function noteUsed(word: string, font: string) {
  if (guesses.size && guesses.get(font)?.has(word)) isGuessing = true;
}

/** Runs `work`; if that used widths which may prove wrong, the reader is told when the right ones can be had. */
export function watchFaces<Result>(reader: Reader, work: () => Result) {
  isGuessing = false;
  const result = work();
  if (isGuessing) readers.add(reader);
  return result;
}

/**
 * One question a frame for all new characters: a page has hundreds of font files to look through. To be called before
 * texts are painted, too: a face that is there now paints them, any other has them painted again when it comes.
 */
export function checkFaces() {
  const wasBehind = isBehind;
  isBehind = false;
  for (const [font, words] of unchecked) {
    if (frame.room <= 0) {
      isBehind = true;
      checkSoon();
      return;
    }
    unchecked.delete(font);
    const characters = [...new Set([...words].join(''))].join('');
    // It may have come since: to measure a text is to ask for its face.
    if (host.hasFont(font, characters)) arrive(font, words, wasBehind);
    else void host.loadFont(font, characters).then(() => frame.post(() => arrive(font, words, true)));
  }
}

function settle(font: string, words: ReadonlySet<string>) {
  if (!areNamed) return;
  const open = guesses.get(font);
  for (const word of words) open?.delete(word);
  if (!open?.size) guesses.delete(font);
  if (!guesses.size) readers.clear();
}

/** Ideographs are as wide in every face: who has waited for his looks other even if nothing else has changed. */
function arrive(font: string, words: ReadonlySet<string>, mayBePainted = false) {
  const waiting = readers;
  const hasChanged = measureAgain(font, words) || mayBePainted;
  if (hasChanged) readers = new Set();
  settle(font, words);
  if (!hasChanged) return;
  // Who still waits for another face is noted again.
  for (const reader of waiting) if (!reader.destroyed) reader.faceCame();
}
