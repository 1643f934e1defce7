import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { scene as friendRow } from '../../../sandbox/scenes/client/friend/FriendRow';
import { scene as boardLine } from '../../../sandbox/scenes/ui/panel/billboard/BillboardItem';
import { scene as hallCard } from '../../../sandbox/scenes/ui/panel/billboard/BillboardMainItem';
import { scene as boardTop } from '../../../sandbox/scenes/ui/panel/billboard/BillboardTopItem';
import { scene as hotLine } from '../../../sandbox/scenes/ui/panel/billboard/hothero/HotHeroRankItem';
import { scene as hotPlayer } from '../../../sandbox/scenes/ui/panel/billboard/hothero/HotPlayerHead';
import { scene as roleHead } from '../../../sandbox/scenes/ui/panel/comp/role/RoleHead';
import { scene as partners } from '../../../sandbox/scenes/ui/panel/mainUI/chat/ChatFriendList';
import { scene as chatItem } from '../../../sandbox/scenes/ui/panel/mainUI/chat/ChatItem';
import { registerClasses } from '../../core/registry';
import { LangManager, type Widget } from '../../core/screen';
import { missingIn } from '../../core/ui/contract';
import { showBlank } from '../../core/ui/testing';
import { RoleData } from '../../data/RoleData';
import { buildScene, type Vars } from '../../engine/scene/build';
import type { SceneEntry } from '../../engine/scene/format';
import { stage } from '../../engine/stage';
import { brief } from '../../engine/text/written';
import { Label, type Node } from '../../engine/ui';
import { install } from '../../net/install';
import {
  BillboardEntry,
  BillboardInfo,
  ChatMsg,
  ChatPrivateInfo,
  type FriendData,
  HotHeroInfo,
  RolePlayerInfo,
} from '../../net/wire/records';
import { BillboardItem } from '../billboard/BillboardItem';
import { BillboardMainItem } from '../billboard/BillboardMainItem';
import { BillboardTopItem } from '../billboard/BillboardTopItem';
import { HotHeroRankItem } from '../billboard/hothero/HotHeroRankItem';
import { HotPlayerHead } from '../billboard/hothero/HotPlayerHead';
import { RankRow } from '../comp/rank/RankRow';
import { RoleHead } from '../comp/role/RoleHead';
import { ChatFriendList } from '../mainUI/chat/ChatFriendList';
import { ChatItem } from '../mainUI/chat/ChatItem';
import { hostileTexts } from '../mainUI/chat/hostileTexts';
import { HeadBar } from '../mainUI/menu/HeadBar';
import { RoomPlayer } from '../places/mmo/RoomPlayer';
import './friend/FriendDispatch';
import { FriendRow } from './friend/FriendRow';
import { FRIENDS, Friends } from './friend/Friends';
import { RoleInfoPanel } from './role/RoleInfoPanel';

registerClasses(
  import.meta.glob(['./module/comp/**/*.ts', './module/billboard/**/*.ts', '!**/*.test.ts'], {
    base: '../',
    eager: true,
  }),
);
install({ panel: () => ({ GC_FRIEND_LIST() {}, arrive() {} }) });
vi.spyOn(console, 'warn').mockImplementation(() => {});
const { bring } = fakeServer();

beforeAll(() => {
  LangManager.init('en');
  LangManager.initText({ lang: { 确定: 'OK' } });
});
afterAll(() => LangManager.init('cn'));

/** A widget as it stands in a screen. */
function built<W extends Widget>(WidgetClass: (new () => W) & Pick<typeof Widget, 'controls'>, scene: SceneEntry) {
  // As it happens when the scene is loaded.
  missingIn(scene, WidgetClass.controls);
  const made = stage.addChild(new WidgetClass());
  const vars: Vars = new Map();
  made.addChild(buildScene(scene, vars));
  made.onBuilt(vars);
  return made;
}

function said(friend: FriendData, isOwn: boolean) {
  const item = built(ChatItem, chatItem);
  RoleData.data = isOwn ? friend.roleBase : undefined;
  item.data = Object.assign(new ChatMsg(), { channel: 2, msg: '好', roleBaseSend: friend.roleBase });
  return item.ui[isOwn ? 'type2' : 'type1'];
}

