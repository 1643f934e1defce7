import { box, brush, button, closeHint, frame, html, image, label, list, pale, view } from '../../../../frames';

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: 560, height: 520, centerX: 0, centerY: 0 },
    frame('tip', { left: 0, right: 0, top: 0, bottom: 0 }),
    label('快捷聊天', { centerX: 0, y: 28, font: brush, fontSize: 32, color: pale.title }),
    list(
      { var: 'list', x: 30, y: 86, width: 500, height: 320, repeatX: 1 },
      box(
        { width: 500, height: 64 },
        image('ui/com/chatQuick/lt_select_kuaijie.png', { var: 'imgSelect', width: 500, height: 60 }),
        html({ var: 'txt', x: 15, width: 470, height: 60, valign: 'middle', color: '#ddd4b7' }),
      ),
    ),
    button('btnSend', '发送', { centerX: 0, bottom: 24 }),
  ),
);
