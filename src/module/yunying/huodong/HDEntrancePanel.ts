import { Countdown } from '../../../core/Countdown';
import { all, controlsIn, panel, panels, register } from '../../../core/screen';
import { font, getStamp, greenColor, toDateTwo2 } from '../../../core/text';
import { type Point, Rect } from '../../../engine/geometry';
import { tween, tweens } from '../../../engine/tweens';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { JieriInfo, JieriTabInfo } from '../../../net/wire/records';
import { HubBase, type HubList } from '../../comp/tabs/HubBase';
import type { HubTab, Strip } from '../../comp/tabs/HubStrip';

const plateControls = { imgFrame: Image, txtName: Label, red: Node };
const areaOf = ({ rectX1, rectY1, rectX2, rectY2 }: JieriTabInfo) =>
  new Rect(rectX1, rectY1, rectX2 - rectX1, rectY2 - rectY1);
const byID = (one: { id: number }, other: { id: number }) => one.id - other.id;

/** In ms: the plates come up one after the other, the lowest first. */
const STEP = 50;
const RISE = 150;
const DEPTH = 180;

/** The way into a feast: its pages stand behind plates that the server has placed. */
export class HDEntrancePanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/HDEntrancePanel.scene',
    controls: {
      imgBg: Image,
      boxTime: Node,
      ...all(plateControls, 'plate1', 'plate2', 'plate3', 'plate4', 'plate5', 'plate6', 'plate7', 'plate8'),
      txtTime: HtmlText,
      btnHome: Button,
    },
  },
  HubBase,
) {
  private readonly time = new Countdown(this, {
    text: '剩余时间：{1}',
    format: (seconds) => font(toDateTwo2(seconds), greenColor),
    show: (line) => {
      this.ui.txtTime.html = line;
    },
  });

  /** Where the scene has the plates; those that the server doesn't place stay there. */
  private spots: readonly Point[] = [];

  protected override init() {
    super.init();
    this.spots = this.plates.map(({ x, y }) => ({ x, y }));
    const { btnBack, btnHome } = this.ui;
    btnBack.onClick = () => (this.tabs.page ? this.showPlates() : this.close());
    btnHome.onClick = () => {
      this.showPlates();
      panels.MenuBar.onHome();
    };
  }

  protected override makeStrip(): Strip {
    const strip: Strip = { onPick() {}, show: (tabs) => this.drawPlates(tabs) };
    this.plates.forEach((plate, index) => {
      plate.onClick = () => strip.onPick(index);
    });
    return strip;
  }

  protected override turnTo(...[list, firstPage, , layout]: HubList) {
    const tabs = [...list].sort(byID).slice(0, this.plates.length);
    this.tabs.show(tabs, firstPage, { orNone: true });
    this.time.start(layout ? getStamp(layout.leftTime) : -1);
    this.layOut(layout);
    this.raise(this.plates.slice(0, tabs.length));
  }

  protected override onClose() {
    super.onClose();
    for (const plate of this.plates) tweens.stop(plate);
  }

  private get plates() {
    const { plate1, plate2, plate3, plate4, plate5, plate6, plate7, plate8 } = this.ui;
    return [plate1, plate2, plate3, plate4, plate5, plate6, plate7, plate8];
  }

  private layOut(layout: JieriInfo | null) {
    const places = [...(layout?.tabs ?? [])].sort(byID);
    if (layout) this.ui.imgBg.skin = `res/image/com/skin/bg_skin_${layout.bg}.jpg`;
    this.plates.forEach((plate, index) => {
      const place = places[index];
      const { x, y } = place ?? this.spots[index];
      plate.setPos(x, y);
      plate.hitArea = place && areaOf(place);
      if (layout) controlsIn(plate, plateControls).imgFrame.skin = `res/image/com/skin/frame_titledi_${layout.bg}.png`;
    });
  }

  private raise(plates: readonly Node[]) {
    const fromTop = [...plates].sort((one, other) => one.y - other.y);
    fromTop.forEach((plate, index) => {
      const { y } = plate;
      plate.y = y + DEPTH;
      plate.scaleY = plate.alpha = 0.1;
      const delay = (this.plates.length - 1 - index) * STEP;
      tween(plate, { y, scaleY: 1, alpha: 1 }, RISE, { ease: 'quintIn', delay, replace: true });
    });
  }

  private showPlates() {
    this.tabs.close();
    this.tabs.draw();
  }

  private drawPlates(tabs: readonly HubTab[]) {
    const { ui } = this;
    const hasPage = this.tabs.page !== undefined;
    this.plates.forEach((plate, index) => {
      const tab = tabs[index];
      plate.visible = tab !== undefined && !hasPage;
      if (!tab) return;
      const { txtName, red } = controlsIn(plate, plateControls);
      plate.name = `tab${tab.panelID}`;
      txtName.text = tab.name;
      red.visible = tab.red > 0;
    });
    ui.btnHome.visible = hasPage;
    ui.boxTime.visible = !hasPage;
  }
}

register({ HDEntrancePanel });
