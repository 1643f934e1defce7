import { follow, panel, panels } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { BasePanel, SubPanel } from '../../../core/ui/BasePanel';
import { Button } from '../../../engine/ui';
import type { Request } from '../../../net/requests';
import type { LonghunPosInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { DragonSoulItem } from './DragonSoulItem';
import { withSlot } from './soulRules';

export const soulAtlases = ['ui/com/assistan/dragonSoul.atlas', 'ui/cn/assistan/dragonSoul.atlas'];

const host = () => panels.DragonSoulMainPanel;

/** A page about the slots of dragon souls. The slot that the player has chosen is the same on all of them. */
export abstract class SoulPage extends panel(
  { res: soulAtlases, controls: { board: DragonSoulItem, btnRule: Button } },
  SubPanel,
) {
  protected slots: readonly LonghunPosInfo[] = [];
  /** The slot that the last answer was about. */
  protected curPos = 1;

  GC_LONGHUN_POS_CHANGE(slot: LonghunPosInfo) {
    this.slots = withSlot(this.slots, slot);
    this.redraw();
  }

  /** The player has tapped a slot. */
  protected abstract choose(slot: number): void;

  protected override init() {
    const { board } = this.ui;
    board.fn = (slot) => this.choose(slot);
    follow(
      board,
      () => host().curPos || this.curPos,
      (slot) => board.setSelect(slot),
    );
    PanelLinks.bind(this.ui, { btnRule: PanelLinks.toRules(HelpType.HELP_TYPE234) });
  }

  protected override draw() {
    this.ui.board.data = this.slots;
  }

  /** What is worn in the slot that the page tells about. */
  protected get soul() {
    return this.slots.find(({ pos }) => pos === this.curPos)?.item ?? null;
  }

  /** While the answer about another slot is awaited, nothing may be done with the one before. */
  protected get isCurrent() {
    return host().curPos === this.curPos;
  }
}

/** A dialog over these pages. An answer that comes when the player has left them opens nothing. */
export abstract class SoulDialog extends panel(
  { scene: '', res: soulAtlases, mask: 0.5, dialog: true, controls: {} },
  BasePanel,
) {
  protected override isWanted(request: Request | undefined) {
    return host().isOpen && super.isWanted(request);
  }
}
