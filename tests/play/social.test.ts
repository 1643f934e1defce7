/*
 * Lets two players, ann and bob, meet in chat, mail and friends, each in a game of their own. What
 * one does is checked on the other's screen, mostly by polling, because it arrives there some time
 * later. The tests build on each other: the friendship made in one is ended in the last, and
 * panels left open by one are used or closed by a later one. Most helpers take the game they act
 * on, so the same steps serve both players.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Panels } from '../../src/core/panel';
import type { FriendRow } from '../../src/module/social/friend/FriendRow';
import type { FriendData } from '../../src/net/wire/records';
import { Game } from './Game';

const WORLD = 1;
const PRIVATE = 3;
/** Tabs of the friends. */
const [FRIENDS, SUGGESTED, REQUESTS] = [0, 1, 2];

let ann: Game;
let bob: Game;

beforeAll(async () => {
  ann = await Game.enter();
  // Bob's game comes from ann's, and the end of the file leaves through ann alone.
  bob = await ann.invite('bob');
});

afterAll(() => ann.leave());

/** The last line that the open tab shows, and who has said it. */
const lastLine = (game: Game) =>
  game.read(({ ChatPanel }) => {
    // With no line in the tab this read fails, so callers poll, or wait for a line beforehand.
    const { data, ui } = ChatPanel.lines.at(-1)!;
    const side = ui.type2.visible ? 'own' : 'other';
    return [side, (data as { msg: string }).msg] as const;
  });

async function write(game: Game, text: string) {
  // Sets the text of the input directly instead of typing it. The text is handed over as an
  // argument because the callback runs in the page, where variables of the test don't exist.
  await game.read(({ ChatPanel }, typed: string) => {
    ChatPanel.ui.input.text = typed;
  }, text);
  await game.tap(({ ChatPanel }) => ChatPanel.ui.btnSend);
  // The input becoming empty is the sign that the line has been sent; without this wait a second
  // call could overwrite the text too early.
  await game.until(({ ChatPanel }) => ChatPanel.getInput() === '');
}

const uuidOf = (game: Game) => game.read(({ RoleData }) => RoleData.data!.uuid);

test('two players talk in the world, and one of them hears of it on the main screen', async () => {
  await ann.tap(({ TiangongPanel }) => TiangongPanel.ui.btnChat);
  await ann.until(({ ChatPanel }) => ChatPanel.inStage());
  // Holds a tag and a code between hashes on purpose: both players must get the text back exactly
  // as it was typed.
  await write(ann, '谁要一起?<b>#05#');
  await expect.poll(() => lastLine(ann)).toEqual(['own', '谁要一起?<b>#05#']);

  // The red mark has to be checked while bob's chat is still closed, since it is what leads him
  // there.
  await bob.until(({ TiangongPanel }) => TiangongPanel.ui.redChat.visible);
  await bob.tap(({ TiangongPanel }) => TiangongPanel.ui.btnChat);
  await bob.at('ChatPanel');
  await expect.poll(() => lastLine(bob)).toEqual(['other', '谁要一起?<b>#05#']);
});

test('they whisper, and nobody else hears it', async () => {
  await bob.read(({ MsgSender }, uuid: string) => MsgSender.CG_CHAT_HUIMIAN(uuid), await uuidOf(ann));
  await bob.until(({ ChatPanel }, tab: number) => ChatPanel.ui.tab.selectedIndex === tab, PRIVATE);
  await bob.until(({ ChatPanel }) => ChatPanel.ui.friendList.ui.list.array.length === 2);
  await write(bob, '只告诉你');
  await expect.poll(() => lastLine(bob)).toEqual(['own', '只告诉你']);

  // Ann still has the world tab open, so the whisper may only raise her unread count to 1 and must
  // not be her last line. Both are checked before she turns to the private tab, which would show
  // it.
  await ann.until(({ ChatPanel }) => ChatPanel.unRedSLCnt === 1);
  expect((await lastLine(ann))[1]).not.toBe('只告诉你');
  await ann.tap(({ ChatPanel }, tab: number) => ChatPanel.ui.tab.tabs[tab], PRIVATE);
  await expect.poll(() => lastLine(ann)).toEqual(['other', '只告诉你']);
  await write(ann, '好');
  await expect.poll(() => lastLine(bob)).toEqual(['other', '好']);
});

test('a hundred texts at once leave the chat as it is: only rows in view, and no complaint', async () => {
  await ann.tap(({ ChatPanel }, tab: number) => ChatPanel.ui.tab.tabs[tab], WORLD);
  // All hundred are sent within one call to the page, numbered 0 to 99, so the one to wait for is
  // number 99.
  await bob.read(({ MsgSender }) => {
    for (let count = 0; count < 100; count++) MsgSender.CG_CHAT(1, `第${count}句`);
  });
  await ann.until(({ ChatPanel }) => {
    // The tab may be empty or end with a line that is no message, hence the checks before msg is
    // read.
    const last = ChatPanel.lines.at(-1)?.data;
    return last && 'msg' in last && last.msg === '第99句';
  });
  // Lines counts the rows that exist on screen, not the messages received: a hundred have come,
  // yet fewer than 12 rows may be there.
  expect(await ann.read(({ ChatPanel }) => ChatPanel.lines.length)).toBeLessThan(12);
  for (const game of [ann, bob]) await game.read(({ ChatPanel }) => ChatPanel.close());
});

