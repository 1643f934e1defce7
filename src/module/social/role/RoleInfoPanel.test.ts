import { afterAll, beforeEach, describe, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { clipboard } from '../../../core/clipboard';
import { Global } from '../../../core/Global';
import { panels } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank } from '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { Label, Node } from '../../../engine/ui';
import { HeroSimple, RoleBase, type RolePlayerInfo } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';
import '../../hero/HeroDispatch';
import '../../mainUI/chat/ChatDispatch';
import { copiedText, noLineUp, rankedHeroes } from './profile';
import { RoleInfoPanel } from './RoleInfoPanel';

PlatformData.cur = new PlatformData();
vi.spyOn(console, 'warn').mockImplementation(() => {});
const { sent, bring, push } = fakeServer();
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

const card = showBlank(RoleInfoPanel);
const { ui } = card;
for (let index = 0; index < 6; index++) {
  ui.lineUp.ui.boxRanks.addChild(new Node()).addChild(new Label()).name = 'txt';
}

const requests = () => sent.splice(0).map(({ name, fields }) => [name, ...Object.values(fields)].join(' '));
const hero = (id: number, camp = 1) => Object.assign(new HeroSimple(), { id, camp, heroUuid: `h${id}` });

function showPlayer(uuid: string, more: Given<RolePlayerInfo> = {}) {
  bring('GC_ROLE_PLAYER_INFO', {
    playdata: {
      type: 0,
      roleBase: { uuid, name: uuid, svrIndex: 4 },
      defenceList: [],
      petFightPos: [],
      baceupList: [],
      ...more,
    },
  });
  frame.tick();
}

const buttons = ['btnAdd', 'btnChat', 'btnSpar', 'btnBlock'] as const;
function tapAll() {
  for (const name of buttons) ui[name].emit('click');
  return requests();
}

beforeEach(() => {
  card.close();
  RoleData.data = Object.assign(new RoleBase(), { uuid: 'me', name: 'me', head: 0 });
  Object.assign(RoleData, { exp: 30, maxExp: 90, unionName: '', svrName: '一区' });
  Object.assign(Global, { GLOBAL_LANG: 'cn', GLOBAL_PF: '', qa_site: 0, IS_TISHEN: 0 });
  frame.tick(5000);
  sent.length = 0;
  tip.mockClear();
});
afterAll(() => {
  clipboard.copy = undefined;
  RoleData.data = undefined;
});

test('heroes stand by camp and kind, each with his own rank', () => {
  const heroes = [hero(3, 1), hero(9, 0), hero(2, 6), hero(1, 6)];
  const ranked = rankedHeroes({ ...noLineUp, heroes, ranks: [7, 8] });
  expect(ranked.map(({ hero: { id }, rank }) => [id, rank])).toEqual([
    [9, 8],
    [1, 0],
    [2, 0],
    [3, 7],
  ]);
});

describe('another player', () => {
  const ready = vi.spyOn(panels.CombatReady, 'show').mockImplementation(() => {});

  test('can be asked, fought and blocked once, always the one who is shown', () => {
    showPlayer('li', { param: 0 });
    expect([ui.btnAdd.visible, ui.btnChat.visible, ui.boxOwn.visible]).toEqual([true, false, false]);
    showPlayer('wu', { param: 1 });
    expect([ui.btnAdd.visible, ui.btnChat.visible]).toEqual([false, true]);
    expect(tapAll()).toEqual(['CG_FRIEND_ADD wu', 'CG_CHAT_HUIMIAN wu', 'CG_FRIEND_BLACK_ADD wu']);
    expect(tapAll()).toEqual([]);
    expect(ready).toHaveBeenCalledWith(6, 'wu|4');
    showPlayer('zhao', { param: 2 });
    expect(buttons.map((name) => ui[name].visible)).toEqual([false, false, true, true]);
  });

  test('who is none refuses everything', () => {
    showPlayer('npc', { param: 3 });
    expect(tapAll()).toEqual([]);
    expect(tip.mock.calls).toEqual(Array(4).fill(['目标为原住民，无法进行此操作']));
  });

  test('has a garrison to tell of, or no buttons', () => {
    showPlayer('li', { type: 8, exParams: '<b>5</b>' });
    expect(ui.txtExtra.html).toContain('&lt;b&gt;5');
    showPlayer('li', { type: 9 });
    expect([ui.boxPlayer.visible, ui.txtExtra.html]).toEqual([false, '']);
  });

  test('keeps his line-up when the own one comes late', () => {
    const { lineUp } = ui;
    showPlayer('li', { defenceList: [{ id: 5, heroUuid: 'x' }], rankList: [3] });
    push('GC_ROLE_COMBATHERO_QUERY', { heroID: [{ id: 1 }], playerAccount: '1-ann' });
    frame.tick();
    expect(lineUp.ui.heroes.list.array).toMatchObject([{ id: 5 }]);
    expect(ui.txtAccount.text).toBe('li');
    lineUp.ui.heroes.onTap?.(hero(5), 0);
    lineUp.ui.heroes.onTap?.(new HeroSimple(), 0);
    expect(requests()).toEqual(['CG_HERO_SHARE_DATA 0 li 4 h5']);
  });

  test('the rows make room for each other', () => {
    const { boxHeroes, boxPets, boxRanks } = ui.lineUp.ui;
    showPlayer('li', { defenceList: [{ id: 5 }], rankList: [0] });
    expect([boxHeroes.y, boxPets.visible, boxRanks.children[0].visible]).toEqual([240, false, false]);
    showPlayer('li', { petFightPos: [{ pet: null }, { pet: { id: 7 } }], baceupList: [{ id: 5 }] });
    expect([boxHeroes.y, boxPets.y, boxPets.visible]).toEqual([130, 321, true]);
  });
});

