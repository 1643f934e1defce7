import { panels } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { UpCheckType } from '../../core/tables/UpCheckType';
import type { CombatFinishInfo } from '../../net/wire/records';
import { announce } from '../comp/contest/announce';
import { CombatManager } from './CombatManager';
import { AT_ONCE } from './CombatPlayer';

/** What follows a wave of enemies. */
const NEXT_WAVE = 1;
const BUFF_CHOICE = 2;

/** Places in the parameter of a ranked fight's result. */
const OLD_STEP = 4;
const NEW_STEP = 8;

/** What follows a fight. Without a result that is the way back to where the player was. */
export function showEndPanel(result: CombatFinishInfo | undefined, combatType: number, flag: number) {
  if (combatType === CombatType.COMBAT_TYPE58 && goOnWithWaves()) return;
  if (result && result.showType !== 0) {
    panels.CombatEndPanel.open(result, combatType, flag, flag < 2 ? divisionChange(result) : undefined);
    if (flag === AT_ONCE || !panels.CombatEndPanel.isUnwanted) return;
  }
  CombatManager.reportEnd(combatType);
  if (result?.showType === 0) panels.CombatPanel.close();
  else CombatManager.hidden();
  if (flag !== AT_ONCE) CombatManager.leaveBackstage();
  // As after a result that has been seen.
  if (result?.showType) panels.LeaderUpPanel.checkUp(UpCheckType.COMBAT);
}

function goOnWithWaves() {
  const { qstate } = panels.QingshiBuffSelect;
  panels.QingshiBuffSelect.qstate = -1;
  if (qstate === BUFF_CHOICE) {
    panels.QingshiBuffSelect.show();
    return true;
  }
  if (qstate !== NEXT_WAVE) {
    // The run is over, and with it what was won in it.
    panels.QingshiBuffList.close();
    return false;
  }
  CombatManager.nextWave();
  return true;
}

/** Opens the player's new division after a ranked fight, if it has changed. */
function divisionChange({ combatType, endParam }: CombatFinishInfo) {
  if (combatType !== CombatType.COMBAT_TYPE15) return undefined;
  const fields = endParam.split('|');
  const change = Number.parseInt(fields[NEW_STEP], 10) - Number.parseInt(fields[OLD_STEP], 10);
  if (!change) return undefined;
  const { KingWarUpPanel } = panels;
  return () => announce(() => KingWarUpPanel.show(change > 0 ? '1' : '0', fields[5], fields[6]), KingWarUpPanel);
}
