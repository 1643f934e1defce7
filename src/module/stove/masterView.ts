import { all, controlsIn } from '../../core/screen';
import { Label, type List, Node } from '../../engine/ui';
import { type MasterAttr, type MasterStage, masterAttrs } from './masterRules';

export const masterParts = { ...all(Label, 'txtName', 'txtNow', 'txtNext', 'txtRise'), bg: Node };

/** Lists what a stage of a master gives. */
export function drawMasterAttrs(list: List, stage: MasterStage) {
  list.renderHandler = drawRow;
  list.array = masterAttrs(stage);
}

function drawRow(row: Node) {
  const { name, now, next, rise } = row.dataSource as MasterAttr;
  const ui = controlsIn(row, masterParts);
  ui.txtName.text = name;
  ui.txtNow.text = now;
  ui.txtNext.text = next;
  ui.txtRise.text = rise;
  ui.bg.visible = next !== '';
}
