import { getLang, once, panel, register } from '../../../core/screen';
import { toClockDate } from '../../../core/text';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AdviseData, RoleBase } from '../../../net/wire/records';
import { Advert } from '../../comp/activity/Advert';
import { PlayerStand } from '../../comp/contest/PlayerStand';

/** Thanks from the advert, not from the hall. */
const HERE = 1;

/** The new king. */
export class ZhuTianChampionDialog extends panel(
  {
    scene: 'ui/panel/jingji/zhutian/ZhuTianChampionDialog.scene',
    mask: 0.5,
    controls: { stand: PlayerStand, txtTime: Label, btnThank: Button },
  },
  Advert,
) {
  private king: RoleBase | undefined;
  private time = 0;

  GC_ZHUTIANKING_ADVISE(king: RoleBase, time: number, advert: AdviseData | null) {
    this.king = king;
    this.time = time;
    this.advertise(advert ?? { adID: 0, panelID: 0 });
  }

  protected override init() {
    once(this.ui.btnThank, () => MsgSender.CG_ZHUTIANKING_TOP_DO(HERE), 'GC_ZHUTIANKING_TOP_DO');
  }

  protected override draw() {
    const { ui, king } = this;
    ui.txtTime.text = getLang('见证时分：') + toClockDate(this.time, 5);
    const figure = { form: 'large', first: 'show' } as const;
    ui.stand.show(king, { place: 1, lines: king && [getLang('战力：') + king.zhandouli], scale: 0.58, figure });
  }
}

register({ ZhuTianChampionDialog });
