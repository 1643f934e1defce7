import { panel, register } from '../../../../core/panel';
import { PanelId } from '../../../../core/tables/PanelId';
import { ArsenalWheel } from './ArsenalWheel';

/** The arsenal with ten prizes. */
export class HuangshenWuku extends panel(
  { scene: 'ui/panel/yunying/huodong/wuku/HuangshenWuku.scene', name: 'huangshenWuku' },
  ArsenalWheel,
) {
  protected override readonly panelID = PanelId.PANEL_ID_2317;
  protected override readonly logTitle = '武库记录';
}

register({ HuangshenWuku });

declare module '../../../../core/panel' {
  interface Panels {
    HuangshenWuku: HuangshenWuku;
  }
}
