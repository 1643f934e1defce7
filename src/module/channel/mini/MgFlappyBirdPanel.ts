import { getLang, panel, panels, register } from '../../../core/screen';
import { Button, Label, Node } from '../../../engine/ui';
import { BirdField } from '../../copy/flappybird/BirdField';

/** Where gaps may lie, each as often as the others. */
const gaps = [100, -200, 150, -300, 250, -180, 210, 130].map((y) => ({ y, weight: 1 }));

/** The bird between pipes, for builds without a server. */
export class MgFlappyBirdPanel extends panel({
  scene: 'ui/panel/channel/mini/MgFlappyBirdPanel.scene',
  res: ['ui/com/copy/flappybird.atlas'],
  full: true,
  loading: true,
  controls: { field: BirdField, boxStart: Node, boxScore: Node, txtScore: Label, btnStart: Button },
}) {
  start() {
    this.ui.field.begin({
      gaps,
      score: () => this.redraw(),
      over: ({ nowScore }) => panels.MgFlappyBirdEndPanel.show(nowScore),
    });
    this.redraw();
  }

  protected override init() {
    this.ui.btnStart.onClick = () => this.start();
  }

  protected override draw() {
    const { field, boxStart, boxScore, txtScore } = this.ui;
    boxStart.visible = !field.hasRun;
    field.visible = field.hasRun;
    boxScore.visible = field.hasRun;
    txtScore.text = getLang('本轮积分：{1}', [field.points]);
  }

  protected override onClose() {
    this.ui.field.clear();
  }
}

register({ MgFlappyBirdPanel });
