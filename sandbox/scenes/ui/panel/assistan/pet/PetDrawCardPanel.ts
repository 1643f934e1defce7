/*
 * Fills the shared draw page for pets with its wording and pictures, a countdown, the favoured pet
 * on a scroll and the luck value.
 */
import { drawPage, eventButton } from '../../../../draws';
import { box, brush, frame, image, ink, label, pale } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * The constant keeps the literal types of these texts for drawPage.
 */
const look = { title: '如意画卷', verb: '作画', ground: 'ui/com/assistan/pet/bg_ruyi.jpg', packs: '绘卷礼包' } as const;

/**
 * Scaled by 1.5, the pet is 195 wide and runs from 82 to 277, close to centred in 360. It ends at
 * 300, above the line at 330. The countdown label is empty here and gives upTo a sample text.
 */
export const scene = drawPage(
  look,
  frame('field', { x: 420, y: 104, width: 260, height: 40 }),
  upTo(
    '倒计时：小于1小时',
    label('', { var: 'txtTime', x: 436, y: 104, width: 228, height: 40, valign: 'middle', color: pale.title }),
  ),
  eventButton({ x: 604, y: 484 }),
  image('ui/com/assistan/pet/huajuan.png', { x: 60, y: 230, width: 500, height: 640 }),
  box(
    { x: 130, y: 372, width: 360, height: 400 },
    label('本期幸运守护', { y: 10, width: 360, align: 'center', font: brush, fontSize: 38, color: ink.title }),
    box({
      ...{ var: 'wish', runtime: 'module/assistan/pet/PetGrid' },
      ...{ x: 82, y: 90, width: 130, height: 140, scaleX: 1.5, scaleY: 1.5 },
    }),
    label('（获得概率大大提升）', { y: 330, width: 360, align: 'center', color: ink.text }),
  ),
  box(
    { centerX: 0, bottom: 250, width: 184, height: 44 },
    frame('field', { width: 184, height: 44 }),
    label('幸运值', { x: 24, y: 6, font: brush, fontSize: 28, color: pale.title }),
    label('', { var: 'txtLuck', x: 116, width: 58, height: 44, valign: 'middle', fontSize: 26, color: pale.text }),
  ),
);
