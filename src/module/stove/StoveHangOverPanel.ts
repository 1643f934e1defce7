import { Global } from '../../core/Global';
import { Area, getLang, panel, panels, register } from '../../core/screen';
import { font } from '../../core/text';
import { set } from '../../engine/set';
import { Button, HtmlText, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';

const LOSS_COLOR = '#a24a43';

/** The privilege for gathering has run out: what that costs, and what a new one brings. */
export class StoveHangOverPanel extends panel({
  scene: 'ui/panel/stove/StoveHangOverPanel.scene',
  res: ['ui/com/stove/over.atlas'],
  mask: 0.7,
  dialog: true,
  layer: 'top',
  controls: { box: Node, boxGround: Area, txtLoss: HtmlText, gifts: Grids, btnRenew: Button },
}) {
  private adID = 0;
  private panelID = 0;
  private panelParam = '';
  private items: readonly ItemData[] = [];

  GC_STOVE_TEQUAN_EXPIRE_TIP(adID: number, panelID: number, panelParam: string, items: readonly ItemData[]) {
    this.adID = adID;
    this.panelID = panelID;
    this.panelParam = panelParam;
    this.items = items;
  }

  override onBgTouch() {
    this.close();
    if (this.adID) MsgSender.CG_COMMON_AD_CLOSE(this.adID);
  }

  protected override init() {
    const { boxGround, box, txtLoss, gifts, btnRenew } = this.ui;
    const outline = { stroke: 2, strokeColor: '#fdd89a' };
    set(txtLoss, { width: box.width, align: 'center', fontSize: 24, color: '#674530', ...outline });
    const losses = [font('-50%', LOSS_COLOR), font('-2', LOSS_COLOR)];
    txtLoss.html = getLang('挂机收益{1}&nbsp;快速挂机次数{2}', losses);
    boxGround.onClick = () => this.onBgTouch();
    btnRenew.onClick = () => this.renew();
    gifts.clickHandler = (_, item) => this.explain(item);
  }

  protected override draw() {
    const { gifts, box } = this.ui;
    gifts.data = this.items;
    gifts.owner.x = (box.width - gifts.displayWidth) / 2;
  }

  private renew() {
    this.close();
    if (this.panelID) MsgSender.CG_PANEL_OPEN(this.panelID, this.panelParam);
  }

  /** Tips lie above the ordinary panels alone: from now on this is one of them. */
  private explain(item: ItemData | null) {
    if (!item) return;
    this.setParent(Global.uiLayer);
    this.open();
    panels.ItemTip.open(item);
  }
}

register({ StoveHangOverPanel });
