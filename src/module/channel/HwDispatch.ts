import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

export const HwDispatch = routes({
  GC_HW_GAME_SCORE_QUERY: {
    shows(items) {
      if (panels.DrawCardPanel.inStage()) panels.DrawCardPanel.GC_HW_GAME_SCORE_QUERY(items);
      else if (panels.ThousandRafflePanel.inStage()) panels.ThousandRafflePanel.GC_HW_GAME_SCORE_QUERY(items);
      else panels.ScoreGiftPanel.open(items);
    },
    unasked: true,
  },
  GC_HW_FACEBOOK_QUERY: { opens: 'FBShare', unasked: true },
  GC_HW_WENJUAN_GET: [],
  GC_HW_WENJUAN_QUERY: { opens: 'QuestionSurvey', answers: PanelId.PANEL_ID_3006, unasked: true },
});
