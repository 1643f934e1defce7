import { expect, test } from 'vitest';
import { PopupQueue } from '../../../core/ui/PopupQueue';
import { frame } from '../../../engine/frame';
import { CombatManager } from '../../combat/CombatManager';
import { announce } from './announce';

test('after a fight the player hears of all results, but only the latest call of each dialog', () => {
  const shown: string[] = [];
  const [bets, war] = [{}, {}];
  const tell = (name: string, dialog?: object) =>
    announce(() => {
      shown.push(name);
      PopupQueue.ins.setOpen();
    }, dialog);
  CombatManager.combatData = {} as typeof CombatManager.combatData;
  tell('bets on round 1', bets);
  tell('the war');
  tell('a result');
  tell('another result');
  tell('bets on round 2', bets);
  frame.tick(1000);
  expect(shown).toEqual([]);
  CombatManager.combatData = null;
  frame.tick(1000);
  tell('bets on round 3', bets);
  tell('the war is over', war);
  while (PopupQueue.ins.isOpen) PopupQueue.ins.shift();
  expect(shown).toEqual(['the war', 'a result', 'another result', 'bets on round 3', 'the war is over']);
});
