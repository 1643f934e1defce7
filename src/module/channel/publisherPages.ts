import { Global } from '../../core/Global';
import { addressOf } from '../../core/query';
import { FloatTip } from '../../core/ui/FloatTip';
import { RoleData } from '../../data/RoleData';
import { isSafe } from './offered';
import { PlatformData } from './PlatformData';

function open(address: string, query: Record<string, string | number>) {
  if (isSafe(address)) PlatformData.cur.openWindow(addressOf(address, query));
  else FloatTip.add('暂未开启');
}

const player = () => ({
  mid: 10000,
  p_mid: 1,
  pid: Global.bwk_pid,
  gid: Global.bwk_gid,
  uuid: Global.GLOBAL_OPENID,
  account: Global.getAccount(),
  name: RoleData.data?.name ?? '',
  svrId: Global.GLOBAL_SERVER_ID,
  svrName: Global.GLOBAL_SERVER_NAME,
});

/** Pages of the publisher outside the game, which learn there who the player is. */
export const publisherPages = {
  openQuestions: () => open(`${Global.GLOBAL_PUBLISHER_SITE}bwSdk/elsePages/KDQA.html`, player()),
  openSurvey: () => open(Global.GLOBAL_SURVEY_PAGE, player()),

  openPayment(pid: string | number = Global.bwk_pid) {
    open(`${Global.GLOBAL_PUBLISHER_SITE}bwSdk/singlePay.html`, {
      pid,
      gid: Global.bwk_gid,
      role_id: Global.getAccount(),
      role_name: RoleData.data?.name ?? '',
      server_id: Global.GLOBAL_SERVER_ID,
      server_name: Global.GLOBAL_SERVER_NAME,
      access_token: Global.GLOBAL_WEBTOKEN,
      game_ext: 0,
    });
  },
};
