import { widget } from '../../core/screen';
import { Selection } from '../../engine/controls/Selection';
import { Button, Image, Node } from '../../engine/ui';
import { ScaleButton } from './base/ScaleButton';

const BUTTON_WIDTH = 74;
/** The ring reaches out of its button by so much. */
const RING_EDGE = 12;

/** Picture buttons for all and for each of six colours; a ring marks the selected one. */
export class TabExt2 extends widget({
  scene: 'ui/panel/comp/Tab2.scene',
  controls: {
    boxCamp: Node,
    btnAll: Button,
    btnColor1: Button,
    btnColor2: Button,
    btnColor3: Button,
    btnColor4: Button,
    btnColor5: Button,
    btnColor6: Button,
    imgCampOver: Image,
  },
}) {
  private btns: readonly Button[] = [];
  /** Those that show, in order. An index is a place among these. */
  private btns2: readonly Button[] = [];
  private readonly selection = new Selection(this, () => {
    this.ui.imgCampOver.x = BUTTON_WIDTH * this.selectedIndex - RING_EDGE;
  });

  /** Shows the buttons of these numbers: 0 for all, 1 to 6 for the colours. */
  setData(shown: readonly number[], callback: (index: number) => void) {
    this.btns2 = this.btns.filter((_button, number) => shown.includes(number));
    this.ui.boxCamp.width = BUTTON_WIDTH * this.btns2.length;
    for (const button of this.btns) button.visible = this.btns2.includes(button);
    this.btns2.forEach((button, place) => {
      button.x = BUTTON_WIDTH * place;
      button.getComponent(ScaleButton)?.onEnable();
    });
    this.selectedIndex = 0;
    this.selection.handler = callback;
  }

  get selectedIndex() {
    return this.selection.index;
  }
  set selectedIndex(index: number) {
    this.onSelect(this.btns2[index]);
  }

  /** Tells the panel also when the button is selected already. */
  onSelect(button: Button) {
    const place = this.btns2.indexOf(button);
    if (place >= 0) this.selection.force(place);
  }

  protected override init() {
    const { btnAll, btnColor1, btnColor2, btnColor3, btnColor4, btnColor5, btnColor6 } = this.ui;
    this.btns = [btnAll, btnColor1, btnColor2, btnColor3, btnColor4, btnColor5, btnColor6];
    for (const button of this.btns) button.onClick = () => this.onSelect(button);
  }
}
