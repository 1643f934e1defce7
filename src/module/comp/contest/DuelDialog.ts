import { panel, rows } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { HtmlText, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { type Duel, DuelRow } from './DuelRow';

/** A dialog that lists fights or bets, the latest first. Its messages store with `take`. */
export abstract class DuelDialog extends panel(
  { scene: '', mask: 0.5, dialog: true, controls: { list: rows(DuelRow), boxEmpty: Node, txtNote: HtmlText } },
  BasePanel,
) {
  private duels: readonly Duel[] = [];
  private note = '';

  /** `note` is markup above the list. */
  protected take(duels: readonly Duel[], note = '') {
    this.duels = duels;
    this.note = note;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: DuelRow, _index, duel: Duel) => row.show(duel);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { list, boxEmpty, txtNote } = this.ui;
    list.array = this.duels;
    boxEmpty.visible = !this.duels.length;
    txtNote.html = this.note;
  }
}

interface Bet {
  title: string;
  roles: readonly RoleBase[];
  /** 1 is the left side, 2 the right one, 0 nobody yet. */
  won: number;
  /** Whom the player has backed, in the same way. */
  backed: number;
}

/** 1 or 2, or nobody yet. */
export const winner = (side: number) => (side === 1 || side === 2 ? side : undefined);

/** A fight that the player could bet on. */
export function betDuel({ title, roles: [left, right], won, backed }: Bet): Duel {
  const hasBet = won > 0 && backed > 0;
  const isGood = won === backed;
  return {
    title,
    left: { role: left, isBetOn: backed === 1 },
    right: { role: right, isBetOn: backed === 2 },
    won: winner(won),
    greysLoser: true,
    isOn: !won,
    verdict: hasBet ? { text: isGood ? '押注正确' : '押注错误', isGood } : undefined,
  };
}
