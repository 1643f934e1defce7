import type { Label, List, Node } from '../../engine/ui';
import { type MasterAttr, type MasterStage, masterAttrs } from './masterRules';

/** Lists what a stage of a master gives. A row has the texts that are named here, and a ground for the increase. */
export function drawMasterAttrs(list: List, stage: MasterStage) {
  list.renderHandler = drawRow;
  list.array = masterAttrs(stage);
}

function drawRow(row: Node) {
  const { name, now, next, rise } = row.dataSource as MasterAttr;
  const texts = { txtName: name, txtNow: now, txtNext: next, txtRise: rise };
  for (const [part, text] of Object.entries(texts)) (row.childByName(part) as Label).text = text;
  const ground = row.childByName('bg');
  if (ground) ground.visible = next !== '';
}
