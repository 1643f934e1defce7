/*
 * Asks whether to undo a link, showing both pets, the question, a note on the result, the cost and
 * two buttons.
 */
import { box, button, dialog, frame, html, image, ink, label, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';

/**
 * At 120 and 370 in a dialog of 620, the pair leaves 120 on both sides.
 */
const pet = (name: string, x: number) =>
  box({ var: name, runtime: 'module/assistan/pet/PetGrid', width: 130, height: 140, x, y: 110 });

/**
 * The question is empty here and gives upTo a sample sentence with a pet's name in it.
 */
export const scene = view(
  dialog(
    { width: 620, height: 620, title: '解除共鸣' },
    pet('pet1', 120),
    image('ui/com/hero/icon_lianjie.png', { centerX: 0, y: 144, width: 60, height: 60 }),
    pet('pet2', 370),
    upTo(
      '是否确认与九尾灵狐解除链接？',
      html({ var: 'txtAsk', x: 60, y: 280, width: 500, align: 'center', fontSize: 26, color: ink.title }),
    ),
    label('解除链接后，神卫守护将还原为初始的星级', { centerX: 0, y: 330, fontSize: 20, color: '#9b4e41' }),
    frame('field', { centerX: 0, y: 380, width: 200, height: 44 }),
    image('', { var: 'imgCost', x: 226, y: 380, width: 44, height: 44 }),
    label('', { var: 'txtCost', x: 280, y: 388, fontSize: 24, color: '#e8e4da' }),
    button('btnNo', '取消', { x: 80, y: 480 }, { color: 'green' }),
    button('btnYes', '确认', { x: 334, y: 480 }),
  ),
);
