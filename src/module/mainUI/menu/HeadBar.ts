import { setBarWidth } from '../../../core/display/bar';
import { setCenter2 } from '../../../core/display/place';
import { Area, all, getLang, panel, panels, register } from '../../../core/screen';
import { shouchongPay } from '../../../core/shouchongPay';
import { PanelId } from '../../../core/tables/PanelId';
import { RoleSystemId } from '../../../core/tables/RoleSystemId';
import { numberToChinese } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { Image, Label, type Node } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';
import { RoleHead } from '../../comp/role/RoleHead';

const EXP_WIDTH = 140;
/** What the frame of the power is wider than its text. */
const POWER_ROOM = 45;

/** Who the player is, and what he can pay with, at the top of the main screens. Each of them shows it as its own. */
export class HeadBar extends panel(
  {
    scene: 'ui/panel/mainUI/menu/HeadBar.scene',
    name: '__head__',
    controls: {
      head: RoleHead,
      ...all(Label, 'txtLv', 'txtName', 'txtVip', 'txtVipLv', 'txtPower'),
      ...all(Image, 'imgExp', 'imgPower', 'redHead', 'redGold'),
      boxVip: Area,
      ...all(ItemNum, 'numJade', 'numGold'),
    },
  },
  SubPanel,
) {
  constructor() {
    super();
    this.mouseThrough = true;
  }

  /** Stands in a main screen. */
  show(host: Node) {
    this.setParent(host);
    this.open();
  }

  protected override init() {
    const { head, txtName, boxVip, numJade, numGold, redHead, redGold } = this.ui;
    set(txtName, { raw: true, fit: true });
    this.redrawOn(() => RoleData.state);
    head.onHeadFun = () => panels.RoleInfoPanel.myHeroShow();
    head.ui.txtLv.visible = false;
    boxVip.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_2000, String(PanelId.PANEL_ID_1062));
    initCurrency(numJade, ItemConst.ID_ZUANSHI, shouchongPay);
    initCurrency(numGold, ItemConst.ID_JINBI, PanelLinks.toPanel(PanelId.PANEL_ID_1061));
    RedDots.bind(redHead, RoleSystemId.ROLE_SYS_ID_201);
    RedDots.bind(redGold, RoleSystemId.ROLE_SYS_ID_215);
  }

  protected override draw() {
    const { ui } = this;
    const { data: role, vipLv, exp, maxExp } = RoleData;
    if (!role) return;
    ui.head.data = role;
    ui.txtLv.text = role.lv;
    ui.txtName.text = role.name;
    ui.txtVipLv.text = numberToChinese(vipLv);
    setCenter2(ui.boxVip.width, ui.txtVip, ui.txtVipLv);
    ui.txtPower.text = getLang('战力 {1}', [role.zhandouli]);
    ui.imgPower.width = ui.txtPower.x + ui.txtPower.textWidth + POWER_ROOM;
    setBarWidth(ui.imgExp, maxExp ? Math.floor((exp / maxExp) * EXP_WIDTH) : 0);
  }
}

function initCurrency(box: ItemNum, itemID: number, open: () => void) {
  set(box, { btnShowHide: true, iconTipShow: true, btnAddFun: open, iconClickFun: open, data: itemID });
}

register({ HeadBar });
