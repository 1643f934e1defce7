import { panel, register } from '../../core/screen';
import { HubHost } from '../comp/tabs/HubHost';
import type { StripLook } from '../comp/tabs/HubStrip';

/** The hub of the tasks. */
export class DailyTaskMainPanel extends panel(
  { scene: 'ui/panel/dailyTask/DailyTaskMainPanel.scene', controls: {} },
  HubHost,
) {
  protected override readonly look: StripLook = { colors: ['#71716f', '#e6e0c3'], hasAnyRed: true };
}

register({ DailyTaskMainPanel });
