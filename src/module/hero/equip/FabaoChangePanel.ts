import { onceAtATime, panel, panels, register } from '../../../core/screen';
import { CheckBox, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FabaoDetail, FabaoSlot, HeroDetailInfo } from '../../../net/wire/records';
import { arrowControls, HeroArrows } from './HeroArrows';
import { knownTreasures } from './knownTreasures';
import { TreasurePicker } from './TreasurePicker';
import type { TreasureRow } from './TreasureRow';
import { recount, wornIds } from './treasurePlaces';

const wearAnswers = ['GC_FABAO_HERO_PUT_ON', 'GC_FABAO_HERO_PUT_OFF', 'GC_FABAO_HERO_PUT_ON_MAX'] as const;

/** Lets the player choose what a hero wears in one of his places. */
export class FabaoChangePanel extends panel(
  {
    scene: 'ui/panel/hero/equip/FabaoChangePanel.scene',
    controls: { ...arrowControls, txtName: Label, ckbFull: CheckBox },
  },
  TreasurePicker,
) {
  private detail: HeroDetailInfo | undefined;
  private faBaoDot = 0;
  private page = 0;
  /** Until the server has told what there is to wear, there is none. */
  private list: readonly FabaoDetail[] | undefined;
  private arrows!: HeroArrows;
  private chosen: FabaoDetail | undefined;
  private wear!: () => void;

  /** What it will show: the hero, one of his places and its page. */
  setPreData(detail: HeroDetailInfo, place: number, faBaoDot: number, page: number) {
    this.detail = detail;
    this.place = place;
    this.faBaoDot = faBaoDot;
    this.page = page;
  }

  GC_FABAO_HERO_CHANGE_QUERY(list: readonly FabaoDetail[]) {
    for (const treasure of list) knownTreasures.put(treasure);
    if (!this.detail) return false;
    this.list = list;
  }

  reflushDetail(detail: HeroDetailInfo, faBaoDot: number) {
    if (this.list && this.detail) this.list = recount(this.list, this.detail, detail);
    this.detail = detail;
    this.faBaoDot = faBaoDot;
    this.redraw();
  }

  /** A treasure that was taken from somebody comes without the hero's `heroUuid`. */
  GC_FABAO_HERO_PUT_ON(heroUuid: string, position: number, _slots: readonly FabaoSlot[]) {
    const isMeant = !heroUuid || heroUuid === this.detail?.heroSimple.heroUuid;
    if (this.inStage() && isMeant) this.pages.flash(position);
  }

  protected override get treasures() {
    return this.list ?? [];
  }

  protected override get placed() {
    return this.detail ? wornIds(this.detail) : [];
  }

  protected override init() {
    super.init();
    const { ui } = this;
    this.arrows = new HeroArrows(ui, () => this.showFull());
    this.wear = onceAtATime(ui.list, () => this.putOnOrOff(), wearAnswers);
    ui.ckbFull.on('change', () => this.drawList());
  }

  protected override onShow() {
    this.pages.turnTo(this.page);
    this.ui.list.scrollTo(0);
    const { heroUuid } = this.detail?.heroSimple ?? {};
    if (!this.list && heroUuid) MsgSender.CG_FABAO_HERO_CHANGE_QUERY(heroUuid);
  }

  protected override draw() {
    const { detail, ui } = this;
    if (!detail) return;
    ui.txtName.text = detail.heroSimple.name;
    this.arrows.show(detail.heroSimple.heroUuid);
    this.showFull();
    this.showAllJobs();
    super.draw();
  }

  protected override drawSlots() {
    if (this.detail) this.pages.showHero(this.detail, { dots: this.faBaoDot, onlyEmpty: true });
  }

  protected override drawList() {
    const count = super.drawList();
    this.ui.imgNone.visible = this.list !== undefined && count === 0;
    return count;
  }

  protected override passes({ putOnCnt, putOnMax }: FabaoDetail) {
    return !this.ui.ckbFull.selected || putOnCnt !== putOnMax;
  }

  protected override drawRow(row: TreasureRow, treasure: FabaoDetail) {
    const isWorn = this.placed.includes(treasure.faPaoBase.id);
    row.setData(treasure, { count: true, mark: isWorn ? '已佩戴' : undefined });
  }

  protected override pick(treasure: FabaoDetail) {
    this.chosen = treasure;
    this.wear();
  }

  protected override onClose() {
    this.list = undefined;
  }

  private putOnOrOff() {
    const { detail, faBaoDot, chosen, position } = this;
    if (!detail || !chosen) return;
    const { heroUuid } = detail.heroSimple;
    const { id } = chosen.faPaoBase;
    // Where too many wear it already, the server answers with those from whom it can be taken.
    panels.FabaoGrabPanel.setPreData(detail, position, faBaoDot);
    panels.FabaoGrabPanel.fabao = chosen;
    if (id === this.placed[position - 1]) MsgSender.CG_FABAO_HERO_PUT_OFF(heroUuid, position);
    else MsgSender.CG_FABAO_HERO_PUT_ON(heroUuid, position, id);
  }

  private showFull() {
    this.ui.ckbFull.selected = false;
  }
}

register({ FabaoChangePanel });
