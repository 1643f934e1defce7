import { expect, test } from 'vitest';
import { frame } from '../../../engine/frame';
import { timers } from '../../../engine/timers';
import { JjcTeamCd } from './JjcTeamCd';

test('counts the seconds down until the order of the team may change again', () => {
  JjcTeamCd.GC_JJCTEAM_CD(7, 9);
  expect(JjcTeamCd.cd).toBe(0);
  JjcTeamCd.GC_JJCTEAM_CD(8, 3);
  const left = [1, 2, 3].map(() => {
    frame.tick(1000);
    return JjcTeamCd.cd;
  });
  expect(left).toEqual([2, 1, 0]);
  expect(timers.list()).toEqual([]);
});
