import { element, script } from '../../../../../../src/engine/scene/builder';
import { box, brush, frame, html, image, ink, label, list, popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

export const scene = popup(
  { width: 710, height: 1010, title: '英雄神通' },
  box(
    { var: 'tab', x: 140, y: 96, width: 430, height: 60 },
    ...['神通切换', '激活总览'].map((text, index) =>
      element('Button', { label: text, labelFont: brush, labelSize: 28, x: 220 * index, width: 210, height: 60 }),
    ),
    script('module/comp/base/Tab'),
  ),
  ...inOnePlace(
    box(
      { var: 'boxSwitch', x: 35, y: 172, width: 640, height: 790 },
      list(
        { var: 'listSwitch', width: 640, height: 560, repeatX: 1, spaceY: 10 },
        box({ runtime: 'module/hero/starUp/StarSkillRow', width: 640, height: 212 }),
      ),
      frame('row', { y: 576, width: 640, height: 206 }),
      box(
        { var: 'boxDetail', y: 576, width: 640, height: 206 },
        image('', { var: 'imgSkill', x: 20, y: 50, width: 100, height: 100 }),
        label('', { var: 'txtName', x: 140, y: 16, font: brush, fontSize: 30, color: ink.title }),
        html({ var: 'txtDesc', x: 140, y: 62, width: 475, height: 132, fontSize: 26, color: '#85847f' }),
      ),
    ),
    list(
      { var: 'listAll', x: 35, y: 172, width: 640, height: 780, repeatX: 1, spaceY: 10 },
      box({ runtime: 'module/hero/starUp/StarSkillLine', width: 640, height: 180 }),
    ),
  ),
);
