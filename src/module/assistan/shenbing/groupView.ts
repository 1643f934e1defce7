import { all, type Ui } from '../../../core/screen';
import type { ShenbingInfo } from '../../../net/wire/records';
import { ShenbingGrid } from './ShenbingGrid';

const memberNames = ['member1', 'member2', 'member3'] as const;

/** The weapons of a group, as far as dialogs have room for them. */
export const groupControls = all(ShenbingGrid, ...memberNames);

export function drawGroup(ui: Ui<typeof groupControls>, group: readonly ShenbingInfo[]) {
  memberNames.forEach((name, index) => {
    const weapon = group[index];
    ui[name].visible = weapon !== undefined;
    if (weapon) ui[name].setData(weapon);
  });
}
