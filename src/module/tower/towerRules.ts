import { CopyStyle } from '../../core/tables/CopyStyle';

/** From each floor on, the pass that belongs to it. */
const passes = [
  [1980, CopyStyle.TYPE_PATA6],
  [1545, CopyStyle.TYPE_PATA5],
  [1110, CopyStyle.TYPE_PATA4],
  [675, CopyStyle.TYPE_PATA3],
  [240, CopyStyle.TYPE_PATA2],
] as const;

/** The progress pass of whoever has cleared so many floors. */
export function passOf(finishLv: number) {
  return passes.find(([floor]) => finishLv >= floor)?.[1] ?? CopyStyle.TYPE_PATA;
}
