/*
 * Takes one player through five contests, from opening the panel to the outcome of bets or fights.
 * Phase commands move the server from stage to stage, and the tests follow by turning tabs and
 * waiting for the page that belongs to the stage. Betting works alike in three contests, so back,
 * hear and verdicts cover it, given the name of the panel to use. The game is shared, but full
 * panels are closed before each test, so that each opens its contest afresh.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { DuelRow } from '../../src/module/comp/contest/DuelRow';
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
  // Reads and drops what has been told so far. The god arena test expects exactly one tip in each
  // of its two rounds, so older ones must not be left over.
  await game.tips();
});

const open = (panelID: number) => game.read(({ MsgSender }, id: number) => MsgSender.CG_PANEL_OPEN(id, ''), panelID);
/** The server tells of it as slowly as it answers. */
async function phase(contest: string, number: number) {
  await game.command(`phase ${contest} ${number}`);
  // Without DELAY in the environment this pause is 0.
  await game.pause(Number(process.env.DELAY ?? 0));
}

type Host = 'JjcGodMainPanel' | 'SanjieTopMainPanel' | 'ZhuTianMainPanel' | 'KingWarFightDetailPanel';
/**
 * Tabs are addressed by their index among the children of the tab's owner, starting at 0. Host and
 * index travel as arguments, since the callback runs in the page.
 */
const turn = (host: Host, tab: number) =>
  game.tap((panels, name: Host, index: number) => panels[name].ui.tab.owner.childAt(index), host, tab);

const shows = (page: keyof Panels) =>
  game.until((panels, name: 'JjcPanel') => panels[name].inStage() && panels[name].drawings > 0, page);

type Bets = 'SanjieTopTab3' | 'ZhuTianTab4' | 'JjcGodGuessInGamePage';
/**
 * The values matter: they complete the names btnBet1 and btnBet2, and the peak test also works out
 * its phases from them.
 */
const LEFT = 1;
const RIGHT = 2;

/** Backs a side, and reads what its button says then. */
async function back(page: Bets, side: number) {
  await game.tap((panels: Panels, name: Bets, at: 1 | 2) => panels[name].ui[`btnBet${at}`], page, side);
  // Only the god arena asks for a confirmation before the bet counts.
  if (page === 'JjcGodGuessInGamePage') await game.tap(({ JjcGodGuessBetPanel }) => JjcGodGuessBetPanel.ui.btnYes);
  // The changed label shows that the bet has been taken. Moving to the next phase before that
  // could leave the bet out.
  await game.until(
    (panels: Panels, name: Bets, at: 1 | 2) => panels[name].ui[`btnBet${at}`].label === '已竞猜',
    page,
    side,
  );
}

/** Nobody can bet any more, but the fight can be watched. */
async function watch(page: Bets) {
  // Enters the fight from the betting page, leaves it early and closes its result, so that the
  // test can go on.
  await game.tap((panels: Panels, name: Bets) => panels[name].ui.btnWatch, page);
  await game.leaveFight();
  await game.closeResult();
}

type Results = 'JjcGodGuessResultPanel' | 'ZhuTianResultDialog';
/** Waits for the news about a bet, and puts it away. */
async function hear(dialog: Results, line: string) {
  await game.until(
    (panels: Panels, name: Results, text: string) =>
      panels[name].inStage() && panels[name].ui.txtText.html.includes(text),
    dialog,
    line,
  );
  await game.read((panels: Panels, name: Results) => panels[name].close(), dialog);
}

type Records = 'JjcGodGuessRecordPanel' | 'SanjieGuessRecordDialog' | 'ZhuTianGuessRecordDialog';
/** What became of the bets, the last one first. */
async function verdicts(dialog: Records) {
  await game.until((panels: Panels, name: Records) => panels[name].inStage() && panels[name].ui.list.visible, dialog);
  const told = await game.read(
    (panels: Panels, name: Records) => panels[name].ui.list.cells.map((row) => (row as DuelRow).ui.txtVerdict.text),
    dialog,
  );
  await game.read((panels: Panels, name: Records) => panels[name].close(), dialog);
  // Only the two newest rows are kept. As the losing bet is placed second in these tests, the
  // wrong verdict is expected first.
  return told.slice(0, 2);
}

