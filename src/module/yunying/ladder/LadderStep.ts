import { attach } from '../../../core/Attach';
import { Area, onceAtATime, widget } from '../../../core/screen';
import { Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData } from '../../../net/wire/records';
import { CLAIMED, READY } from '../../comp/feature/claims';
import { Grids } from '../../comp/grid/Grids';

export interface Step {
  text: string;
  items: readonly ItemData[];
  /** As `claims.ts` names it. */
  state: number;
  /** Asks for the reward, wherever the step is tapped. */
  claim: () => void;
  answer: keyof Messages;
  /** The server itself refuses what can't be claimed. */
  claimsAlways?: boolean;
}

const SCALE = 0.76;
const ROOM = 240;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 262, y: -8 };

/** One step of a ladder, on either side of its rail. */
export class LadderStep extends widget({
  scene: 'client/yunying/ladder/LadderStep.scene',
  controls: { box: Area, imgArm: Node, txtTitle: Label, items: Grids },
}) {
  private step: Step | undefined;
  private isRight = false;

  show(step: Step, isRight: boolean) {
    this.step = step;
    this.isRight = isRight;
    this.redraw();
  }

  protected override draw() {
    const { step, isRight, ui } = this;
    if (!step) return;
    const { text, items, state, claim, answer, claimsAlways = false } = step;
    const { box, imgArm } = ui;
    const isReady = state === READY;
    const ask = onceAtATime(box, claim, answer);
    box.x = isRight ? this.width - box.width : 0;
    imgArm.x = isRight ? -imgArm.width : box.width;
    box.onClick = isReady || claimsAlways ? ask : undefined;
    ui.txtTitle.text = text;
    ui.items.marksOf = () => ({ select: state === CLAIMED });
    ui.items.data = items;
    ui.items.clickHandler = isReady ? ask : null;
    const { owner } = ui.items;
    owner.setScale(Math.min(SCALE, ROOM / (owner.width || 1)));
    owner.x = (box.width - owner.width * owner.scaleX) / 2;
    attach(box, 'red', isReady && RED);
  }
}
