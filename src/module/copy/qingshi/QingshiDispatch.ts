import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const QingshiDispatch = routes({
  GC_QINGSHI_QUERY: { opens: 'QingshiMain', answers: PanelId.PANEL_ID_2200 },
  GC_QINGSHI_INFO: 'QingshiMain',
  GC_QINGSHI_DOT: ['QingshiMain', 'QingshiRewardPrivew'],
  GC_QINGSHI_REWARD: { opens: 'QingshiRewardPrivew' },
  GC_QINGSHI_REWARD_DAILY: { opens: 'QingshiRewardPrivew', answers: 'CG_QINGSHI_REWARD' },
  GC_QINGSHI_GET: [],
  GC_QINGSHI_READY: 'CombatReady',
  GC_QINGSHI_START: [
    (count) => {
      panels.CombatPlayer.qingshiCnt = count;
    },
    'CombatPanel',
  ],
  GC_QINGSHI_FINISH: 'CombatPanel',
  GC_QINGSHI_BUFFER_SELECT: 'QingshiBuffSelect',
  GC_QINGSHI_BUFFER_SELECT_LIST: 'QingshiBuffSelect',
});
