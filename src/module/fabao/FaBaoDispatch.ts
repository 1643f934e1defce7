import { panels } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { FloatTip } from '../../core/ui/FloatTip';
import { routes } from '../../net/routes';
import type { FabaoInfo, FabaoLvShow } from '../../net/wire/records';

export const FaBaoDispatch = routes({
  // The collection

  GC_FABAO_LIST: 'FaBaoLoftPanel',
  GC_FABAO_MAIN: [{ opens: 'FaBaoMainPanel', answers: PanelId.PANEL_ID_1105 }, 'FaBaoLoftPanel'],
  GC_FABAO_LV_QUERY: [
    // What is still to be activated can't be worn.
    (treasure, activeCost) => {
      if (!activeCost) panels.FabaoPresetPanel.GC_FABAO_DETAIL_LIST([treasure]);
    },
    {
      by: () => Number(panels.FaBaoGongMingPanel.inStage()),
      to: { 0: { opens: 'FaBaoPanel' }, 1: { shows: (treasure) => panels.FaBaoTip.open(treasure) } },
    },
  ],
  GC_FABAO_LV_EXTRA: { opens: 'FBCaiLiaoPanel' },
  GC_FABAO_ACTIVE: { shows: celebrate, unasked: true },
  GC_FABAO_LV_DO: { shows: celebrate, unasked: true },

  // Its book, and the treasures that wake each other

  GC_FABAO_TUJIAN_DO: [],
  GC_FABAO_TUJIAN_LV_QUERY: 'FaBaoAttrPanel',
  GC_FABAO_TUJIAN_ALL: 'FaBaoAttrPanel',
  GC_FABAO_GONGMING_QUERY: 'FaBaoGongMingPanel',
  GC_FABAO_GONGMING_DO: [],
  GC_FABAO_GONGMING_VIEW: { opens: 'FBGongMingAttrPanel' },

  // Refining

  GC_FABAO_LIANXIN_QUERY: [
    { close: 'FBLianHuaPanel' },
    { opens: 'FaBaoMainPanel', answers: PanelId.PANEL_ID_1122 },
    'FaBaoJiePanel',
  ],
  GC_FABAO_LIANXIN_INPUT_QUERY: { opens: 'FBLianHuaPanel' },
  GC_FABAO_LIANXIN_LV_UP: [],
  GC_FABAO_LIANXIN_JIE_UP: { shows: 'FaBaoJiePanel', unasked: true },
  GC_FABAO_LIANXIN_PREVIEW_QUERY: { opens: 'FaBaoJiePreview' },

  // What heroes wear

  GC_FABAO_HERO_CHANGE_QUERY: { opens: 'FabaoChangePanel' },
  GC_FABAO_HERO_PUT_ON: [() => FloatTip.add('佩戴法宝成功'), 'FabaoChangePanel'],
  GC_FABAO_HERO_PUT_OFF: [() => FloatTip.add('卸下法宝成功'), 'HeroEquip'],
  GC_FABAO_HERO_PUT_ON_QUICK: [],
  GC_FABAO_HERO_PUT_OFF_QUICK: [],
  GC_FABAO_HERO_PUT_ON_MAX: { opens: 'FabaoGrabPanel', answers: 'CG_FABAO_HERO_PUT_ON' },
  GC_FABAO_HERO_PUT_ON_MAX_DO(_heroUuid, _wearerUuid, place) {
    panels.FabaoGrabPanel.closeWithAnswer();
    panels.FabaoChangePanel.GC_FABAO_HERO_PUT_ON('', place, []);
  },

  // Presets of them

  GC_FABAO_HERO_YUSHE_QUERY: [{ opens: 'FabaoPresetPanel' }, 'FabaoEditPanel'],
  GC_FABAO_DETAIL_LIST: 'FabaoPresetPanel',
  GC_FABAO_HERO_YUSHE_OP: 'FabaoPresetPanel',
  GC_FABAO_HERO_YUSHE_MAX: {
    shows: 'FabaoPresetPanel',
    answers: 'CG_FABAO_HERO_YUSHE_PUT',
  },
  GC_FABAO_HERO_YUSHE_SET: { close: 'FabaoEditPanel' },
  GC_FABAO_HERO_YUSHE_NAME: 'FabaoEditPanel',
});

/** A treasure was activated or strengthened. */
function celebrate(id: number, treasure: FabaoInfo, level: FabaoLvShow) {
  panels.FaBaoUpResultPanel.open(id, treasure, level);
  panels.FaBaoLoftPanel.refreshFaBao(id, treasure);
}
