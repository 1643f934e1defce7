import { widget } from '../../../core/screen';
import { font } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import { ItemData } from '../../../net/wire/records';
import { ClaimButton } from '../../comp/feature/ClaimButton';
import { CLAIMED } from '../../comp/feature/claims';
import { PriceButton } from '../../comp/feature/PriceButton';
import { Grids } from '../../comp/grid/Grids';
import type { TargetRow } from './targetRows';

const SCALE = 0.72;
const ROOM = 340;
/** A long title is written smaller, so that it stays above them. */
const TITLE_ROOM = 36;
/** Neither a claim nor a purchase has an answer of its own. */
const ANSWER = 'GC_SEVENDAYTARGET_QUERY';

const jade = (cnt: number) =>
  set(new ItemData(), { id: ItemConst.ID_ZUANSHI, icon: ItemConst.ID_ZUANSHI, name: '仙玉', cnt });

function titleOf(row: TargetRow) {
  if (row.kind !== 'aim') return row.desc;
  const { desc, nowValue, maxValue } = row;
  const count = font(Math.min(nowValue, maxValue), nowValue >= maxValue ? '#4D886A' : '#9B4C45');
  return `${desc}（${count}/${maxValue}）`;
}

/** A target of a day, or a pack. */
export class TargetItem extends widget({
  scene: 'client/yunying/huodong/sevenDays/TargetItem.scene',
  controls: { imgBg: Image, txtTitle: HtmlText, items: Grids, claim: ClaimButton, price: PriceButton },
}) {
  private row: TargetRow | undefined;

  show(row: TargetRow) {
    this.row = row;
    this.redraw();
  }

  protected override draw() {
    const { row, ui } = this;
    if (!row) return;
    const { owner } = ui.items;
    set(ui.txtTitle, { fontSize: 22, fit: true, height: TITLE_ROOM, valign: 'middle', html: titleOf(row) });
    ui.items.data = row.items;
    owner.setScale(Math.min(SCALE, ROOM / (owner.width || 1)));
    const isPack = row.kind !== 'aim' && row.leftCnt > 0;
    ui.price.visible = isPack;
    ui.claim.visible = !isPack;
    if (row.kind === 'aim') this.drawAim(row);
    else if (!isPack) ui.claim.show(CLAIMED);
    else this.drawPrice(row);
  }

  private drawAim({ id, state, panelID, goMainPanel }: Extract<TargetRow, { kind: 'aim' }>) {
    const go = () =>
      goMainPanel ? MsgSender.CG_PANEL_OPEN(goMainPanel, String(panelID)) : MsgSender.CG_PANEL_OPEN(panelID, '');
    this.ui.claim.show(state, {
      claim: () => MsgSender.CG_SEVENDAYTARGET_AIM_GET(id),
      answer: ANSWER,
      go: panelID ? go : undefined,
    });
  }

  private drawPrice(row: Exclude<TargetRow, { kind: 'aim' }>) {
    const price = row.kind === 'money' ? { buyItem: row.buyItem } : { cost: jade(row.newPrice) };
    this.ui.price.show(price, {
      buy: () => MsgSender.CG_SEVENDAYTARGET_LIBAO_BUY(row.id),
      answer: [ANSWER, 'GC_SEVENDAYTARGET_DAY_QUERY'],
    });
  }
}
