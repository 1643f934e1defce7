import { countDown } from '../../core/Countdown';
import { Area, all, panel, register } from '../../core/screen';
import { getStamp, toClockDate } from '../../core/text';
import { set } from '../../engine/set';
import { Button, Label } from '../../engine/ui';
import type { AdviseData, KingwarGodState } from '../../net/wire/records';
import { Advert } from '../comp/activity/Advert';
import { Grids } from '../comp/grid/Grids';
import { KingWarFightHelper } from './KingWarFightHelper';

const DATE = 4;

/** When a stage begins and ends. */
export const spanOf = ({ stateStartTS, stateEndTS }: KingwarGodState) =>
  `${toClockDate(stateStartTS, DATE)} - ${toClockDate(stateEndTS, DATE)}`;

/** Calls to the peak tournament. */
export class KingWarFightADDialog extends panel(
  {
    scene: 'ui/panel/kingWarFight/KingWarFightADDialog.scene',
    res: ['ui/com/kingWarFight.atlas'],
    mask: 0.5,
    controls: { box: Area, ...all(Label, 'txtTitle', 'txtSpan', 'txtTime', 'txtDesc'), grids: Grids, btnGo: Button },
  },
  Advert,
) {
  private state: KingwarGodState | undefined;
  private offer: AdviseData | undefined;
  private end = -1;

  GC_KINGWAR_GOD_LOGIN(state: KingwarGodState, advert: AdviseData) {
    this.state = state;
    this.offer = advert;
    this.end = getStamp(state.stateLeftTS);
    this.advertise(advert, { reportsGo: true });
  }

  protected override init() {
    this.ui.btnGo.onClick = () => this.follow();
    this.ui.box.onClick = () => this.close();
  }

  protected override draw() {
    const { ui, state } = this;
    if (!state) return;
    const isWaiting = state.state === KingWarFightHelper.STATE_WAIT;
    ui.txtTitle.text = state.stateName;
    ui.txtSpan.text = spanOf(state);
    countDown(ui.txtTime, this.end, { format: KingWarFightHelper.toClockHMS, stays: true });
    set(ui.txtDesc, { text: state.stateDesc, color: isWaiting ? '#c06062' : '#a49f9b' });
    ui.btnGo.visible = !isWaiting;
    ui.grids.data = this.offer?.showItems ?? [];
  }
}

register({ KingWarFightADDialog });
