import { Global } from '../../core/Global';
import { urlSkill } from '../../core/Skins';
import { Area, all, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { HtmlText, Image, Label } from '../../engine/ui';
import type { TjmazeBuffInfo } from '../../net/wire/records';
import { RollingCard } from '../comp/feature/RollingCard';

const descLook = {
  y: 250,
  width: 129,
  fontSize: 20,
  color: '#dad4bd',
  leading: 3,
  align: 'center',
  wordWrap: true,
} as const;

/** The card of a buff for the present walk through the maze. */
export class MazeBuffItem extends widget(
  {
    scene: 'ui/panel/maze/MazeBuffItem.scene',
    controls: {
      ...all(Image, 'imgFrame', 'imgIcon'),
      boxCnt: Area,
      ...all(Label, 'txtCnt', 'txtName'),
      txtDesc: HtmlText,
    },
  },
  RollingCard,
) {
  protected override readonly size = { width: 151, height: 436 };
  private buff: TjmazeBuffInfo | undefined;
  private showsCount = true;

  setData(buff: TjmazeBuffInfo, showsCount = true) {
    this.buff = buff;
    this.showsCount = showsCount;
    this.redraw();
  }

  protected override draw() {
    const { ui, buff } = this;
    if (!buff) return;
    ui.imgFrame.skin = `ui/com/maze/gzcg_frame_jineng${buff.color}.png`;
    ui.imgIcon.skin = urlSkill(buff.icon);
    ui.boxCnt.visible = this.showsCount;
    ui.txtCnt.text = buff.cnt;
    ui.txtName.text = buff.name;
    ui.txtName.color = Global.color[buff.color] ?? Global.color[0];
    set(ui.txtDesc, descLook, { html: buff.desc });
  }
}
