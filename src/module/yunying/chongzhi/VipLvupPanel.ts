import { enter } from '../../../core/Entrance';
import { all, controlsIn, panel, register, rows } from '../../../core/screen';
import { HtmlText, Label, Node } from '../../../engine/ui';
import type { VipChangeInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';

const GUIDE = 1004;
const ROW = 54;
/** More of them scroll. */
const MOST = 5;
const SLIDE = 60;

const powerParts = { txtDesc: HtmlText, imgNew: Node };

/** Celebrates a new VIP level, and what it brings. */
export class VipLvupPanel extends panel({
  scene: 'ui/panel/yunying/chongzhi/VipLvupPanel.scene',
  res: ['ui/com/vip.atlas'],
  layer: 'top',
  mask: 0.7,
  dialog: true,
  queued: true,
  controls: {
    ...all(Label, 'txtOld', 'txtNew', 'txtNow'),
    boxLevel: Node,
    boxList: Node,
    list: rows(powerParts),
    figure: FigureView,
  },
}) {
  private oldLv = 0;
  private newLv = 0;
  private changes: readonly VipChangeInfo[] = [];

  GC_VIP_CHANGE(oldLv: number, newLv: number, changes: readonly VipChangeInfo[]) {
    this.oldLv = oldLv;
    this.newLv = newLv;
    this.changes = changes;
    this.open();
  }

  protected override init() {
    this.ui.list.renderHandler = (row, _index, { isNew, desc }: VipChangeInfo) => {
      const { txtDesc, imgNew } = controlsIn(row, powerParts);
      txtDesc.html = desc;
      imgNew.visible = isNew === 1;
    };
  }

  protected override onShow() {
    const { ui } = this;
    this.redraw();
    ui.list.scrollValue = 0;
    ui.figure.show({ body: GUIDE, form: 'large', first: 'show' });
    enter(ui.boxLevel, { alpha: 0 }, { ms: 200, alpha: 1 });
    ui.list.comeIn((row, index) => {
      enter(row, { x: -SLIDE, alpha: 0 }, { wait: index * 130 + 200, ms: 100, x: 0, alpha: 1 });
    });
  }

  protected override draw() {
    const { ui, oldLv, newLv, changes } = this;
    ui.txtOld.text = oldLv;
    ui.txtNew.text = newLv;
    ui.txtNow.text = newLv;
    const height = Math.min(changes.length, MOST) * ROW;
    ui.list.height = height;
    ui.list.y = (ui.boxList.height - height) / 2;
    ui.list.array = changes;
  }
}

register({ VipLvupPanel });
