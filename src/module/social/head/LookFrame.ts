import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { urlHeadFrame } from '../../../core/Skins';
import { widget } from '../../../core/screen';
import { Image, Node } from '../../../engine/ui';
import { LookCell, lookMarks } from './LookCell';
import type { Look } from './looks';

/** A frame to choose. */
export class LookFrame extends widget(
  { scene: 'client/roleInfo/LookFrame.scene', controls: { ...lookMarks, imgFrame: Image, imgLock: Node } },
  LookCell,
) {
  protected override drawLook({ id, effect, isOwned }: Look) {
    const { imgFrame, imgLock } = this.ui;
    const isEmpty = this.isFirst;
    const isAlive = !isEmpty && effect;
    imgFrame.skin = isEmpty || effect ? '' : urlHeadFrame(id);
    imgFrame.gray = !isOwned;
    attach(imgFrame, 'frame', isAlive && { effect, action: ActionName.ANIMATION, x: 67, y: 67, scale: 0.9 });
    imgLock.visible = !isOwned && !isEmpty;
  }
}
