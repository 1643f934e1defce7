import { expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { isWaived, waive } from '../../../core/askOnce';
import { BagModel } from '../../../data/BagModel';
import { HeroData } from '../../../data/HeroData';
import { RoleData } from '../../../data/RoleData';
import { SystemSettings } from '../../../data/SystemSettings';
import { CombatManager } from '../../combat/CombatManager';
import { GuideManager } from '../../guide/GuideManager';
import '../../../session/SessionDispatch';
import '../../bag/BagDispatch';
import '../../guide/GuideDispatch';
import '../../hero/HeroDispatch';
import './RoleSystemDispatch';
import { PlatformData } from '../../channel/PlatformData';

const GOLD = 101;
const SWORD = 7;

/** All that the client knows of the player and does not hear with the login itself. */
const known = () => ({
  gold: BagModel.getCountByID(GOLD),
  swords: BagModel.getCountByID(SWORD),
  worn: BagModel.equipDict.size,
  isAssistantsOpen: RoleData.isOpen(218),
  post: RoleData.unionJob,
  isRedbag: RoleData.isRedbag,
  heroes: HeroData.heros.length,
  lineup: HeroData.combatList.size,
  camp6: HeroData.CAMP6_OPEN,
  settings: SystemSettings.Flag,
  step: GuideManager.data?.id,
  fight: CombatManager.combatData,
  paysUnasked: isWaived('pay'),
});

test('nothing of one account is left when another logs in', () => {
  PlatformData.cur = new PlatformData();
  const { push } = fakeServer();
  const ofNobody = known();

  push('GC_ZZ_HUMAN_INFO', { role: { name: 'first' } });
  push('GC_TIEM_DIGIT', { id: GOLD, value: 5000 });
  push('GC_ITEM_LIST', { items: [{ id: SWORD, cnt: 2 }] });
  push('GC_EQUIP_LIST', { items: [{ index: 1 }] });
  push('GC_ROLESYSTEM_LIST', { list: [{ id: 218, state: 2 }] });
  push('GC_HERO_LIST', { heroes: [{ heroUuid: 'a' }] });
  push('GC_COMBATHERO_LIST', { list: [{ heroUuid: 'a' }] });
  push('GC_HERO_SHENMO_OPEN', { isOpen: 1 });
  push('GC_GUIDE_STEP', { step: { id: 31 } });
  Object.assign(RoleData, { unionJob: 1, isRedbag: true });
  SystemSettings.OnSettings(63);
  waive('pay');
  CombatManager.combatData = {} as typeof CombatManager.combatData;
  const ofFirst = Object.entries(known());
  expect(ofFirst.filter(([name, value]) => value === ofNobody[name as keyof typeof ofNobody])).toEqual([]);

  push('GC_ZZ_HUMAN_INFO', { role: { name: 'second' } });
  expect(known()).toEqual(ofNobody);
  expect(RoleData.data?.name).toBe('second');
});
