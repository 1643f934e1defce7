import { attach } from '../../../core/Attach';
import { widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image } from '../../../engine/ui';
import { Grids } from '../grid/Grids';
import { type ClaimActions, ClaimButton } from './ClaimButton';
import { type Drop, showDrops } from './drops';

export interface RewardLine extends Partial<ClaimActions> {
  /** What it is given for, as markup. */
  title: string;
  items: readonly Drop[];
  /** How it stands with the reward, as `claims.ts` names it; unset, there is nothing to claim. */
  state?: number;
  /** The picture behind the row. */
  ground?: string;
  /** A picture in the place of the button. */
  mark?: string;
}

const GROUND = 'ui/com/common/cm_frame_rongqi3.png';
/** A long title is written smaller, so that it stays above the slots. */
const TITLE = { fontSize: 22, room: 34, small: 16 };
/** The slots lie so large in the row, and have so much room beside the button, or without one. */
const SCALE = 0.76;
const ROOM = 358;
const WIDE_ROOM = 524;

/**
 * A reward of a list: what it is for, what it brings and, at the end, its button.
 *
 *     list.renderHandler = (row: RewardRow, _index, { lv, items, state }: PataRewardInfo) =>
 *       row.show({ title: getLang('{1}层', [lv]), items, state, claim: () => MsgSender.CG_PATA_GET_REWARD(lv) });
 */
export class RewardRow extends widget({
  scene: 'client/comp/feature/RewardRow.scene',
  controls: { imgBg: Image, txtTitle: HtmlText, grids: Grids, claim: ClaimButton },
}) {
  protected line: RewardLine = { title: '', items: [] };

  show(line: RewardLine) {
    this.line = line;
    this.redraw();
  }

  protected override draw() {
    const { imgBg, txtTitle, grids, claim } = this.ui;
    const { title, items, state, mark, ground = GROUND } = this.line;
    imgBg.skin = ground;
    set(txtTitle, { fontSize: TITLE.fontSize, color: '#66635e', html: title });
    if (txtTitle.contentHeight > TITLE.room) txtTitle.fontSize = TITLE.small;
    showDrops(grids, items);
    const room = state === undefined && !mark ? WIDE_ROOM : ROOM;
    grids.owner.setScale(Math.min(SCALE, room / (grids.owner.width || 1)));
    claim.visible = state !== undefined;
    claim.show(state ?? -1, this.line);
    attach(this, 'mark', mark && { skin: mark, x: claim.x, y: claim.y });
  }
}
