import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';
import { routes } from '../../../net/routes';
import { BLOCKED, FRIENDS, Friends, REQUESTS, SUGGESTED } from './Friends';

/** Keeps what the server tells; the panels follow it, and so does the chat the black list. */
export const FriendDispatch = routes({
  GC_FRIEND_LIST: [
    (friends, _recruits, received, mostReceived, refuses) =>
      Friends.set(FRIENDS, friends, { received, mostReceived, refuses: refuses === 1 }),
    { opens: 'FriendPanel', answers: PanelId.PANEL_ID_1037 },
  ],
  GC_FRIEND_ADD: (friend) => Friends.add(FRIENDS, friend),
  GC_FRIEND_DEL_NOTIFY: (uuid) => Friends.remove(FRIENDS, uuid),

  GC_FRIEND_RECOMMEND_LIST: (friends) => Friends.set(SUGGESTED, friends, { isFound: false }),
  GC_FRIEND_FIND: (friends) => Friends.set(SUGGESTED, friends, { isFound: true }),
  GC_FRIEND_ADD_OK: (uuid) => Friends.setApplied(uuid, true),
  GC_FRIEND_ADD_FAIL: (uuid) => Friends.setApplied(uuid, false),
  GC_ADD_FRIEND_QUICK: [],

  GC_FRIEND_REQUEST_LIST: (friends) => Friends.set(REQUESTS, friends),
  GC_FRIEND_ADD_NOTIFY: (friend) => Friends.add(REQUESTS, friend),
  GC_FRIEND_REQUEST_DEL: (uuid) => Friends.remove(REQUESTS, uuid),
  GC_FRIEND_NO_REQUEST: (refuses) => Friends.change({ refuses: refuses === 1 }),

  GC_FRIEND_BLACK_QUERY: (friends) => Friends.set(BLOCKED, friends),
  GC_FRIEND_BLACK_ADD: (friend) => Friends.add(BLOCKED, friend),
  /** Without an id nobody is blocked any more. */
  GC_FRIEND_BLACK_DEL(uuid) {
    if (uuid) Friends.remove(BLOCKED, uuid);
    else Friends.set(BLOCKED, []);
  },
  /** Others are to be suggested in place of the one who is blocked. */
  GC_FRIEND_BLACK_ADD_NOTIFY() {
    if (panels.FriendPanel.inStage()) MsgSender.CG_FRIEND_RECOMMEND_LIST();
  },
});
