import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { urlHead, urlHeadFrame } from '../../../core/Skins';
import { onceAtATime, Picture, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { openPlayerCard } from '../head/openPlayerCard';

/** A player's head in his frame. A tap asks for his card. */
export class RoleHead extends widget({
  scene: 'ui/panel/comp/role/RoleHead.scene',
  controls: { boxHead: Node, imgHead: Picture, imgFrame: Image, imgLv: Node, txtLv: Label },
}) {
  /** Tells the server where the player was tapped. */
  queryType = 0;
  isClick = true;
  /** Gets the taps in place of the server. */
  onHeadFun: ((role: RoleBase | null) => void) | undefined;

  private role: RoleBase | null = null;
  private hasName = false;
  private nameText: Label | undefined;
  private readonly askForCard = onceAtATime(
    this,
    () => this.role && openPlayerCard(this.role, this.queryType),
    'GC_ROLE_PLAYER_INFO',
  );

  get data() {
    return this.role;
  }
  set data(role: RoleBase | null) {
    this.role = role;
    this.redraw();
  }

  /** His name below the head. */
  set showName(isShown: boolean) {
    this.hasName = isShown;
    this.redraw();
  }

  protected override init() {
    const { boxHead } = this.ui;
    const opening = new Node();
    opening.graphics.circle(boxHead.width / 2, boxHead.height / 2, boxHead.width / 2, '#ffffff');
    boxHead.mask = opening;
    this.on('click', this.onTap, this);
  }

  protected override draw() {
    const { ui, role } = this;
    const { head = 0, headDynamic, headFrame = 0, headFrameDynamic, lv, name = '' } = role ?? {};
    ui.imgHead.skin = head && !headDynamic ? urlHead(head) : '';
    ui.imgFrame.skin = role && !headFrameDynamic ? urlHeadFrame(headFrame) : '';
    ui.txtLv.text = lv || '';
    ui.imgLv.visible = Boolean(lv);
    const isAlive = head !== 0 && headDynamic;
    attach(ui.boxHead, 'headFx', isAlive && { effect: head, action: ActionName.STAND, x: -5, y: 10, scale: 0.75 });
    attach(
      ui.imgFrame,
      'kuangFx',
      headFrameDynamic && { effect: headFrame, action: ActionName.ANIMATION, x: 80, y: 80 },
    );
    if (this.hasName) this.nameText ??= this.addName();
    if (this.nameText) this.nameText.text = this.hasName ? name : '';
  }

  private addName() {
    const text = this.addChild(new Label()).setPos(0, 160);
    const look = { raw: true, fontSize: 22, color: '#ffffff', stroke: 2, align: 'center', fit: true } as const;
    return set(text, { width: 180, centerX: 0, ...look });
  }

  private onTap(press: Press) {
    press.stop();
    if (this.onHeadFun) this.onHeadFun(this.role);
    else if (this.isClick) this.askForCard();
  }
}
