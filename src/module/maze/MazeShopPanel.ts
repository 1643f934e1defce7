import { countDown } from '../../core/Countdown';
import { getLang, hold, once, onceAtATime, panel, panels, register, rows } from '../../core/screen';
import { esc, getStamp } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { TjmazeShopInfo } from '../../net/wire/records';
import { MazeShopItem } from './MazeShopItem';
import { narrow } from './narrow';

const ANSWER = ['GC_TJMAZE_SHOP_QUERY', 'GC_TJMAZE_SHOP_CLOSE'] as const;

/** The travelling merchant: whoever has gone to him can buy until the maze is made anew. */
export class MazeShopPanel extends panel({
  scene: 'ui/panel/maze/MazeShopPanel.scene',
  res: ['ui/com/maze.atlas', 'ui/cn/maze.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(MazeShopItem), txtNone: Node, txtTime: Label, btnGo: Button },
}) {
  private id = 0;
  private goods: readonly TjmazeShopInfo[] = [];
  private isThere = false;
  private canGo = false;
  private endTime = -1;
  private fullWidth = 0;

  GC_TJMAZE_SHOP_QUERY(id: number, goods: readonly TjmazeShopInfo[], state: number, type: number, leftTime: number) {
    this.id = id;
    this.goods = goods;
    this.isThere = state !== 0;
    this.canGo = type === 1;
    this.endTime = getStamp(leftTime);
  }

  override askAgain() {
    MsgSender.CG_TJMAZE_SHOP_QUERY();
  }

  protected override init() {
    const { list, btnGo } = this.ui;
    this.fullWidth = list.width;
    list.renderHandler = (cell: MazeShopItem, _index, goods: TjmazeShopInfo) => {
      cell.setData(goods);
      cell.onClick = onceAtATime(cell, () => this.buy(cell, goods), ANSWER);
    };
    once(btnGo, () => this.go(), ANSWER);
  }

  protected override draw() {
    const { ui, goods, isThere } = this;
    ui.list.array = goods;
    narrow(ui.list, this.fullWidth);
    ui.list.visible = goods.length > 0;
    ui.txtNone.visible = !goods.length;
    ui.btnGo.visible = this.canGo;
    ui.btnGo.skin = `ui/com/common/cm_btn_${isThere ? 'hong' : 'lv'}1.png`;
    ui.btnGo.label = isThere ? '暂离' : '前往';
    countDown(ui.txtTime, this.endTime, { stays: true });
  }

  private go() {
    if (this.isThere) MsgSender.CG_TJMAZE_SHOP_LEAVE(this.id);
    else MsgSender.CG_TJMAZE_SHOP_GO(this.id);
  }

  private buy(cell: Node, { itemData, isBuy, index }: TjmazeShopInfo) {
    if (!this.isThere) return FloatTip.add('请前往商店后再点击购买');
    if (isBuy === 1) return FloatTip.add('已售罄');
    panels.Alert.open(2, getLang('是否购买{1}', [esc(itemData.name)]), () => {
      MsgSender.CG_TJMAZE_SHOP_BUY(this.id, index);
      hold(cell, ANSWER);
    });
  }
}

register({ MazeShopPanel });