test('a mail is read, what it brings is claimed, and it goes', async () => {
  await ann.tap(({ TiangongPanel }) => TiangongPanel.ui.btnMail);
  // An open panel is not enough: the next steps count the mails and tap the first cell, so the
  // list must have been filled.
  await ann.until(({ MailPanel }) => MailPanel.inStage() && MailPanel.ui.list.cells.length > 0);
  // Taken before anything is deleted. With 3 mails now, the wait at the end is for 2.
  const count = await ann.read(({ MailPanel }) => MailPanel.ui.list.array.length);
  await ann.tap(({ MailPanel }) => MailPanel.ui.list.cells[0]);
  await ann.until(({ MailDetailDialog }) => MailDetailDialog.inStage());
  await ann.tap(({ MailDetailDialog }) => MailDetailDialog.ui.btnGet);
  await ann.until(({ CommonRewardPanel }) => CommonRewardPanel.inStage());
  await ann.read(({ CommonRewardPanel }) => CommonRewardPanel.close());
  await ann.tap(({ MailDetailDialog }) => MailDetailDialog.ui.btnDelete);
  await ann.until(
    ({ MailPanel, MailDetailDialog }, left: number) =>
      !MailDetailDialog.isOpen && MailPanel.ui.list.array.length === left,
    count - 1,
  );
  await ann.read(({ MailPanel }) => MailPanel.close());
});

/** Turns to a list of the friends screen, and waits until the other player is in view there. */
async function findFriend(game: Game, tab: number, uuid: string) {
  await game.tap(({ FriendPanel }, index: number) => FriendPanel.ui.tab.tabs[index], tab);
  // The constant rowOf is declared further down, which works because this function is first called
  // when the tests run, after the whole module has been evaluated.
  await game.until(rowOf, uuid);
}

/** Runs in the page. */
const rowOf = ({ FriendPanel }: Panels, uuid: string) =>
  (FriendPanel.ui.list.cells as readonly FriendRow[]).some((row) => row.ui.head.data?.uuid === uuid);

test('they become friends: one asks, the other is told and agrees', async () => {
  const [annID, bobID] = [await uuidOf(ann), await uuidOf(bob)];
  for (const game of [ann, bob]) {
    await game.tap(({ TiangongPanel }) => TiangongPanel.ui.btnFriend);
    await game.until(({ FriendPanel }) => FriendPanel.inStage());
  }
  await findFriend(ann, SUGGESTED, bobID);
  // Taps the first row without looking for the uuid again, so the other player has to be at the
  // top of the list. The same holds for the request that bob agrees to.
  await ann.tap(({ FriendPanel }) => FriendPanel.ui.list.cells[0].find('boxSuggested/btnAdd')!);
  await findFriend(bob, REQUESTS, annID);
  await bob.tap(({ FriendPanel }) => FriendPanel.ui.list.cells[0].find('boxRequest/btnAgree')!);
  // Friendship has to show on both sides, so each of them must find the other in the first tab.
  await findFriend(ann, FRIENDS, bobID);
  await findFriend(bob, FRIENDS, annID);
});

test('one blocks the other on his card, and hears no more of him', async () => {
  const annID = await uuidOf(ann);
  await bob.read(({ MsgSender }, uuid: string) => MsgSender.CG_ROLE_PLAYER_INFO(0, uuid, 1), annID);
  await bob.until(({ RoleInfoPanel }) => RoleInfoPanel.inStage());
  await bob.tap(({ RoleInfoPanel }) => RoleInfoPanel.ui.btnBlock);
  // Ann's friends panel is still open from the test before. Bob's row vanishing from it shows that
  // his block has reached her.
  await ann.until(
    ({ FriendPanel }, uuid: string) => {
      // Searches the whole data of the list rather than its cells, so a friend scrolled out of
      // view would be found too.
      return !(FriendPanel.ui.list.array as FriendData[]).some(({ roleBase }) => roleBase.uuid === uuid);
    },
    await uuidOf(bob),
  );
  await bob.read(({ RoleInfoPanel, FriendPanel }) => {
    RoleInfoPanel.close();
    FriendPanel.close();
  });
  await ann.read(({ MsgSender }) => MsgSender.CG_CHAT(1, '听得见吗'));
  await bob.tap(({ TiangongPanel }) => TiangongPanel.ui.btnChat);
  // Reading the last line needs at least one line to be there.
  await bob.until(({ ChatPanel }) => ChatPanel.lines.length > 0);
  expect((await lastLine(bob))[1]).not.toBe('听得见吗');
  expect([...ann.complaints, ...bob.complaints]).toEqual([]);
});
