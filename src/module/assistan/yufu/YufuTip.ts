import { getLang, panels, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { baseLines, colorOf, rerolledLines } from './yufuTexts';

const look = { fontSize: 23, color: '#868583', leading: 10 };
const TOP = 186;

/** What a yufu is and gives, for both of its tips. */
export abstract class YufuTip extends widget({
  scene: '',
  controls: {
    grid: Grid,
    txtName: Label,
    txtType: Label,
    txtLv: Label,
    txtBase: HtmlText,
    txtTitle: Label,
    txtXilian: HtmlText,
  },
}) {
  /** It stands beside another one. */
  protected abstract readonly isNarrow: boolean;
  protected item: ItemData | null = null;

  protected override draw() {
    const { item, ui } = this;
    const { grid, txtBase, txtTitle, txtXilian } = ui;
    if (!item?.yufu) return;
    grid.showTip = false;
    grid.data = item;
    set(ui.txtName, { text: item.name, color: colorOf(item.color) });
    ui.txtType.text = item.desc1;
    ui.txtLv.text = getLang('炼制等级：{1}', [item.yufu.needLv]);
    set(txtBase, look, { y: TOP, html: baseLines(item.yufu, this.isNarrow) });
    txtTitle.text = '洗炼属性';
    txtTitle.y = TOP + txtBase.contentHeight + 5;
    set(txtXilian, look, { y: txtTitle.y + txtTitle.height + 8, html: rerolledLines(item.yufu.xilianAttrs) });
  }

  protected readonly wear = () => {
    const { item } = this;
    if (item) MsgSender.CG_YUFU_PUT_DO(item.yufu?.camp ?? 0, item.index);
    panels.YufuTipPanel.close();
  };
}
