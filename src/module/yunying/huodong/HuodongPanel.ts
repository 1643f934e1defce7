import { panel, register } from '../../../core/screen';
import { HubHost } from '../../comp/tabs/HubHost';

/** The hub of the events. */
export class HuodongPanel extends panel(
  { scene: 'ui/panel/yunying/huodong/HuodongPanel.scene', controls: {} },
  HubHost,
) {
  protected override readonly look = { icon: (panelID: number) => `res/image/com/huodong/menu/${panelID}.png` };
  protected override readonly fadesIn = 500;
}

register({ HuodongPanel });
