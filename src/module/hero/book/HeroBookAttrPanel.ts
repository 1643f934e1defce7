import { controlsIn, panel, register, rows } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair } from '../../../net/wire/records';

const lineParts = { txtName: Label, txtValue: Label };

/** All that the book, a bond or the skins add to the heroes. */
export class HeroBookAttrPanel extends panel({
  scene: 'ui/panel/hero/book/HeroBookAttrPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { txtTitle: Label, txtSubTitle: Label, list: rows(lineParts) },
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
      const { txtName, txtValue } = controlsIn(row, lineParts);
      txtName.text = AttrSet.getKey(key) ?? '';
      txtValue.text = `+${AttrSet.getValue(key, value)}`;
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

register({ HeroBookAttrPanel });
