import { getLang } from '../../../core/screen';
import type { QuickCond } from '../../../net/wire/records';

// What the panel above a fight shows and allows, without a view.

export interface Standing {
  lv: number;
  vipLv: number;
}

const canDouble = ({ lv }: Standing) => lv >= 5;
const canFourfold = ({ lv, vipLv }: Standing) => vipLv >= 4 || lv >= 45;

/** The highest speed that a player has: 1, 2 or 4. */
export function highestSpeed(player: Standing) {
  if (canFourfold(player)) return 4;
  return canDouble(player) ? 2 : 1;
}

/** A higher speed is waiting to be tried. */
export function isSpeedHinted(speed: number, player: Standing) {
  if (speed === 1) return canDouble(player);
  return speed === 2 && canFourfold(player);
}

/** What a press on the speed button leads to, and why it is no more. */
export function nextSpeed(speed: number, player: Standing): { speed: number; tip?: string } {
  if (speed === 1) return canDouble(player) ? { speed: 2 } : { speed: 1, tip: '通关游历1-3后解锁2倍速' };
  if (speed === 2) return canFourfold(player) ? { speed: 4 } : { speed: 1, tip: '45级或仙班四解锁4倍速' };
  return { speed: 1 };
}

const ALWAYS = 2;

/** `isQuick` 2 lets everybody skip a fight; else the condition holds, if there is one. */
export function canSkip(isQuick: number, condition: QuickCond | null | undefined, { lv, vipLv }: Standing) {
  if (isQuick === ALWAYS || !condition) return true;
  const { lv: wantedLv, vipLv: wantedVip, charge } = condition;
  return (wantedLv > 0 && lv >= wantedLv) || (wantedVip > 0 && vipLv >= wantedVip) || charge === 0;
}

/** Tells what opens the skip. */
export function skipRefusal({ lv, vipLv, charge }: QuickCond, hasBoss: boolean) {
  const fight = hasBoss ? '首领战' : '战斗';
  if (lv > 0 && vipLv > 0) return getLang(`{1}级或仙班{2}可跳过${fight}`, [lv, vipLv]);
  if (charge && lv > 0) return getLang(`首充或{1}级可跳过${fight}`, [lv]);
  if (charge && vipLv > 0) return getLang(`首充或仙班{1}可跳过${fight}`, [vipLv]);
  return getLang(`{1}级可跳过${fight}`, [lv]);
}

export const PET_BAR = 275;

/** How much of a pet's bar is full: it grows for 20 seconds and begins again. */
export function petBarWidth(seconds: number) {
  return Math.min(PET_BAR, 60 + (seconds % 20) * 11);
}

export const BOSS_BAR = 440;

/** The layer of a boss's health that is being fought, and how much of its bar is full. */
export function bossLayer(hp: number, hpMax: number, count: number) {
  const layers = Math.max(count, 1);
  const size = Math.ceil(hpMax / layers);
  const layer = Math.ceil(hp / size);
  // The uppermost is what the others leave.
  const capacity = layer === layers ? hpMax - (layers - 1) * size : size;
  const rest = hp - (layer - 1) * size;
  return { layer, fill: Math.floor((rest / capacity) * BOSS_BAR) };
}

const RED = { bar: 0xaa455d, trail: 0x96353e };
const higher = [
  { bar: 0x8854a9, trail: 0x5d448e },
  { bar: 0xa6db62, trail: 0x66aa48 },
  { bar: 0xfcd474, trail: 0xd1b659 },
];

/** The lowest layer is red; the others take turns. */
export const bossColors = (layer: number) => (layer <= 1 ? RED : higher[(layer - 1) % higher.length]);

const TRAIL_STEP = 6;
const TRAIL_SNAP = 20;

/** The darker bar behind follows the loss: from one look to the next it gives way a little, and then keeps up. */
export function followTrail(trail: number, fill: number, hasLostLayer: boolean) {
  if (hasLostLayer) return BOSS_BAR;
  const rest = Math.max(0, fill - 2);
  const next = trail - TRAIL_STEP;
  return next - rest <= TRAIL_SNAP ? rest : next;
}
