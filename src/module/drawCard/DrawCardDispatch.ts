import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

/** Draws of heroes; all others are those of gods. */
const HERO_DRAWS = [1, 2, 11];

export const DrawCardDispatch = routes({
  GC_DRAWCARD_QUERY: [
    () => console.log('>>GC_DRAWCARD_QUERY'),
    { opens: 'DrawCardMainPanel', answers: PanelId.PANEL_ID_1004 },
  ],
  GC_DRAWCARD_DRAW(drawType, unused, isFirst, items) {
    console.log('GC_DRAWCARD_DRAW', drawType, isFirst, items);
    const panel = HERO_DRAWS.includes(drawType) ? panels.DrawCardPanel : panels.DrawGodPanel;
    panel.setData(drawType, unused, isFirst, items);
    panels.DailyTaskTip.GC_DRAWCARD_DRAW(items);
  },
  GC_DRAWCARD_DRAW_LIST(list) {
    console.log('GC_DRAWCARD_DRAW_LIST', list);
    const shown = [panels.DrawGodPanel, panels.DrawCardPanel].find((panel) => panel.inStage());
    shown?.startDraw(list);
  },
  GC_DRAWCARD_HUANLING_QUERY: { opens: 'DrawCardScorePanel' },
  GC_DRAWCARD_SETSKIP: 'DrawCardPanel',
});
