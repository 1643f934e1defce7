import { all, once, widget } from '../../../core/screen';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ShouhunSlot, TutengBase } from '../../../net/wire/records';
import { LingshiGrid } from './LingshiGrid';
import { hasBetterSeal, isSaint } from './lingshiRules';
import { SealSlot, slotNames } from './SealSlot';

/** A spirit and its seals. */
export interface ShouhunPutEntry {
  base: TutengBase;
  shouhun: readonly ShouhunSlot[];
  /** 0 while a saint can't wear any. */
  status: number;
}

/** A spirit with the seals that it wears. */
export class LingshiSealItem extends widget({
  scene: 'client/assistan/lingshi/LingshiSealItem.scene',
  controls: {
    spirit: LingshiGrid,
    txtName: Label,
    ...all(Node, 'boxLocked', 'txtSaint'),
    ...all(SealSlot, ...slotNames),
    ...all(Button, 'btnPutOn', 'btnPutOff'),
  },
}) {
  private entry: ShouhunPutEntry | undefined;

  show(entry: ShouhunPutEntry) {
    this.entry = entry;
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    slotNames.forEach((name, place) => {
      ui[name].onClick = () => this.withOrdinary((id) => MsgSender.CG_TUTENG_SHOUHUN_QUERY(id, place + 1));
    });
    once(
      ui.btnPutOn,
      () => this.withOrdinary((id) => MsgSender.CG_TUTENG_SHOUHUN_PUTON_QUICK(id)),
      'GC_TUTENG_SHOUHUN_PUTON_QUICK',
    );
    once(
      ui.btnPutOff,
      () => this.withOrdinary((id) => MsgSender.CG_TUTENG_SHOUHUN_PUTOFF_QUICK(id)),
      'GC_TUTENG_SHOUHUN_PUTOFF_QUICK',
    );
  }

  protected override draw() {
    const { entry, ui } = this;
    if (!entry) return;
    const { base, shouhun, status } = entry;
    const isOrdinary = !isSaint(base);
    const isOpen = isOrdinary || status !== 0;
    ui.spirit.setData(base);
    ui.txtName.text = base.name;
    const reds = shouhun.map(({ subType, data }) => isOrdinary && hasBetterSeal(subType, data));
    slotNames.forEach((name, place) => {
      ui[name].visible = isOpen;
      ui[name].show(shouhun[place]?.data, { red: reds[place] });
    });
    const canImprove = reds.includes(true);
    ui.btnPutOn.visible = isOrdinary && canImprove;
    ui.btnPutOff.visible = isOrdinary && !canImprove;
    ui.boxLocked.visible = !isOpen;
    ui.txtSaint.visible = !isOrdinary && isOpen;
  }

  /** The seals of a saint follow those of the others. */
  private withOrdinary(act: (id: number) => void) {
    if (this.entry && !isSaint(this.entry.base)) act(this.entry.base.id);
  }
}