test('god arena: guesses before the matches, then a stake that is won and one that is lost', async () => {
  await phase('god', 0);
  await open(GOD);
  await shows('JjcGodHonorPanel');
  await phase('god', 1);
  await turn('JjcGodMainPanel', 2);
  await game.tap(({ JjcGodGuessBeforePage }) => JjcGodGuessBeforePage.ui.guesses.children.at(-1));
  await game.tap(({ JjcGodSelectPanel }) => (JjcGodSelectPanel.ui.list.cells[0] as PickRow).ui.btnPick);
  // The first pick has been entered once this head has data; the dialog is closed only then.
  await game.until(({ JjcGodSelectPanel }) => JjcGodSelectPanel.ui.head4.data !== null);
  await game.read(({ JjcGodSelectPanel }) => JjcGodSelectPanel.close());

  // Left is the side that wins and right the one that loses. A round runs through phases 2, 3 and
  // 4, and the return to 2 brings the news about the bet.
  for (const [side, line] of [
    [LEFT, '押注成功'],
    [RIGHT, '押注失败'],
  ] as const) {
    await phase('god', 2);
    await turn('JjcGodMainPanel', 2);
    // In phase 2 the button is there but bets are refused, so the tap must yield just this one
    // tip. Betting opens with phase 3.
    await game.tap(({ JjcGodGuessInGamePage }) => JjcGodGuessInGamePage.ui.btnBet1);
    expect(await game.tips()).toEqual(['准备阶段不可押注，上仙请等待片刻']);
    await phase('god', 3);
    // The tab is turned again after the phase has changed, so that the page fits the new stage.
    await turn('JjcGodMainPanel', 2);
    await back('JjcGodGuessInGamePage', side);
    await phase('god', 4);
    await phase('god', 2);
    await hear('JjcGodGuessResultPanel', line);
  }
  await game.read(({ MsgSender }) => MsgSender.CG_JJCGOD_JINGCAI_LOGS());
  expect(await verdicts('JjcGodGuessRecordPanel')).toEqual(['押注错误', '押注正确']);
  await turn('JjcGodMainPanel', 1);
  await shows('JjcGodSchedulePanel');
  expect(game.complaints).toEqual([]);
});

test('three realms: the player signs up, sees his match, bets twice and watches the fight', async () => {
  await phase('realms', 1);
  await open(REALMS);
  await shows('SanjieTopTab1_1');
  await phase('realms', 2);
  await game.tap(({ SanjieTopTab1_2 }) => SanjieTopTab1_2.ui.btnSign);
  await game.until(({ SanjieTopTab1_2 }) => SanjieTopTab1_2.ui.imgSigned.visible);
  await phase('realms', 3);
  await shows('SanjieTopTab1_3');
  // Each round bets in phase 4, turns back to the tab in phase 5 and gets its result with the
  // return to phase 3. The fight is watched in the first round only.
  for (const side of [LEFT, RIGHT]) {
    await phase('realms', 4);
    await turn('SanjieTopMainPanel', 2);
    await back('SanjieTopTab3', side);
    await phase('realms', 5);
    await turn('SanjieTopMainPanel', 2);
    if (side === LEFT) await watch('SanjieTopTab3');
    await phase('realms', 3);
    // The result opens by itself and has to be closed, or it would still be there in the next
    // round.
    await game.until(({ SanjieResultDialog }) => SanjieResultDialog.inStage());
    await game.read(({ SanjieResultDialog }) => SanjieResultDialog.close());
  }
  await turn('SanjieTopMainPanel', 2);
  await game.tap(({ SanjieTopTab3 }) => SanjieTopTab3.ui.btnRecord);
  expect(await verdicts('SanjieGuessRecordDialog')).toEqual(['押注错误', '押注正确']);
  await turn('SanjieTopMainPanel', 1);
  await game.tap(({ SanjieTopTab2 }) => SanjieTopTab2.ui.tab.tabs[1]);
  await game.until(({ SanjieTopTab2 }) => SanjieTopTab2.ui.tab.selectedIndex === 1);
  expect(game.complaints).toEqual([]);
});

test('zhutian: the hall, a guess, then a bet that is right and one that is wrong', async () => {
  await phase('heavens', 0);
  await open(HEAVENS);
  await shows('ZhuTianTab5');
  await phase('heavens', 1);
  await turn('ZhuTianMainPanel', 1);
  await game.tap(({ ZhuTianTab2 }) => ZhuTianTab2.ui.guesses.children.at(-1));
  await game.until(({ ZhuTianGuessDialog }) => ZhuTianGuessDialog.inStage());
  // The guess dialog is only opened and put away; no guess is made here.
  await game.read(({ ZhuTianGuessDialog }) => ZhuTianGuessDialog.close());
  // The bet is placed in phase 2, and the news comes when phases 3 and 4 have passed and 2 is
  // reached again. The losing line is worded differently from the one in the god arena.
  for (const [side, line] of [
    [LEFT, '押注成功'],
    [RIGHT, '押注错误'],
  ] as const) {
    await phase('heavens', 2);
    await turn('ZhuTianMainPanel', 1);
    await back('ZhuTianTab4', side);
    await phase('heavens', 3);
    await phase('heavens', 4);
    await phase('heavens', 2);
    await hear('ZhuTianResultDialog', line);
  }
  await turn('ZhuTianMainPanel', 1);
  await game.tap(({ ZhuTianTab4 }) => ZhuTianTab4.ui.btnRecord);
  expect(await verdicts('ZhuTianGuessRecordDialog')).toEqual(['押注错误', '押注正确']);
  await turn('ZhuTianMainPanel', 0);
  await game.until(({ ZhuTianTab1 }) => ZhuTianTab1.inStage() && ZhuTianTab1.ui.list.cells.length > 0);
  expect(game.complaints).toEqual([]);
});

