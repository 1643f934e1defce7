import { panel, register } from '../../../../core/screen';
import { Button, Label } from '../../../../engine/ui';
import { FigureView } from '../../../comp/role/FigureView';

const HERO = 505008;
const WON = 1;

/** How a level of the towers has ended. */
export class ShenmoEnd extends panel({
  scene: 'ui/panel/channel/mini/shenmohuanjing/ShenmoEnd.scene',
  res: ['ui/com/copy/shenmo.atlas', 'ui/cn/copy/flappybird.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { figure: FigureView, txtBubble: Label, txtLine: Label, btnOK: Button },
}) {
  private result = WON;

  override open(result: number) {
    this.result = result;
    super.open();
  }

  protected override init() {
    this.ui.btnOK.onClick = () => this.close();
  }

  protected override onShow() {
    const { figure, txtBubble, txtLine } = this.ui;
    const isWon = this.result === WON;
    figure.show({ body: HERO, mirrored: isWon });
    txtBubble.text = isWon ? '算你厉害' : '你还得练';
    txtLine.text = isWon ? '踏破凌霄！' : '快随我回家！';
  }
}

register({ ShenmoEnd });
