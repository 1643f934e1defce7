import { routes } from '../../../net/routes';
import { FruitNinjaConf } from './FruitNinjaConf';

export const FruitNinjaDispatch = routes({
  GC_FRUIT_NINJA_QUERY: [
    (_reward, _point, _help, _leftTime, weapons) => FruitNinjaConf.GC_FRUIT_NINJA_QUERY(weapons),
    'FruitNinjaPanel',
  ],
  GC_FRUIT_NINJA_GAME_START: 'FruitNinjaPanel',
  GC_FRUIT_NINJA_GAME_STOP: ['FruitNinjaPanel', 'FruitNinjaEndPanel'],
  GC_FRUIT_NINJA_REDFLAG: 'FruitNinjaPanel',
});
