import { set } from '../../../engine/set';
import type { Button } from '../../../engine/ui';
import type { BackupSlot, CombatPosInfo, PetIcon, ReadyHero } from '../../../net/wire/records';
import type { DragField } from '../lineUp/DragField';
import { areCopies } from '../lineUp/lineUpRules';

/** What the server tells of a line-up that is kept. */
export type KeptLineUp = [
  tabs: readonly CombatPosInfo[],
  combatType: number,
  pets: readonly PetIcon[],
  isPetRed: number,
  isBackupRed: number,
  backup: readonly BackupSlot[],
];

/** The button of a kind of fight. */
export function drawTab(button: Button, { icon, name, combatType }: CombatPosInfo, shownType: number) {
  set(button, { skin: `res/image/com/group/${icon}.png`, label: name, selected: combatType === shownType });
}

export const hasCopies = (heroes: readonly ReadyHero[]) =>
  heroes.some((hero, index) => heroes.slice(index + 1).some((other) => areCopies(hero, other)));

/** The heroes as the server is told of them: where their figures stand. */
export function positionsOf(heroes: readonly ReadyHero[], field: DragField) {
  const texts = heroes.map((hero) => {
    const { subType, x, y } = field.roleOf(hero)!;
    return `${subType},${hero.heroSimple.heroUuid},${x},${y}|`;
  });
  return texts.join('');
}

/** Whether the server has kept the line-up that is on the ground. It may count in whole pixels. */
export const isKept = (kept: readonly ReadyHero[], placed: readonly ReadyHero[], field: DragField) =>
  kept.length === placed.length &&
  placed.every((hero) => {
    const { x, y } = field.roleOf(hero)!;
    const spot = kept.find(({ heroSimple }) => heroSimple.heroUuid === hero.heroSimple.heroUuid);
    return spot !== undefined && Math.abs(spot.x - x) <= 1 && Math.abs(spot.y - y) <= 1;
  });
