import { panel, register, rows } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { Label, type Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair } from '../../../net/wire/records';

/** All that the book, a bond or the skins add to the heroes. */
export class HeroBookAttrPanel extends panel({
  scene: 'ui/panel/hero/book/HeroBookAttrPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { txtTitle: Label, txtSubTitle: Label, list: rows({ txtName: Label, txtValue: Label }) },
}) {
  /** Whoever asks for the attributes of a bond says first what it is called. */
  tiltle = '属性';

  private subTitle = '';
  private attrs: readonly AttrPair[] = [];

  show() {
    MsgSender.CG_HERO_TUJIAN_ATTR_QUERY();
  }

  GC_HERO_TUJIAN_ATTR_QUERY(attrs: readonly AttrPair[]) {
    this.take(attrs, '属性总览', '图鉴属性');
  }

  GC_HERO_JIBAN_ATTR(attrs: readonly AttrPair[]) {
    this.take(attrs, this.tiltle, '羁绊属性');
  }

  GC_HERO_SKIN_LIST_ATTR_QUERY(attrs: readonly AttrPair[]) {
    this.take(attrs, '属性总览', '');
  }

  protected override init() {
    this.ui.txtTitle.fit = true;
    this.ui.list.renderHandler = (row, _index, { key, value }: AttrPair) => {
      write(row, 'txtName', AttrSet.getKey(key) ?? '');
      write(row, 'txtValue', `+${AttrSet.getValue(key, value)}`);
    };
  }

  protected override draw() {
    const { ui, tiltle, subTitle, attrs } = this;
    ui.txtTitle.text = tiltle;
    ui.txtSubTitle.text = subTitle;
    ui.list.array = attrs;
  }

  private take(attrs: readonly AttrPair[], tiltle: string, subTitle: string) {
    this.attrs = attrs;
    this.tiltle = tiltle;
    this.subTitle = subTitle;
  }
}

function write(row: Node, name: string, text: string) {
  const label = row.childByName(name);
  if (label instanceof Label) label.text = text;
}

register({ HeroBookAttrPanel });
