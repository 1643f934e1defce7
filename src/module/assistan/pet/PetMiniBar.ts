import { urlHead } from '../../../core/Skins';
import { widget } from '../../../core/screen';
import { Image, type Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { PetIcon } from '../../../net/wire/records';
import { FoldStrip, showPart } from '../../comp/feature/FoldStrip';

/** The guardian pets of a line-up. */
export class PetMiniBar extends widget({ scene: 'ui/panel/assistan/pet/PetMiniBar.prefab' }, FoldStrip<PetIcon>) {
  protected readonly depth = 380;

  protected ask() {
    MsgSender.CG_COMBAT_PET_QUERY();
  }

  protected drawPlace(cell: Node, { petIcon }: PetIcon) {
    const head = cell.childByName('imgIcon');
    if (head instanceof Image) head.skin = petIcon > 0 ? urlHead(petIcon) : '';
    showPart(cell, petIcon > 0 ? '' : petIcon < 0 ? 'imgLock' : 'imgAdd');
  }
}
