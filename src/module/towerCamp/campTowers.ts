import { getLang } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { CombatType } from '../../core/tables/CombatType';
import { font } from '../../core/text';

export interface CampTower {
  name: string;
  /** What its floors are called. */
  floor: string;
  /** Who can fight in it; {1} is the most saints. */
  rule: string;
  board: number;
  combatType: number;
}

const MOST_SAINTS = '3名';

/** The towers, from the first on. */
const towers: readonly CampTower[] = [
  {
    name: '太清仙境',
    floor: '仙家第{1}层',
    rule: '只能上阵仙家或圣尊英雄（圣尊英雄最多上阵{1}）',
    board: BillboardType.TYPE_CAMPTOWER_1,
    combatType: CombatType.COMBAT_TYPE65,
  },
  {
    name: '元始魔境',
    floor: '妖族第{1}层',
    rule: '只能上阵妖族或圣尊英雄（圣尊英雄最多上阵{1}）',
    board: BillboardType.TYPE_CAMPTOWER_2,
    combatType: CombatType.COMBAT_TYPE66,
  },
  {
    name: '通天凡境',
    floor: '众生第{1}层',
    rule: '只能上阵众生或圣尊英雄（圣尊英雄最多上阵{1}）',
    board: BillboardType.TYPE_CAMPTOWER_3,
    combatType: CombatType.COMBAT_TYPE67,
  },
  {
    name: '一气圣境',
    floor: '圣尊第{1}层',
    rule: '只能上阵圣尊英雄',
    board: BillboardType.TYPE_CAMPTOWER_4,
    combatType: CombatType.COMBAT_TYPE68,
  },
];

/** A tower by its number, 1 to 4. */
export const campTower = (tower: number): CampTower => towers[tower - 1] ?? towers[0];

/** Who can fight in a tower, as markup. */
export function ruleOf(tower: number) {
  return getLang(campTower(tower).rule, [font(getLang(MOST_SAINTS), '#9d3232', 28)]);
}
