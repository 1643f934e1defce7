import { all } from '../../../core/ui/controls';
import { widget } from '../../../core/widget';
import { Image } from '../../../engine/Image';
import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import type { QunxingTaskInfo } from '../../../net/wire/records';
import { type ClaimActions, ClaimButton } from '../../comp/feature/ClaimButton';
import { showDrops } from '../../comp/feature/drops';
import { progress } from '../../comp/feature/goals';
import { Grids } from '../../comp/grid/Grids';

export interface CardLook {
  ground?: string;
  colors?: { short: string; enough: string };
  /** Of what is to be done. */
  textColor?: string;
  /** How many of its items it shows. */
  most?: number;
  /** Whether it comes back each day. */
  flag?: string;
}

const SCALE = 0.8;

/** A task of an event as a card, three of which stand side by side. */
export class TaskCard extends widget({
  scene: 'ui/panel/yunying/huodong/tasks/TaskCard.scene',
  controls: { imgBg: Image, ...all(Label, 'txtDesc', 'txtFlag'), txtCount: HtmlText, items: Grids, claim: ClaimButton },
}) {
  private task: QunxingTaskInfo | undefined;
  private look: CardLook = {};
  private actions: Partial<ClaimActions> = {};

  show(task: QunxingTaskInfo, look: CardLook, actions: ClaimActions) {
    this.task = task;
    this.look = look;
    this.actions = actions;
    this.redraw();
  }

  protected override draw() {
    const { task, look, actions, ui } = this;
    if (!task) return;
    const { ground = 'ui/com/common/cm_frame_rongqi3.png', colors, most = 1, flag = '', textColor = '#6b4a2b' } = look;
    const { owner } = ui.items;
    ui.imgBg.skin = ground;
    set(ui.txtDesc, { text: task.desc, color: textColor });
    ui.txtFlag.text = flag;
    set(ui.txtCount, { color: textColor, html: progress(task.nowCnt, task.maxCnt, colors) });
    showDrops(ui.items, task.items.slice(0, most));
    owner.setScale(SCALE).x = (this.width - owner.width * SCALE) / 2;
    ui.claim.show(task.state, actions);
  }
}
