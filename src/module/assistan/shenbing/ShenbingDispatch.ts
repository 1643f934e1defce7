import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { routes } from '../../../net/routes';
import { ShenbingData } from './ShenbingData';

export const ShenbingDispatch = routes({
  // The main panel and its pages

  GC_SHENBING_LIST: [
    (color, groups) => ShenbingData.setList(color, groups),
    { opens: 'ShenbingMainPanel', answers: PanelId.PANEL_ID_1121 },
  ],
  GC_SHENBING_SKILL_LIST_QUERY: ['ShenbingSkillPanel', { opens: 'ShenbingMainPanel' }],
  GC_SHENBING_REDFLAG: (list, skills, draw) => ShenbingData.setReds(list, skills, draw),
  GC_SHENBING_ATTR_ALL_QUERY: { shows: (attrs) => panels.AttrTip.open(attrs) },

  // One weapon

  GC_SHENBING_ACTIVE: [(weapon) => ShenbingData.put(weapon), { shows: 'ShenbingActDialog', unasked: true }],
  GC_SHENBING_STAR_UP: [
    (weapon) => ShenbingData.put(weapon),
    { shows: 'ShenbingActDialog', unasked: true },
    () => panels.ShenbingStarUpPanel.GC_SHENBING_STAR_UP(),
  ],
  GC_SHENBING_STAR_UP_QUERY: { opens: 'ShenbingStarUpPanel' },
  GC_SHENBING_DETAIL_QUERY: { opens: 'ShenbingDetailPanel' },

  // The skills of the groups

  GC_SHENBING_SKILL_DETAIL_QUERY: { opens: 'ShenbingGroupPanel' },
  GC_SHENBING_SKILL_PUTON: [{ close: 'ShenbingHeroPanel' }, () => panels.ShenbingSkillPanel.redraw()],
  GC_SHENBING_SKILL_UP_NOTIFY: (_id, ...rise) => panels.ShenbingActDialog.GC_SHENBING_SKILL_UP_NOTIFY(...rise),
});
