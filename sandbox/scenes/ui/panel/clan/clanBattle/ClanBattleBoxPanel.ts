import { box, frame, image, ink, label, list, popup } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { nobody } from '../../../../people';

export const scene = popup(
  { width: 660, height: 920 },
  image('ui/cn/clan/bg_liujingbaohan.png', { var: 'imgBg', x: 130, y: 36, width: 400, height: 90 }),
  label('宝箱在门派争锋结束之后产生，每位参加成员可开启一个', { centerX: 0, y: 140, fontSize: 20, color: ink.text }),
  upTo(
    '请在23小时59分内领取宝箱',
    label('', { var: 'txtTime', x: 60, y: 172, width: 540, align: 'center', color: '#9b4e41' }),
  ),
  ...inOnePlace(
    list(
      { var: 'list', x: 40, y: 214, width: 580, height: 650, spaceX: 20, spaceY: 14, repeatX: 4 },
      box(
        { width: 130, height: 160 },
        frame('quietRow', { width: 130, height: 160 }),
        ...inOnePlace(
          image('', { name: 'imgBox', x: 15, y: 26, width: 100, height: 100 }),
          box(
            { name: 'boxOpen', width: 130, height: 160 },
            slot({ name: 'grid', x: 15, y: 10, scaleX: 0.9, scaleY: 0.9 }),
            label('', {
              name: 'txtName',
              fit: true,
              x: 6,
              y: 122,
              width: 118,
              height: 28,
              align: 'center',
              fontSize: 20,
            }),
          ),
        ),
      ),
    ),
    nobody('当前还没宝箱', { y: 400 }),
  ),
);
