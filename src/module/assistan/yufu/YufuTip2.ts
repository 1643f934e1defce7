import { askOnce } from '../../../core/askOnce';
import { all, getLang, panels, widget } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { YufuTip } from './YufuTip';

/** Tells about one of two yufu that are compared, and what can be done with it. */
export class YufuTip2 extends widget(
  {
    scene: 'ui/panel/assistan/yufu/tip/YufuTip2.scene',
    controls: { txtFenjie: HtmlText, ...all(Button, 'btnOnly', 'btnFenjie', 'btnXilian') },
  },
  YufuTip,
) {
  /** It is better than the worn one, and can be worn. */
  static readonly TYPE1 = 1;
  /** It is good for nothing but its parts. */
  static readonly TYPE2 = 2;
  /** It has a line that the worn one could use. */
  static readonly TYPE3 = 3;
  /** It is the worn one. */
  static readonly TYPE4 = 4;

  protected override readonly isNarrow = true;
  private worn: ItemData | null = null;
  private type = YufuTip2.TYPE4;

  show(item: ItemData | null, type: number, worn: ItemData | null = null) {
    this.item = item;
    this.type = type;
    this.worn = worn;
    this.visible = item !== null;
    this.redraw();
  }

  protected override init() {
    const { btnOnly, btnFenjie, btnXilian, txtFenjie } = this.ui;
    btnOnly.onClick = () => (this.type === YufuTip2.TYPE1 ? this.wear() : this.askToTakeApart());
    btnFenjie.onClick = () => this.askToTakeApart();
    btnXilian.onClick = () => {
      const { worn, item } = this;
      if (worn && item) panels.YufuXilianPanel.show(worn, item);
      panels.YufuTipPanel.close();
    };
    txtFenjie.style.align = 'center';
  }

  protected override draw() {
    super.draw();
    const { type, ui } = this;
    const html = getLang('分解可得:{1}', [this.gain]);
    set(ui.txtFenjie, { fontSize: 22, color: '#747372' }, { html });
    ui.btnOnly.visible = type === YufuTip2.TYPE1 || type === YufuTip2.TYPE2;
    ui.btnOnly.label = type === YufuTip2.TYPE1 ? '佩戴' : '分解';
    ui.btnFenjie.visible = type === YufuTip2.TYPE3;
    ui.btnXilian.visible = type === YufuTip2.TYPE3;
  }

  private get gain() {
    return font(this.item?.yufu?.fenjieGet ?? '', greenColor);
  }

  private askToTakeApart() {
    const { item } = this;
    if (!item) return;
    const takeApart = () => {
      MsgSender.CG_YUFU_FENJIE(item.index, []);
      panels.YufuTipPanel.close();
    };
    const question = getLang('本次分解可获得:{1}<br/>是否确定分解？', [this.gain]);
    askOnce('take a talisman apart', question, takeApart);
  }
}
