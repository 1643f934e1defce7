import { withStates } from './button';
import { commonRules } from './catalogue/common';
import { featureRules } from './catalogue/features';
import { inWords } from './catalogue/language';
import { byName } from './catalogue/names';
import { mapRules, modeName, resourceRules } from './catalogue/resources';
import { firstMatch } from './catalogue/rules';
import { wordings } from './catalogue/wordings';
import { type Drawing, drawn, packed, type Size } from './drawing';
import { title } from './lettering';
import { landscape } from './scenery/landscape';

export interface PictureSize extends Partial<Size> {
  /** Looks of a button, one below the other; width and height are those of one look. */
  states?: number;
}

const sharedFolder = 'com';
const isPhoto = (path: string) => /\.jpe?g$/i.test(path);

/** How the picture of a resource path looks, with its natural size and its grid for stretching. */
export function drawingOf(path: string): Drawing {
  const name = path
    .replace(/^\/+/, '')
    .replace(/\.(?:png|jpg|jpeg)$/i, '')
    .trim();
  const [root = '', folder = '', ...rest] = name.split('/');
  const inside = rest.join('/');
  if (['ui', 'client'].includes(root) && folder === sharedFolder) {
    return firstMatch(commonRules, inside) ?? firstMatch(featureRules, inside) ?? unlisted(path, inside);
  }
  if (root === 'ui') return inWords(inside, folder, isPhoto(path));
  if (root === 'res' && folder === 'map') {
    return firstMatch(mapRules, inside.replace(/^bg\//, '')) ?? unlisted(path, name);
  }
  if (root === 'res') {
    const [language, ...below] = rest;
    const words = language === sharedFolder ? undefined : wordings[below.join('/')];
    if (words && below[0] === 'copy') return modeName(words);
    return words ? title(words) : (firstMatch(resourceRules, below.join('/')) ?? unlisted(path, name));
  }
  return unlisted(path, name);
}

/** Photographs have no clear ground, so they always show a whole scene. */
const unlisted = (path: string, name: string) => (isPhoto(path) ? landscape(name) : byName(name));

/** The file of any resource path. */
export function paint(path: string, size: PictureSize = {}): Buffer {
  const { drawing, width, height } = shaped(drawingOf(path), size);
  return packed(drawn(drawing, { width, height }));
}

/** A drawing at the size that is asked for, in whole pixels; a side that isn't given follows the natural shape. */
export function shaped(natural: Drawing, { width, height, states = 1 }: PictureSize): Size & { drawing: Drawing } {
  const scale = width ? width / natural.width : height ? height / natural.height : 1;
  return {
    drawing: withStates(natural, states),
    width: Math.max(1, Math.round(width ?? natural.width * scale)),
    height: Math.max(1, Math.round(height ?? natural.height * scale)) * states,
  };
}
