import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { Global } from '../../../core/Global';
import { Picture, panel, register } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { askToLoad } from '../../../core/ui/askToLoad';
import { PanelManager } from '../../../core/ui/PanelManager';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { tween, tweens } from '../../../engine/tweens';
import { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { FigureView } from '../../comp/role/FigureView';
import { GuideManager } from '../../guide/GuideManager';
import { bindNaming, namingControls } from './naming';

const GROUND = 509002;
const BOX = 509003;
const FAIRY = 3002;
const LONGEST_NAME = 6;

/** In ms, from the moment the player has his name. */
const WHITE_FROM = 2000;
const WHITE_AT = 3000;
const FADE = 1000;

/** Asks a new player what he is called. */
export class CreateRolePanel extends panel({
  scene: 'ui/panel/login/CreateRolePanel.scene',
  name: 'createRole',
  full: true,
  loading: true,
  controls: { ...namingControls, imgBg: Picture, boxButtons: Node, imgCover: Node },
}) {
  private readonly figure = new FigureView();
  private isLeaving = false;
  private naming!: ReturnType<typeof bindNaming>;

  /** Nobody asks for the name again. */
  override onErr() {
    super.onErr();
    askToLoad(() => this.open());
  }

  GC_ROLE_RANDOM_NAME(name: string) {
    if (this.inStage()) this.naming.take(name);
  }

  /** The tutorial goes on: everything turns white, and the city comes out of it. */
  hide() {
    if (!this.isOpen || this.isLeaving) return;
    if (!this.isReady) return this.close();
    this.isLeaving = true;
    const { boxButtons, imgCover } = this.ui;
    this.figure.play(ActionName.JUMP2, () => this.figure.show(null));
    this.playBox(ActionName.SHOW);
    boxButtons.visible = false;
    imgCover.graphics.clear();
    imgCover.graphics.rect(0, 0, Global.STAGE_WIDTH, Global.STAGE_HEIGHT, '#ffffff');
    set(imgCover, { visible: true, alpha: 0, mouseEnabled: true });
    tween(imgCover, { alpha: 1 }, FADE, { delay: WHITE_FROM });
    timers.once(WHITE_AT, this, this.uncover);
  }

  protected override init() {
    const { ui } = this;
    set(ui.input, { maxChars: LONGEST_NAME, raw: true });
    ui.imgBg.addChild(this.figure);
    this.naming = bindNaming(ui, {
      isOpen: () => this.inStage() && !this.isLeaving,
      send(name) {
        MsgSender.CG_ROLE_CHANGE_NAME_GUIDE(name, 0);
        GuideManager.check(GuideEvent.CREATE_ROLE);
      },
      answer: 'GC_ROLE_CHANGE_NAME_GUIDE',
    });
  }

  protected override onShow() {
    const { imgBg, boxButtons, imgCover } = this.ui;
    this.isLeaving = false;
    this.isFull = true;
    imgCover.visible = false;
    imgBg.visible = true;
    boxButtons.visible = true;
    attach(imgBg, 'ground', { effect: GROUND, x: imgBg.width / 2, y: imgBg.height, above: 0 });
    this.playBox();
    this.figure.setPos(imgBg.width / 2 + 100, imgBg.height / 2 + 275);
    this.figure.show({ body: FAIRY, first: ActionName.SHOW });
    this.naming.ask();
    GuideManager.check(GuideEvent.CREATE_OPEN);
  }

  protected override onClose() {
    this.figure.show(null);
    tweens.stop(this.ui.imgCover);
  }

  private playBox(first?: string) {
    const { imgBg } = this.ui;
    attach(imgBg, 'box', { effect: BOX, action: ActionName.STAND, first, x: imgBg.width / 2, y: imgBg.height });
  }

  private uncover() {
    const { imgBg, imgCover } = this.ui;
    imgBg.visible = false;
    this.isFull = false;
    PanelManager.checkFull();
    tween(imgCover, { alpha: 0 }, FADE, { replace: true, done: () => this.finish() });
  }

  private finish() {
    this.close();
    GuideManager.check(GuideEvent.CREATE_ROLE_CLOSE);
  }
}

register({ CreateRolePanel });
