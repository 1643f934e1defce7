import { attach } from '../../../core/Attach';
import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { BaoyuInfo } from '../../../net/wire/records';
import { AssistantHelper } from '../AssistantHelper';
import { showGourd, urlGourd } from './gourdPictures';
import { statusLine } from './gourdRules';

const colors = { locked: '#f2917c', plain: '#dfded2', full: '#86d6a9' };
/** The light round the finest ones, by colour. */
const lights: Record<number, number> = { 6: 601011, 7: 601012, 8: 601013 };

/** One gourd of the collection. */
export class GourdMainItem extends widget({
  scene: 'ui/panel/assistan/gourd/GourdMainItem.scene',
  controls: { imgFrame: Image, imgIcon: Image, imgType: Image, txtName: Label, txtState: Label, red: Node },
}) {
  private gourd: BaoyuInfo | undefined;

  setData(gourd: BaoyuInfo | undefined) {
    this.gourd = gourd;
    this.visible = gourd !== undefined;
    this.redraw();
  }

  protected override draw() {
    const { gourd, ui } = this;
    if (!gourd) return;
    const { color, type, name, isDot } = gourd;
    ui.imgFrame.skin = urlGourd('h_frame_', color);
    showGourd(ui.imgIcon, gourd, 92, 79);
    ui.imgType.skin = urlGourd('h_type', type);
    ui.txtName.text = name;
    const { text, look } = statusLine(gourd, AssistantHelper.nowOpenDay);
    set(ui.txtState, { text, color: colors[look] });
    ui.red.visible = isDot === 1;
    const light = lights[color];
    attach(ui.imgFrame, 'light', light !== undefined && { effect: light });
  }
}
