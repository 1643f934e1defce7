import { element, script } from '../../../../../../src/engine/scene/builder';
import { box, frame, image, part } from '../../../../frames';

const places = { camps: [6, 117, 228, 338, 449], jobs: [126, 223, 320, 417, 514, 611] };
const SIZE = 62;

function choice(name: string, skin: string, x: number, y: number) {
  const look = { var: name, skin, x, y, width: SIZE, height: SIZE };
  const red = image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 42, y: -6, visible: false });
  return element('Button', look, red, script('module/comp/base/ScaleButton'));
}

const ring = (name: string, y: number) =>
  image('ui/com/common/cm_select_yuan.png', { var: name, y, width: SIZE + 34, height: SIZE + 34 });

const camp = (name: string, number: number, place: number) =>
  choice(name, `ui/com/common/cm_type${number}.png`, places.camps[place], 1);

const job = (name: string, number: number, place: number) =>
  choice(name, `ui/com/common/cm_zhiye${number}.png`, places.jobs[place], 18);

const arrow = { skin: 'ui/com/common/cm_btn_jiantou_you.png', width: 60, height: 60 };

export const scene = part(
  694,
  197,
  box(
    { var: 'imgJob', width: 694, height: 197, visible: false },
    frame('row', { width: 694, height: 197 }),
    ring('imgJobOver', 1),
    element('Button', { var: 'btnJobHide', ...arrow, x: 86, y: 4, scaleX: -1 }),
    job('btnJobAll', 0, 0),
    job('btnJob5', 5, 1),
    job('btnJob1', 1, 2),
    job('btnJob2', 2, 3),
    job('btnJob6', 6, 4),
    job('btnJob4', 4, 5),
  ),
  element('Button', { var: 'btnJobShow', ...arrow, x: 26, y: 109 }),
  box(
    { var: 'boxCamp', x: 115, y: 104 },
    ring('imgCampOver', -16),
    choice('btnAll', 'ui/cn/common/cm_icon_zhanyinquan1.png', places.camps[0], 1),
    camp('btnCamp4', 4, 1),
    camp('btnCamp5', 5, 2),
    camp('btnCamp1', 1, 3),
    camp('btnCamp6', 6, 4),
  ),
);
