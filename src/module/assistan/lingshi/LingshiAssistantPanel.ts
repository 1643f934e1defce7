import { getBitBool } from '../../../core/bits';
import { panel, register, rows, several } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { SubPanel } from '../../../core/ui/BasePanel';
import { BagModel } from '../../../data/BagModel';
import { HeroData } from '../../../data/HeroData';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ShouhunSlot, TutengShouhunInfo, TutengZhuzhanInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost } from '../../comp/tabs/TabHost';
import { LingshiAttachItem } from './LingshiAttachItem';
import { LingshiData } from './LingshiData';
import { LingshiSealItem, type ShouhunPutEntry } from './LingshiSealItem';
import { byRank } from './lingshiRules';

const HEROES = 0;
const SEALS = 1;

/** Whom each spirit assists, and on a second page the seals that each of them wears. */
export class LingshiAssistantPanel extends panel(
  {
    scene: 'ui/panel/assistan/lingshi/LingshiAssistantPanel.scene',
    res: ['ui/com/assistan/lingshi.atlas'],
    name: 'lingshiAssistant',
    controls: {
      tab: several(2, Tab),
      list: rows(LingshiAttachItem),
      listSeals: rows(LingshiSealItem),
      boxEmpty: Node,
      btnRule: Button,
    },
  },
  SubPanel,
) {
  private openType = HEROES;
  private lingshiList: readonly TutengZhuzhanInfo[] = [];
  private putList: readonly ShouhunPutEntry[] = [];
  private tabs!: TabHost;

  GC_TUTENG_ZHUZHAN_QUERY(rows: readonly TutengZhuzhanInfo[]) {
    this.openType = HEROES;
    this.lingshiList = [...rows].sort((a, b) => byRank(a.base, b.base));
    this.redraw();
  }

  GC_TUTENG_ZHUZHAN_PUT(row: TutengZhuzhanInfo) {
    if (!this.inStage()) return;
    this.lingshiList = this.lingshiList.map((old) => (old.base.id === row.base.id ? row : old));
    this.redraw();
  }

  /** Only tells their ids: who they are is known from the other pages. */
  GC_TUTENG_SHOUHUN_LIST(rows: readonly TutengShouhunInfo[]) {
    this.openType = SEALS;
    this.putList = rows
      .flatMap(({ tuTengID, shouhun, status }) => {
        const base = LingshiData.getLingshiByID(tuTengID);
        return base ? [{ base, shouhun, status }] : [];
      })
      .sort((a, b) => byRank(a.base, b.base));
    this.redraw();
  }

  /** A spirit has got its seals, or lost them, with one press. */
  takeSeals(id: number, shouhun: readonly ShouhunSlot[]) {
    this.putList = this.putList.map((entry) => (entry.base.id === id ? { ...entry, shouhun } : entry));
    this.redraw();
  }

  protected override init() {
    const { tab, list, listSeals, btnRule } = this.ui;
    const red = (bit: number) => () => getBitBool(LingshiData.redFlag, bit);
    this.tabs = new TabHost(tab, {
      rows: [
        { label: '附灵', ask: MsgSender.CG_TUTENG_ZHUZHAN_QUERY, red: red(1) },
        { label: '灵印', ask: MsgSender.CG_TUTENG_SHOUHUN_LIST, red: red(5) },
      ],
      look: 'strip',
    });
    list.renderHandler = (cell: LingshiAttachItem, _index, row: TutengZhuzhanInfo) => cell.show(row);
    listSeals.renderHandler = (cell: LingshiSealItem, _index, entry: ShouhunPutEntry) => cell.show(entry);
    btnRule.onClick = PanelLinks.toRules(HelpType.HELP_TYPE738);
    this.redrawOn(() => BagModel.version + HeroData.version + LingshiData.version);
  }

  protected override draw() {
    const { openType, lingshiList, putList } = this;
    const { list, listSeals, boxEmpty } = this.ui;
    list.visible = openType === HEROES;
    listSeals.visible = openType === SEALS;
    list.array = lingshiList;
    listSeals.array = putList;
    boxEmpty.visible = !(openType === HEROES ? lingshiList : putList).length;
    this.tabs.show(openType);
  }
}

register({ LingshiAssistantPanel });
