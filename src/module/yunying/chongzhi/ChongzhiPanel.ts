import { Global } from '../../../core/Global';
import { panel, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { RoleData } from '../../../data/RoleData';
import { Button, HtmlText, Image, Label } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import type { TopupInfo } from '../../../net/wire/records';
import { publisherPages } from '../../channel/publisherPages';
import { ItemNum } from '../../comp/item/ItemNum';
import { HubPage } from '../../comp/tabs/HubPage';
import { TopupCell } from './TopupCell';
import { drawVipBar } from './vipBar';

/** What the publisher's pay page knows the list by. */
const PAY_PAGE = 102;
const BAR_WIDTH = 432;

/** The packs of the premium currency. */
export class ChongzhiPanel extends panel(
  {
    scene: 'ui/panel/yunying/chongzhi/ChongzhiPanel.scene',
    res: ['ui/cn/chongzhi.atlas', 'ui/com/chongzhi.atlas'],
    controls: {
      txtLv: Label,
      txtHint: HtmlText,
      txtCount: Label,
      imgBar: Image,
      numOwn: ItemNum,
      btnWeb: Button,
      list: rows(TopupCell),
    },
  },
  HubPage,
) {
  private topupList: readonly TopupInfo[] = [];
  /** Where the list begins below the button that leads to the pay page. */
  private listTop = 0;

  GC_TOPUP_QUERY(list: readonly TopupInfo[]) {
    this.topupList = list;
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2000, PanelId.PANEL_ID_2001] as const;
  }

  protected override init() {
    const { ui } = this;
    this.listTop = ui.list.y;
    ui.numOwn.data = ItemConst.ID_ZUANSHI;
    ui.numOwn.iconTipShow = true;
    ui.btnWeb.onClick = () => publisherPages.openPayment(PAY_PAGE);
    ui.list.renderHandler = (cell: TopupCell, _index, pack: TopupInfo) => cell.show(pack);
    this.redrawOn(() => RoleData.vip);
  }

  protected override draw() {
    const { ui, listTop } = this;
    const { txtHint: hint, txtCount: count, imgBar: bar } = ui;
    const hasPage = Global.GLOBAL_WEBSITE > 0;
    ui.txtLv.text = RoleData.vipLv;
    drawVipBar({ hint, count, bar, width: BAR_WIDTH });
    ui.btnWeb.visible = hasPage;
    ui.list.top = hasPage ? listTop : ui.btnWeb.y;
    ui.list.array = this.topupList;
  }
}

register({ ChongzhiPanel });
