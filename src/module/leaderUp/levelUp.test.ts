import { expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { UpCheckType } from '../../core/tables/UpCheckType';
import { showBlank } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { AdviseData, LeaderUpInfo } from '../../net/wire/records';
import { JulingFind } from '../popup/JulingFind';
import { VipServicePanel } from '../social/role/VipServicePanel';
import { LeaderUpPanel } from './LeaderUpPanel';
import { openingOf } from './openSystems';

const { sentNow } = fakeServer();
const system = (given: Partial<LeaderUpInfo>) => Object.assign(new LeaderUpInfo(), { desc: '描述' }, given);

test.each([
  [{}, '', '描述'],
  [{ openLv: 30 }, '30级开启', '描述'],
  [{ openLv: 30, openDay: 3 }, '30级开启', '(开服第3天)'],
  [{ openLv: 30, openDay: 1, chapterID: 4 }, '30级开启', '(通关第4章)'],
  [{ openDay: 3, chapterID: 4 }, '开服第3天', '(通关第4章)'],
])('a system that opens with %j', (given, condition, desc) => {
  expect(openingOf(system(given))).toEqual({ condition, desc });
});

test('only the last rise shows, once, when what has brought it is over', () => {
  const panel = showBlank(LeaderUpPanel);
  panel.close();
  sentNow();
  const { COMBAT, STOVE } = UpCheckType;
  panel.GC_HERO_LEADER_UP(8, 9, [], COMBAT);
  panel.GC_HERO_LEADER_UP(9, 10, [system({ openLv: 10 })], COMBAT);
  panel.checkUp(STOVE);
  expect(panel.isOpen).toBe(false);
  panel.checkUp(COMBAT);
  expect([panel.isOpen, panel.ui.txtLv.text, panel.ui.boxOpen.visible]).toEqual([true, '10', true]);
  // The page to which the player returns opens over it.
  panel.visible = false;
  frame.tick(100);
  expect(panel.visible).toBe(true);
  // The next one comes while it is shown.
  panel.GC_HERO_LEADER_UP(10, 120, [], STOVE);
  frame.tick(300);
  panel.ui.box.emit('click');
  expect([panel.isOpen, sentNow()]).toEqual([false, [['CG_GUIDE_LEVELUP_CLOSE']]]);
  panel.checkUp(COMBAT);
  expect(panel.isOpen).toBe(false);
  panel.checkUp(STOVE);
  expect([panel.ui.txtLv.text, panel.ui.txtLv.fontSize, panel.ui.boxOpen.visible]).toEqual(['120', 150, false]);
  panel.close();
});

test('an advertisement is reported as closed unless it was followed', () => {
  const advert = Object.assign(new AdviseData(), { adID: 7, panelID: 1020 });
  const panel = showBlank(JulingFind, advert, 1, 90_000);
  expect([panel.ui.txtTime.text, panel.ui.txtFull.text]).toEqual(['1天1时', '(已达上限)']);
  sentNow();
  panel.ui.btnGo.emit('click');
  expect(sentNow()).toEqual([['CG_PANEL_OPEN', 1020, '', 0]]);
  panel.open(advert);
  panel.close();
  expect(sentNow()).toEqual([['CG_COMMON_AD_CLOSE', 7]]);

  const card = showBlank(VipServicePanel);
  expect(card.ui.boxCond.visible).toBe(false);
  card.close();
  card.open(5, 1, 10, 20, 30, 40, 1);
  expect([card.ui.txtNow1.text, card.ui.imgMet.visible]).toEqual(['10/20', true]);
  card.close();
  expect(sentNow()).toEqual([['CG_COMMON_AD_CLOSE', 5]]);
});
