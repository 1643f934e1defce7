import { setBarWidth } from '../../core/display/bar';
import { all, getLang, panel, register, rows, several } from '../../core/screen';
import { font } from '../../core/text';
import { set } from '../../engine/set';
import { HtmlText, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { StoveJingduanBigInfo, ZhuzhanEquipMasteInfo } from '../../net/wire/records';
import { Tab } from '../comp/base/Tab';
import { TabHost, type TabRow } from '../comp/tabs/TabHost';
import { Gear } from './Gear';
import { gradeMaster, type Master, strengthMaster } from './masterRules';
import { drawMasterAttrs, masterParts } from './masterView';

const GRADE = 0;
const STRENGTH = 1;
const BAR_WIDTH = 423;
/** How wide the panel's content is. */
const ROOM = 714;
const STAGE_COLOR = '#508769';

interface MasterTab extends TabRow {
  title: string;
  note: string;
  stage: string;
  emblem: string;
  query(): void;
  /** Nothing until the server has told. */
  read(): Master | undefined;
}

/** What the player's gear gives to all heroes as a whole: by the grades of all pieces, and by their strength. */
export class StoveQHMaster extends panel({
  scene: 'ui/panel/stove/StoveQHMaster.scene',
  res: ['ui/cn/stove.atlas', 'ui/com/stove.atlas'],
  name: 'StoveQHMaster',
  mask: 0.7,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    ...all(Label, 'txtTitle', 'txtNote', 'txtBar'),
    ...all(HtmlText, 'txtDemand', 'txtNow', 'txtNext'),
    ...all(Node, 'boxInfo', 'boxNow', 'boxNext', 'imgArrow'),
    ...all(Image, 'imgNow', 'imgNext', 'imgBar'),
    list: rows(masterParts),
  },
}) {
  private wanted = GRADE;
  private grade: Master | undefined;
  private strength: Parameters<typeof strengthMaster> | undefined;
  private tabs!: TabHost<MasterTab>;
  /** Where the present stage stands beside the next one. */
  private besideNext = 0;

  /** 0 the master of grades, 1 that of strength. */
  override open(tab = GRADE) {
    this.wanted = tab;
    super.open();
  }

  GC_ZHUZHAN_EQUIP_MASTE_QUERY(...told: [number, number, number, number, number, ZhuzhanEquipMasteInfo]) {
    this.grade = gradeMaster(...told);
    this.showAnswer(GRADE);
  }

  GC_STOVE_JINGDUAN_BIG_QUERY(...told: [number, number, StoveJingduanBigInfo]) {
    this.strength = told;
    this.showAnswer(STRENGTH);
  }

  protected override init() {
    const { tab, txtDemand, txtNow, txtNext, boxNow } = this.ui;
    this.besideNext = boxNow.x;
    const rows: MasterTab[] = [
      {
        title: '品阶宗师',
        note: '品阶宗师属性加成对所有英雄有效',
        stage: '品阶宗师{1}阶',
        emblem: 'ui/com/stove/t_lqzs_bg2.png',
        query: () => MsgSender.CG_ZHUZHAN_EQUIP_MASTER_QUERY(),
        read: () => this.grade,
      },
      {
        title: '强化宗师',
        note: '强化宗师属性加成对所有英雄有效',
        stage: '强化宗师{1}阶',
        emblem: 'ui/com/stove/t_lqzs_bg.png',
        query: () => MsgSender.CG_STOVE_JINGDUAN_BIG_QUERY(),
        read: () => this.strength && strengthMaster(...this.strength),
      },
    ];
    this.tabs = new TabHost(tab, { rows, look: 'strip', onSelect: (row) => this.ask(row) });
    const outline = { stroke: 2, strokeColor: '#313131', wordWrap: false, align: 'center' } as const;
    set(txtDemand, { fontSize: 22, color: '#B9B7AA', ...outline });
    for (const text of [txtNow, txtNext])
      set(text, { fontSize: 22, color: '#6F6D6E', wordWrap: false, align: 'center' });
    this.redrawOn(() => Gear.version);
  }

  protected override onShow() {
    this.tabs.show(this.wanted);
  }

  protected override draw() {
    const { ui } = this;
    const { row } = this.tabs;
    const master = row?.read();
    ui.boxInfo.visible = master !== undefined;
    if (!row || !master) return;
    ui.txtNote.text = row.note;
    this.drawStages(row, master);
    drawMasterAttrs(ui.list, master.stage);
    set(ui.txtDemand, { width: master.demandWidth, x: (ROOM - master.demandWidth) / 2, html: master.demand });
    const { have, need } = master;
    setBarWidth(ui.imgBar, need ? Math.min(BAR_WIDTH, (BAR_WIDTH * have) / need) : BAR_WIDTH);
    ui.txtBar.text = need ? `${have}/${need}` : have;
  }

  private ask({ title, query }: MasterTab) {
    this.ui.txtTitle.text = title;
    query();
    this.redraw();
  }

  /** At the highest stage it stands alone, in the middle. */
  private drawStages({ stage, emblem }: MasterTab, { stage: { leftLv, rightLv } }: Master) {
    const { txtNow, txtNext, boxNow, boxNext, imgArrow, imgNow, imgNext } = this.ui;
    const write = (level: number) => getLang(stage, [font(level, STAGE_COLOR, 24)]);
    const hasNext = rightLv !== 0;
    txtNow.html = write(leftLv);
    txtNext.html = hasNext ? write(rightLv) : '';
    for (const image of [imgNow, imgNext]) image.skin = emblem;
    boxNext.visible = hasNext;
    imgArrow.visible = hasNext;
    boxNow.x = hasNext ? this.besideNext : (ROOM - boxNow.width) / 2;
  }

  /** An answer that finds the panel closed opens it. One about the other tab is kept for later. */
  private showAnswer(tab: number) {
    if (!this.isOpen) this.wanted = tab;
  }
}

register({ StoveQHMaster });
