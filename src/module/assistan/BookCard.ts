import { addEff } from '../../core/actor/effects';
import { getLang, once, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import type { Messages } from '../../net/wire/messages';
import { type Figure, FigureView } from '../comp/role/FigureView';
import { type BookEntry, bonusLines, DONE, READY } from './bookRules';

/** What a card shows beside what all books have in common. */
export interface BookLook {
  /** A picture or a living figure. */
  picture?: string;
  figure?: Figure;
  /** The word on the mark of the divine kind; "" for all others. */
  saint: string;
  /** Whose bonus it is: "3星加成". */
  caption: string;
  /** Asks the server for the next step, and what it answers with. */
  rise(): void;
  answer: keyof Messages;
}

const CHEER = 601001;

/** Names are written large, unless they would be higher than this. */
const NAME_ROOM = 172;

/** One entry of the book of an assistant system: whom it is about, and the bonus that it gives. */
export class BookCard extends widget({
  scene: 'client/assistan/BookCard.scene',
  controls: {
    imgBg: Image,
    boxPicture: Node,
    imgPicture: Image,
    figure: FigureView,
    boxSaint: Node,
    txtSaint: Label,
    txtName: Label,
    txtTitle: Label,
    txtBonus: HtmlText,
    btnUp: Button,
    imgRed: Image,
    boxMax: Node,
  },
}) {
  private entry: BookEntry | undefined;
  private look: BookLook | undefined;

  show(entry: BookEntry, look: BookLook) {
    this.entry = entry;
    this.look = look;
    this.redraw();
  }

  /** It has just risen. */
  cheer() {
    addEff(this.ui.boxPicture, CHEER, 126, 280);
  }

  protected override init() {
    const look = { width: 220, fontSize: 20, color: '#86653c', leading: 8, align: 'center' } as const;
    set(this.ui.txtBonus, look);
  }

  protected override draw() {
    const { entry, look, ui } = this;
    if (!entry || !look) return;
    const { base, needStar, status } = entry;
    const isNew = needStar === 0;
    ui.imgBg.skin = `ui/com/assistan/pet/y_frame_${base.color}.png`;
    set(ui.imgPicture, { skin: look.picture ?? '', gray: isNew });
    ui.figure.show(look.figure ? { ...look.figure, still: isNew } : null);
    ui.boxSaint.visible = look.saint !== '';
    ui.txtSaint.text = look.saint;
    set(ui.txtName, { text: base.name, fontSize: 48 });
    if (ui.txtName.textHeight > NAME_ROOM) ui.txtName.fontSize = 36;
    ui.txtTitle.text = isNew ? getLang('激活加成') : look.caption;
    ui.txtBonus.html = bonusLines(entry);
    ui.boxMax.visible = status === DONE;
    set(ui.btnUp, { visible: status !== DONE, disabled: status !== READY, label: isNew ? '激活' : '升级' });
    ui.imgRed.visible = status === READY;
    once(ui.btnUp, look.rise, look.answer);
  }
}
