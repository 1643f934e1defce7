import { Global } from '../../core/Global';
import { all, panels, type Ui } from '../../core/screen';
import { Button } from '../../engine/ui';
import { PlatformData } from '../channel/PlatformData';

/** What the player can look up before he enters. */
export const sideButtons = all(Button, 'btnNotice', 'btnAge', 'btnAccount', 'btnSocial');
type SideButtons = Ui<typeof sideButtons>;

export function bindSideButtons({ btnNotice, btnAge, btnAccount, btnSocial }: SideButtons) {
  btnNotice.onClick = () => panels.ServerNoticePanel.show();
  btnAge.onClick = () => panels.ServerYinsiPanel.showAge();
  btnAccount.onClick = () => PlatformData.cur.openUserCenter();
  btnSocial.onClick = () => PlatformData.cur.openWindow(Global.GLOBAL_SOCIAL_PAGE);
}

/** Which of them there are depends on the language and on what the operator has told by now. */
export function showSideButtons({ btnNotice, btnAge, btnAccount, btnSocial }: SideButtons) {
  const isReview = Global.IS_TISHEN !== 0;
  btnNotice.visible = !isReview;
  btnAge.visible = Global.isCN && Global.GLOBAL_AGE_NOTICE === 1;
  btnAccount.visible = !Global.isCN;
  btnSocial.visible = !Global.isCN && !isReview && Global.GLOBAL_SOCIAL_PAGE !== '';
}
