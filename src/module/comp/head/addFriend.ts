import { MsgSender } from '../../../net/MsgSender';
import { requestsOf } from '../../../net/requests';

/** Asks somebody to be a friend. The server says whether he could be asked; whether he agrees comes later. */
export const addFriend = (uuid: string) =>
  requestsOf(() => MsgSender.CG_FRIEND_ADD(uuid), ['GC_FRIEND_ADD_OK', 'GC_FRIEND_ADD_FAIL']);
