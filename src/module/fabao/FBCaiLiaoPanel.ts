import { panel, register } from '../../core/screen';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';
import { MaterialDialog } from './MaterialDialog';

type OnPick = (slot: number, needed: number, places: readonly number[], ids: readonly number[]) => void;

/** Lets the player choose which treasures a step takes. */
export class FBCaiLiaoPanel extends panel(
  { scene: 'ui/panel/fabao/FBCaiLiaoPanel.scene', name: 'fbCaiLiao' },
  MaterialDialog,
) {
  protected override readonly shortColor = '#974c3f';
  /** What the server is asked about, until its answer opens the dialog. */
  private asked: { candidates: readonly ItemData[]; chosen: readonly number[]; need: number } | undefined;
  private pick: ((places: readonly number[], ids: readonly number[]) => void) | undefined;

  /** Opens when the server has told which treasures are of no more use. */
  show(
    color: number,
    candidates: readonly ItemData[],
    chosen: readonly number[],
    slot: number,
    onPick: OnPick,
    need = 1,
  ) {
    this.asked = { candidates: [...candidates], chosen: [...chosen], need };
    this.pick = (places, ids) => onPick(slot, need, places, ids);
    MsgSender.CG_FABAO_LV_EXTRA(color);
  }

  GC_FABAO_LV_EXTRA(_color: number, fulls: readonly number[]) {
    const { asked } = this;
    if (!asked) return 'settled';
    this.take({ ...asked, fulls });
    this.asked = undefined;
  }

  protected override init() {
    super.init();
    this.ui.btnOK.onClick = () => {
      const { chosen, candidates } = this.offer;
      this.pick?.(
        chosen,
        chosen.map((place) => candidates[place].id),
      );
      this.close();
    };
  }

  /** The page that has asked is gone, or shows something else. */
  override close() {
    this.asked = undefined;
    super.close();
  }
}

register({ FBCaiLiaoPanel });
