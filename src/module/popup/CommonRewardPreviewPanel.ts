import { Global } from '../../core/Global';
import { panel, register } from '../../core/panel';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { HtmlText } from '../../engine/text/HtmlText';
import { Label } from '../../engine/text/Label';
import type { ItemData } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';

const SLOT = 88;
const GAP = 5;

/** What a chest or a goal will bring. */
export class CommonRewardPreviewPanel extends panel({
  scene: 'ui/panel/popup/CommonRewardPreviewPanel.scene',
  res: ['ui/com/commonReward.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { box: Node, imgList: Image, list: GridList, txtTitle: Label, htmlDesc: HtmlText },
}) {
  private items: readonly ItemData[] = [];
  private title = '';
  private desc = '';

  show(items: readonly ItemData[], title = '奖励预览', desc = '') {
    Object.assign(this, { items, title, desc });
    this.open();
  }

  protected override init() {
    this.ui.txtTitle.font = Global.font2;
    Object.assign(this.ui.htmlDesc, { fontSize: 22, color: '#747372', align: 'center' });
  }

  protected override onShow() {
    const { box, imgList, list: slots, txtTitle, htmlDesc } = this.ui;
    const { list } = slots;
    const { width, height, y } = previewSize(this.items.length);
    list.setSize(width, height).setPos((imgList.width - width) / 2, y);
    slots.data = this.items;
    txtTitle.text = this.title;
    htmlDesc.width = box.width;
    htmlDesc.html = this.desc;
  }
}

/** Up to four items stand in one row, in the middle; with more the list scrolls. */
export function previewSize(count: number) {
  const width = count < 4 ? SLOT * count + GAP * (count - 1) : 423;
  return { width, height: count > 4 ? 141 : SLOT, y: count > 4 ? 20 : 47 };
}

register({ CommonRewardPreviewPanel });

declare module '../../core/panel' {
  interface Panels {
    CommonRewardPreviewPanel: CommonRewardPreviewPanel;
  }
}
