import { panels } from '../../core/screen';
import { CommonUpType } from '../../core/tables/CommonUpType';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { UpCheckType } from '../../core/tables/UpCheckType';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { HeroData } from '../../data/HeroData';
import { timers } from '../../engine/timers';
import { routes } from '../../net/routes';
import { PlatformData } from '../channel/PlatformData';

/** What a rise in level can end in. */
const BROKEN_THROUGH = 1;

// Where a hero has gained a star.
const AT_HERO_PANEL = 0;
const AT_STOVE = 1;

/** The furnace celebrates first. */
const STOVE_MS = 1000;

/** Lets the popup of a used item come before the rise that it has brought. */
const ITEM_MS = 300;

export const HeroDispatch = routes({
  // The player's heroes

  GC_HERO_LIST: (heroes) => HeroData.initHero(heroes),
  GC_HERO_ADD(hero) {
    HeroData.heroChange(hero);
    if (panels.HeroListPanel.inStage()) panels.HeroListPanel.reflushHero();
    if (panels.CombatReady.inStage()) panels.CombatReady.refreshHero(hero);
    if (panels.GroupPanel.inStage()) panels.GroupPanel.refreshHero(hero);
  },
  GC_HERO_DEL: (heroUuid) => HeroData.GC_HERO_DEL(heroUuid),
  GC_HERO_UP: (powers) => HeroData.GC_HERO_UP(powers),
  GC_HERO_LOCK: [
    (_heroUuid, hero) => HeroData.heroChange(hero),
    'StovePanel',
    'HeroDetail',
    (_heroUuid, hero) => panels.CommonSelectPanel.GC_HERO_LOCK(hero),
    (_heroUuid, hero) => panels.FaxiangLinkPanel.GC_HERO_LOCK(hero),
  ],
  GC_COMBATHERO_LIST(list) {
    HeroData.combatList = new Set(list.map(({ heroUuid }) => heroUuid));
  },
  GC_GONGMING_LV: [(...levels) => HeroData.GC_GONGMING_LV(...levels), 'HeroListPanel'],
  GC_HERO_CAP_QUERY(bagCap) {
    HeroData.BAG_CAP = bagCap;
    panels.HeroListPanel.GC_HERO_CAP_QUERY();
  },
  GC_HERO_SHENMO_OPEN(isOpen) {
    HeroData.CAMP6_OPEN = isOpen;
  },
  GC_HERO_BAG_DOTS: 'HeroListPanel',

  // One hero

  GC_HERO_DETAIL: { opens: 'HeroPanel', when: (_detail, openFlag) => openFlag > 0 },
  GC_HERO_UP_QUERY(info) {
    HeroData.heroChange(info.hero.heroSimple);
    panels.HeroPanel.reflushDetail(info.hero);
    if (panels.HeroDetail.inStage()) panels.HeroDetail.GC_HERO_UP_QUERY(info);
  },
  GC_HERO_UP_DO: {
    shows(result, unused, maxLv, unused2, oldAttrs, newAttrs, _unused3, zhandouli) {
      panels.HeroDetail.GC_HERO_UP_DO(result, zhandouli);
      if (result === BROKEN_THROUGH) {
        // He may have been shown again what is done by now.
        panels.HeroBeforeBreakPanel.close();
        panels.CommonUpPanel.open(CommonUpType.HERO_UP, unused, maxLv, unused2, oldAttrs, newAttrs, zhandouli);
      }
      panels.HeroPanel.GC_HERO_UP_DO();
    },
    unasked: true,
  },
  GC_HERO_EQUIP_PUTON: { close: 'EquipChangePanel' },
  GC_HERO_EQUIP_PUTOFF: { close: 'EquipChangePanel' },
  GC_HERO_EQUIP_PUTON_QUICK: (heroUuid) => panels.HeroEquip.GC_FABAO_HERO_PUT_ON_QUICK(heroUuid),
  GC_HERO_EQUIP_PUTOFF_QUICK: [],
  GC_HERO_CHUANWEN_QUERY: 'HeroStoryPanel',
  GC_HERO_CHONGSHENG_QUERY: { opens: 'HeroFenjiePanel' },
  GC_HERO_CHONGSHENG: { shows: 'HeroFenjiePanel', unasked: true },

  // Stars and stages

  GC_HERO_STAR_QUERY(info, flag) {
    panels.HeroPanel.reflushDetail(info.hero);
    panels.HeroUpStar.GC_HERO_STAR_QUERY(info, flag > 0);
    panels.HeroStarSkillPanel.stageIndex = info.stageIndex;
  },
  GC_HERO_STAR_DO: {
    by: (...change) => change[9],
    to: {
      [AT_HERO_PANEL]: [
        (...change) => HeroData.heroChange(change[4].heroSimple),
        { shows: 'HeroUpStar', unasked: true },
      ],
      [AT_STOVE](heroUuid, ...[, , , after, , , , items]) {
        timers.once(STOVE_MS, after, () => panels.StoveHeroHuituiResult.show([after.heroSimple, ...items]));
        panels.StovePanel.GC_HERO_STAR_DO(heroUuid);
      },
    },
  },
  GC_HERO_STAGE_DO: [(...change) => HeroData.heroChange(change[4].heroSimple), { shows: 'HeroUpStar', unasked: true }],
  GC_HERO_STAR_SKILL_QUERY: { opens: 'HeroStarSkillPanel' },
  GC_HERO_STAR_SKILL_ACTIVE: 'HeroStarSkillPanel',
  GC_HERO_HUITUI_QUERY: 'StovePanel',
  GC_HERO_HUITUI: ['StoveHeroHuitui', (heroUuid) => panels.StovePanel.huituiOK(heroUuid)],

  // Faxiang

  GC_HERO_SHENMO_LINK_QUERY: 'FaxiangLinkPanel',
  GC_HERO_SHENMO_LINK_DO: [
    { close: 'FaxiangLinkPanel' },
    { shows: (_heroUuid, ...link) => panels.FaxiangLinkRetPanel.show(...link), unasked: true },
  ],
  GC_HERO_SHENMO_UNLINK_QUERY: { opens: 'FaxiangUnlinkPanel' },
  GC_HERO_SHENMO_UNLINK_DO: { close: 'FaxiangUnlinkPanel' },
  GC_HERO_SHENMO_FAXIANG_QUERY: { shown: 'HeroFaxiang' },
  GC_HERO_SHENGMO_FAXIANG_DO: [
    (hero) => HeroData.heroChange(hero),
    {
      shows: (hero, skill, items) => panels.CommonUpPanel.open(CommonUpType.HERO_FAXIANG, hero, skill, items),
      unasked: true,
    },
  ],
  GC_HERO_SHENMO_FAXIANG_SKILL_QUERY: { opens: 'FaxiangSkillsPanel' },
  GC_HERO_FAKE_SHENMO_LINK_DO: [],
  GC_HERO_FAKE_SHENMO_LINK_QUERY: [],
  GC_HERO_FAKE_SHENMO_QUERY: [],

  // The hero book and the bonds

  GC_HERO_TUJIAN_QUERY: 'HeroListPanel',
  GC_HERO_TUJIAN_UP_QUERY: { opens: 'HeroBookLvupPanel' },
  GC_HERO_TUJIAN_UP: 'HeroBookLvupPanel',
  GC_HERO_TUJIAN_DETAIL_QUERY: { opens: 'HeroBookPanel' },
  GC_HERO_TUJIAN_ATTR_QUERY: { opens: 'HeroBookAttrPanel' },
  GC_HERO_JIBAN_QUERY: ['HeroListPanel', 'JibanUpgradePanel'],
  GC_HERO_JIBAN_JIHUO: ['JibanUpgradePanel', 'HeroListPanel'],
  GC_HERO_JIBAN_ATTR: { opens: 'HeroBookAttrPanel' },
  GC_HERO_JIBAN_DETAIL: { opens: 'JibanUpgradePanel' },

  // Heroes of others, and the player's own rise

  GC_HERO_SHARE_DATA: { shows: (info) => panels.HeroDetailTip.open(info), answers: 'CG_TJMAZE_HELP_HERO_QUERY' },
  GC_HERO_VIEW: { shows: (result) => panels.HeroTip.open(result) },
  GC_ROLE_COMBATHERO_QUERY: (heroes, ranks, pets, account, _unused, backup) =>
    panels.RoleInfoPanel.GC_ROLE_COMBATHERO_QUERY(heroes, ranks, pets, account, backup),
  GC_ROLE_CREATE_QUERY: [],
  GC_HERO_LEADER_UP(...rise) {
    const [, , , source] = rise;
    panels.LeaderUpPanel.GC_HERO_LEADER_UP(...rise);
    PlatformData.cur.report(ReportEvent.lv_up);
    if (source === UpCheckType.GM) panels.LeaderUpPanel.checkUp(UpCheckType.GM);
    if (source === UpCheckType.ITEM) timers.once(ITEM_MS, HeroDispatch, celebrateAfterItem);
  },
});

/** In its turn: what the item has brought shows first. */
function celebrateAfterItem() {
  PopupQueue.ins.push(() => panels.LeaderUpPanel.checkUp(UpCheckType.ITEM));
}
