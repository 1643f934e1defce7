import { Global } from '../../../core/Global';
import { all, once, panels, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LinggenInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { Stars } from '../../comp/star/Stars';
import { isActive } from './linggenRules';

const BAR = 88;

/** What can be done with it, by its state. */
const tags = ['', '可激活', '可升星'];
const READY = 1;

/** A root on the overview. One that is yet to come stands still, and tells how far the player is. */
export class LinggenListItem extends widget({
  scene: 'ui/panel/assistan/linggen/LinggenListItem.scene',
  controls: {
    figure: FigureView,
    ...all(Label, 'txtName', 'txtPieces', 'txtTag'),
    stars: Stars,
    ...all(Node, 'boxPieces', 'boxTag'),
    imgBar: Image,
  },
}) {
  private root: LinggenInfo | undefined;

  show(root: LinggenInfo | undefined) {
    this.root = root;
    this.visible = root !== undefined;
    this.redraw();
  }

  protected override init() {
    const { figure, txtName } = this.ui;
    txtName.font = Global.font2;
    figure.setPos(60, 46).setScale(0.35);
    once(this, () => this.press(), ['GC_LINGGEN_STAR_UP', 'GC_LINGGEN_DETAIL_QUERY']);
  }

  protected override draw() {
    const { root, ui } = this;
    if (!root) return;
    const { lingGenID, name, star, state, curSuipian, maxSuipian } = root;
    const isOwn = isActive(root);
    ui.txtName.text = name;
    set(ui.stars, { visible: isOwn, data: Math.max(0, star) });
    ui.boxPieces.visible = !isOwn;
    ui.txtPieces.text = `${curSuipian}/${maxSuipian}`;
    const share = maxSuipian > 0 ? Math.min(curSuipian / maxSuipian, 1) : 1;
    ui.imgBar.height = Math.max(1, Math.floor(share * BAR));
    ui.txtTag.text = tags[state] ?? '';
    ui.boxTag.visible = ui.txtTag.text !== '';
    ui.figure.show({ body: lingGenID, still: !isOwn });
  }

  /** Wakes it, tells how to come by its fragments, or leads to its own screen. */
  private press() {
    const { root } = this;
    if (!root) return;
    if (isActive(root)) MsgSender.CG_LINGGEN_DETAIL_QUERY(root.lingGenID);
    else if (root.state === READY) MsgSender.CG_LINGGEN_STAR_UP(root.lingGenID);
    else if (root.item) panels.ItemTip.open(root.item);
  }
}