describe('the own card', () => {
  const copied: string[] = [];
  clipboard.copy = (text) => copied.push(text);

  test('asks for the line-up each time, and for nothing else', () => {
    card.myHeroShow();
    expect(requests()).toEqual(['CG_ROLE_COMBATHERO_QUERY']);
    push('GC_ROLE_COMBATHERO_QUERY', { playerAccount: '1-ann' });
    frame.tick();
    expect([ui.txtAccount.text, ui.txtClan.text, ui.head.data?.head]).toEqual(['1-ann', '门派：无', 100]);
    expect([ui.txtExp.text, ui.boxPlayer.visible]).toEqual(['30/90', false]);
    ui.btnCopy.emit('click');
    expect(copied).toEqual(['1-ann']);
  });

  test('presents the player’s own heroes, whatever server he plays on; that of a ranking those who fight there', () => {
    RoleData.data!.svrIndex = 4;
    card.myHeroShow();
    requests();
    // As after another chat bubble, which the card doesn't show.
    RoleData.data = Object.assign(new RoleBase(), RoleData.data);
    ui.lineUp.ui.heroes.onTap?.(hero(5), 0);
    showPlayer('me', { type: 3 });
    ui.lineUp.ui.heroes.onTap?.(hero(6), 0);
    expect(requests()).toEqual(['CG_HERO_SHARE_DATA 0 me 0 h5', 'CG_HERO_SHARE_DATA 3 me 4 h6']);
  });

  test('tells when there is nothing more to learn', () => {
    RoleData.maxExp = 0;
    card.myHeroShow();
    expect([ui.txtExp.text, ui.imgExp.clip?.width]).toEqual(['已满级', 1]);
  });

  test.each([
    ['cn', '', 0, ['btnCopy', 'btnFeedback']],
    ['cn', 'android_bwk', 5, ['btnCopy', 'btnFeedback', 'btnQuestions', 'btnLogout']],
    ['cn', 'xiaomi_bwk', 0, ['btnFeedback']],
    ['en', 'huawei_bwk_qg', 5, ['btnCopy', 'btnAccount', 'btnLogout']],
  ])('has what the language "%s" and the channel "%s" offer', (GLOBAL_LANG, GLOBAL_PF, qa_site, offered) => {
    Object.assign(Global, { GLOBAL_LANG, GLOBAL_PF, qa_site });
    card.myHeroShow();
    const optional = ['btnCopy', 'btnFeedback', 'btnAccount', 'btnQuestions', 'btnLogout'] as const;
    expect(optional.filter((name) => ui[name].visible)).toEqual(offered);
  });

  test('tells more of the player where his account alone says little', () => {
    const role = Object.assign(new RoleBase(), { name: 'Li' });
    const profile = { ...noLineUp, role, clan: '', server: 'S1', account: '1-li' };
    expect(copiedText(profile, false)).toBe('角色名：Li区服：S1 门派：无 账号：1-li');
  });
});

test('pages outside the game learn who the player is over https only', () => {
  const openWindow = vi.spyOn(PlatformData.cur, 'openWindow').mockImplementation(() => {});
  for (const page of ['http://survey.test/', 'https://survey.test/']) {
    Global.GLOBAL_SURVEY_PAGE = page;
    ui.btnQuestions.emit('click');
  }
  expect(openWindow.mock.calls.flat()).toEqual([
    expect.stringMatching(/^https:..survey.test.\?mid=10000&p_mid=1&pid=/),
  ]);
});

test('the own card follows the role', () => {
  RoleData.data = Object.assign(new RoleBase(), { uuid: 'me', lv: 9 });
  const card = showBlank(RoleInfoPanel);
  RoleData.changeLV(10);
  frame.tick();
  expect(card.ui.txtLv.text).toBe('10级');
});
