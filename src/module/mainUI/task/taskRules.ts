import { AttrSet } from '../../../data/AttrSet';
import type { AttrPair, TaskAttrInfo } from '../../../net/wire/records';

export interface BonusRow {
  name: string;
  /** Empty where the present chapter knows nothing of it. */
  now: string;
  /** What a later chapter makes of it. */
  next: string;
}

const written = ({ key, value }: AttrPair) => `+${AttrSet.getValue(key, value)}`;

/** The bonuses of a chapter beside those of the present one. */
export function bonusRows(chapter: TaskAttrInfo, present: TaskAttrInfo | undefined): BonusRow[] {
  const isLater = present !== undefined && chapter.chapterID > present.chapterID;
  return chapter.attrs.map((pair) => {
    const own = present?.attrs.find(({ key }) => key === pair.key);
    const name = AttrSet.getKey(pair.key) ?? '';
    return { name, now: own ? written(own) : '', next: own && isLater ? written(pair) : '' };
  });
}

/** How the bonuses of one chapter grow in the next. One that ends with the old chapter has no second value. */
export const growthRows = (before: TaskAttrInfo, after: TaskAttrInfo): BonusRow[] =>
  before.attrs.map((pair) => {
    const grown = after.attrs.find(({ key }) => key === pair.key);
    return { name: AttrSet.getKey(pair.key) ?? '', now: written(pair), next: grown ? written(grown) : '' };
  });
