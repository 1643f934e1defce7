import { afterAll, beforeAll, expect, test } from 'vitest';
import type { ClanMemberRow } from '../../src/module/clan/clanHall/ClanMemberRow';
import { Game } from './Game';

const NAME = '长歌<b>门';
const [MEMBERS, APPLICANTS] = [0, 2];

let ann: Game;
let bob: Game;

beforeAll(async () => {
  ann = await Game.enter();
  bob = await ann.invite('bob');
});

afterAll(() => ann.leave());

const nameOf = (game: Game) => game.read(({ RoleData }) => RoleData.data!.name);

const agree = (game: Game) => game.tap(({ Alert }) => Alert.ui.btnYes);
const turnTo = (game: Game, tab: number) =>
  game.tap(({ ClanHallPanel }, tab: number) => ClanHallPanel.ui.tab.tabs[tab], tab);

/** The row of a member in the hall, once he is in view. */
const rowOf = (game: Game, name: string) =>
  game.until(
    ({ ClanHallPanel }, name: string) =>
      ClanHallPanel.ui.listMembers.cells.some((row) => (row as ClanMemberRow).ui.txtName.text === name),
    name,
  );

test('one leaves his clan and founds another, whose name shows as it is written', async () => {
  await ann.read(({ ClanPanel }) => ClanPanel.open());
  await ann.at('ClanPanel');
  await ann.tap(({ ClanPanel }) => ClanPanel.ui.btn_hall);
  await ann.at('ClanHallPanel');
  await ann.tap(({ ClanHallPanel }) => ClanHallPanel.ui.btnLeave);
  await agree(ann);
  await ann.until(({ ClanPanel, RoleData }) => !ClanPanel.isOpen && RoleData.unionName === '');

  await ann.read(({ ClanPanel }) => ClanPanel.open());
  await ann.at('ClanListPanel');
  await ann.tap(({ ClanListPanel }) => ClanListPanel.ui.btnCreate);
  await ann.at('ClanBuildPanel');
  await ann.read(({ ClanBuildPanel }, name: string) => {
    ClanBuildPanel.ui.input.text = name;
  }, NAME);
  await ann.tap(({ ClanBuildPanel }) => ClanBuildPanel.ui.ckbAsk);
  await ann.tap(({ ClanBuildPanel }) => ClanBuildPanel.ui.btnOK);
  await ann.until(({ ClanHallPanel }) => ClanHallPanel.ui?.listMembers.array.length === 1);
  expect(await ann.read(({ ClanHallPanel, RoleData }) => [ClanHallPanel.ui.txtName.text, RoleData.unionName])).toEqual([
    NAME,
    NAME,
  ]);
});

test('the other finds it, applies and is let in', async () => {
  await bob.read(({ MsgSender }) => MsgSender.CG_UNION_LEAVE());
  await bob.until(({ RoleData }) => RoleData.data!.unionUuid === '');
  await bob.read(({ ClanPanel }) => ClanPanel.open());
  await bob.at('ClanListPanel');
  await bob.read(({ ClanListPanel }) => {
    ClanListPanel.ui.input.text = '长歌';
  });
  await bob.tap(({ ClanListPanel }) => ClanListPanel.ui.btnSearch);
  await bob.until(({ ClanListPanel }) => ClanListPanel.ui.list.array.length === 1);
  await bob.tap(({ ClanListPanel }) => ClanListPanel.ui.list.cells[0].find('btnApply'));

  await turnTo(ann, APPLICANTS);
  await ann.tap(({ ClanHallPanel }) => (ClanHallPanel.ui.listApply.cells[0] as ClanMemberRow | undefined)?.ui.btnAgree);
  await bob.until(({ RoleData }, name: string) => RoleData.unionName === name, NAME);
});

