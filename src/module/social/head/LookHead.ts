import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { urlHead } from '../../../core/Skins';
import { widget } from '../../../core/screen';
import { Image, Label, Node } from '../../../engine/ui';
import { LookCell, lookMarks } from './LookCell';
import type { Look } from './looks';

const RADIUS = 55;

/** A head, a figure or a spirit to choose. */
export class LookHead extends widget(
  {
    scene: 'client/roleInfo/LookHead.scene',
    controls: { ...lookMarks, boxHead: Node, imgHead: Image, txtName: Label },
  },
  LookCell,
) {
  protected override init() {
    const opening = new Node();
    opening.graphics.circle(RADIUS, RADIUS, RADIUS, '#ffffff');
    this.ui.boxHead.mask = opening;
    this.ui.txtName.fit = true;
  }

  protected override drawLook({ id, effect, name, isOwned }: Look) {
    const { boxHead, imgHead, txtName } = this.ui;
    boxHead.gray = !isOwned;
    imgHead.skin = effect ? '' : urlHead(id);
    attach(boxHead, 'head', effect && { effect, action: ActionName.STAND, x: -5, y: 10, scale: 0.75 });
    txtName.text = name;
  }
}
