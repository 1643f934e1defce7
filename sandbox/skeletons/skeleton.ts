import { beast } from './beast/beast';
import type { Body } from './body';
import { effectOf } from './effects/catalogue';
import { buildEffect } from './effects/effect';
import { spirit } from './effects/spirit';
import { person } from './person/person';

export type { Body } from './body';
export { fightEffects } from './effects/catalogue';

/** Pixels of the pictures for one of the drawing: enough for the largest size in which a form is shown. */
const density = { small: 0.5, plain: 0.85, page: 1.1 };

/** A form of somebody: on the field, small, or large for the hero pages. */
interface Form {
  id: string;
  small: boolean;
  page: boolean;
}

/**
 * Makes the body of an id, with all the actions that are ever asked of one:
 * - up to four digits are figures; "s" behind them is the small form for fights, "1" the large one for pages
 * - of these 76xx and 9xxx are animals, 77xx to 79xx and 82xx spirits, all others people; those of three digits and the other
 *   7xxx are small folk
 * - everything else is an effect.
 */
export function skeleton(id: string): Body {
  const form = formOf(id);
  if (!form) return buildEffect(id, effectOf(id));
  const fine = form.page ? density.page : form.small ? density.small : density.plain;
  if (/^(7[7-9]|82)\d\d$/.test(form.id)) return buildEffect(id, spirit(form.id));
  if (/^(76|9\d)\d\d$/.test(form.id)) return beast(form.id, id, fine, form.page ? 1.5 : 1);
  const more = ownActions[id];
  const isSmallFolk = /^(\d{3}|7\d{3})$/.test(form.id) || small.includes(id);
  if (isSmallFolk)
    return person(form.id, { file: id, form: 'field', density: density.plain, scale: form.page ? 1.4 : 0.42, more });
  return person(form.id, {
    file: id,
    form: form.page ? 'page' : 'field',
    density: fine,
    detail: form.small ? 0.65 : 1,
    more,
  });
}

/** Actions that only one body is asked for, and which of its own they are. */
const ownActions: Record<string, Record<string, string>> = {
  500021: { show2: 'show1' },
  505008: { attack1: 'attack' },
  7013: { fish: 'mining' },
};

/** Figures among the bodies that are known by a longer number. */
const people: Record<string, string> = {
  500021: '1002',
  500022: '2003',
  500023: '2009',
  505008: '2014',
  505009: '2002',
  505010: '2016',
  $yunxihead: '6001',
};

/** Those of them that stand beside heroes of the field's size. */
const small = ['500022', '500023'];

function formOf(id: string): Form | undefined {
  // The client loads it in place of 20041.
  if (id === '90041') return { id: '2004', small: false, page: true };
  const named = people[id];
  if (named) return { id: named, small: false, page: false };
  const [, number, ending] = /^(?:ani)?(\d{4}|\d{3}|\d{1,2}?)(s|1)?$/.exec(id) ?? [];
  if (!number) return undefined;
  return { id: number, small: ending === 's', page: ending === '1' || id.startsWith('ani') };
}
