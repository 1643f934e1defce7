import { panels } from '../../core/panel';
import { routes } from '../../net/routes';

const IN_HUB = 0;

export const BillboardDispatch = routes({
  GC_BILLBOARD_QUERY(...board) {
    const [, place] = board;
    if (place === IN_HUB) {
      panels.BillboardMainPanel.GC_BILLBOARD_QUERY(...board);
    } else {
      panels.BillboardPanel.setSingle();
      panels.BillboardPanel.GC_BILLBOARD_QUERY(...board);
    }
  },
  GC_BILLBOARD_MAIN_QUERY: 'BillboardMainPanel',
  GC_BILLBOARD_AIM_QUERY: { opens: 'GoalRewardPanel' },
  GC_BUBBLE_QUERY: 'TopBubbleSetting',
  GC_BUBBLE_SET: 'TopBubbleSetting',
  GC_BUBBLE_LOGIN: [
    'MainCityScene',
    (name, body, _totem, bubbles) => panels.BillboardPanel.GC_BUBBLE_LOGIN(name, body, bubbles),
  ],
  GC_HOT_HERO_QUERY: 'RecommendMainPanel',
  GC_HOT_HERO_LOGIN: 'HotHeroPanel',
});
