import { panels } from '../../../../core/panel';
import { routes } from '../../../../net/routes';

export const ThemeTokenDispatch = routes({
  GC_THEMETOKEN_REWARD_QUERY(ad, unused, adItem, startTime, endTime, progress, tiers, isBought, reds) {
    panels.ThemetokenPanel.GC_THEMETOKEN_REWARD_QUERY(ad, reds, adItem);
    const duration = endTime - startTime;
    const panel = panels.ThemetokenRewardPanel;
    panel.GC_THEMETOKEN_REWARD_QUERY(ad, unused, adItem, duration, progress, tiers, isBought, reds);
  },
  GC_THEMETOKEN_REWARD_GET(items, moreItems, [offer]) {
    if (offer) panels.ThemetokenGetPanel.show(items, moreItems, offer, () => panels.ThemetokenRewardPanel.onBuy());
    else panels.CommonRewardPanel.show(items);
  },
  GC_THEMETOKEN_TASK_QUERY: [
    (type, _unused, _unused2, _tasks, reds) => panels.ThemetokenPanel.GC_THEMETOKEN_TASK_QUERY(type, reds),
    'ThemetokenTaskPanel',
  ],
  GC_THEMETOKEN_TASK_GET: 'ThemetokenTaskPanel',
  GC_THEMETOKEN_BUY_PROCESS_QUERY: 'ThemetokenPanel',
  GC_THEMETOKEN_BUY_PROCESS_DO: 'ThemetokenPanel',
  GC_THEMETOKEN_JHS_QUERY: 'ThemetokenJHSPanel',
  GC_THEMETOKEN_JHS_BUY: 'ThemetokenJHSPanel',
});
