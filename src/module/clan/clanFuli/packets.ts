import { all, controlsIn, getLang, once, rows, type Ui } from '../../../core/screen';
import { font, txtNum } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionHongbaoEntry, UnionHongbaoTask } from '../../../net/wire/records';
import { CAN_GRAB, CAN_SEND, GRABBED, grabOrder, SENT, sendOrder } from './packetRules';

const grabControls = {
  ...all(Label, 'txtSender', 'txtDesc', 'txtJade'),
  ...all(Node, 'imgMask', 'imgGot', 'imgGone'),
  btnGrab: Button,
};

const sendControls = {
  txtTask: HtmlText,
  ...all(Label, 'txtJade', 'txtUndone'),
  imgDaily: Node,
  imgAct: Image,
  btnAct: Button,
};

export const packetControls = {
  listGrab: rows(grabControls),
  listSend: rows(sendControls),
  ...all(Label, 'txtNoPacket', 'txtGot', 'txtFreeSend'),
  txtGrabs: HtmlText,
  boxGot: Node,
};

const REFRESH = 1;
const DETAIL = 'GC_UNION_HONGBAO_DETAIL_QUERY';

/** Red packets: those that others have sent, of which everybody takes a share, and those that the player can send. */
export class Packets {
  grabs: readonly UnionHongbaoEntry[] = [];
  /** How many shares the player has taken today, how many he can take, and what they held. */
  counts = { now: 0, most: 0, jade: 0 };
  tasks: readonly UnionHongbaoTask[] = [];

  setGrabs(grabs: readonly UnionHongbaoEntry[], now: number, most: number, jade: number) {
    this.grabs = [...grabs].sort(grabOrder);
    this.counts = { now, most, jade };
  }

  setTasks(tasks: readonly UnionHongbaoTask[], sent: readonly UnionHongbaoTask[]) {
    this.tasks = [...[...tasks].sort(sendOrder), ...sent];
  }
}

export function drawPackets(ui: Ui<typeof packetControls>, { grabs, counts, tasks }: Packets, sends: boolean) {
  ui.listGrab.renderHandler ??= drawGrab;
  ui.listSend.renderHandler ??= drawTask;
  ui.listGrab.visible = !sends;
  ui.listSend.visible = sends;
  ui.listGrab.array = grabs;
  ui.listSend.array = tasks;
  ui.txtNoPacket.visible = !sends && !grabs.length;
  ui.boxGot.visible = !sends;
  ui.txtFreeSend.visible = sends;
  ui.txtGot.text = txtNum(counts.jade);
  // Only the list of others' packets tells.
  ui.txtGrabs.visible = counts.most > 0;
  const now = font(counts.now, counts.now === counts.most ? '#f57265' : '#49765f');
  ui.txtGrabs.html = getLang('今日可抢红包：') + now + font(`/${counts.most}`, '#49765f');
}

function drawGrab(row: Node, _index: number, packet: UnionHongbaoEntry) {
  const ui = controlsIn(row, grabControls);
  const { index, senderName, desc, zuanshi, status } = packet;
  const canGrab = status === CAN_GRAB;
  set(ui.txtSender, { raw: true, fit: true, text: senderName });
  set(ui.txtDesc, { fit: true, text: desc });
  ui.txtJade.text = txtNum(zuanshi);
  ui.btnGrab.visible = canGrab;
  ui.btnGrab.mouseEnabled = false;
  ui.imgMask.visible = !canGrab;
  ui.imgGot.visible = status === GRABBED;
  ui.imgGone.visible = !canGrab && status !== GRABBED;
  const open = () =>
    canGrab ? MsgSender.CG_UNION_HONGBAO_GET_DO(index, REFRESH) : MsgSender.CG_UNION_HONGBAO_DETAIL_QUERY(index);
  once(row, open, canGrab ? ['GC_UNION_HONGBAO_GET_DO', DETAIL] : DETAIL);
}

function drawTask(row: Node, _index: number, task: UnionHongbaoTask) {
  const ui = controlsIn(row, sendControls);
  const { id, index, isDaily, desc, curDescCnt: now, maxDescCnt: need, zuanshi, status } = task;
  const isDone = now >= need;
  const count = `(${font(txtNum(now), isDone ? '#72d6ab' : '#f57265')}/${txtNum(need)})`;
  ui.txtTask.html = `${desc}<br/>${count}`;
  ui.txtJade.text = txtNum(zuanshi);
  ui.imgDaily.visible = isDaily === 1;
  ui.btnAct.visible = isDone;
  ui.txtUndone.visible = !isDone;
  ui.imgAct.skin = `ui/cn/clanFuli/Mmpflz_txt_${status === SENT ? 'cha' : 'fa'}.png`;
  if (status === CAN_SEND) {
    once(ui.btnAct, () => MsgSender.CG_UNION_HONGBAO_SEND_DO(id), 'GC_UNION_HONGBAO_QUERY_SEND');
  } else {
    once(ui.btnAct, () => status === SENT && MsgSender.CG_UNION_HONGBAO_DETAIL_QUERY(index), DETAIL);
  }
  row.onClick = status === CAN_SEND || status === SENT ? undefined : () => FloatTip.add('未满足发送条件');
}
