import { panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { endOfPhase, toDayHour } from '../../../core/text';
import { timers } from '../../../engine/timers';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, RuyipaintLibaoInfo } from '../../../net/wire/records';
import { type PackRules, PackShop } from '../../comp/draw/PackShop';
import { FigureView } from '../../comp/role/FigureView';

const KEEPER = 6204;
/** She shows off that often. */
const REST_MS = 5000;

/** The packs that go with the draw of guardian pets. */
export class PetGiftListPanel extends panel(
  {
    scene: 'ui/panel/assistan/pet/PetGiftListPanel.scene',
    res: ['ui/com/assistan/pet.atlas', 'ui/cn/assistan/pet.atlas'],
    name: 'petGiftList',
    controls: { figure: FigureView },
  },
  PackShop,
) {
  protected override readonly rules: PackRules = {
    folder: 'ui/com/assistan/pet/',
    time: '重置倒计时：',
    limit: '活动限购{1}/{2}',
    format: toDayHour,
    buy: ({ id }) => MsgSender.CG_RUYIPAINT_LIBAO_BUY(id),
    claim: () => MsgSender.CG_RUYIPAINT_LIBAO_GET(),
    answer: 'GC_RUYIPAINT_LIBAO_QUERY',
    onEnd() {
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1107, '');
      MsgSender.CG_RUYIPAINT_LIBAO_QUERY();
    },
  };
  private end = -1;

  /** The packs change with the draw, which tells in how many seconds. */
  setTime(seconds: number) {
    this.end = endOfPhase(seconds, 1);
    if (this.packs) this.packs.end = this.end;
    this.redraw();
  }

  GC_RUYIPAINT_LIBAO_QUERY(dailyGet: number, daily: ItemData, list: readonly RuyipaintLibaoInfo[]) {
    this.showPacks({ end: this.end, isTaken: dailyGet !== 0, daily, list });
  }

  protected override onShow() {
    const { figure } = this.ui;
    figure.setPos(410, 540);
    figure.show({ body: KEEPER, action: 'idle1', first: 'show' });
    timers.loop(REST_MS, this, () => figure.play('show'), { key: 'show' });
  }
}

register({ PetGiftListPanel });
