import { getLang } from '../../core/LangManager';
import { toChinesNum } from '../../core/text';

/** What the assistant systems have in common. */
export class AssistantHelper {
  /** Names of the qualities, by colour. */
  static readonly colorName = ['', '', '', '良品', '卓品', '极品', '绝品', '圣品'];

  /** "极品三阶": the quality and, from the first on, the stage. */
  static getPhase({ color, star }: { color: number; star: number }) {
    const quality = getLang(AssistantHelper.colorName[color] ?? '');
    return star > 0 ? getLang('{1}{2}阶', [quality, toChinesNum(star)]) : quality;
  }
}
