/*
 * Presents a newly gained pet over the full ground: its figure, then name, tags, skill and 司命 down
 * the middle, and a line asking for a tap to go on.
 */
import { box, brush, frame, image, ink, label, view } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * The plate comes before the name to lie behind it: its strip covers 913 to 1005, and the name
 * starts at 937. boxTags has no width, only centerX, so it can centre on whatever tags it is
 * given. The closing line at 1442 stays above 1480, the lowest part a view 1280 high shows.
 */
export const scene = view(
  image('ui/com/assistan/pet/bg_new.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box(
    { width: 720, height: 1680, centerX: 0, centerY: 0 },
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y: 886 }),
    box(
      { var: 'boxDivine', x: 40, y: 742, width: 90, height: 60 },
      frame('field', { width: 90, height: 60 }),
      label('神卫', {
        width: 90,
        height: 60,
        align: 'center',
        valign: 'middle',
        font: brush,
        fontSize: 34,
        color: '#f4e9c7',
      }),
    ),
    box(
      { var: 'imgPlate', centerX: 0, y: 821, width: 560, height: 260 },
      frame('strip', { y: 92, width: 560, height: 92 }),
    ),
    label('', {
      var: 'txtName',
      width: 720,
      y: 937,
      align: 'center',
      font: brush,
      fontSize: 50,
      color: '#f7ecd0',
      stroke: 4,
    }),
    upTo('四个标签', box({ var: 'boxTags', centerX: 0, y: 1029, height: 34 })),
    box({ var: 'skill', runtime: 'module/comp/skill/Skill', width: 80, height: 80, x: 320, y: 1080 }),
    box({
      var: 'siming',
      runtime: 'module/assistan/pet/shenwei/ShenweiSiming',
      width: 194,
      height: 245,
      centerX: 0,
      y: 1190,
    }),
    label('点击任意处继续', { centerX: 0, y: 1442, color: ink.title }),
  ),
);