test('peak: from the last 64 to the end, a stake on the winner and one on the loser, on a slow line', async () => {
  await phase('peak', 1);
  await open(PEAK);
  await game.tap(({ KingWarFightPanel }) => KingWarFightPanel.ui.btnGo);
  await game.tap(({ MyMatchPage }) => MyMatchPage.ui.boxCheer.ui.list.cells[0].childByName('btnCheer'));
  await game.until(({ KingWarFightZhuweiDialog }) => KingWarFightZhuweiDialog.inStage());
  await game.tap(({ KingWarFightZhuweiDialog }) => KingWarFightZhuweiDialog.ui.box1.childByName('btnCheer'));
  // The cheer has been accepted when its button turns gray. A missing button gives undefined, so
  // the wait simply continues.
  await game.until(({ MyMatchPage }) => MyMatchPage.ui.boxCheer.ui.list.cells[0].childByName('btnCheer')?.gray);
  for (const [side, line] of [
    [LEFT, '押注成功'],
    [RIGHT, '押注失败'],
  ] as const) {
    // Goes to the first tab and back, so that the betting page is entered anew in each round.
    await turn('KingWarFightDetailPanel', 0);
    await turn('KingWarFightDetailPanel', 1);
    await game.tap(({ PeakBetPage }, at: 1 | 2) => PeakBetPage.ui[`btnBet${at}`], side);
    await game.tap(({ KingWarFightGuessDialog }) => KingWarFightGuessDialog.ui.btnAdd);
    // Slows only the answer to the confirmation, so the dialog has to cope with waiting; the delay
    // is lifted once it has closed.
    await game.command('delay 1500');
    await game.tap(({ KingWarFightGuessDialog }) => KingWarFightGuessDialog.ui.btnYes);
    await game.until(({ KingWarFightGuessDialog }) => !KingWarFightGuessDialog.isOpen);
    await game.command('delay 0');
    // Read once without waiting: the mark on the chosen side must already be there when the dialog
    // is gone.
    expect(await game.read(({ PeakBetPage }, at: 1 | 2) => PeakBetPage.ui[`imgBet${at}`].visible, side)).toBe(true);
    // Each side has two phases of its own: left, 1, gives 2 and 3; right, 2, gives 4 and 5. The
    // second round thus carries on where the first stopped.
    await phase('peak', 2 * side);
    await phase('peak', 2 * side + 1);
    await game.until(
      ({ KingWarFightGuessResultPanel: { ui, isOpen } }, text: string) => isOpen && ui?.txtText.text.includes(text),
      line,
    );
    await game.read(({ KingWarFightGuessResultPanel }) => KingWarFightGuessResultPanel.close());
  }
  await phase('peak', 13);
  await turn('KingWarFightDetailPanel', 2);
  await game.until(({ PeakSchedulePage }) => PeakSchedulePage.inStage());
  expect(game.complaints).toEqual([]);
});

test('season of kings: an arena is chosen, an opponent presented, and the division changes after the fight', async () => {
  await phase('season', 0);
  await open(SEASON);
  await game.tap(({ KingWarDoorPanel }) => KingWarDoorPanel.ui.box1.childByName('btnEnter'));
  await game.tap(({ KingWarHeroListDialog }) => KingWarHeroListDialog.ui.btnYes);
  // The chosen heroes have to be confirmed a second time in a general alert before KingWarPanel
  // can be used.
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await game.tap(({ KingWarPanel }) => KingWarPanel.ui.btnMatch);
  await game.leaveFight();
  await game.closeResult();
  // This panel follows by itself once the result of the fight is closed; its appearance is what
  // the test takes as the change of division.
  await game.until(({ KingWarUpPanel }) => KingWarUpPanel.inStage());
  expect(game.complaints).toEqual([]);
});
