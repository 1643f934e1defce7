import { getLang, panels } from '../../core/screen';
import { MenuTab } from '../../core/tables/MenuTab';
import { toChinesNum } from '../../core/text';
import type { BasePanel } from '../../core/ui/BasePanel';
import { onFreshLogin } from '../../data/freshLogin';
import { set } from '../../engine/set';
import type { Label } from '../../engine/ui';
import type { BaoyuInfo, ItemData } from '../../net/wire/records';

/** What the assistant systems have in common. */
export class AssistantHelper {
  // By colour, 3 to 7

  /** Names of the qualities. */
  static readonly colorName = ['', '', '', '良品', '卓品', '极品', '绝品', '圣品'];
  static readonly textColor = ['', '', '', '#e3eef6', '#f4e9c7', '#f3e6aa', '#f3e6aa', '#f5eed7'];
  /** Outlines of the names. */
  static readonly strokeColor = ['', '', '', '#577ca3', '#4f4290', '#ad4617', '#a74d3e', '#b59226'];

  /** The panels that a press on "home" closes. */
  static panels: BasePanel[] = [];

  // What the panels of the gourds share. Their main panel fills it.

  /** For how many days the server has been open. */
  static nowOpenDay = 0;
  static bases: readonly BaoyuInfo[] = [];
  /** What each type of gourd costs, by its type less one. */
  static costItems: readonly ItemData[] = [];

  static register(panel: BasePanel) {
    if (!AssistantHelper.panels.includes(panel)) AssistantHelper.panels.push(panel);
  }

  /** To the city, past all of them. The last one closes first. */
  static toHome() {
    for (const panel of [...AssistantHelper.panels].reverse()) if (panel.inStage()) panel.close();
    panels.MenuBar.onTab(MenuTab.TIANGONG);
  }

  /** "极品三阶": the quality and, from the first on, the stage. */
  static getPhase({ color, star }: { color: number; star: number }) {
    const quality = getLang(AssistantHelper.colorName[color] ?? '');
    return star > 0 ? getLang('{1}{2}阶', [quality, toChinesNum(star)]) : quality;
  }

  static setPhase(label: Label, data: { color: number; star: number }) {
    label.text = AssistantHelper.getPhase(data);
  }
}

onFreshLogin(() => set(AssistantHelper, { panels: [], nowOpenDay: 0, bases: [], costItems: [] }));
