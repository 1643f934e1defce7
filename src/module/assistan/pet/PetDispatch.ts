import { panels } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';

export const PetDispatch = routes({
  // The main panel and its pages

  GC_PET_LIST: [
    (list, places) => panels.PetListPanel.GC_PET_LIST(list, places),
    { opens: 'PetMainPanel', answers: PanelId.PANEL_ID_1071 },
  ],
  GC_PET_TUJIAN_LIST: ['PetBookPanel', { opens: 'PetMainPanel' }],
  GC_PET_TUJIAN_UP(entry, redFlag) {
    panels.PetMainPanel.GC_PET_TUJIAN_UP(redFlag);
    panels.PetBookPanel.GC_PET_TUJIAN_UP(entry);
  },
  GC_PET_SUMMON_ATTR: { shows: (attrs) => panels.AttrTip.open(attrs) },

  // What is told of one pet

  GC_PET_MAX_PREVIEW: {
    shows(_kind, detail) {
      panels.PetDetailDialog.open(detail);
      panels.ItemTip.GC_PET_MAX_PREVIEW();
    },
  },
  GC_PET_SKILL_LIST: { opens: 'PetSkillDetail' },
  GC_PET_ACTIVE: { shows: (detail) => panels.PetNewPanel.open(detail) },
  GC_PET_PLAYER_INFO: { shows: (detail) => panels.PetNewPanel.open(detail) },

  // How it grows

  GC_PET_LV_UP_QUERY: { opens: 'PetDetailPanel' },
  GC_PET_STAR_UP_QUERY: 'PetDetailPanel',
  GC_PET_LV_UP: (petID) => panels.PetDetailPanel.GC_PET_LV_UP(petID),
  GC_PET_STAR_UP: {
    shows: (...result) => panels.CommonUpPanel.open(CommonUpType.PET_STAR, ...result),
    unasked: true,
  },
  GC_PET_JUEXING_UP: {
    shows: (...result) => panels.CommonUpPanel.open(CommonUpType.PET_TUPO, ...result),
    unasked: true,
  },
  GC_PET_FAXIANG_QUERY: 'PetDetailPanel',
  GC_PET_FAXIANG_DO: [
    (pet) => panels.PetDetailPanel.GC_PET_FAXIANG_DO(pet),
    { shows: (pet, skill) => panels.CommonUpPanel.open(CommonUpType.PET_FAXIANG, pet, skill), unasked: true },
  ],
  GC_PET_FAXIANG_SKILL_QUERY: { opens: 'ShenweiSkillsPanel' },

  // Links

  GC_PET_LINK_QUERY: 'PetDetailPanel',
  GC_PET_LINK_SELECT_LIST: { opens: 'ShenweiLinkPanel' },
  GC_PET_LINK_DO_QUERY: 'ShenweiLinkPanel',
  GC_PET_LINK_DO: [{ shows: (...result) => panels.ShenweiLinkRetPanel.open(...result) }, { close: 'ShenweiLinkPanel' }],
  GC_PET_UNLINK_DO_QUERY: { opens: 'ShenweiUnlinkPanel' },
  GC_PET_UNLINK_DO: { close: 'ShenweiUnlinkPanel' },

  // The line-up tells its pets by messages of its own
  GC_PET_POS_DO: [],
  GC_PET_POS_QUERY: [],
});
