import { all, getLang, widget } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/ui';
import type { LonghunSuitInfo } from '../../../net/wire/records';
import { DragonSoulGrid } from './DragonSoulGrid';

const pieceNames = ['piece1', 'piece2', 'piece3', 'piece4'] as const;
const tierNames = ['txtTier1', 'txtTier2'] as const;

/** A suit of dragon souls: its pieces, and what it gives by how many of them are worn. */
export class SuitRow extends widget({
  scene: 'client/assistan/dragonSoul/SuitRow.scene',
  controls: { ...all(DragonSoulGrid, ...pieceNames), ...all(Label, 'txtName', 'txtCnt', ...tierNames) },
}) {
  private suit: LonghunSuitInfo | undefined;

  show(suit: LonghunSuitInfo) {
    this.suit = suit;
    this.redraw();
  }

  protected override draw() {
    const { suit, ui } = this;
    if (!suit) return;
    const { name, itemList, isPut, attrs } = suit;
    const shown = itemList.slice(0, pieceNames.length);
    const worn = shown.filter((_piece, index) => isPut[index] === 1).length;
    ui.txtName.text = getLang('{1}套装', [name]);
    ui.txtCnt.text = `(${worn}/${itemList.length})`;
    pieceNames.forEach((pieceName, index) => {
      const cell = ui[pieceName];
      cell.itemData = shown[index] ?? null;
      cell.isWear = isPut[index] === 1;
      cell.visible = shown[index] !== undefined;
    });
    tierNames.forEach((tierName, index) => {
      const tier = attrs[index];
      const effects = tier?.attrs.map((attr) => `${AttrSet.toString(attr)} `).join('');
      set(ui[tierName], {
        text: tier ? getLang('{1}件套效果：{2}', [tier.cnt, effects]) : '',
        color: tier?.isActive ? '#48765f' : '#928f8a',
      });
    });
  }
}
