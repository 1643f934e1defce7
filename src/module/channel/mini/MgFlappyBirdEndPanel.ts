import { getLang, panel, panels, register } from '../../../core/screen';
import { font } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText } from '../../../engine/ui';
import { FigureView } from '../../comp/role/FigureView';

const BIRD = 603054;

/** How a flight without a server has ended. */
export class MgFlappyBirdEndPanel extends panel({
  scene: 'ui/panel/channel/mini/MgFlappyBirdEndPanel.scene',
  res: ['ui/com/copy/flappybird.atlas'],
  controls: { figure: FigureView, txtLines: HtmlText, btnAgain: Button },
}) {
  /** Players still tap when the flight ends. */
  override restMs = 1000;
  private score = 0;

  show(score: number) {
    this.score = score;
    this.open();
  }

  protected override init() {
    const { txtLines, btnAgain } = this.ui;
    set(txtLines, { fontSize: 24, color: '#584730', stroke: 2, strokeColor: '#fff2d5' });
    txtLines.style.align = 'center';
    btnAgain.onClick = () => {
      panels.MgFlappyBirdPanel.start();
      this.close();
    };
  }

  protected override onShow() {
    this.ui.figure.show({ body: BIRD, mirrored: true });
    this.ui.txtLines.html = getLang('本轮获得的积分：{1}', [font(this.score, '#508769')]);
  }
}

register({ MgFlappyBirdEndPanel });
