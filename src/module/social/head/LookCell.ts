import { all, type Ui, Widget } from '../../../core/screen';
import { Node } from '../../../engine/ui';
import type { Look } from './looks';

export interface LookMarks {
  isWorn: boolean;
  isChosen: boolean;
  /** The first frame is the choice to have none. */
  isFirst: boolean;
}

export const lookMarks = all(Node, 'imgWorn', 'imgChosen');

/** What the cells of all kinds have in common. */
export abstract class LookCell extends Widget {
  declare readonly ui: Ui<typeof lookMarks>;
  protected look: Look | undefined;
  protected isFirst = false;
  private marks: LookMarks = { isWorn: false, isChosen: false, isFirst: false };

  show(look: Look, marks: LookMarks) {
    this.look = look;
    this.marks = marks;
    this.isFirst = marks.isFirst;
    this.redraw();
  }

  protected override draw() {
    this.ui.imgWorn.visible = this.marks.isWorn;
    this.ui.imgChosen.visible = this.marks.isChosen;
    if (this.look) this.drawLook(this.look);
  }

  protected abstract drawLook(look: Look): void;
}
