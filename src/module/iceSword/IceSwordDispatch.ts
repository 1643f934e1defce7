import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { askAgain } from '../../core/ui/askAgain';
import { routes } from '../../net/routes';

/** The treasure tells what is in it; any other one opens at once. */
const ONLY_TOLD = 1;

export const IceSwordDispatch = routes({
  GC_ICESWORD_QUERY: { opens: 'IceSwordPanel', answers: [PanelId.PANEL_ID_1085, 'CG_ICESWORD_DIFF_DO'] },
  GC_ICESWORD_BOX_DO: {
    by: (_id, kind) => kind,
    to: { [ONLY_TOLD]: { opens: 'IceSwordRewardPanel' } },
    other: (id, _kind, items) => panels.IceSwordPanel.openBox(id, items),
  },
  GC_ICESWORD_RED: { fills: 'IceSwordPanel' },
  GC_ICESWORD_SAODANG_REWARD: { shows: (items) => panels.CommonRewardPanel.show(items), unasked: true },

  GC_ICESWORD_DIFF_QUERY: { opens: 'IceSwordDoorPanel', answers: PanelId.PANEL_ID_1085 },
  GC_ICESWORD_DIFF_DO: { close: 'IceSwordDoorPanel' },

  GC_ICESWORD_COPY_CHECK: { opens: 'IceSwordEnemyPanel' },
  GC_ICESWORD_COPY_TOUXI: { fills: 'IceSwordEnemyPanel' },

  GC_ICESWORD_CURE_QUERY: { opens: 'IceSwordCurePanel' },
  GC_ICESWORD_CURE_DO: 'IceSwordCurePanel',

  GC_ICESWORD_HELP_FRIEND_LIST: { fills: 'IceSwordFriendPanel' },
  GC_ICESWORD_HELP_FRIEND_QUERY: { fills: 'IceSwordFriendPanel' },
  GC_ICESWORD_HELP_FRIEND_DO: () => askAgain(panels.IceSwordFriendPanel),
  GC_ICESWORD_HELP_MY: { fills: 'IceSwordFriendPanel' },
  GC_ICESWORD_HELP_MY_DO: { fills: 'IceSwordFriendPanel' },
});
