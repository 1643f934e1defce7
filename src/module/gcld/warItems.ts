import { countDown } from '../../core/Countdown';
import { all } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { ItemNum } from '../comp/item/ItemNum';
import { GcldData } from './GcldData';

/** What the map and the pages of its cities show of the two things that the war is fought with. */
export const warItemControls = { ...all(ItemNum, 'num1', 'num2'), ...all(Label, 'txtWait1', 'txtWait2') };

type WarItemUi = { readonly num1: ItemNum; readonly num2: ItemNum; readonly txtWait1: Label; readonly txtWait2: Label };

/** Only the second one is for sale. */
export function bindWarItems({ num1, num2 }: WarItemUi) {
  num1.removeBtnAdd();
  num2.btnShowHide = true;
  num2.btnAddFun = () => {
    const [, second] = GcldData.items;
    if (second) MsgSender.CG_GCLD_ITEM_QUERY(second.item.id);
  };
}

export function showWarItems({ num1, num2, txtWait1, txtWait2 }: WarItemUi) {
  for (const [index, num] of [num1, num2].entries()) {
    const entry = GcldData.items[index];
    num.visible = entry !== undefined;
    if (!entry) continue;
    num.data = entry.item;
    num.setText(`${entry.cnt}/${entry.maxCnt}`);
    const end = GcldData.itemEnds[index] ?? -1;
    const onEnd = () => {
      // The map counts on beneath the page of a city: one of them asks.
      if (GcldData.itemEnds[index] !== end) return;
      GcldData.itemEnds[index] = -1;
      MsgSender.CG_GCLD_ITEM();
    };
    countDown([txtWait1, txtWait2][index], end, { text: '恢复时间:', onEnd });
  }
}

export const askForWar = () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2226, '');
