import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { Countdown } from '../../../core/Countdown';
import { Area, all, getLang, type Ui } from '../../../core/screen';
import { greenColor } from '../../../core/text';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import { RoleBase } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { RoleHead } from '../../comp/role/RoleHead';
import { urlBubble } from './LookBubble';
import { BUBBLE, bonusLines, durationOf, FIGURE, FRAME, HEAD, type Look, stateColor, TITLE } from './looks';

export const previewControls = {
  head: RoleHead,
  imgBubble: Image,
  boxFigure: Area,
  boxTitle: Node,
  ...all(Label, 'txtName', 'txtTime', 'txtSource', 'txtAttr1', 'txtAttr2'),
  txtCondition: HtmlText,
};

/** Shows the player as he would look, and what it takes to look like that. */
export class LookPreview {
  private readonly figure = new FigureView();
  private readonly follower = new FigureView();
  private readonly time: Countdown;

  /** `onEnd` runs when the player has lost what he looks at. */
  constructor(
    private readonly ui: Ui<typeof previewControls>,
    owner: object,
    onEnd: () => void,
  ) {
    this.time = new Countdown(owner, { show: (text) => set(ui.txtTime, { text, color: greenColor }), onEnd });
    ui.head.isClick = false;
    ui.boxFigure.addChild(set(this.figure, { x: 60, y: 240, scaleX: 1.1, scaleY: 1.1 }));
    ui.boxFigure.addChild(set(this.follower, { x: 236, y: 229, scaleX: 0.88, scaleY: 0.88 }));
    for (const text of [ui.txtName, ui.txtCondition, ui.txtSource]) text.fit = true;
  }

  clear() {
    const { txtName, txtTime, txtCondition, txtSource } = this.ui;
    this.time.stop();
    for (const text of [txtName, txtTime, txtSource]) text.text = '';
    txtCondition.html = '';
  }

  /** `body` and `follower` are what a figure is shown with. */
  show(kind: number, look: Look, body: number, follower: number) {
    const { ui } = this;
    const { id, effect } = look;
    const color = stateColor(look);
    ui.txtName.text = kind === TITLE || (kind === FIGURE && !look.isFollower) ? '' : look.name;
    set(ui.txtCondition, { html: look.condition, color });
    ui.txtSource.text = look.source;
    this.showTime(durationOf(look, kind), color);
    if (kind === HEAD) this.showHead({ head: id, headDynamic: effect });
    else if (kind === FRAME) this.showHead({ headFrame: id, headFrameDynamic: effect });
    else if (kind === FIGURE) this.showFigure(body, follower);
    else if (kind === TITLE) this.showTitle(look);
    else if (kind === BUBBLE) ui.imgBubble.skin = urlBubble(id);
  }

  private showTime(duration: string | number, color: string) {
    if (typeof duration === 'number') return this.time.start(duration || -1);
    this.time.stop();
    set(this.ui.txtTime, { text: duration, color });
  }

  private showHead(change: Partial<RoleBase>) {
    this.ui.head.data = Object.assign(new RoleBase(), RoleData.data, { lv: 0 }, change);
  }

  private showFigure(body: number, follower: number) {
    this.figure.show({ body, first: ActionName.STAND });
    this.follower.show({ body: follower, first: ActionName.STAND });
  }

  private showTitle(title: Look) {
    const { boxTitle, txtAttr1, txtAttr2 } = this.ui;
    const { effect } = title;
    attach(boxTitle, 'title', effect && { effect, action: ActionName.ANIMATION, x: 180, y: 386, scale: 1.1 });
    const [first = '无', second = ''] = bonusLines(title, ' +').map((line) => getLang('全体') + line);
    txtAttr1.text = first;
    txtAttr2.text = second;
  }
}
