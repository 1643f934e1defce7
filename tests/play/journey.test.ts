import { afterAll, beforeAll, expect, test } from 'vitest';
import type { RewardRow } from '../../src/module/comp/feature/RewardRow';
import type { PassRewardItem } from '../../src/module/mainUI/youli/PassRewardItem';
import { Game } from './Game';

const TASKS = 1025;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

const campaign = () => game.until(({ YouliPanel }) => YouliPanel.inStage() && YouliPanel.visible);
const passed = () => game.read(({ YouliPanel }) => YouliPanel.ui.txtGuan.text);

/** Wins the next stage, and sees the level that it brings. */
async function winStage() {
  await game.tap(({ YouliPanel }) => YouliPanel.ui.btnFight);
  await game.fight();
  await game.until(({ LeaderUpPanel }) => LeaderUpPanel.inStage() && LeaderUpPanel.ui.boxOpen.alpha === 1);
  await game.tap(({ LeaderUpPanel }) => LeaderUpPanel.ui.txtLv);
  await game.until(({ LeaderUpPanel }) => !LeaderUpPanel.isOpen);
  await campaign();
}

test('the player watches his campaign, ends a chapter and enters the next one', async () => {
  await game.tap(({ MenuBar }) => MenuBar.ui.btn5);
  await campaign();
  // Somebody falls and leaves something.
  await game.until(({ YouliPanel }) => YouliPanel.ui.boxMap.rotation < -30);
  await winStage();
  await expect.poll(passed).toBe('云栈洞');
  await winStage();
  await expect.poll(passed).toBe('已通关');

  // There is something to collect before he goes on.
  await game.tap(({ YouliPanel }) => YouliPanel.ui.btnFight);
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  for (const left of [1, 0]) {
    await game.tap(({ PassRewardPanel }) => {
      const row = PassRewardPanel.ui.list.cells.find((cell) => (cell as PassRewardItem).ui.btnGet.visible);
      return (row as PassRewardItem | undefined)?.ui.btnGet;
    });
    await game.takeReward();
    await game.until(({ PassRewardPanel }, count: number) => {
      const rows = PassRewardPanel.ui.list.array as { status: number }[];
      return rows.filter(({ status }) => status === 1).length === count;
    }, left);
  }
  await game.read(({ PassRewardPanel }) => PassRewardPanel.close());
  await game.tap(({ YouliPanel }) => YouliPanel.ui.btnFight);
  await game.watch('NextZhangOpenPanel', 2000);
  await game.tap(({ NextZhangOpenPanel }) => NextZhangOpenPanel.ui.box);
  await game.until(({ YouliPanel }) => YouliPanel.ui.txtName.text === '黄风岭');
  expect(game.complaints).toEqual([]);
});

test('he claims the tasks of his chapter and opens the next one', async () => {
  await game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), TASKS);
  await game.until(({ TaskMainPanel }) => TaskMainPanel.inStage());
  while (await game.read(({ TaskMainPanel }) => TaskMainPanel.ui.btnNext.disabled)) {
    const before = await game.read(({ TaskMainPanel }) => TaskMainPanel.ui.txtProgress.text);
    await game.tap(({ TaskMainPanel }) => (TaskMainPanel.ui.list.cells[0] as RewardRow).ui.claim);
    await game.until(({ TaskMainPanel }, text: string) => TaskMainPanel.ui.txtProgress.text !== text, before);
    await game.takeReward();
  }
  await game.tap(({ TaskMainPanel }) => TaskMainPanel.ui.btnNext);
  await game.tap(({ TaskMainActivePanel }) => TaskMainActivePanel.ui.txtNewName);
  await game.until(({ TaskMainActivePanel }) => !TaskMainActivePanel.isOpen);
  expect(await game.read(({ TaskMainPanel }) => TaskMainPanel.ui.btnNext.disabled)).toBe(true);
  expect(game.complaints).toEqual([]);
});
