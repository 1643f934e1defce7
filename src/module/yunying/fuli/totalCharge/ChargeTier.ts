import { Global } from '../../../../core/Global';
import { all, getLang, once, widget } from '../../../../core/screen';
import { shouchongPay } from '../../../../core/shouchongPay';
import { set } from '../../../../engine/set';
import { Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { ShanghailingInfo } from '../../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../../comp/feature/claims';
import { Grids } from '../../../comp/grid/Grids';

const FOLDER = 'ui/com/fuli/totalCharge/';
const SCALE = 0.7;
const ROOM = 270;

/** Where the way goes on from a tier, and which one it leads to. */
export interface Way {
  to: 'right' | 'left' | 'down';
  isLit: boolean;
}

const arrows = { right: { x: 314, y: 78, rotation: 0 }, left: { x: -14, y: 78, rotation: 180 } };
const down = { x: 150, y: 170, rotation: 90 };

/** What a sum of payments brings. */
export class ChargeTier extends widget({
  scene: 'client/yunying/fuli/totalCharge/ChargeTier.scene',
  controls: {
    ...all(Image, 'imgPlate', 'imgArrow'),
    ...all(Node, 'box', 'imgGot', 'red'),
    ...all(Label, 'txtNeed', 'txtAction'),
    items: Grids,
  },
}) {
  private tier: ShanghailingInfo | null = null;
  private isFirst = false;
  private way: Way | undefined;

  show(tier: ShanghailingInfo | null, isFirst: boolean, way: Way | undefined) {
    this.tier = tier;
    this.isFirst = isFirst;
    this.way = way;
    this.redraw();
  }

  protected override draw() {
    const { tier, isFirst, way, ui } = this;
    ui.box.visible = tier !== null;
    ui.imgArrow.visible = way !== undefined;
    if (way) {
      set(ui.imgArrow, way.to === 'down' ? down : arrows[way.to]);
      ui.imgArrow.skin = `${FOLDER}l_image_jiantou${way.isLit ? '' : '2'}.png`;
    }
    if (!tier) return;
    const { id, needTotal, item, state } = tier;
    const isLit = state === READY || (isFirst && state === OPEN);
    ui.imgPlate.skin = `${FOLDER}l_frame_jldi${isLit ? 'lq' : ''}.png`;
    ui.txtNeed.text = getLang(Global.isCN ? '累计充值{1}元' : '累计储值{1}仙玉', [needTotal]);
    ui.items.data = item;
    ui.items.owner.setScale(Math.min(SCALE, ROOM / (ui.items.owner.width || 1)));
    ui.imgGot.visible = state === CLAIMED;
    ui.red.visible = state === READY;
    const action = state === READY ? { text: '领取', color: '#96552a' } : { text: '前往', color: '#508769' };
    set(ui.txtAction, action, { visible: state !== CLAIMED });
    const claim = () => (state === READY ? MsgSender.CG_SHANGHAILING_GET(id) : shouchongPay());
    once(ui.txtAction, claim, 'GC_SHANGHAILING_QUERY');
  }
}
