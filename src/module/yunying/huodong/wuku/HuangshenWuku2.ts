import { panel, register } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { ArsenalWheel } from './ArsenalWheel';

/** The arsenal with nine prizes, some of which run out. */
export class HuangshenWuku2 extends panel(
  { scene: 'ui/panel/yunying/huodong/wuku/HuangshenWuku2.scene', name: 'huangshenWuku2' },
  ArsenalWheel,
) {
  protected override readonly panelID = PanelId.PANEL_ID_2358;
  protected override readonly logTitle = '奖励记录';
  protected override readonly isLimited = true;
}

register({ HuangshenWuku2 });
