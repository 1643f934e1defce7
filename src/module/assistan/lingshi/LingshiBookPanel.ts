import { getLang, panel, register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { TutengTujianInfo } from '../../../net/wire/records';
import type { BookLook } from '../BookCard';
import { BookPage } from '../BookPage';
import type { BookEntry } from '../bookRules';
import { isSaint } from './lingshiRules';

interface SpiritEntry extends BookEntry {
  base: TutengTujianInfo['tuTengBase'];
}

const entryOf = (info: TutengTujianInfo): SpiritEntry => ({ ...info, base: info.tuTengBase });

/** The book of the spirits: each that the player has woken, and each star or stage of it, gives a bonus. */
export class LingshiBookPanel extends panel(
  {
    scene: 'ui/panel/assistan/lingshi/LingshiBookPanel.scene',
    // The grounds of the cards are those of the pets.
    res: ['ui/com/assistan/lingshi.atlas', 'ui/com/assistan/pet.atlas'],
    name: 'lingshiBook',
  },
  BookPage,
) {
  GC_TUTENG_TUJIAN_LIST(list: readonly TutengTujianInfo[]) {
    this.showBook(list.map(entryOf));
  }

  GC_TUTENG_TUJIAN_UP(info: TutengTujianInfo) {
    this.raise(entryOf(info));
  }

  protected override lookOf({ base, needStar }: SpiritEntry): BookLook {
    return {
      figure: { body: base.body },
      saint: isSaint(base) ? '圣灵' : '',
      caption: getLang(isSaint(base) ? '御命{1}阶加成' : '{1}星加成', [needStar]),
      rise: () => MsgSender.CG_TUTENG_TUJIAN_UP(base.id),
      answer: 'GC_TUTENG_TUJIAN_UP',
    };
  }
}

register({ LingshiBookPanel });
