import { register } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData } from '../../../net/wire/records';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import { ChannelGift } from './ChannelGift';

/** What Meituan gives something for. */
const forms = {
  subscribe: {
    title: '订阅礼包',
    desc: '订阅游戏消息，即可领取奖励',
    go: () => MsgSender.CG_MTDINGYUE_STATE(),
    claim: () => MsgSender.CG_MTDINGYUE_GET(),
  },
  visit: {
    title: '复访礼包',
    desc: '再次访问游戏，即可领取奖励',
    go: () => MsgSender.CG_MTFUFANG_STATE(),
    claim: () => MsgSender.CG_MTFUFANG_GET(),
  },
};

/** For players who have subscribed to the game at Meituan, or come back to it. */
export class MeituanGiftDialog extends ChannelGift {
  private form: keyof typeof forms = 'subscribe';

  GC_MTDINGYUE_QUERY(items: readonly ItemData[], state: number) {
    if (state !== CLAIMED) return this.takeForm('subscribe', items, state);
    if (this.form === 'subscribe') this.close();
    return 'settled';
  }

  GC_MTFUFANG_QUERY(items: readonly ItemData[], state: number) {
    return this.takeForm('visit', items, state);
  }

  protected override get gift() {
    return forms[this.form];
  }

  protected override get actions() {
    return forms[this.form];
  }

  private takeForm(form: keyof typeof forms, items: readonly ItemData[], state: number) {
    this.form = form;
    this.take(items, state);
  }
}

/** What the server is told: the icon is there now, or the reward is wanted. */
const ADDED = 1;
const WANTED = 2;

/** For players who have put the game on their phone's desktop. */
export class DesktopPanel extends ChannelGift {
  protected override readonly gift = { title: '桌面礼包', desc: '将游戏添加到桌面，即可领取奖励' };
  protected override readonly actions = {
    go: () => MsgSender.CG_MTDESKTOP_OP(ADDED),
    claim: () => MsgSender.CG_MTDESKTOP_OP(WANTED),
  };

  GC_DESKTOP_QUERY(items: readonly ItemData[], isGiven: number, isDone: number) {
    this.take(items, stateOf(isGiven, isDone));
    this.open();
  }

  GC_MTDESKTOP_OP(isGiven: number, isDone: number) {
    this.take(this.items, stateOf(isGiven, isDone));
  }
}

const stateOf = (isGiven: number, isDone: number) => (isDone ? (isGiven ? CLAIMED : READY) : OPEN);

register({ MeituanGiftDialog, DesktopPanel });

declare module '../../../core/panel' {
  interface Panels {
    MeituanGiftDialog: MeituanGiftDialog;
    DesktopPanel: DesktopPanel;
  }
}
