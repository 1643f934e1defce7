import type { Given } from '../../../protocol/codec';
import { GuideEvent } from '../../../src/core/tables/GuideEvent';
import type { GuideStep, GuideTalkInfo } from '../../../src/net/wire/records';

interface Step extends Given<GuideStep> {
  id: number;
  /** Somebody says this in a dialog. */
  says?: Given<GuideTalkInfo>;
  /** What the server opens for it. */
  opens?: 'naming' | 'campaign';
}

// Kinds of step
const FREE = 0;
const OPENING = 1;
const CIRCLE = 2;
const BLOCKED = 3;
const BUTTON = 97;
const STORY = 99;

const E = GuideEvent;
const PIG = 3013;
const FAIRY = 3002;

const scene = (id: number, code: number): Step => ({ id, type: STORY, code, panelName: 'youli' });

const says = (id: number, pos: number, body: number, name: string, content: string): Step => ({
  ...{ id, type: FREE, code: E.NPC_DIALOG_NEXT, panelName: 'npcDialog' },
  says: { pos, body, name, content, action: 'idle', sound: 0 },
});

const opening = (id: number, code: number, panelName: string): Step => ({ id, type: OPENING, code, panelName });

/** A press on a button, whose size follows from the target. */
const press = (id: number, code: number, panelName: string, targetPath: string, more: Partial<Step> = {}): Step => ({
  ...{ id, type: BUTTON, code, panelName, targetPath, args: [], ...more },
});

/** A press anywhere: the circle covers the whole screen, the finger shows a free place. */
const anywhere = (id: number, code: number, panelName: string): Step => ({
  ...{ id, type: CIRCLE, code, panelName, targetPath: '/', args: [560, 1130, 1700] },
});

const talk = (content: string, px: number, py: number, pos = 0) => ({ talk: { px, py, content, pos, body: PIG } });

/** From the first login to the end of the first chapter. */
export const tutorial: readonly Step[] = [
  opening(100, E.CITY_ENTER, 'tianGongUI'),
  { ...opening(1, E.CREATE_OPEN, 'createRole'), opens: 'naming' },
  { id: 2, type: FREE, code: E.CREATE_ROLE, panelName: 'createRole' },
  { id: 3, type: BLOCKED, code: E.CREATE_ROLE_CLOSE, panelName: 'createRole' },
  { ...scene(101, 900), opens: 'campaign' },
  scene(102, 901),
  says(104, 3, PIG, '猪悟能', '仙长且慢！前面山里有妖气，让俺老猪与你同去。'),
  scene(105, 903),
  says(106, 1, FAIRY, '空空儿', '来得正好！这云栈洞的妖怪，<font color="#9d3b2a">一个也别放过</font>。'),
  scene(107, 906),
  scene(108, 907),
  anywhere(109, E.HEROTIP_CLOSE, 'heroTip'),
  scene(110, 923),
  press(111, E.YOULI_FIGHT, 'youli', 'boxBottom/boxRight/btnFight', talk('妖怪就在前面，点这里开战！', -260, -190)),
  opening(112, E.COMBAT_READY_OPEN, 'combatReady'),
  press(113, E.COMBAT_READY_START, 'combatReady', 'boxButtons/btnStart'),
  opening(114, E.COMBAT_END_OPEN, 'combatEnd'),
  press(115, E.COMBAT_END_CLOSE, 'combatEnd', 'boxScreen/boxContent/boxBottom/btnClose'),
  anywhere(116, E.LEADERUP_CLOSE, 'leaderUp'),
  press(117, E.YOULI_REWARD, 'youli', 'imgName/btnReward', talk('通关有奖，快去看看！', -330, 130)),
  press(118, E.PASS_GET, 'passReward', 'box/list/item1/btnGet'),
  anywhere(119, E.COMMREWARD_CLOSE, 'commReward'),
  press(120, E.YOULI_FIGHT, 'youli', 'boxBottom/boxRight/btnFight', talk('本章已通，往下一章去！', -260, -190)),
  anywhere(121, E.NEXT_ZHANG_CLOSE, 'nextZhang'),
  press(122, E.MENU_HERO, 'menu', '__menu__/ui/box/btn1', talk('看看你的英雄吧。', 40, -190)),
  press(123, E.HERO_LIST_SELECT, 'heroList', 'boxHeroes/list/item0'),
  opening(124, E.HERO_DETAIL_OPEN, 'heroDetail'),
  press(125, E.HERO_MAIN_CLOSE, 'heroPanel', 'btnBack'),
  press(126, E.MENU_CITY, 'menu', '__menu__/ui/box/btn0'),
];

export const isInCampaign = (id: number) => id > 100 && id < 122;

/** Where a new login goes on instead: popups don't come again, and fights are over. */
export const returns: Record<number, number> = {
  ...{ 2: 1, 3: 101 },
  ...{ 109: 110, 112: 111, 113: 111 },
  // The fight has been won.
  ...{ 114: 117, 115: 117, 116: 117, 118: 117, 119: 120, 121: 122 },
  ...{ 123: 122, 124: 122, 125: 122, 126: 122 },
};
