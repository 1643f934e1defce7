import { Area, panel, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';

/** The chosen box stands out. */
const [LARGE, SMALL] = [1, 0.9];

/** How hard the next walk through the maze will be. */
export class MazeDiffPanel extends panel({
  scene: 'ui/panel/maze/MazeDiffPanel.scene',
  res: ['ui/com/maze.atlas', 'ui/cn/maze.atlas'],
  mask: 0.8,
  dialog: true,
  controls: { imgChosen: Node, boxHard: Area, boxNormal: Area, btnOK: Button },
}) {
  /** 1 is normal, 2 is hard. */
  private diff = 0;

  GC_TJMAZE_DIFF_SELECT_QUERY() {}

  protected override init() {
    this.boxes.forEach((box, index) => {
      box.onClick = () => {
        this.diff = index + 1;
        this.redraw();
      };
    });
    this.ui.btnOK.onClick = () => this.choose();
  }

  protected override onShow() {
    this.diff = 0;
  }

  protected override draw() {
    const { imgChosen } = this.ui;
    this.boxes.forEach((box, index) => {
      box.setScale(index + 1 === this.diff ? LARGE : SMALL);
    });
    const chosen = this.boxes[this.diff - 1];
    imgChosen.visible = chosen !== undefined;
    if (chosen) imgChosen.setPos(chosen.x, chosen.y);
  }

  private get boxes() {
    return [this.ui.boxNormal, this.ui.boxHard];
  }

  private choose() {
    if (!this.diff) return FloatTip.add('请选择难度');
    MsgSender.CG_TJMAZE_DIFF_SELECT(this.diff);
    this.close();
  }
}

register({ MazeDiffPanel });
