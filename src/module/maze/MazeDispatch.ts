import { PanelId } from '../../core/tables/PanelId';
import { routes } from '../../net/routes';

/** What the player meets at the place that he has touched. */
const answers = 'CG_TJMAZE_TOUCH';

export const MazeDispatch = routes({
  GC_TJMAZE_QUERY: {
    opens: 'MazePanel',
    answers: [PanelId.PANEL_ID_2204, 'CG_TJMAZE_DIFF_SELECT', 'CG_TJMAZE_SAODANG_DO'],
  },
  GC_TJMAZE_UPDATE: 'MazePanel',
  GC_TJMAZE_FINISH: { fills: 'MazePanel' },
  GC_TJMAZE_DIFF_SELECT_QUERY: { opens: 'MazeDiffPanel', answers: [PanelId.PANEL_ID_2204, answers] },

  GC_TJMAZE_MONSTER_QUERY: { opens: 'MazeFightPanel', answers },
  GC_TJMAZE_HELP_QUERY: { opens: 'MazeCampsitePanel', answers },
  GC_TJMAZE_RECOVER_QUERY: { opens: 'MazeRevivePanel', answers },
  GC_TJMAZE_HULU_QUERY: { opens: 'MazeGourdPanel', answers },
  GC_TJMAZE_SHOP_QUERY: {
    opens: 'MazeShopPanel',
    // Whoever takes all that the maze holds at once may meet him, too.
    answers: [answers, 'CG_TJMAZE_SHOP_GO', 'CG_TJMAZE_SHOP_LEAVE', 'CG_TJMAZE_SHOP_BUY', 'CG_TJMAZE_SAODANG_DO'],
  },
  GC_TJMAZE_SHOP_CLOSE: { close: 'MazeShopPanel' },
  // After a fight the choice waits until the player is back.
  GC_TJMAZE_BUFF_SELECT_LIST: {
    opens: 'MazeWishPanel',
    answers,
    unasked: true,
    when: (_id, _buffs, isAfterFight) => !isAfterFight,
  },

  GC_TJMAZE_BUFF_QUERY: { opens: 'MazeBuffPanel' },
  GC_TJMAZE_SAODANG_QUERY: { opens: 'MazeSweepPanel' },

  // The map tells what has come of them.
  GC_TJMAZE_LV_QUERY: [],
  GC_TJMAZE_BUFF_SELECT: [],
  GC_TJMAZE_HULU_SELECT: [],
  GC_TJMAZE_DIFF_SELECT: [],
});
