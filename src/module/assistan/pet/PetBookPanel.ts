import { getLang, panel, register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { PetTujianInfo } from '../../../net/wire/records';
import type { BookLook } from '../BookCard';
import { BookPage } from '../BookPage';
import type { BookEntry } from '../bookRules';
import { isDivine } from './petRules';

interface PetEntry extends BookEntry {
  base: PetTujianInfo['petBase'];
}

const entryOf = (info: PetTujianInfo): PetEntry => ({ ...info, base: info.petBase });

/** The book of the guardian pets: each that the player has woken, and each step of it, gives a bonus. */
export class PetBookPanel extends panel(
  { scene: 'ui/panel/assistan/pet/PetBookPanel.scene', res: ['ui/com/assistan/pet.atlas'], name: 'petBook' },
  BookPage,
) {
  GC_PET_TUJIAN_LIST(list: readonly PetTujianInfo[]) {
    this.showBook(list.map(entryOf));
  }

  GC_PET_TUJIAN_UP(info: PetTujianInfo) {
    this.raise(entryOf(info));
  }

  protected override lookOf({ base, needStar }: PetEntry): BookLook {
    return {
      picture: `res/image/com/assistan/pet/${base.id}.png`,
      saint: isDivine(base) ? '神卫' : '',
      caption: getLang(isDivine(base) ? '司命{1}阶加成' : '{1}星加成', [needStar]),
      rise: () => MsgSender.CG_PET_TUJIAN_UP(base.id),
      answer: 'GC_PET_TUJIAN_UP',
    };
  }
}

register({ PetBookPanel });
