import { panels } from '../../../core/panel';
import { routes } from '../../../net/routes';

export const BattleDispatch = routes({
  GC_BATTLE_TONGGUAN_QUERY: { opens: 'PassRewardPanel' },
  GC_BATTLE_QUERY(info, isUpdate) {
    const page = panels.YouliPanel;
    const isOpen = page.inStage();
    if (isUpdate === 1 && !isOpen) return;
    // Somebody has asked for it from a page that lies over it.
    if (isUpdate === 0 && isOpen && page.visible === false) page.comeForward();
    page.GC_BATTLE_QUERY(info);
  },
  GC_BATTLE_HANG_FIGHT: 'YouliPanel',
  GC_BATTLE_CHAPTER_QUERY: { opens: 'NextZhangOpenPanel', unasked: true },
});
