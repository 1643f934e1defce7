import { attach } from '../../core/Attach';
import { all, controlsIn, panels, rows, widget } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { onFreshLogin } from '../../data/freshLogin';
import { set } from '../../engine/set';
import { Button, Label, type Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { KingwarZhuweiInfo } from '../../net/wire/records';
import { RoleHead } from '../comp/role/RoleHead';
import { KingWarFightHelper } from './KingWarFightHelper';

const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 126, y: -8 };

const rowControls = { head: RoleHead, ...all(Label, 'txtName', 'txtRank', 'txtLayers', 'txtCnt'), btnCheer: Button };

/** Whom the player's server can cheer for, as far as the server has told. */
export const cheers = {
  list: [] as readonly KingwarZhuweiInfo[],
  /** So many layers count at most. */
  most: 0,
  /** Whom the player has cheered for today. */
  uuid: '',
};

onFreshLogin(() => {
  cheers.list = [];
  cheers.uuid = '';
});

/** The best of the player's server in the tournament: once a day he makes one of them stronger. */
export class CheerBox extends widget({
  scene: 'client/kingWarFight/CheerBox.scene',
  controls: { list: rows(rowControls), btnLog: Button },
}) {
  /** Shows those who have been told of, or nothing at all. */
  show() {
    this.visible = cheers.list.length > 0;
    this.redraw();
  }

  protected override init() {
    this.ui.btnLog.onClick = () => MsgSender.CG_KINGWAR_ZHUWEI_RECORD();
    this.ui.list.renderHandler = (row, _index, info: KingwarZhuweiInfo) => drawRow(row, info);
  }

  protected override draw() {
    this.ui.list.array = cheers.list;
  }
}

function drawRow(row: Node, { role, rank, cnt, totalCnt }: KingwarZhuweiInfo) {
  const { head, txtName, txtRank, txtLayers, txtCnt, btnCheer } = controlsIn(row, rowControls);
  head.queryType = KingWarFightHelper.QUERY;
  head.data = role;
  set(txtName, { raw: true, fit: true, text: role.name });
  txtRank.text = String(rank);
  txtLayers.text = `${Math.min(cnt, cheers.most)}/${cheers.most}`;
  txtCnt.text = `x${totalCnt}`;
  btnCheer.gray = cheers.uuid === role.uuid;
  attach(btnCheer, 'red', !cheers.uuid && RED);
  btnCheer.onClick = () => {
    if (cheers.uuid) FloatTip.add('今天已助威');
    else panels.KingWarFightZhuweiDialog.askFor(role.uuid);
  };
}
