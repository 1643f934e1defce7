import { getLang } from '../../core/screen';
import { font } from '../../core/text';
import { AttrSet } from '../../data/AttrSet';
import type { AttrPair, StoveJingduanBigInfo, ZhuzhanEquipMasteInfo } from '../../net/wire/records';
import { Gear } from './Gear';

/** A stage of a master and the next one, as both masters tell it. */
export type MasterStage = ZhuzhanEquipMasteInfo | StoveJingduanBigInfo;

/** The grades of equipment, by quality. */
const tiers: readonly (readonly [name: string, color: string])[] = [
  ['', ''],
  ['粗制', '#d9dad1'],
  ['凡品', '#6bd18a'],
  ['良品', '#5cc7e6'],
  ['卓品', '#b08be4'],
  ['极品', '#f0a854'],
  ['绝品', '#e77b73'],
  ['圣品', '#e6ce5c'],
  ['洪荒', '#ae3539'],
];

const STAGE_COLOR = '#E7C25B';
const LEVEL_COLOR = '#70DC92';

/** What the player has reached of a master, and what the next stage asks for. */
export interface Master {
  stage: MasterStage;
  /** Markup. */
  demand: string;
  demandWidth: number;
  have: number;
  /** 0 when there is nothing more to reach. */
  need: number;
}

/** All pieces have to be of a quality, and from some stage on of a grade in it. */
export function gradeMaster(
  level: number,
  color: number,
  grade: number,
  need: number,
  have: number,
  stage: MasterStage,
): Master {
  return { stage, demand: need ? gradeDemand(level, color, grade) : '品阶宗师已满阶', demandWidth: 714, have, need };
}

function gradeDemand(level: number, color: number, grade: number) {
  const [name, tone] = tiers[color] ?? tiers[0];
  const tier = font(getLang(name), tone);
  const next = font(level + 1, STAGE_COLOR);
  if (!grade) return getLang('所有装备品阶达到{1}以上激活品阶宗师{2}阶', [tier, next]);
  const within = font(getLang('{1}阶', [grade]), tone);
  return getLang('所有装备品阶达到{1}·{2}以上激活品阶宗师{3}阶', [tier, within, next]);
}

/** All places have to be strengthened so far. The weakest one counts. */
export function strengthMaster(level: number, need: number, stage: MasterStage): Master {
  const marks = [font(need, LEVEL_COLOR), font(level + 1, STAGE_COLOR)];
  const demand = need ? getLang('所有装备强化达到{1}级以上激活强化宗师{2}阶', marks) : '强化宗师已满阶';
  return { stage, demand, demandWidth: 500, have: Gear.lowestLevel, need };
}

/** A line of what a stage gives, and what the next one adds. */
export interface MasterAttr {
  name: string;
  now: string;
  /** Both are empty where nothing is known of the next stage. */
  next: string;
  rise: string;
}

/** Before the first stage all that it will give is new. */
export function masterAttrs({ leftAttrs, rightAttrs }: MasterStage): MasterAttr[] {
  const shown = leftAttrs.length ? leftAttrs : rightAttrs.map(({ key }): AttrPair => ({ key, value: 0 }));
  return shown.map(({ key, value }, index) => {
    const next = rightAttrs[index];
    return {
      name: AttrSet.getKey(key) ?? '',
      now: AttrSet.getValue(key, value),
      next: next ? AttrSet.getValue(next.key, next.value) : '',
      rise: next ? `+${next.value - value}` : '',
    };
  });
}
