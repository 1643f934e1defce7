import { beforeEach, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { showBlank, tap } from '../../core/ui/testing';
import { frame } from '../../engine/frame';
import { Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import '../combat/ready/CombatReady';
import './CampTowerDispatch';
import { TowerCampKuitanDialog } from './TowerCampKuitanDialog';
import { TowerCampPanel } from './TowerCampPanel';
import { TowerCampRewardDialog } from './TowerCampRewardDialog';

const { sent, push, said } = fakeServer();
vi.spyOn(console, 'error').mockImplementation(() => {});

const page = TowerCampPanel.getInstance();
const floor = { nowLv: 6, nowLvReward: [], nowLvBody: 1014, nextLvBody: 1004, isAllClear: 0, campIDList: [2, 4, 1, 3] };
const tell = (more = {}) => push('GC_CAMPTOWER_QUERY', { ...floor, ...more });

beforeEach(() => {
  page.close();
  MsgSender.CG_PANEL_OPEN(2247, '');
  tell();
  if (!page.isReady) showBlank(TowerCampPanel);
  frame.tick(3000);
  sent.length = 0;
});

test("today's tower is fought, ranked and rewarded", () => {
  const { btnFight, rankBox, btnReward } = page.ui;
  tap(btnFight);
  tap(btnFight);
  tap(rankBox);
  tap(btnReward);
  expect(said()).toEqual(['CG_COMBAT_READY 66 6 0 0', 'CG_BILLBOARD_QUERY 15 1 0', 'CG_CAMPTOWER_REWARD_QUERY 2']);
});

test('the other towers tell when they open', () => {
  const boxes = [page.ui.boxTower1, page.ui.boxTower2, page.ui.boxTower3, page.ui.boxTower4];
  for (const box of boxes) {
    const parts = [new Image(), new Label(), new Label()];
    ['imgFrame', 'txtName', 'txtOpen'].forEach((name, index) => {
      box.addChild(parts[index]).name = name;
    });
  }
  tell({ campIDList: [3, 4, 1, 2] });
  const texts = boxes.map((box) => {
    const [, name, open] = box.children as [Image, Label, Label];
    return (name.visible ? name : open).text + (box.gray ? '' : '!');
  });
  expect(texts).toEqual(['二天后开启', '三天后开启', '通天凡境!', '一天后开启']);
});

test('a tower that is cleared has no fight, and its last floor none above it', () => {
  const { btnFight, imgCleared, floorNext, imgChance } = page.ui;
  const seen = () => [btnFight, imgCleared, floorNext, imgChance].map(({ visible }) => visible);
  tell({ nowLvReward: [{ id: 1, cnt: 1 }] });
  expect(seen()).toEqual([true, false, true, true]);
  tell({ isAllClear: 1, nextLvBody: 0, nowLvReward: [{ id: 1, cnt: 2 }] });
  expect(seen()).toEqual([false, true, false, false]);
});

test('a hero shows off for each glance at fate, also the same one', () => {
  const peek = () => push('GC_CAMPTOWER_KUITAN_QUERY', { rewards: [], hero: { body: 1001 } });
  peek();
  const dialog = showBlank(TowerCampKuitanDialog);
  const act = vi.spyOn(dialog.ui.figure, 'play');
  peek();
  expect(act.mock.calls).toEqual([['show']]);
  dialog.close();
});

test('answers that come after the end open nothing', () => {
  const floors = () => push('GC_CAMPTOWER_REWARD_QUERY', { campID: 2, finishLv: 5, list: [], redflags: 0 });
  const peek = () => push('GC_CAMPTOWER_KUITAN_QUERY', { curKTCnt: 1, maxKTCnt: 3, rewards: [], hero: { color: 4 } });
  floors();
  peek();
  const dialogs = [showBlank(TowerCampRewardDialog), showBlank(TowerCampKuitanDialog), page];
  tap(TowerCampKuitanDialog.getInstance().ui.btnRefresh);
  page.onRefresh();
  for (const dialog of dialogs) dialog.close();
  floors();
  peek();
  tell();
  push('GC_CAMPTOWER_REDFLAG', { redFlag: 7 });
  expect(dialogs.map(({ isOpen }) => isOpen)).toEqual([false, false, false]);
});
