import { Area, panel, register } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import type { JjcGodJingcaiInfo, JjcgodPrejingcaiInfo } from '../../net/wire/records';
import { JjcGodGuessBeforePage } from './JjcGodGuessBeforePage';
import { JjcGodGuessInGamePage } from './JjcGodGuessInGamePage';

/** The guesses before the matches or the bets on them, whichever the last answer was about. */
export class JjcGodGuessPanel extends panel(
  { scene: 'ui/panel/jjcGod/JjcGodGuessPanel.scene', controls: { box: Area } },
  SubPanel,
) {
  private isInGame = false;

  /** The player looks at the bets on a fight. */
  inGame() {
    return this.inStage() && this.isInGame;
  }

  GC_JJCGOD_PREJINGCAI_QUERY(info: JjcgodPrejingcaiInfo) {
    JjcGodGuessBeforePage.getInstance().GC_JJCGOD_PREJINGCAI_QUERY(info);
    this.isInGame = false;
  }

  GC_JJCGOD_JINGCAI_QUERY(info: JjcGodJingcaiInfo) {
    JjcGodGuessInGamePage.getInstance().GC_JJCGOD_JINGCAI_QUERY(info);
    this.isInGame = true;
  }

  override onRefresh() {
    this.page.onRefresh();
  }

  override onResize() {
    super.onResize();
    this.page.onResize();
  }

  protected override draw() {
    const { page } = this;
    for (const other of this.pages) if (other !== page) other.close();
    if (page.isOpen) return page.redraw();
    page.setParent(this.ui.box);
    page.open();
  }

  protected override onClose() {
    for (const page of this.pages) page.close();
  }

  private get page() {
    return this.isInGame ? JjcGodGuessInGamePage.getInstance() : JjcGodGuessBeforePage.getInstance();
  }

  private get pages() {
    return [JjcGodGuessBeforePage.getInstance(), JjcGodGuessInGamePage.getInstance()];
  }
}

register({ JjcGodGuessPanel });
