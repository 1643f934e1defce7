import { getBitBool } from '../../core/bits';
import { Area, panel, panels, register, several } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { PanelId } from '../../core/tables/PanelId';
import { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { DrawCardInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { TabHost, type TabRow } from '../comp/tabs/TabHost';
import { GuideManager } from '../guide/GuideManager';
import { DrawType, tabOf } from './drawRules';

const { DRAW_TYPE1, DRAW_TYPE3, DRAW_TYPE11 } = DrawType;
const CAMPS = 2;

/** The stele at which heroes are summoned: a tab for each way to do so. */
export class DrawCardMainPanel extends panel({
  scene: 'ui/panel/drawCard/DrawCardMainPanel.scene',
  res: ['ui/com/drawCard.atlas'],
  name: 'drawCardMain',
  mask: 0.1,
  full: true,
  loading: true,
  controls: { tab: several(3, Tab), box: Area, btnBack: Button },
}) {
  private data: DrawCardInfo | undefined;
  /** What is drawn from on the page that shows. */
  private nowType = -1;
  private tabs!: TabHost;

  /** It comes with what the server tells. */
  override open() {
    if (this.data) super.open();
    else this.ask(DRAW_TYPE1);
  }

  /** The server decides what is seen: a press on a tab only asks. */
  GC_DRAWCARD_QUERY(info: DrawCardInfo) {
    this.data = info;
    if (this.inStage()) this.turn();
  }

  override onRefresh() {
    if (this.data && this.inStage()) this.ask(this.data.drawType);
  }

  override onResize() {
    super.onResize();
    this.tabs?.onResize();
  }

  protected override init() {
    const { tab, box, btnBack } = this.ui;
    const row = (label: string, drawType: number, redBit: number, page: TabRow['page']): TabRow => ({
      label,
      ask: () => this.ask(drawType),
      red: () => getBitBool(this.data?.redflag ?? 0, redBit),
      page,
    });
    const rows = [
      row('天命召唤', DRAW_TYPE1, 1, () => panels.DrawCardPanel),
      row('情义召唤', DRAW_TYPE11, 3, () => panels.DrawCardPanel),
      row('三界召唤', DRAW_TYPE3, 2, () => panels.DrawGodPanel),
    ];
    box.mouseThrough = true;
    this.tabs = new TabHost(tab, { rows, look: 'row', room: box, openPage: (page) => page.open(this.data) });
    btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    this.turn();
    GuideManager.check(GuideEvent.DRAWCARD_MAIN_OPEN);
  }

  private turn() {
    const { drawType } = this.data!;
    const index = tabOf(drawType);
    if (drawType !== this.nowType) {
      this.tabs.close();
      this.nowType = drawType;
      if (index === CAMPS) GuideManager.check(GuideEvent.DRAWCARD_SANJIE_SELECT);
    }
    this.tabs.show(index);
  }

  protected override draw() {
    this.tabs.draw();
  }

  protected override onClose() {
    this.data = undefined;
    this.nowType = -1;
    this.tabs.close();
    GuideManager.check(GuideEvent.DRAWCARD_CLOSE);
  }

  private ask(drawType: number) {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1004, String(drawType));
  }
}

register({ DrawCardMainPanel });
