import { all, getLang, widget } from '../../../../core/screen';
import { txtNum } from '../../../../core/text';
import { Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { DabiaoReward } from '../../../../net/wire/records';
import { claimSlot } from '../../../comp/feature/claimSlot';
import { CLAIMED, OPEN, READY } from '../../../comp/feature/claims';
import { Grid } from '../../../comp/grid/Grid';

/** What the server says of a goal that was claimed. */
export const GOAL_CLAIMED = 3;

/** Which slots so many rewards take, and how far apart they stand. */
const places: readonly (readonly [slots: readonly number[], step: number])[] = [
  [[], 0],
  [[1], 0],
  [[0, 2], 110],
  [[0, 1, 2], 98],
];

/** As `claims.ts` names it. */
const stateOf = (state: number) => (state === GOAL_CLAIMED ? CLAIMED : state === READY ? READY : OPEN);

/** Damage to be done in one fight, and what it brings. */
export class SpringBossDabiaoItem extends widget({
  scene: 'ui/panel/yunying/huodong/springBoss/SpringBossDabiaoItem.scene',
  controls: { txtHurt: Label, ...all(Grid, 'grid1', 'grid2', 'grid3') },
}) {
  private goal: DabiaoReward | undefined;
  private middle = 0;

  show(goal: DabiaoReward) {
    this.goal = goal;
    this.redraw();
  }

  protected override init() {
    this.middle = this.ui.grid2.x;
  }

  protected override draw() {
    const { goal, ui } = this;
    if (!goal) return;
    const { id, hurt, list, state } = goal;
    const slots = [ui.grid1, ui.grid2, ui.grid3];
    const [taken, step] = places[Math.min(list.length, slots.length)];
    ui.txtHurt.text = getLang('单次伤害达到{1}', [txtNum(hurt)]);
    slots.forEach((slot, index) => {
      const place = taken.indexOf(index);
      claimSlot(slot, list[place], stateOf(state), {
        claim: () => MsgSender.CG_SPRING_BOSS_DABIAO_GET(id),
        answer: 'GC_SPRING_BOSS_DABIAO_GET',
      });
      if (place >= 0) slot.x = this.middle + (place - (taken.length - 1) / 2) * step;
    });
  }
}
