import { attach } from '../../../core/Attach';
import { enter } from '../../../core/Entrance';
import { SoundManager } from '../../../core/SoundManager';
import { all, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { PanelLinks } from '../../comp/PanelLinks';
import { FigureView } from '../../comp/role/FigureView';

const SOUND = 'gxhd01';
const CHEER = 3;

/** Tells whether the great reward of raising stars has been reached. */
export class PandaRewardPanel extends panel({
  scene: 'ui/panel/yunying/huodong/star/PandaRewardPanel.scene',
  name: 'pandaReward',
  mask: 0.8,
  dialog: true,
  queued: true,
  controls: {
    imgBg: Image,
    boxTitle: Node,
    txtTitle: Label,
    ...all(Node, 'spNo', 'spYes'),
    figure: FigureView,
    btnGo: Button,
  },
}) {
  private title = '';
  private figure = 0;
  private isReached = false;

  override open(name: string, body: number, state: number) {
    this.title = name;
    this.figure = body;
    this.isReached = state === 1;
    super.open();
  }

  protected override init() {
    this.ui.btnGo.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_1080);
  }

  protected override onShow() {
    SoundManager.playSound(SOUND);
    enter(this.ui.imgBg, { scaleX: 0 }, { ms: 180, scaleX: 1, ease: 'cubicIn' });
    attach(this.ui.boxTitle, 'cheer', { effect: '$huode', first: 0, action: 'animation2', above: 0 });
  }

  protected override draw() {
    const { ui, title, figure: body, isReached } = this;
    ui.txtTitle.text = title;
    ui.figure.show(body ? { body, action: CHEER } : null);
    ui.spNo.visible = !isReached;
    ui.spYes.visible = isReached;
  }

  protected override onClose() {
    attach(this.ui.boxTitle, 'cheer', null);
  }
}

register({ PandaRewardPanel });
