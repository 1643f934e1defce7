import { Global } from '../../../core/Global';
import { all, type Ui } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';
import type { ChenghaoInfo, RoleBase } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { attrLine, urlSeat } from './throneRules';

/** Somebody of a seat, and its title. */
export const holderControls = {
  imgBg: Image,
  figure: FigureView,
  ...all(Label, 'txtName', 'txtTitle', 'txtAttr1', 'txtAttr2'),
};

export function showHolder(ui: Ui<typeof holderControls>, id: number, { name, body }: RoleBase, title: ChenghaoInfo) {
  ui.imgBg.skin = urlSeat(id);
  ui.figure.show({ body, title: title.icon });
  set(ui.txtName, { raw: true, fit: true, text: name });
  set(ui.txtTitle, { text: title.name, font: Global.font2 });
  ui.txtAttr1.text = attrLine(title.attrs, 0);
  ui.txtAttr2.text = attrLine(title.attrs, 1);
}
