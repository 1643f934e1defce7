import { box, brush, frame, image, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';
import { saintMark, saintSkill, skill, stage } from '../../../../spirits';

export const scene = view(
  box(
    { width: 640, height: 860, centerX: 0, centerY: 0, mouseThrough: true },
    frame('tip', { x: 10, y: 100, width: 620, height: 730 }),
    image('ui/cn/assistan/lingshi/txt_huodelingshi.png', { centerX: 0, y: 20, width: 360, height: 80 }),
    box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 320, y: 520, scaleX: 1.4, scaleY: 1.4 }),
    saintMark({ x: 50, y: 150 }),
    stage('stage', { x: 498, y: 130, scaleX: 0.8, scaleY: 0.8 }),
    frame('strip', { y: 560, width: 640, height: 86 }),
    label('', { var: 'txtName', y: 574, width: 640, align: 'center', font: brush, fontSize: 46, color: pale.title }),
    upTo('四个标签', box({ var: 'position', runtime: 'module/comp/feature/RolePosition', x: 204, y: 662, height: 34 })),
    skill('skill', { x: 292, y: 716, scaleX: 0.8, scaleY: 0.8 }),
    saintSkill({ x: 332, y: 716, scaleX: 0.8, scaleY: 0.8 }),
  ),
);
