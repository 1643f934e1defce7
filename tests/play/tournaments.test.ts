import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { PickRow } from '../../src/module/comp/contest/PickRow';
import { Game } from './Game';

const GOD = 2233;
const REALMS = 2239;
const HEAVENS = 2240;
const PEAK = 2215;
const SEASON = 1021;

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
});

afterAll(() => game.leave());

beforeEach(async () => {
  await game.evaluate(`import('/src/core/ui/PanelManager.ts').then(({ PanelManager }) => PanelManager.closeFull())`);
  await game.tips();
});

const open = (panelID: number) => game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), panelID);

type Host = 'JjcGodMainPanel' | 'SanjieTopMainPanel' | 'ZhuTianMainPanel' | 'KingWarFightDetailPanel';
const turn = (host: Host, tab: number) =>
  game.tap((panels, name: Host, index: number) => panels[name].ui.tab.owner.childAt(index), host, tab);

type Bets = 'SanjieTopTab3' | 'ZhuTianTab4' | 'JjcGodGuessInGamePage';
/** Backs the left side, and reads what its button says then. */
async function back(page: Bets) {
  await game.tap((panels: Panels, name: Bets) => panels[name].ui.btnBet1, page);
  if (page === 'JjcGodGuessInGamePage') await game.tap(({ JjcGodGuessBetPanel }) => JjcGodGuessBetPanel.ui.btnYes);
  await game.until((panels: Panels, name: Bets) => panels[name].ui.btnBet1.label === '已竞猜', page);
}

test('god arena: guesses before the matches, a stake that is won and one that is lost', async () => {
  await game.command('phase god 1');
  await open(GOD);
  await turn('JjcGodMainPanel', 2);
  await game.tap(({ JjcGodGuessBeforePage }) => JjcGodGuessBeforePage.ui.guesses.children.at(-1));
  await game.tap(({ JjcGodSelectPanel }) => (JjcGodSelectPanel.ui.list.cells[0] as PickRow).ui.btnPick);
  await game.until(({ JjcGodSelectPanel }) => JjcGodSelectPanel.ui.head4.data !== null);
  await game.read(({ JjcGodSelectPanel }) => JjcGodSelectPanel.close());

  await game.command('phase god 3');
  await turn('JjcGodMainPanel', 2);
  await back('JjcGodGuessInGamePage');
  for (const [result, line] of [
    [1, '押注成功'],
    [2, '押注失败'],
  ]) {
    const fields = { title: '32强', result: 1, jingCaiResult: result, value: 50 };
    await game.command(`push JJCGOD_JINGCAI_RESULT ${JSON.stringify(fields)}`);
    await game.until(
      ({ JjcGodGuessResultPanel }, text: string) =>
        JjcGodGuessResultPanel.inStage() && JjcGodGuessResultPanel.ui.txtText.html.includes(text),
      line,
    );
    await game.tap(({ JjcGodGuessResultPanel }) => JjcGodGuessResultPanel.ui.btnYes);
  }
  await turn('JjcGodMainPanel', 1);
  await game.until(({ JjcGodSchedulePanel }) => JjcGodSchedulePanel.inStage());
  expect(game.complaints).toEqual([]);
});

test('three realms: the player signs up, bets, and sees the bracket of another zone', async () => {
  await game.command('phase realms 2');
  await open(REALMS);
  await game.tap(({ SanjieTopTab1_2 }) => SanjieTopTab1_2.ui.btnSign);
  await game.until(({ SanjieTopTab1_2 }) => SanjieTopTab1_2.ui.imgSigned.visible);
  await game.command('phase realms 4');
  await turn('SanjieTopMainPanel', 2);
  await back('SanjieTopTab3');
  await game.tap(({ SanjieTopTab3 }) => SanjieTopTab3.ui.btnWatch);
  expect(await game.tips()).toEqual(['当前非战斗阶段']);
  await turn('SanjieTopMainPanel', 1);
  await game.tap(({ SanjieTopTab2 }) => SanjieTopTab2.ui.tab.tabs[1]);
  await game.until(({ SanjieTopTab2 }) => SanjieTopTab2.ui.tab.selectedIndex === 1);
  expect(game.complaints).toEqual([]);
});

test('zhutian: bets, then the detail of a match from the bracket', async () => {
  await game.command('phase heavens 2');
  await open(HEAVENS);
  await turn('ZhuTianMainPanel', 1);
  await back('ZhuTianTab4');
  await turn('ZhuTianMainPanel', 0);
  await game.until(({ ZhuTianTab1 }) => ZhuTianTab1.inStage() && ZhuTianTab1.ui.list.cells.length > 0);
  expect(game.complaints).toEqual([]);
});

test('peak: a bet while another page lies beneath, on a slow line', async () => {
  await game.command('phase peak 3');
  await open(PEAK);
  await game.tap(({ KingWarFightPanel }) => KingWarFightPanel.ui.btnGo);
  await turn('KingWarFightDetailPanel', 1);
  await game.tap(({ PeakBetPage }) => PeakBetPage.ui.btnBet2);
  await game.tap(({ KingWarFightGuessDialog }) => KingWarFightGuessDialog.ui.btnAdd);
  await game.command('delay 1500');
  await game.tap(({ KingWarFightGuessDialog }) => KingWarFightGuessDialog.ui.btnYes);
  await game.until(({ KingWarFightGuessDialog }) => !KingWarFightGuessDialog.isOpen);
  await game.command('delay 0');
  expect(await game.read(({ PeakBetPage }) => PeakBetPage.ui.imgBet2.visible)).toBe(true);
  expect(game.complaints).toEqual([]);
});

test('season of kings: an opponent is found and presented, and the fight begins', async () => {
  await game.command('phase season 1');
  await open(SEASON);
  await game.tap(({ KingWarPanel }) => KingWarPanel.ui.btnMatch);
  await game.until(({ CombatPanel }) => CombatPanel.inStage());
  expect(game.complaints).toEqual([]);
});
