import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const BillboardDispatch = routes({
  GC_BILLBOARD_QUERY: { opens: 'BillboardPanel' },
  GC_BILLBOARD_MAIN_QUERY: { opens: 'BillboardMainPanel', answers: PanelId.PANEL_ID_1109 },
  GC_BILLBOARD_AIM_QUERY: { opens: 'GoalRewardPanel' },
  GC_BUBBLE_QUERY: 'TopBubbleSetting',
  GC_BUBBLE_SET: 'TopBubbleSetting',
  GC_BUBBLE_LOGIN: [
    'MainCityScene',
    (name, body, _totem, bubbles) => panels.BillboardPanel.GC_BUBBLE_LOGIN(name, body, bubbles),
  ],
  GC_HOT_HERO_QUERY: [{ fills: 'RecommendMainPanel' }, { opens: 'HotHeroRankPanel', answers: PanelId.PANEL_ID_1054 }],
  GC_HOT_HERO_LOGIN: { opens: 'HotHeroPanel', unasked: true },
});
