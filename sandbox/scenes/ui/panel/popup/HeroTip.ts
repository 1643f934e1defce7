import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, image, label, pale, view } from '../../../frames';
import { upTo } from '../../../hints';

const figure = { runtime: 'module/comp/role/FigureView' };
const middle = { anchorX: 0.5, anchorY: 0.5 };

const skill = (place: number) =>
  box({ runtime: 'module/comp/skill/Skill', x: 65 * place, width: 80, height: 80, scaleX: 0.65, scaleY: 0.65 });

export const scene = view(
  box(
    { width: 720, height: 1680, centerX: 0, centerY: 0 },
    image('ui/com/heroTip/bg_heaven.jpg', { var: 'bg', width: 720, height: 1680 }),
  ),
  box(
    { width: 720, height: 1464, centerX: 0, centerY: 0 },
    box({ var: 'spCould' }),
    box({ var: 'spRole', x: 360, y: 835, ...figure }),
    image('ui/com/heroTip/img_di.png', { var: 'imgDi', x: 360, y: 940, width: 720, height: 740, anchorX: 0.5 }),
    label('', {
      var: 'txtColor',
      x: 184,
      y: 820,
      font: brush,
      fontSize: 120,
      stroke: 8,
      strokeColor: '#f7e7c4',
      ...middle,
    }),
    image('', { var: 'imgBiaoQian', x: 90, y: 776, ...middle }),
    box({ var: 'skills', runtime: 'module/comp/skill/Skills', x: 460, y: 800 }, ...[0, 1, 2, 3].map(skill)),
    box({ var: 'spBody', ...figure }),
    upTo(
      '混元圣尊',
      label('', {
        var: 'txtNickName',
        x: 360,
        y: 1290,
        font: brush,
        fontSize: 52,
        color: '#f7ecd0',
        stroke: 4,
        strokeColor: '#3a2417',
        ...middle,
      }),
    ),
    box(
      { var: 'boxName', x: 60, y: 1240, width: 170, height: 62 },
      image('', { var: 'imgCamp', width: 62, height: 62 }),
      upTo(
        '众生',
        label('', { var: 'txtName', x: 72, y: 14, font: brush, fontSize: 32, color: pale.title, stroke: 2 }),
      ),
    ),
    element(
      'Image',
      { var: 'imgFaxiang', x: 580, y: 1240, width: 62, height: 62 },
      label('', { name: 'txt', centerX: 0, y: 44, fontSize: 26, color: '#ffffdb', stroke: 4 }),
    ),
    box(
      { x: 109, y: 904, width: 502 },
      box({ var: 'position', runtime: 'module/comp/feature/RolePosition', centerX: 0 }),
    ),
  ),
);
