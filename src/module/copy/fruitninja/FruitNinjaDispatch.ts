import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { FruitNinjaConf } from './FruitNinjaConf';

export const FruitNinjaDispatch = routes({
  GC_FRUIT_NINJA_QUERY: [
    (_reward, _point, _help, _leftTime, weapons) => FruitNinjaConf.GC_FRUIT_NINJA_QUERY(weapons),
    { opens: 'FruitNinjaPanel', answers: PanelId.PANEL_ID_2205 },
  ],
  GC_FRUIT_NINJA_GAME_START: { fills: 'FruitNinjaPanel' },
  GC_FRUIT_NINJA_GAME_STOP: [{ fills: 'FruitNinjaPanel' }, { opens: 'FruitNinjaEndPanel' }],
  GC_FRUIT_NINJA_REDFLAG: { fills: 'FruitNinjaPanel' },
});
