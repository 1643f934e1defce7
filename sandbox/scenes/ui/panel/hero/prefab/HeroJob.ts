import { element, script } from '../../../../../../src/engine/scene/builder';
import { box, brush, button, image, label, pale, part } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

const jobs = ['剑客', '射手', '法师'];

const job = (text: string, index: number) => [
  element('Button', {
    name: `btnJob${index + 1}`,
    skin: `ui/com/common/cm_zhiye${index + 1}.png`,
    x: 320 + 132 * index,
    y: 560,
    width: 72,
    height: 72,
  }),
  label(text, { name: `txtJob${index + 1}`, x: 320 + 132 * index, y: 636, fontSize: 24, stroke: 2 }),
];

export const scene = part(
  720,
  760,
  image('ui/com/common/cm_select_yuan.png', { name: 'imgSelect', x: 305, y: 545, width: 102, height: 102 }),
  ...jobs.flatMap(job),
  box({ name: 'position', runtime: 'module/comp/feature/RolePosition', x: 40, y: 560 }),
  ...inOnePlace(
    label('', { name: 'txtLv', x: 430, y: 690 }),
    button('btnSwitch', '切换', { name: 'btnSwitch', x: 400, y: 680, width: 150, height: 58 }, { small: true }),
    image('ui/com/common/cm_icon_gou.png', { name: 'imgNow', x: 450, y: 680 }),
    box(
      { name: 'boxBar', x: 270, y: 690, width: 420, height: 30 },
      image('ui/com/common/cm_progressbg_shuliang2.png', { width: 420, height: 26, sizeGrid: '0,7,0,7' }),
      image('ui/com/common/cm_progress_shuliang2.png', { name: 'imgBar', width: 420, height: 26, sizeGrid: '0,7,0,7' }),
      label('激活中', { centerX: 0, font: brush, color: pale.title }),
    ),
  ),
  script('module/hero/prefab/HeroJob'),
);
