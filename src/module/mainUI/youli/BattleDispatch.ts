import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const BattleDispatch = routes({
  GC_BATTLE_TONGGUAN_QUERY: { opens: 'PassRewardPanel' },
  GC_BATTLE_QUERY: {
    opens: 'YouliPanel',
    answers: PanelId.PANEL_ID_1036,
    // The tutorial leads there by itself.
    unasked: true,
    when: (_info, isUpdate) => isUpdate === 0,
  },
  GC_BATTLE_HANG_FIGHT: 'YouliPanel',
  GC_BATTLE_CHAPTER_QUERY: { opens: 'NextZhangOpenPanel', unasked: true },
});
