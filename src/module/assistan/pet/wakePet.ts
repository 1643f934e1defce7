import { Area, all, once, type Ui } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { PetListEntry } from '../../../net/wire/records';
import { canWake, piecesOf } from './petRules';

/** The part of a pet's cell that tells how many fragments wake it. With enough of them a tap does. */
export const wakeControls = { boxWake: Area, ...all(Label, 'txtPieces', 'txtWake') };

type WakeUi = Ui<typeof wakeControls>;

export function bindWake({ boxWake }: WakeUi, entryOf: () => PetListEntry | undefined) {
  const ready = () => {
    const entry = entryOf();
    return entry && canWake(entry) ? entry : undefined;
  };
  boxWake.on('click', (press: Press) => ready() && press.stop());
  once(boxWake, () => ready() && MsgSender.CG_PET_ACTIVE(ready()!.petBase.id), 'GC_PET_ACTIVE');
}

export function showWake({ boxWake, txtPieces, txtWake }: WakeUi, entry: PetListEntry, enough = '#508769') {
  const { activeCost } = entry;
  boxWake.visible = activeCost !== null;
  if (!activeCost) return;
  const isEnough = canWake(entry);
  set(txtPieces, { text: `${piecesOf(entry)}/${activeCost.cnt}`, color: isEnough ? enough : '#9b4e41' });
  txtWake.text = isEnough ? '激活' : '未获得';
}
