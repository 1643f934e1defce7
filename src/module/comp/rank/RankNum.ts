import { Global } from '../../../core/Global';
import { getLang, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';

/** Medals 1 to 3 speak for themselves; the fourth carries the number, and the player himself has one of his own. */
const urlMedal = (rank: number, isOwn: boolean) =>
  `ui/com/billboard/p_icon_${rank > 3 ? (isOwn ? 'ziji' : 4) : rank}.png`;

const fontSizeFor = (text: string) => (text.length === 1 || text.length === 2 ? 40 : 36 - 2 * text.length);

/** A rank as a medal, a number, or a range of ranks. */
export class RankNum extends widget({
  scene: 'ui/panel/comp/rank/RankNum.scene',
  controls: { imgBg: Image, txtRank: Label },
}) {
  /** Of texts without a medal; "" for the scene's own. Set it before `setRank`. */
  bareColor = '';
  /** What stands in place of a rank for whoever has none. */
  bareText = '未上榜';
  /** It is the player's own rank. Set it before `setRank`. */
  isOwn = false;

  private medalColor = '';
  private rank = 0;
  private last = 0;

  /** 0 is no rank at all; with a second rank it is all from the first to that. */
  setRank(rank: number, last = 0) {
    this.rank = rank;
    this.last = last;
    this.redraw();
  }

  protected override init() {
    set(this.ui.txtRank, { font: Global.font2, align: 'center', fit: 'whole' });
    this.medalColor = this.ui.txtRank.color;
  }

  protected override draw() {
    const { imgBg, txtRank } = this.ui;
    const text = this.describe();
    const isRange = text.includes('-');
    imgBg.skin = this.rank && !isRange ? urlMedal(this.rank, this.isOwn) : '';
    txtRank.text = text;
    txtRank.color = (!imgBg.skin && this.bareColor) || this.medalColor;
    // Longer words of another language take the room of the Chinese ones.
    const words = this.rank ? text : this.bareText;
    txtRank.fontSize = fontSizeFor(words);
    txtRank.width = txtRank.fontSize * (words.length + 0.5);
    txtRank.setPos((this.width - txtRank.width) / 2, (this.height - txtRank.textHeight) / 2);
  }

  private describe() {
    const { rank, last } = this;
    if (!rank) return getLang(this.bareText);
    if (last && last !== rank) return `${rank}-${last}`;
    return rank > 3 ? String(rank) : '';
  }
}
