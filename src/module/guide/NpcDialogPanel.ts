import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, panel, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { askToLoad } from '../../core/ui/askToLoad';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { HtmlText, Image, Label } from '../../engine/ui';
import type { GuideTalkInfo } from '../../net/wire/records';
import { FigureView } from '../comp/role/FigureView';
import { GuideManager } from './GuideManager';
import { Voice } from './Voice';

const RIGHT = 3;
/** Where the speaker and his name are: he isn't seen, or stands on the left, in the middle or on the right. */
const places = [
  { x: 0, name: 10 },
  { x: 140, name: 10 },
  { x: 360, name: 10 },
  { x: 580, name: 470 },
];
/** He is taller than the others. */
const GIANT = 3013;

/** Somebody speaks to the player, who taps when he has read it. */
export class NpcDialogPanel extends panel({
  scene: 'ui/panel/npc/NpcDialogPanel.scene',
  name: 'npcDialog',
  layer: 'top',
  mask: 0.6,
  loading: true,
  controls: { imgDi: Image, spRole: Area, txtName: Label, txtContent: HtmlText },
}) {
  private readonly figure = new FigureView();
  private readonly voice = new Voice();
  private imgX = 0;

  override open(talk: GuideTalkInfo) {
    super.open(talk);
  }

  override onBgTouch() {
    this.goOn();
  }

  /** Nobody says it again. */
  override onErr() {
    const [talk] = this.args as [GuideTalkInfo];
    super.onErr();
    askToLoad(() => this.open(talk));
  }

  /** He waits for an answer, whatever opens meanwhile, like the city after a login. */
  override onHide() {
    timers.frames(1, this, this.comeForward);
  }

  reflush({ name, content, pos, body, action, sound }: GuideTalkInfo) {
    const { imgDi, txtName, txtContent } = this.ui;
    const { figure } = this;
    const place = places[pos] ?? places[0];
    const isRight = pos === RIGHT;
    set(txtName, { text: name, x: place.name });
    txtContent.html = content;
    set(imgDi, { scaleX: isRight ? -1 : 1, x: isRight ? this.imgX + imgDi.width : this.imgX });
    figure.setPos(place.x, body === GIANT ? -120 : -50);
    figure.show(pos ? { body, form: 'large', action } : null);
    this.voice.say(sound);
    const way = isRight ? 1 : -1;
    set(figure, { scaleX: 0.7 * way, scaleY: 0.7 });
    tween(figure, { scaleX: 1.1 * way, scaleY: 1.1 }, 200, { ease: 'backOut', replace: true });
  }

  protected override init() {
    const { spRole, txtName, txtContent, imgDi } = this.ui;
    spRole.addChild(this.figure);
    txtName.font = Global.font2;
    set(txtContent, { color: '#3a3b3d', fontSize: 30, lineHeight: 35, width: 620 });
    this.imgX = imgDi.x;
    this.body!.onClick = () => this.goOn();
  }

  protected override onShow() {
    const [talk] = this.args as [GuideTalkInfo];
    this.reflush(talk);
    if (!this.visible) this.onHide();
  }

  protected override onClose() {
    this.voice.stop();
    this.figure.show(null);
    SoundManager.stopCurSound();
  }

  /** The tutorial closes it with its next step. If that waits for something else, nobody would. */
  private goOn() {
    if (this.inStage() && !GuideManager.check(GuideEvent.NPC_DIALOG_NEXT)) this.close();
  }
}

register({ NpcDialogPanel });
