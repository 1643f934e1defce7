import { Area, all, controlsIn, panels } from '../../core/screen';
import type { Press } from '../../engine/input';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroJibanInfo } from '../../net/wire/records';

export const bondParts = {
  ...all(Label, 'txtName1', 'txtName2', 'txtLv'),
  imgBg: Image,
  red: Node,
  btnView: Area,
};

/** A bond between heroes, as a row of their list: its first character stands apart. */
export function drawBond(row: Node) {
  const { jiBanID, jiBanName, jiBanBG, jiBanLv, isDot } = row.dataSource as HeroJibanInfo;
  const [first = '', ...rest] = jiBanName;
  const { txtName1, txtName2, txtLv, imgBg, red, btnView } = controlsIn(row, bondParts);
  // The server has put these texts into the player's language.
  set(txtName1, { raw: true, text: first });
  set(txtName2, { raw: true, text: rest.join('') });
  set(txtLv, { raw: true, text: `${jiBanLv}级` });
  imgBg.skin = `res/image/com/jiban/${jiBanBG}.png`;
  red.visible = isDot === 1;
  row.onClick = () => MsgSender.CG_HERO_JIBAN_DETAIL(jiBanID);
  btnView.onClick = (press: Press) => {
    press.stop();
    panels.HeroBookAttrPanel.tiltle = jiBanName;
    MsgSender.CG_HERO_JIBAN_ATTR(jiBanID);
  };
}
