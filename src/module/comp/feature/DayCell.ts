import { once, widget } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { CLAIMED, claimMarks, READY } from './claims';

export interface DayGift {
  /** "第3天". */
  text: string;
  item: ItemData | null | undefined;
  /** As `claims.ts` names it. */
  state: number;
  /** Written across it. */
  mark?: string;
  /** It has a red dot as long as it can be claimed. */
  hasRed?: boolean;
  /** Beside its slot a tap tells nothing. */
  isQuiet?: boolean;
}

export interface DayActions {
  claim: () => void;
  answer: keyof Messages;
  /** What a tap does in place of claiming or telling what the item is. */
  tap?: () => void;
}

const frameOf = (isClaimed: boolean) => `ui/com/common/cm_frame_rongqi${isClaimed ? 4 : 3}.png`;

/** A day of a calendar and its gift: wherever it is tapped, it claims once, and tells what it brings until then. */
export class DayCell extends widget({
  scene: 'client/comp/feature/DayCell.scene',
  controls: { imgFrame: Image, txtDay: Label, grid: Grid, txtMark: Label },
}) {
  private day: DayGift = { text: '', item: null, state: 0 };
  private actions: DayActions | undefined;

  show(day: DayGift, actions: DayActions) {
    this.day = day;
    this.actions = actions;
    this.redraw();
  }

  protected override draw() {
    const { day, actions, ui } = this;
    const { text, item, state, mark = '', hasRed = false, isQuiet = false } = day;
    ui.imgFrame.skin = frameOf(state === CLAIMED);
    ui.txtDay.text = text;
    ui.grid.data = item ?? null;
    ui.grid.marks = { ...claimMarks(state), red: hasRed && state === READY };
    ui.txtMark.text = mark;
    const isPressed = state === READY || actions?.tap !== undefined;
    ui.grid.showTip = !isPressed;
    if (!actions || !isPressed) this.onClick = isQuiet ? undefined : () => ui.grid.openTip();
    else once(this, actions.tap ?? actions.claim, actions.answer);
  }
}
