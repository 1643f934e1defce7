import { panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { endOfPhase, toDayHour } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, LongtengLibaoInfo } from '../../../net/wire/records';
import { type PackRules, PackShop } from '../../comp/draw/PackShop';

/** The packs that go with the draw of dragon souls. */
export class DragonSoulGiftPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulGiftPanel.scene',
    res: ['ui/com/assistan/dragonSoul.atlas', 'ui/cn/assistan/dragonSoul.atlas'],
    name: 'dragonSoulGift',
  },
  PackShop,
) {
  protected override readonly rules: PackRules = {
    folder: 'ui/com/assistan/dragonSoul/',
    time: '重置倒计时：',
    limit: '活动限购{1}/{2}',
    format: toDayHour,
    buy: ({ id }) => MsgSender.CG_LONGTENGSEA_LIBAO_BUY(id),
    claim: () => MsgSender.CG_LONGTENGSEA_LIBAO_GET(),
    answer: 'GC_LONGTENGSEA_LIBAO_QUERY',
    onEnd() {
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1116, '');
      MsgSender.CG_LONGTENGSEA_LIBAO_QUERY();
    },
  };

  GC_LONGTENGSEA_LIBAO_QUERY(dailyGet: number, daily: ItemData, list: readonly LongtengLibaoInfo[], leftTime: number) {
    this.showPacks({ end: endOfPhase(leftTime, 1), isTaken: dailyGet !== 0, daily, list });
  }
}

register({ DragonSoulGiftPanel });
