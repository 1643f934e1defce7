import { getBitBool } from '../../../core/bits';
import { Global } from '../../../core/Global';
import { getLang, widget } from '../../../core/screen';
import { Image, Label, Node } from '../../../engine/ui';
import type { YufuCampInfo } from '../../../net/wire/records';

const PICTURES = 'res/image/com/assistan/yufu';
/** The chosen one stands out. */
const [OUT, IN] = [57, 30];

/** The place of a camp: its yufu, or that it has none. */
export class YufuGrid extends widget({
  scene: 'ui/panel/assistan/yufu/YufuGrid.scene',
  controls: { imgBg: Image, box: Node, imgIcon: Image, txtLv: Label, red: Node },
}) {
  private camp: YufuCampInfo | undefined;
  private mode = 0;
  private isSelected = false;

  /** `mode` tells which red dot counts: that of strengthening, 0, or of the bag, 1. */
  show(camp: YufuCampInfo | undefined, mode: number, isSelected: boolean) {
    this.camp = camp;
    this.mode = mode;
    this.isSelected = isSelected;
    this.visible = camp !== undefined;
    this.redraw();
  }

  protected override draw() {
    const { camp, mode, isSelected, ui } = this;
    if (!camp) return;
    const { item, yufuIcon, red } = camp;
    const look = isSelected ? 'over' : 'normal';
    ui.imgBg.skin = `${PICTURES}/btnbg/yuqh_tab_yufu_${look}_${item ? item.color : 'close'}.png`;
    ui.box.x = isSelected ? OUT : IN;
    ui.imgIcon.skin = `${PICTURES}/btn/${item ? 'n' : 'g'}${yufuIcon}.png`;
    ui.txtLv.font = Global.font2;
    ui.txtLv.text = item ? getLang('{1}阶\n{2}级', [item.yufu?.star ?? 0, item.yufu?.qianghuaLv ?? 0]) : '未炼制';
    ui.red.visible = getBitBool(red, mode + 1);
  }
}
