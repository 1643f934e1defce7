/*
 * Lists the 司命 skills in a popup; five rows with gaps need 812, just over its 804.
 */
import { box, list, popup } from '../../../../../frames';

export const scene = popup(
  { width: 700, height: 960, title: '司命预览', titleName: 'txtTitle' },
  list(
    { var: 'list', x: 46, y: 100, width: 608, height: 804, repeatX: 1, spaceY: 8 },
    box({ runtime: 'module/assistan/pet/shenwei/ShenweiSkillItem', width: 608, height: 156 }),
  ),
);
