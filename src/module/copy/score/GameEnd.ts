import { getLang, panel, panels } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { Grids } from '../../comp/grid/Grids';
import { type Figure, FigureView } from '../../comp/role/FigureView';

type GamePage = 'MarblePanel' | 'Game2048Panel' | 'FruitNinjaPanel' | 'FlappyBirdPanel';

export interface GameResult {
  /** Who tells the player of it, and what he says. */
  figure: Figure;
  verdict?: string;
  /** Markup, a line for each. */
  lines: readonly string[];
  /** A line above the items: what they are. */
  note: string;
  items: readonly ItemData[];
}

/** What is still missing to the next chest of the day. */
export const nextChest = (
  need: number,
  items: readonly ItemData[],
  text = '再获得{1}分可得下一阶奖励',
  done = '今日奖励已完成',
) =>
  need > 0
    ? { note: getLang(text, [font(String(need), greenColor)]), items }
    : { note: font(getLang(done), greenColor), items: [] };

/**
 * How a run has ended. A game's own panel adds its scene, stores the result when it comes, and says how to play again:
 *
 *     export class MarbleEndPanel extends panel({ scene: 'ui/panel/copy/marble/MarbleEndPanel.scene' }, GameEnd) {
 */
export abstract class GameEnd extends panel({
  scene: '',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    figure: FigureView,
    txtVerdict: Label,
    txtLines: HtmlText,
    txtNote: HtmlText,
    grids: Grids,
    btnAgain: Button,
  },
}) {
  /** Players still tap as fast as they can when a run ends. */
  override restMs = 1000;

  protected abstract result: GameResult | undefined;
  /** The game's page, and what opens it. */
  protected abstract readonly page: readonly [name: GamePage, panelID?: number];
  /** Asks for another run. */
  protected abstract playAgain(): void;

  protected override init() {
    const { txtLines, txtNote, btnAgain } = this.ui;
    set(txtLines, { fontSize: 24, color: '#584730', lineHeight: 36 });
    set(txtNote, { fontSize: 22, color: '#584730' });
    btnAgain.onClick = () => this.goOn();
  }

  /** Whoever has left the game comes back to its page first: without that a run would be paid for, and not be seen. */
  private goOn() {
    const [name, panelID] = this.page;
    if (panels[name].isOpen) return this.playAgain();
    if (panelID) MsgSender.CG_PANEL_OPEN(panelID, '');
    this.close();
  }

  protected override draw() {
    const { ui, result } = this;
    if (!result) return;
    const { figure, verdict = '', lines, note, items } = result;
    ui.figure.show(figure);
    ui.txtVerdict.text = verdict;
    ui.txtLines.html = lines.join('<br/>');
    ui.txtNote.html = note;
    ui.grids.data = items;
  }
}
