import { afterAll, beforeAll, expect, test } from 'vitest';
import type { ItemData } from '../../src/net/wire/records';
import { Game } from './Game';

let game: Game;

beforeAll(async () => {
  game = await Game.enter();
  await game.tap(({ MenuBar }) => MenuBar.ui.btn2);
  await game.until(({ AssistancePanel }) => AssistancePanel.inStage());
});

afterAll(() => game.leave());

test('a player rerolls a dragon soul until a line of the highest quality comes, and takes it', async () => {
  const BEST = '#BD942D';
  await game.tap(({ AssistancePanel }) => AssistancePanel.ui.btnDragon);
  await game.until(({ DragonSoulWearPanel }) => DragonSoulWearPanel.inStage());
  await game.tap(({ DragonSoulMainPanel }) => DragonSoulMainPanel.ui.tab.tabs[3]);
  await game.tap(({ DragonSoulXilianPanel }) => DragonSoulXilianPanel.ui.btnAuto);

  await game.tap(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.btnColor);
  await game.tap(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.color6);
  await game.tap(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.now3.ui.imgLock);
  const locked = await game.read(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.now3.ui.txtValue.text);
  await game.tap(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.btnStart);

  await game.until(({ DragonSoulXilianAttrNew }) => DragonSoulXilianAttrNew.inStage());
  const offered = await game.read(({ DragonSoulXilianAttrNew: { ui } }) =>
    [ui.next1, ui.next2, ui.next3, ui.next4, ui.next5].map((line) => [line.ui.txtValue.text, line.ui.txtName.color]),
  );
  expect(offered[2][0]).toBe(locked);
  expect(offered.map(([, color]) => color)).toContain(BEST);
  expect(await game.read(({ DragonSoulXilianAuto }) => DragonSoulXilianAuto.ui.btnStart.label)).toBe('开始');

  await game.tap(({ DragonSoulXilianAttrNew }) => DragonSoulXilianAttrNew.ui.btnReplace);
  await game.until(({ DragonSoulXilianAttrNew }) => !DragonSoulXilianAttrNew.isOpen);
  const kept = () =>
    game.read(({ DragonSoulXilianPanel: { ui } }) =>
      [ui.now1, ui.now2, ui.now3, ui.now4, ui.now5].map((line) => line.ui.txtValue.text.slice(1)),
    );
  await expect.poll(kept).toEqual(offered.map(([value]) => value));
  expect(game.complaints).toEqual([]);
});

test('a player swaps a line of his talisman, and takes a selection apart once he is sure', async () => {
  await game.read(({ DragonSoulMainPanel, DragonSoulXilianAuto }) => {
    for (const panel of [DragonSoulXilianAuto, DragonSoulMainPanel]) panel.close();
  });
  await game.tap(({ AssistancePanel }) => AssistancePanel.ui.btnYuFu);
  await game.tap(({ YufuMainPanel }) => YufuMainPanel.ui.tab.tabs[1]);
  const bag = () =>
    game.read(({ YufuQianghuaPanel }) => YufuQianghuaPanel.ui.list.list.array.map((item) => (item as ItemData).color));

  // One that is weaker than the worn one, but has lines that it lacks.
  await game.tap(({ YufuQianghuaPanel: { ui } }) =>
    ui.list.list.cells.find((cell) => {
      const item = cell.dataSource as ItemData;
      return item.yufu?.needLv === 10 && item.yufu.xilianAttrs.length > 1 && ui.list.marksOf?.(item, 0).red;
    }),
  );
  await game.tap(({ YufuTipPanel }) => YufuTipPanel.ui.tipOther.ui.btnXilian);
  const lines = (side: 'itemWorn' | 'itemOther') =>
    game.read(({ YufuXilianPanel: { ui } }, name: 'itemWorn' | 'itemOther') => {
      const { ckb1, ckb2, ckb3, ckb4 } = ui[name].ui;
      return [ckb1, ckb2, ckb3, ckb4].map(({ label, selected, visible }) => ({ label, selected, visible }));
    }, side);
  await game.until(({ YufuXilianPanel }) => YufuXilianPanel.inStage());
  const wanted = (await lines('itemOther')).find(({ selected }) => selected)!.label;
  await game.tap(({ YufuXilianPanel }) => YufuXilianPanel.ui.btnXilian);
  await expect.poll(async () => (await lines('itemWorn')).map(({ label }) => label)).toContain(wanted);
  expect((await lines('itemOther')).filter(({ visible }) => visible).map(({ label }) => label)).not.toContain(wanted);
  await game.read(({ YufuXilianPanel }) => YufuXilianPanel.close());

  const before = await bag();
  const choose = async () => {
    await game.tap(({ YufuQianghuaPanel }) => YufuQianghuaPanel.ui.btnFenjie);
    await game.tap(({ YufuFenjiePanel }) => YufuFenjiePanel.ui.btnOK);
  };
  await choose();
  await game.tap(({ Alert }) => Alert.ui.btnNo);
  expect(await bag()).toEqual(before);
  await choose();
  await game.tap(({ Alert }) => Alert.ui.btnYes);
  await expect.poll(bag).toEqual(before.filter((color) => color > 4));
  expect(game.complaints).toEqual([]);
});
