import { Global } from '../../../core/Global';
import { panel, register } from '../../../core/screen';
import { HubHost } from '../../comp/tabs/HubHost';

/** The hub of gifts and daily offers. */
export class FuliPanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/FuliPanel.scene',
    res: ['ui/com/fuli.atlas'],
    name: 'fuliPanel',
    controls: {},
  },
  HubHost,
) {
  protected override readonly look = {
    icon: (panelID: number) => `res/image/com/huodong/fuli/${panelID}.png`,
    font: Global.font2,
  };
  protected override readonly fadesIn = 500;
}

register({ FuliPanel });
