import { SoundManager } from '../../../core/SoundManager';
import { panels } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { PanelId } from '../../../core/tables/PanelId';
import { FloatTip } from '../../../core/ui/FloatTip';
import { MsgSender } from '../../../net/MsgSender';
import type { BattleInfo } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';

export const CLICK_SOUND = 100;
const FIGHT_SOUND = 120;

const fight = () => panels.CombatReady.show(CombatType.COMBAT_TYPE1, '');

/** To what has collected while the player was away. */
export const openIdle = () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1020, '');

export function openStore() {
  openIdle();
  GuideManager.check(GuideEvent.YOULI_GET);
}

export function openRewards() {
  panels.PassRewardPanel.show();
  GuideManager.check(GuideEvent.YOULI_REWARD);
  SoundManager.playSound(CLICK_SOUND);
}

export function openBounties() {
  MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1022, '');
  GuideManager.check(GuideEvent.YOULI_QIYU);
  SoundManager.playSound(CLICK_SOUND);
}

/** What answers `goOn`: a line-up, the next chapter, or what has to be collected. */
export const nextSteps = ['GC_COMBAT_READY', 'GC_BATTLE_CHAPTER_QUERY', 'GC_STOVE_JULING_QUERY'] as const;

/** To the next fight, or to what comes before it. */
export function goOn({ canNextChapter, canBattle, canGetTongguan }: BattleInfo) {
  if (canNextChapter === 2) FloatTip.add('敬请期待');
  else if (canNextChapter === 1 && canGetTongguan === 0) {
    panels.Alert.open2('有新的通关奖励，是否前往领取？', '前往领取', '下一章', openRewards, fight);
  } else if (canNextChapter === 1) fight();
  else if (canBattle === 0) openIdle();
  else if (canBattle === 1) {
    fight();
    SoundManager.playSound(FIGHT_SOUND);
  }
}
