import { controlsIn, getLang, panel, register, rows, several } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { AttrPair, FabaoTujianLvInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { TabHost } from '../comp/tabs/TabHost';
import { pairParts, showPairs } from './treasureView';

const LEVELS = 0;
const TOTALS = 1;

const REACHED = '#508769';
const AHEAD = '#747372';

const levelParts = { imgBg: Image, txtLv: Label, txtAttr1: Label, txtAttr2: Label };
const totalParts = { txtKey: Label };

/** What the book of the treasures gives: at each of its levels, and in all. */
export class FaBaoAttrPanel extends panel({
  scene: 'ui/panel/fabao/FaBaoAttrPanel.scene',
  res: ['ui/com/fabao.atlas'],
  name: 'fabaoAttr',
  mask: 0.5,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    txtLv: Label,
    list: rows(levelParts),
    boxTotals: Node,
    attrs: rows(pairParts),
    attrs2: rows(totalParts),
  },
}) {
  private tabs!: TabHost;
  private first = LEVELS;
  private lv = 0;

  override open(tab: number = LEVELS) {
    this.first = tab;
    super.open();
  }

  GC_FABAO_TUJIAN_LV_QUERY(list: readonly FabaoTujianLvInfo[], lv: number) {
    if (!this.shows(LEVELS)) return;
    const { ui } = this;
    this.lv = lv;
    this.showPage(LEVELS);
    ui.list.array = list;
    ui.list.refresh();
    ui.list.scrollTo(Math.max(0, lv - 1));
  }

  GC_FABAO_TUJIAN_ALL(lv: number, attrs: readonly AttrPair[], moreAttrs: readonly AttrPair[]) {
    if (!this.shows(TOTALS)) return;
    const { ui } = this;
    this.lv = lv;
    this.showPage(TOTALS);
    showPairs(ui.attrs, attrs.slice(0, 4));
    ui.attrs2.array = moreAttrs.slice(0, 4);
  }

  protected override init() {
    const { tab, list, attrs2 } = this.ui;
    const asks = [() => MsgSender.CG_FABAO_TUJIAN_LV_QUERY(), () => MsgSender.CG_FABAO_TUJIAN_ALL()];
    const onSelect = (_row: unknown, index: number) => asks[index]();
    this.tabs = new TabHost(tab, { rows: [{ label: '图鉴等级' }, { label: '图鉴总览' }], look: 'strip', onSelect });
    list.renderHandler = (row, _index, level) => drawLevel(row, level as FabaoTujianLvInfo, this.lv);
    attrs2.renderHandler = (row, _index, { key, value }: AttrPair) => {
      controlsIn(row, totalParts).txtKey.text = `${AttrSet.getKey(key) ?? ''} +${AttrSet.getValue(key, value)}`;
    };
  }

  /** Asks anew each time, also for the tab that was shown last. */
  protected override onShow() {
    this.ui.list.visible = false;
    this.ui.boxTotals.visible = false;
    this.ui.txtLv.text = '';
    this.tabs.close();
    this.tabs.show(this.first);
  }

  /** An answer for the other tab comes too late. */
  private shows(tab: number) {
    return this.inStage() && this.tabs?.index === tab;
  }

  private showPage(tab: number) {
    const { ui } = this;
    ui.list.visible = tab === LEVELS;
    ui.boxTotals.visible = tab === TOTALS;
    ui.txtLv.text = getLang('{1}级', [this.lv]);
  }
}

function drawLevel(row: Node, { lv, attrs }: FabaoTujianLvInfo, reached: number) {
  const isReached = lv <= reached;
  const { imgBg, txtLv, txtAttr1, txtAttr2 } = controlsIn(row, levelParts);
  imgBg.skin = `ui/com/fabao/frame_tujianpailie${isReached ? '' : '2'}.png`;
  txtLv.text = getLang('{1}级', [lv]);
  [txtAttr1, txtAttr2].forEach((label, index) => {
    const pair = attrs[index];
    label.text = pair ? `${AttrSet.getKey(pair.key) ?? ''}\u00a0${AttrSet.getValue(pair.key, pair.value)}` : '';
    label.color = isReached ? REACHED : AHEAD;
  });
}

register({ FaBaoAttrPanel });
