import { all, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { type ClaimActions, ClaimButton } from '../../comp/feature/ClaimButton';
import { Grids } from '../../comp/grid/Grids';

export interface Task {
  /** As markup, like what stands below it: how far it is. */
  title: string;
  line: string;
  items: readonly ItemData[];
  /** As `claims.ts` names it. */
  state: number;
}

export interface CardLook {
  ground?: string;
  /** Of what is written. */
  color?: string;
  /** In a corner: whether it comes back each day. */
  flag?: string;
}

const SCALE = 0.8;
/** Where the items begin. */
const LINE_END = 112;

/** A task of an event as a card, three of which stand side by side. */
export class TaskCard extends widget({
  scene: 'client/yunying/huodong/tasks/TaskCard.scene',
  controls: { imgBg: Image, txtFlag: Label, ...all(HtmlText, 'txtDesc', 'txtCount'), items: Grids, claim: ClaimButton },
}) {
  private task: Task | undefined;
  private look: CardLook = {};
  private actions: Partial<ClaimActions> = {};

  show(task: Task, look: CardLook, actions: ClaimActions) {
    this.task = task;
    this.look = look;
    this.actions = actions;
    this.redraw();
  }

  protected override draw() {
    const { task, look, actions, ui } = this;
    if (!task) return;
    const { ground = 'ui/com/common/cm_frame_rongqi3.png', flag = '', color = '#6b4a2b' } = look;
    const { owner } = ui.items;
    ui.imgBg.skin = ground;
    set(ui.txtDesc, { fit: true, html: task.title, color });
    ui.txtFlag.text = flag;
    // One line of the title leaves room for two of what stands below it.
    const y = ui.txtDesc.y + ui.txtDesc.layout.height;
    set(ui.txtCount, { color, html: task.line, fit: true, valign: 'bottom', y, height: LINE_END - y });
    ui.items.data = task.items;
    owner.setScale(SCALE).x = (this.width - owner.width * SCALE) / 2;
    ui.claim.show(task.state, actions);
  }
}
