import { panels } from '../../core/screen';
import type { Press } from '../../engine/input';
import { Image, Label, type Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroJibanInfo } from '../../net/wire/records';

/** A bond between heroes, as a row of their list: its first character stands apart. */
export function drawBond(row: Node) {
  const { jiBanID, jiBanName, jiBanBG, jiBanLv, isDot } = row.dataSource as HeroJibanInfo;
  const [first = '', ...rest] = jiBanName;
  write(row, 'txtName1', first);
  write(row, 'txtName2', rest.join(''));
  write(row, 'txtLv', `${jiBanLv}级`);
  const ground = row.childByName('imgBg');
  if (ground instanceof Image) ground.skin = `res/image/com/jiban/${jiBanBG}.png`;
  row.childByName('red')!.visible = isDot === 1;
  row.onClick = () => MsgSender.CG_HERO_JIBAN_DETAIL(jiBanID);
  row.childByName('btnView')!.onClick = (press: Press) => {
    press.stop();
    panels.HeroBookAttrPanel.tiltle = jiBanName;
    MsgSender.CG_HERO_JIBAN_ATTR(jiBanID);
  };
}

/** The server has put these texts into the player's language. */
function write(row: Node, name: string, text: string) {
  const label = row.childByName(name);
  if (!(label instanceof Label)) return;
  label.raw = true;
  label.text = text;
}
