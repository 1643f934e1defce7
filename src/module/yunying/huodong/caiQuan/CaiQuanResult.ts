import { all, once, panel, register } from '../../../../core/screen';
import { RoleData } from '../../../../data/RoleData';
import { set } from '../../../../engine/set';
import { Button, Image, Label } from '../../../../engine/ui';
import type { Messages } from '../../../../net/wire/messages';
import { Grids } from '../../../comp/grid/Grids';
import { FigureView } from '../../../comp/role/FigureView';
import { largeHand, outcomes, shareGame } from './hands';

/** How a round of rock, paper, scissors has ended. */
export class CaiQuanResult extends panel({
  scene: 'ui/panel/yunying/huodong/caiQuan/CaiQuanResult.scene',
  mask: 0.4,
  dialog: true,
  controls: {
    ...all(FigureView, 'leftFigure', 'rightFigure'),
    ...all(Label, 'txtLeft', 'txtRight', 'txtOutcome'),
    ...all(Image, 'imgLeft', 'imgRight'),
    items: Grids,
    btnShare: Button,
  },
}) {
  private round: Messages['GC_ABS_FINGER_GUESS_DO'] | undefined;

  GC_ABS_FINGER_GUESS_DO(...round: Messages['GC_ABS_FINGER_GUESS_DO']) {
    this.round = round;
  }

  protected override init() {
    const { btnShare, items } = this.ui;
    once(btnShare, shareGame);
    items.centre();
  }

  protected override draw() {
    const { ui, round } = this;
    if (!round) return;
    const [, outcome, items, leftBody, leftName, rightBody, rightName, leftHand, rightHand] = round;
    ui.leftFigure.show({ body: leftBody, mirrored: true });
    ui.rightFigure.show({ body: rightBody });
    // One of the two is the player, whose name is never translated.
    const nameOf = (text: string) => ({ text, fit: true, raw: text === RoleData.data?.name });
    set(ui.txtLeft, nameOf(leftName));
    set(ui.txtRight, nameOf(rightName));
    ui.imgLeft.skin = largeHand(leftHand);
    ui.imgRight.skin = largeHand(rightHand);
    ui.txtOutcome.text = outcomes[outcome] ?? '';
    ui.items.data = items;
  }
}

register({ CaiQuanResult });
