import { getLang, panel, register } from '../../core/screen';
import { esc, getStamp } from '../../core/text';
import { Image, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData, LiugenDrawLibaoInfo } from '../../net/wire/records';
import { type PackRules, PackShop } from '../comp/draw/PackShop';

interface Kind extends Pick<PackRules, 'time' | 'buy' | 'question' | 'answer' | 'claim'> {
  ground: string;
  /** The picture that the time stands on. */
  timeGround?: string;
  hasTitle?: boolean;
}

const shared = { folder: 'ui/com/drawGift/', limit: '每期限购{1}/{2}' };
const TIME_GROUND = 'ui/com/drawGift/t_frame_djsdi.png';

const TIANZUN = 1;
const LINGSHI = 2;
const TIANGONG = 3;
const LINGGEN = 4;

/** Whose packs there are. */
const kinds: Record<number, Kind> = {
  [TIANZUN]: {
    time: '活动时间：',
    ground: 'ui/com/drawGift/t_ftt_bg.jpg',
    hasTitle: true,
    buy: ({ id }) => MsgSender.CG_TIANZUNDRAW_LIBAO_BUY(id),
    question: ({ name, cost }) =>
      getLang('收否花费{1}购买{2}？', [`${esc(cost?.name ?? '')}x${cost?.cnt ?? 0}`, esc(name)]),
    claim: () => MsgSender.CG_TIANZUNDRAW_LIBAO_GET(),
    answer: 'GC_TIANZUNDRAW_LIBAO_QUERY',
  },
  [LINGSHI]: {
    time: '重置倒计时：',
    ground: 'ui/cn/drawGift/bg_huanlinglibao.jpg',
    buy: ({ id }) => MsgSender.CG_LIUJINDRAW_LIBAO_BUY(id),
    claim: () => MsgSender.CG_LIUJINDRAW_LIBAO_GET(),
    answer: 'GC_LIUJINDRAW_LIBAO_QUERY',
  },
  [TIANGONG]: {
    time: '重置倒计时：',
    ground: 'ui/cn/drawGift/bg_duanzaolibao.jpg',
    buy: ({ id }) => MsgSender.CG_TIANGONG_DRAW_LIBAO_BUY(id),
    claim: () => MsgSender.CG_TIANGONG_DRAW_LIBAO_GET(),
    answer: 'GC_TIANGONG_DRAW_LIBAO_QUERY',
  },
  [LINGGEN]: {
    time: '活动时间：',
    // The file's name has a blank in it.
    ground: 'ui/cn/drawGift/bg_dianhualibao .jpg',
    timeGround: 'ui/com/drawGift/t_frame_djsdi1.png',
    buy: ({ id }) => MsgSender.CG_LIUGEN_DRAW_LIBAO_BUY(id),
    claim: () => MsgSender.CG_LIUGEN_DRAW_LIBAO_GET(),
    answer: 'GC_LIUGEN_DRAW_LIBAO_QUERY',
  },
};

type List = readonly LiugenDrawLibaoInfo[];

/** The packs of four draws. */
export class TianZunGiftPanel extends panel(
  {
    scene: 'ui/panel/tianZun/TianZunGiftPanel.scene',
    res: ['ui/com/drawGift.atlas'],
    name: 'tianZunGift',
    controls: { imgGround: Image, boxTitle: Node, imgTime: Image },
  },
  PackShop,
) {
  private kind = TIANZUN;

  GC_TIANZUNDRAW_LIBAO_QUERY(leftTime: number, dailyGet: number, daily: ItemData, list: List) {
    this.take(TIANZUN, leftTime, dailyGet, daily, list);
  }
  GC_LIUJINDRAW_LIBAO_QUERY(dailyGet: number, daily: ItemData | null, list: List, leftTime: number) {
    this.take(LINGSHI, leftTime, dailyGet, daily, list);
  }
  GC_TIANGONG_DRAW_LIBAO_QUERY(leftTime: number, dailyGet: number, daily: ItemData, list: List) {
    this.take(TIANGONG, leftTime, dailyGet, daily, list);
  }
  GC_LIUGEN_DRAW_LIBAO_QUERY(leftTime: number, dailyGet: number, daily: ItemData, list: List) {
    this.take(LINGGEN, leftTime, dailyGet, daily, list);
  }

  protected override get rules(): PackRules {
    return { ...shared, ...kinds[this.kind] };
  }

  protected override draw() {
    super.draw();
    const { ground, timeGround = TIME_GROUND, hasTitle = false } = kinds[this.kind];
    const { imgGround, imgTime, boxTitle } = this.ui;
    imgGround.skin = ground;
    imgTime.skin = timeGround;
    boxTitle.visible = hasTitle;
  }

  private take(kind: number, leftTime: number, dailyGet: number, daily: ItemData | null, list: List) {
    this.kind = kind;
    this.showPacks({ end: getStamp(leftTime), isTaken: dailyGet === 1, daily, list });
  }
}

register({ TianZunGiftPanel });