test('he wishes for something, is helped, and takes his share of a red packet', async () => {
  await bob.read(({ ClanPanel }) => ClanPanel.open());
  await bob.at('ClanPanel');
  await bob.tap(({ ClanPanel }) => ClanPanel.ui.btn_gifts);
  await bob.at('ClanFuLiPanel');
  await bob.tap(({ ClanFuLiPanel }) => ClanFuLiPanel.ui.btnAdd1);
  await bob.at('ClanWishSelectPanel');
  await bob.tap(({ ClanWishSelectPanel }) => ClanWishSelectPanel.ui.list1.cells[1]);
  await bob.tap(({ ClanWishSelectPanel }) => ClanWishSelectPanel.ui.list2.cells[0]);
  await bob.tap(({ ClanWishSelectPanel }) => ClanWishSelectPanel.ui.btnOK);
  await bob.until(({ ClanFuLiPanel }) => ClanFuLiPanel.ui.btnWish.disabled);

  await ann.read(({ ClanHallPanel }) => ClanHallPanel.close());
  await ann.read(({ ClanPanel }) => ClanPanel.open());
  await ann.at('ClanPanel');
  await ann.tap(({ ClanPanel }) => ClanPanel.ui.btn_gifts);
  await ann.at('ClanFuLiPanel');
  await ann.tap(({ ClanFuLiPanel }) => ClanFuLiPanel.ui.listWish.cells[0]?.find('btnHelp'));
  await ann.until(({ ClanFuLiPanel }) => ClanFuLiPanel.ui.txtFree.text.endsWith('2'));
  await ann.tap(({ ClanFuLiPanel }) => ClanFuLiPanel.ui.tab.tabs[1]);
  await ann.tap(({ ClanFuLiPanel }) => ClanFuLiPanel.ui.tabPackets.tabs[1]);
  await ann.tap(({ ClanFuLiPanel }) => ClanFuLiPanel.ui.listSend.cells[0]?.find('btnAct'));

  await bob.at('ClanRedBagIcon');
  await bob.tap(({ ClanRedBagIcon }) => ClanRedBagIcon.ui.imgPacket);
  await bob.until(({ ClanHongbaoDialog }) => ClanHongbaoDialog.inStage() && ClanHongbaoDialog.ui.boxOwn.visible);
  expect(await bob.read(({ ClanHongbaoDialog }) => ClanHongbaoDialog.ui.txtSender.text)).toBe(await nameOf(ann));
  await bob.read(({ ClanHongbaoDialog }) => ClanHongbaoDialog.close());
});

test('he is made an elder, and leaves all the same', async () => {
  await ann.read(({ ClanFuLiPanel }) => ClanFuLiPanel.close());
  await ann.tap(({ ClanPanel }) => ClanPanel.ui.btn_hall);
  await ann.at('ClanHallPanel');
  const name = await nameOf(bob);
  await rowOf(ann, name);
  await ann.tap(({ ClanHallPanel }, name: string) => {
    const rows = ClanHallPanel.ui.listMembers.cells as ClanMemberRow[];
    return rows.find((row) => row.ui.txtName.text === name)?.ui.btnManage;
  }, name);
  await ann.tap(({ ClanHallPanel }) => ClanHallPanel.ui.btnElder);
  await agree(ann);
  await ann.until(({ ClanHallPanel }) =>
    (ClanHallPanel.ui.listMembers.cells as ClanMemberRow[]).some((row) => row.ui.txtPost.text === '长老'),
  );
  await ann.pause(300);
  expect(
    await ann.read(({ ClanHallPanel }) =>
      (ClanHallPanel.ui.listMembers.cells as ClanMemberRow[]).map((row) => row.ui.txtPost.text).sort(),
    ),
  ).toEqual(['掌门', '长老']);

  await bob.read(({ ClanFuLiPanel }) => ClanFuLiPanel.close());
  await bob.tap(({ ClanPanel }) => ClanPanel.ui.btn_hall);
  await bob.at('ClanHallPanel');
  await bob.tap(({ ClanHallPanel }) => ClanHallPanel.ui.btnLeave);
  await agree(bob);
  await bob.until(({ TiangongPanel, ClanPanel }) => TiangongPanel.inStage() && !ClanPanel.isOpen);
  await turnTo(ann, MEMBERS);
  for (const game of [ann, bob]) expect(game.complaints).toEqual([]);
});