const entryOf = ({ roleBase }: FriendData) => new BillboardEntry(4, roleBase, '1');

/** Shows a player and returns where his name is to be seen. */
const places: { [place: string]: (friend: FriendData) => Node } = {
  'what others say': (friend) => said(friend, false),
  'what he says': (friend) => said(friend, true),
  'private talks'({ roleBase }) {
    const list = built(ChatFriendList, partners);
    list.setData([new ChatPrivateInfo(roleBase)]);
    return list.ui.list.cells[0];
  },
  friends(friend) {
    const row = built(FriendRow, friendRow);
    row.show(friend, FRIENDS);
    return row;
  },
  'a ranking'(friend) {
    const row = built(BillboardItem, boardLine);
    row.setData(entryOf(friend), 0, 1);
    return row;
  },
  'the first of a ranking'(friend) {
    const top = built(BillboardTopItem, boardTop);
    top.setData(entryOf(friend), 1);
    return top;
  },
  'the hall of rankings'(friend) {
    const card = built(BillboardMainItem, hallCard);
    card.setData(Object.assign(new BillboardInfo(), { boardType: 1, firstItem: entryOf(friend) }));
    return card;
  },
  'the ranking of a contest'({ roleBase }) {
    const row = stage.addChild(new RankRow());
    row.show({ rank: 4, role: roleBase });
    return row;
  },
  'the ranking of heroes'({ roleBase }) {
    const row = built(HotHeroRankItem, hotLine);
    row.setData(Object.assign(new HotHeroInfo(), { roleBase, defenceList: [] }), 4, []);
    return row;
  },
  'the first of that'({ roleBase }) {
    const head = built(HotPlayerHead, hotPlayer);
    head.data = Object.assign(new HotHeroInfo(), { roleBase });
    return head;
  },
  'a head with its name'({ roleBase }) {
    const head = built(RoleHead, roleHead);
    head.showName = true;
    head.data = roleBase;
    return head;
  },
  'a shared room'({ roleBase }) {
    const player = stage.addChild(new RoomPlayer());
    player.setName(roleBase.name);
    return player;
  },
  'his card'({ roleBase }) {
    const card = showBlank(RoleInfoPanel);
    const lists = { defenceList: [], rankList: [], petFightPos: [], baceupList: [] };
    card.playHeroShow(Object.assign(new RolePlayerInfo(), { roleBase, ...lists }));
    return card;
  },
  'the main screen'({ roleBase }) {
    RoleData.data = roleBase;
    const bar = showBlank(HeadBar);
    bar.redraw();
    return bar;
  },
};

const labelsIn = (node: Node): Label[] => [
  ...(node instanceof Label && node.visible ? [node] : []),
  ...node.children.flatMap(labelsIn),
];

/** Without blanks, and without the marks that would turn what follows. */
const bare = (text: string) => text.replace(/[\s\u202a-\u202e]+/g, '');

test.each(Object.keys(places))('whatever a player calls himself shows as it is, and in its room: %s', (place) => {
  for (const [kind, wanted] of hostileTexts) {
    bring('GC_FRIEND_LIST', { friends: [{ roleBase: { uuid: 'x', name: wanted }, unionName: wanted }] });
    const name = brief(wanted);
    const [friend] = Friends.friends;
    expect([kind, friend.roleBase.name, friend.unionName]).toEqual([kind, name, name]);
    const label = labelsIn(places[place](friend)).find(({ text }) => text.trim() === name.trim());
    const shown = bare(label?.layout.texts.map(({ text }) => text).join('') ?? 'nothing');
    const isCut = shown.endsWith('…');
    expect([kind, isCut ? bare(name).startsWith(shown.slice(0, -1)) : shown]).toEqual([kind, isCut || bare(name)]);
    expect([kind, label!.layout.width <= label!.width + 1]).toEqual([kind, true]);
    expect([kind, label!.layout.height < 60]).toEqual([kind, true]);
  }
});
