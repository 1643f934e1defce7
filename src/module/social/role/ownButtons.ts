import { Global } from '../../../core/Global';
import { all, once, panels, type Ui } from '../../../core/screen';
import { ChannelId } from '../../../core/tables/ChannelId';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { PlatformData } from '../../channel/PlatformData';
import { publisherPages } from '../../channel/publisherPages';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';

/** What the player can do about himself. */
export const ownButtons = {
  ...all(Button, 'btnHead', 'btnRename', 'btnCopy', 'btnSetting', 'btnFeedback', 'btnAccount', 'btnQuestions'),
  ...all(Button, 'btnLogout', 'btnTerms', 'btnPrivacy'),
  ...all(Node, 'boxPrivacy', 'redQuestions'),
};
type OwnButtons = Ui<typeof ownButtons>;

/** Channels on which nothing but the game can end a login. */
const withLogout: readonly string[] = [ChannelId.ANDROID_BWK, ChannelId.HUAWEI_BWK_QG];
const RENAMED_PLATFORM = 'bramwick5';

export function bindOwnButtons(ui: OwnButtons, copy: () => void) {
  let hasAsked = false;
  PanelLinks.bind(ui, {
    btnHead: () => Global.IS_TISHEN || panels.RoleHeadChangePanel.open(),
    btnCopy: copy,
    btnSetting: () => panels.SettingDialog.open(),
    btnFeedback: () => panels.BugReportDialog.open(),
    btnAccount: () => PlatformData.cur.openUserCenter(),
    btnLogout: () => PlatformData.cur.logout(),
    btnTerms: () => panels.ReadMePanel.getText('user'),
    btnPrivacy: () => panels.ReadMePanel.getText('private'),
    btnQuestions() {
      hasAsked = true;
      publisherPages.openSurvey();
    },
  });
  // The second answer to a double tap would close what the first has opened.
  once(ui.btnRename, () => MsgSender.CG_ROLE_CHANGE_NAME_QUERY(), 'GC_ROLE_CHANGE_NAME_QUERY');
  RedDots.bind(ui.redQuestions, () => ui.btnQuestions.visible && !hasAsked);
  ui.btnLogout.label = Global.GAME_PLATFORM === RENAMED_PLATFORM ? '注销' : '登出';
}

/** Which of them there are depends on the language and the channel. */
export function showOwnButtons(ui: OwnButtons, isOwn: boolean) {
  const { isCN, GLOBAL_PF } = Global;
  ui.btnHead.visible = isOwn;
  ui.btnRename.visible = isOwn;
  ui.btnCopy.visible = isOwn && GLOBAL_PF !== ChannelId.XIAOMI_BWK;
  ui.boxPrivacy.visible = isOwn && Global.GLOBAL_PRIVATE_POLICY > 0;
  ui.btnAccount.visible = !isCN;
  ui.btnFeedback.visible = isCN && !Global.IS_TISHEN;
  ui.btnQuestions.visible = isCN && Global.qa_site !== 0;
  ui.btnLogout.visible = withLogout.includes(GLOBAL_PF);
  if (!ui.btnQuestions.visible) ui.btnLogout.x = ui.btnQuestions.x;
}
