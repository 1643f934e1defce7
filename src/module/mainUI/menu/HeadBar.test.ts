import { expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { showBlank } from '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { Node } from '../../../engine/ui';
import { RoleBase } from '../../../net/wire/records';
import { HeadBar } from './HeadBar';

const { sent } = fakeServer();

test('the bar tells who the player is, also after he has changed', () => {
  const host = stage.addChild(new Node());
  Object.assign(RoleData, { data: Object.assign(new RoleBase(), { name: '云中君', lv: 9 }), vipLv: 5 });
  Object.assign(RoleData, { exp: 0, maxExp: 0 });
  const bar = showBlank(HeadBar);
  bar.show(host);
  const { txtName, txtLv, txtVipLv, txtPower, imgExp } = bar.ui;
  expect([txtName.text, txtLv.text, txtVipLv.text, imgExp.clip?.width]).toEqual(['云中君', '9', '五', 1]);
  Object.assign(RoleData, { exp: 50, maxExp: 100 });
  RoleData.changeZDL(777);
  const { drawings } = bar;
  for (let lv = 10; lv < 30; lv++) RoleData.changeLV(lv);
  frame.tick();
  expect([txtLv.text, bar.drawings - drawings]).toEqual(['29', 1]);
  expect([txtPower.text, imgExp.clip?.width]).toEqual(['战力 777', 70]);
  bar.close();
  host.destroy();
});

test('what the player pays with leads to where he gets more', () => {
  const { numJade, numGold, boxVip } = showBlank(HeadBar).ui;
  sent.length = 0;
  for (const part of [numJade.ui.btnAdd, numJade.ui.imgIcon, numGold.ui.btnAdd, boxVip]) part.emit('click');
  expect(sent.map(({ fields }) => Object.values(fields).slice(0, 2))).toEqual([
    [2020, ''],
    [2020, ''],
    [1061, ''],
    [2000, '1062'],
  ]);
});
