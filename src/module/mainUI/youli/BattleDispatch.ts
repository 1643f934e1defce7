import { panels } from '../../../core/panel';
import { routes } from '../../../net/routes';

export const BattleDispatch = routes({
  GC_BATTLE_TONGGUAN_QUERY: 'PassRewardPanel',
  GC_BATTLE_QUERY(info, isUpdate) {
    if (isUpdate !== 1 || panels.YouliPanel.inStage()) panels.YouliPanel.GC_BATTLE_QUERY(info);
  },
  GC_BATTLE_HANG_FIGHT: 'YouliPanel',
  GC_BATTLE_CHAPTER_QUERY: 'NextZhangOpenPanel',
});
