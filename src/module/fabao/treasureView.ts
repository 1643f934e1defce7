import { controlsIn } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { Image, Label, type List } from '../../engine/ui';
import type { AttrPair, FabaoLvShow } from '../../net/wire/records';
import type { TreasureLevelRow } from './TreasureLevelRow';
import {
  levelMark,
  type TreasureLook,
  urlTreasure,
  urlTreasureGround,
  urlTreasureJob,
  urlTreasureLabel,
} from './treasureRules';

/** The parts of a panel that picture one treasure. */
export const treasureControls = { imgGround: Image, imgArt: Image, txtName: Label, imgJob: Image, imgLimit: Image };

type Parts = { [Name in keyof typeof treasureControls]: InstanceType<(typeof treasureControls)[Name]> };

const JOB_WIDTH = 36;

/** Pictures a treasure; its name stands in the middle, behind the sign of those whom it suits. */
export function showTreasure({ imgGround, imgArt, txtName, imgJob, imgLimit }: Parts, look: TreasureLook) {
  imgGround.skin = urlTreasureGround(look.color);
  imgArt.skin = urlTreasure(look.icon);
  imgJob.skin = urlTreasureJob(look.job);
  imgLimit.skin = urlTreasureLabel(look.label);
  txtName.text = look.name + levelMark(look.lv);
  const width = txtName.parent?.width ?? 0;
  imgJob.x = (width - JOB_WIDTH - txtName.textWidth) / 2;
  txtName.x = imgJob.x + JOB_WIDTH;
}

/** Lists what each level gives. Without a current level all rows look alike. */
export function showLevels(list: List, levels: readonly FabaoLvShow[] | undefined, color: number, current?: number) {
  list.renderHandler = (row, _index, level) =>
    (row as TreasureLevelRow).show(level as FabaoLvShow, (level as FabaoLvShow).lv === current ? color : 0);
  // The player may look elsewhere by now.
  const isNew = list.array !== levels;
  list.array = levels;
  if (isNew) list.scrollTo(Math.max(0, current ?? 0));
}

export const pairParts = { txtKey: Label, txtValue: Label };

/** Lists attributes, whose rows have the parts above. */
export function showPairs(list: List, pairs: readonly AttrPair[]) {
  list.renderHandler = (cell, _index, { key, value }: AttrPair) => {
    const { txtKey, txtValue } = controlsIn(cell, pairParts);
    txtKey.text = AttrSet.getKey(key) ?? '';
    txtValue.text = AttrSet.getValue(key, value);
  };
  list.array = pairs;
}

/** The picture of a treasure floats. */
export const sway = { y: 57, by: 10 };
