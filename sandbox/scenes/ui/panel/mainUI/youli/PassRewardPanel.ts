import { box, brush, closeHint, frame, image, label, list, pale, view } from '../../../../frames';

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: 712, height: 834, centerX: 0, centerY: -50 },
    frame('window', { x: 36, y: 0, width: 640, height: 790 }),
    image('res/image/com/main/youli/pass.png', { x: 85, y: 52, width: 542, height: 246 }),
    frame('strip', { x: 156, y: 190, width: 400, height: 70 }),
    label('通关奖励', { x: 85, width: 542, y: 202, align: 'center', font: brush, fontSize: 42, color: pale.title }),
    list(
      { var: 'list', x: 85, y: 318, width: 542, height: 420, spaceY: 10 },
      box({ runtime: 'module/mainUI/youli/PassRewardItem', width: 542, height: 150 }),
    ),
  ),
);
