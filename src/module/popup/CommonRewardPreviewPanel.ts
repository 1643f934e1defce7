import { Global } from '../../core/Global';
import { panel, register } from '../../core/screen';
import { set } from '../../engine/set';
import { HtmlText, Image, Label, Node } from '../../engine/ui';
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
    this.items = items;
    this.title = title;
    this.desc = desc;
    this.open();
  }

  protected override init() {
    this.ui.txtTitle.font = Global.font2;
    set(this.ui.htmlDesc, { fontSize: 22, color: '#747372', align: 'center' });
  }

  protected override onShow() {
    const { box, imgList, list: slots, txtTitle, htmlDesc } = this.ui;
    const { list } = slots;
    const { width, height, y, spaceX } = previewSize(this.items.length);
    list.spaceX = spaceX;
    list.setSize(width, height).setPos((imgList.width - width) / 2, y);
    slots.data = this.items;
    txtTitle.text = this.title;
    htmlDesc.width = box.width;
    htmlDesc.html = this.desc;
  }
}

/** A few items stand close together in the middle. From four on they fill the row, and with more the list scrolls. */
export function previewSize(count: number) {
  const row = count < 4 ? { width: SLOT * count + GAP * (count - 1), spaceX: GAP } : { width: 423, spaceX: 23 };
  return { ...row, height: count > 4 ? 141 : SLOT, y: count > 4 ? 20 : 47 };
}

register({ CommonRewardPreviewPanel });
