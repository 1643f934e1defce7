import { box, image, part, tappable } from '../../../frames';

function grade(name: string, skin: string, place: number) {
  const look = { var: name, skin: `ui/cn/common/${skin}.png`, x: 74 * place, width: 62, height: 62 };
  return tappable(look);
}

export const scene = part(
  720,
  80,
  box(
    { var: 'boxCamp', width: 518, height: 62, centerX: 0, centerY: 0 },
    grade('btnAll', 'cm_icon_zhanyinquan1', 0),
    ...[1, 2, 3, 4, 5, 6].map((color) => grade(`btnColor${color}`, `color_a${color}`, color)),
    image('ui/com/common/cm_select_yuan.png', { var: 'imgCampOver', x: -12, y: -12, width: 86, height: 86 }),
  ),
);
