import { element, script } from '../../../../../../src/engine/scene/builder';
import { pageTitle, redDot } from '../../../../assistants';
import { box, brush, frame, label, list, tappable, view } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

const rows = { centerX: 0, width: 692, top: 104, bottom: 190, spaceY: 7, repeatX: 1 };

const pages = ['附灵', '灵印'].map((text, index) =>
  element(
    'Button',
    { label: text, labelFont: brush, labelSize: 26, x: 150 * index, width: 150, height: 50 },
    redDot('red', { x: 128, y: -6 }),
  ),
);

export const scene = view(
  ...pageTitle('灵侍附灵'),
  ...inOnePlace(
    list(
      { var: 'list', ...rows },
      box({ runtime: 'module/assistan/lingshi/LingshiAttachItem', width: 692, height: 183 }),
    ),
    list(
      { var: 'listSeals', ...rows },
      box({ runtime: 'module/assistan/lingshi/LingshiSealItem', width: 692, height: 165 }),
    ),
    box(
      { var: 'boxEmpty', centerX: 0, centerY: 0, width: 400, height: 60, visible: false },
      frame('strip', { width: 400, height: 60 }),
      label('您还未拥有灵侍', { y: 17, width: 400, align: 'center', fontSize: 26, color: '#e8d6a4' }),
    ),
  ),
  box(
    { centerX: 0, bottom: 122, width: 300, height: 50 },
    frame('quietRow', { width: 300, height: 50 }),
    box({ var: 'tab', width: 300, height: 50 }, ...pages, script('module/comp/base/Tab')),
  ),
  tappable({ var: 'btnRule', skin: 'ui/com/common/cm_btn_wenhao.png', x: 640, y: 30, width: 50, height: 50 }),
);
