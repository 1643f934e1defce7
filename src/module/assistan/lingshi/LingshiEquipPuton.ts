import { Area, all, getLang, hold, panel, panels, register, rows, several } from '../../../core/screen';
import { esc, font } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { BagModel } from '../../../data/BagModel';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, TutengShouhunInfo, TutengShouhunOnInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { TabHost } from '../../comp/tabs/TabHost';
import { LingshiData } from './LingshiData';
import { neighbour, sealsFor, sortSeals } from './lingshiRules';
import { type SealOffer, SealRow } from './SealRow';
import { SealSlot, slotNames } from './SealSlot';

/** The frame about the chosen place begins before it. */
const FRAME_EDGE = 19;

/** Asks before a seal is taken from another spirit. */
const YES_NO = 2;

/** Chooses a seal for one place of a spirit, from the bag or from another spirit. */
export class LingshiEquipPuton extends panel({
  scene: 'ui/panel/assistan/lingshi/LingshiEquipPuton.scene',
  res: ['ui/com/assistan/lingshi.atlas'],
  name: 'lingshiEquipPuton',
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Label, 'txtName', 'txtEmpty'),
    ...all(SealSlot, ...slotNames),
    imgSelect: Node,
    tab: several(2, Tab),
    list: rows(SealRow),
    boxEmpty: Area,
    ...all(Button, 'btnPrev', 'btnNext'),
  },
}) {
  private tuTengID = 0;
  private tuteng: TutengShouhunInfo | undefined;
  private subType = 1;
  /** The seals that spirits wear are offered, in place of those in the bag. */
  private isPuton = false;
  /** None until they are told. */
  private wornSeals: readonly SealOffer[] | undefined;
  private tabs!: TabHost;

  GC_TUTENG_SHOUHUN_QUERY(tuteng: TutengShouhunInfo, subType: number) {
    this.tuTengID = tuteng.tuTengID;
    this.tuteng = tuteng;
    if (this.isToldAgain) return;
    if (this.inStage()) this.choose(subType);
    else this.subType = subType;
  }

  GC_TUTENG_SHOUHUN_PUTON(tuTengID: number, subType: number, data: ItemData) {
    if (tuTengID !== this.tuTengID) return;
    const slot = this.tuteng?.shouhun.find((entry) => entry.subType === subType);
    if (slot) slot.data = data;
    if (this.inStage()) this.choose(this.subType);
  }

  /** Other places, and the bag, may have been chosen since it was asked for. */
  GC_TUTENG_SHOUHUN_ON(list: readonly TutengShouhunOnInfo[]) {
    if (!this.inStage() || !this.isPuton || list.some(({ subType }) => subType !== this.subType)) return;
    this.wornSeals = sortSeals(list, ({ shouhun }) => shouhun).map(({ tuTengID: id, shouhun: seal }) => {
      return { seal, wearer: { id, name: LingshiData.getLingshiByID(id)?.name ?? '' } };
    });
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    const page = (isPuton: boolean) => () => {
      this.isPuton = isPuton;
      this.choose(this.subType);
    };
    this.tabs = new TabHost(ui.tab, { rows: [{ ask: page(false) }, { ask: page(true) }], look: 'strip' });
    slotNames.forEach((name, place) => {
      ui[name].onClick = () => this.choose(place + 1);
    });
    ui.list.renderHandler = (row: SealRow, _index, offer: SealOffer) => {
      row.onChoose = () => this.wear(offer, row.ui.btnDo);
      row.show(offer, this.worn);
    };
    ui.btnPrev.onClick = () => this.step(-1);
    ui.btnNext.onClick = () => this.step(1);
    this.redrawOn(() => BagModel.version);
  }

  protected override onShow() {
    this.choose(this.subType);
  }

  protected override draw() {
    const { tuteng, subType, isPuton, ui } = this;
    const offers = isPuton ? this.wornSeals : sealsFor(subType).map((seal) => ({ seal }));
    this.tabs.show(Number(isPuton));
    ui.txtName.text = LingshiData.getLingshiByID(this.tuTengID)?.name ?? '';
    slotNames.forEach((name, place) => {
      ui[name].show(tuteng?.shouhun[place]?.data);
    });
    ui.imgSelect.x = ui[slotNames[subType - 1] ?? slotNames[0]].x - FRAME_EDGE;
    ui.list.array = offers;
    ui.boxEmpty.visible = offers?.length === 0;
    ui.txtEmpty.text = isPuton ? '暂无已穿戴的灵印' : '暂无可穿戴的灵印';
  }

  protected override onClose() {
    if (panels.LingshiAssistantPanel.inStage()) MsgSender.CG_TUTENG_SHOUHUN_LIST();
  }

  private choose(subType: number) {
    this.subType = subType;
    this.wornSeals = undefined;
    if (this.isPuton) MsgSender.CG_TUTENG_SHOUHUN_ON(subType);
    this.redraw();
  }

  /** A screen of the spirit below this one follows. */
  private step(way: 1 | -1) {
    const id = neighbour(LingshiData.getActLingshiIDs(false), this.tuTengID, way);
    if (id === undefined) return;
    MsgSender.CG_TUTENG_SHOUHUN_QUERY(id, this.subType);
    MsgSender.CG_TUTENG_BASE_QUERY(id);
  }

  private wear({ seal, wearer }: SealOffer, button: Button) {
    const { tuTengID, subType } = this;
    if (!wearer) {
      MsgSender.CG_TUTENG_SHOUHUN_PUTON(tuTengID, subType, seal.id);
    } else if (wearer.id === tuTengID) {
      FloatTip.add('您已穿戴在身啦');
    } else if (this.worn?.id === seal.id) {
      FloatTip.add('两个灵印好像没有区别哦');
    } else {
      const question = getLang('当前灵印已被{1}穿戴，是否替换？', [font(esc(wearer.name), '#9b4e41', 22)]);
      panels.Alert.open(YES_NO, question, () => {
        MsgSender.CG_TUTENG_SHOUHUN_EXCHANGE(tuTengID, wearer.id, subType);
        hold(button, 'GC_TUTENG_SHOUHUN_QUERY');
      });
    }
  }

  /** What the chosen place holds now. */
  private get worn() {
    return this.tuteng?.shouhun.find(({ subType }) => subType === this.subType)?.data ?? null;
  }
}

register({ LingshiEquipPuton });
