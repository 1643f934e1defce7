import { panel, panels, register, rows } from '../../../core/screen';
import type { Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { WishDialog, type WishRules } from '../../comp/draw/WishDialog';
import { PetGrid } from './PetGrid';

/** Asks for a pet as it is before anything is done for it. */
const FOR_DRAW = 2;

/** Lets the player choose the guardian pet that the scroll brings most likely. */
export class PetDrawCardSelectDialog extends panel(
  {
    scene: 'ui/panel/assistan/pet/PetDrawCardSelectDialog.scene',
    name: 'petDrawCardSelect',
    mask: 0.5,
    controls: { list: rows(PetGrid) },
  },
  WishDialog,
) {
  protected override readonly rules: WishRules = {
    lacks: '请选择守护',
    send: ([place]) => MsgSender.CG_RUYIPAINT_SELECT_DO(place + 1),
    answer: 'GC_RUYIPAINT_SELECT_DO',
    explain: ({ id }) => MsgSender.CG_PET_MAX_PREVIEW(FOR_DRAW, id),
    holdMs: 600,
  };

  GC_RUYIPAINT_SELECT_QUERY(index: number, pets: readonly ItemData[]) {
    this.offer(pets, index > 0 ? [index - 1] : []);
  }

  GC_RUYIPAINT_SELECT_DO(index: number) {
    if (!this.inStage()) return;
    const pet = this.offered[index - 1];
    if (pet) panels.PetDrawCardPanel.setPetData(pet);
    this.closeWithAnswer();
  }

  protected override showEntry(cell: Node, pet: ItemData, isChosen: boolean) {
    const head = cell as PetGrid;
    head.showItem(pet);
    head.marks = { select: isChosen };
  }
}

register({ PetDrawCardSelectDialog });
