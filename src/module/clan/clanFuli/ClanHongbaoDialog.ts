import { addEff } from '../../../core/actor/effects';
import { countDown } from '../../../core/Countdown';
import { SoundManager } from '../../../core/SoundManager';
import { all, controlsIn, getLang, once, panel, panels, register, rows } from '../../../core/screen';
import { font, toClockDate, toClockHMS, txtNum } from '../../../core/text';
import { noteEmpty, staySilent } from '../../../core/ui/emptyLists';
import { FloatTip } from '../../../core/ui/FloatTip';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { UnionHongbaoInfo } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { bestGrab } from './packetRules';

/** Where the list begins and how high it is, below the player's own share and without one. */
const BELOW_OWN = { y: 345, height: 352 };
const ALONE = { y: 224, height: 467 };

const OPENING = 602014;
const SOUND = 160;

const shareControls = {
  head: RoleHead,
  ...all(Label, 'txtName', 'txtTime', 'txtJade'),
  ...all(Node, 'imgBest', 'imgMe'),
};

/** A red packet: who has sent it, and who has got how much of it. */
export class ClanHongbaoDialog extends panel({
  scene: 'ui/panel/clan/clanFuli/ClanHongbaoDialog.scene',
  res: ['ui/com/clanFuli.atlas'],
  name: 'clanHongbaoDialog',
  mask: 0.6,
  dialog: true,
  controls: {
    box: Node,
    head: RoleHead,
    ...all(Label, 'txtDesc', 'txtSender', 'txtTime'),
    ...all(HtmlText, 'txtShares', 'txtJades'),
    list: rows(shareControls),
    boxOwn: shareControls,
    btnNext: Button,
  },
}) {
  private fields: Messages['GC_UNION_HONGBAO_DETAIL_QUERY'] | undefined;
  private endTime = -1;
  /** The player has just taken his share. */
  private isNew = false;

  GC_UNION_HONGBAO_DETAIL_QUERY(...fields: Messages['GC_UNION_HONGBAO_DETAIL_QUERY']) {
    this.fields = fields;
    this.endTime = Date.now() + fields[7] * 1000;
  }

  GC_UNION_HONGBAO_GET_DO() {
    this.isNew = true;
    this.redraw();
  }

  protected override init() {
    const { list, btnNext } = this.ui;
    // Whoever has the only share stands above it.
    staySilent(list);
    list.renderHandler = (row, _index, share: UnionHongbaoInfo) => this.drawShare(row, share);
    once(
      btnNext,
      () => MsgSender.CG_UNION_HONGBAO_GET_DO(this.fields![8], panels.ClanFuLiPanel.inStage() ? 1 : 0),
      'GC_UNION_HONGBAO_DETAIL_QUERY',
    );
  }

  protected override draw() {
    const { ui, fields } = this;
    if (!fields) return;
    // The wire calls the jade a count, and the count jade.
    const [, , desc, sender, jade, count, shares, , next] = fields;
    const own = shares.find(({ player }) => player.uuid === RoleData.data?.uuid);
    const taken = shares.reduce((sum, { zuanshi }) => sum + zuanshi, 0);
    const bright = (text: string) => font(text, '#d5be72');
    set(ui.txtDesc, { fit: true, text: desc });
    ui.head.data = sender;
    set(ui.txtSender, { raw: true, fit: true, text: sender.name });
    ui.txtShares.html = getLang('已抢：') + bright(`${shares.length}/${count}`);
    ui.txtJades.html = getLang('仙玉数量：') + bright(`${taken}/${jade}`);
    ui.boxOwn.visible = own !== undefined;
    if (own) this.drawShare(ui.boxOwn, own);
    set(ui.list, own ? BELOW_OWN : ALONE);
    ui.list.array = shares.filter((share) => share !== own);
    noteEmpty(ui.list, !shares.length);
    ui.btnNext.visible = next !== 0;
    countDown(ui.txtTime, this.endTime, {
      text: '剩余时间：{1}',
      format: toClockHMS,
      onEnd: () => this.expire(),
    });
    if (this.isNew) this.celebrate();
  }

  protected override onClose() {
    this.isNew = false;
  }

  private drawShare(row: Node, share: UnionHongbaoInfo) {
    const ui = controlsIn(row, shareControls);
    const { player, zuanshi, ts } = share;
    ui.head.data = player;
    set(ui.txtName, { raw: true, fit: true, text: player.name });
    ui.txtTime.text = toClockDate(ts, 2);
    ui.txtJade.text = `x${txtNum(zuanshi)}`;
    ui.imgBest.visible = share === bestGrab(this.fields![6]);
    ui.imgMe.visible = player.uuid === RoleData.data?.uuid;
  }

  private expire() {
    FloatTip.add('已过期');
    this.close();
  }

  private celebrate() {
    const { box } = this.ui;
    this.isNew = false;
    addEff(box, OPENING, box.width / 2, box.height / 2);
    SoundManager.playSound(SOUND);
  }
}

register({ ClanHongbaoDialog });
