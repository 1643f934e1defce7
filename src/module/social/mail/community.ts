import { copy } from '../../../core/clipboard';
import { Global } from '../../../core/Global';
import { Area, all, type Ui } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button } from '../../../engine/ui';
import { PlatformData } from '../../channel/PlatformData';
import { publisherPages } from '../../channel/publisherPages';

/** Where players meet outside the game. */
export const community = {
  ...all(Area, 'boxCommunity', 'boxTaptap', 'boxDouyin', 'boxWeixin', 'boxQuestions'),
  ...all(Button, 'btnTaptap', 'btnQuestions'),
};
type Community = Ui<typeof community>;

const WITH_QUESTIONS = 999;
const ENTRY_HEIGHT = 216;

/** What the login has switched on, from the top down. */
const entries = [
  ['boxTaptap', () => Global.taptap_site !== 0],
  ['boxDouyin', () => Global.douyin_site !== 0],
  ['boxWeixin', () => Global.weixin_wid !== 0],
  ['boxQuestions', () => Global.qa_site === WITH_QUESTIONS],
] as const;

export const hasCommunity = () => Global.taptap_site + Global.douyin_site + Global.weixin_wid !== 0;

/** Does something with what the operator has set, if he has. */
const given = (setting: string, act: (setting: string) => void) => (setting ? act(setting) : FloatTip.add('暂未开启'));

export function bindCommunity(ui: Community) {
  ui.btnTaptap.onClick = () => given(Global.GLOBAL_TAPTAP_PAGE, (page) => PlatformData.cur.openWindow(page));
  ui.boxDouyin.onClick = () => given(Global.GLOBAL_DOUYIN_SHARE, copy);
  ui.btnQuestions.onClick = () => publisherPages.openQuestions();
}

export function showCommunity(ui: Community, isShown: boolean) {
  ui.boxCommunity.visible = isShown;
  let place = 0;
  for (const [name, isOn] of entries) {
    const entry = ui[name];
    entry.visible = isOn();
    if (entry.visible) entry.y = ENTRY_HEIGHT * place++;
  }
}
