import { follow, onceAtATime, panel, panels, register } from '../../../core/screen';
import { CheckBox, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FabaoDetail, FabaoSlot, HeroDetailInfo } from '../../../net/wire/records';
import { currentHero } from '../currentHero';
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
  private page = 0;
  /** Until the server has told what there is to wear, there is none. */
  private list: readonly FabaoDetail[] | undefined;
  private arrows!: HeroArrows;
  /** Who wears which of them, when they were counted last. */
  private counted: HeroDetailInfo | undefined;
  private chosen: FabaoDetail | undefined;
  private wear!: () => void;

  /** What it will show: one of the hero's places, and its page. */
  setPreData(place: number, page: number) {
    this.place = place;
    this.page = page;
  }

  GC_FABAO_HERO_CHANGE_QUERY(list: readonly FabaoDetail[]) {
    for (const treasure of list) knownTreasures.put(treasure);
    if (!currentHero.detail) return 'settled';
    this.list = list;
    this.counted = currentHero.detail;
  }

  /** A treasure that was taken from somebody comes without the hero's `heroUuid`. */
  GC_FABAO_HERO_PUT_ON(heroUuid: string, position: number, _slots: readonly FabaoSlot[]) {
    const isMeant = !heroUuid || heroUuid === currentHero.seenUuid;
    if (this.inStage() && isMeant) this.pages.flash(position);
  }

  protected override get treasures() {
    return this.list ?? [];
  }

  protected override get placed() {
    return currentHero.detail ? wornIds(currentHero.detail) : [];
  }

  protected override init() {
    super.init();
    const { ui } = this;
    this.arrows = new HeroArrows(ui, () => this.showFull());
    this.wear = onceAtATime(ui.list, () => this.putOnOrOff(), wearAnswers);
    ui.ckbFull.on('change', () => this.drawList());
    follow(
      this,
      () => currentHero.detail,
      () => this.redraw(),
    );
  }

  protected override onShow() {
    this.pages.turnTo(this.page);
    this.ui.list.scrollTo(0);
    if (!this.list) MsgSender.CG_FABAO_HERO_CHANGE_QUERY(currentHero.heroUuid);
  }

  protected override draw() {
    const { ui } = this;
    const { detail } = currentHero;
    if (!detail) return;
    if (this.list && this.counted) this.list = recount(this.list, this.counted, detail);
    this.counted = detail;
    ui.txtName.text = detail.heroSimple.name;
    this.arrows.show(detail.heroSimple.heroUuid);
    this.showFull();
    this.showAllJobs();
    super.draw();
  }

  protected override drawSlots() {
    const { detail, treasureReds: dots } = currentHero;
    if (detail) this.pages.showHero(detail, { dots, onlyEmpty: true });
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
    const { chosen, position } = this;
    const { detail } = currentHero;
    if (!detail || !chosen) return;
    const { heroUuid } = detail.heroSimple;
    const { id } = chosen.faPaoBase;
    // Where too many wear it already, the server answers with those from whom it can be taken.
    panels.FabaoGrabPanel.setPreData(detail, position);
    panels.FabaoGrabPanel.fabao = chosen;
    if (id === this.placed[position - 1]) MsgSender.CG_FABAO_HERO_PUT_OFF(heroUuid, position);
    else MsgSender.CG_FABAO_HERO_PUT_ON(heroUuid, position, id);
  }

  private showFull() {
    this.ui.ckbFull.selected = false;
  }
}

register({ FabaoChangePanel });
