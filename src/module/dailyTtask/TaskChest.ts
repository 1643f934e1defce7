import { widget } from '../../core/widget';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { Label } from '../../engine/text/Label';
import type { DailyTask } from '../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../comp/feature/claims';

/** A chest on the bar, which opens at its liveness. */
export class TaskChest extends widget({
  scene: 'ui/panel/dailyTask/TaskChest.scene',
  controls: { imgChest: Image, imgPoint: Node, imgRed: Node, imgGot: Node, txtNeed: Label },
}) {
  /** `skin` is the picture's path up to what tells an opened chest from a closed one. */
  show({ liveness, status }: DailyTask, skin: string) {
    const { imgChest, imgPoint, imgRed, imgGot, txtNeed } = this.ui;
    imgChest.skin = `${skin}${status === CLAIMED ? '_kai' : ''}.png`;
    imgPoint.visible = status !== OPEN;
    imgRed.visible = status === READY;
    imgGot.visible = status === CLAIMED;
    txtNeed.text = liveness;
  }
}
