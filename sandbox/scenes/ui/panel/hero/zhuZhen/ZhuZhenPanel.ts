import { box, brush, button, frame, image, ink, label, popup, tappable } from '../../../../frames';
import { camps, headList } from '../../../../heroes';
import { upTo } from '../../../../hints';

const attrs = ['气血', '攻击', '物防', '法防'].flatMap((name, index) => {
  const look = { x: 8 + 134 * index, width: 134, align: 'center', fontSize: 20 } as const;
  return [
    label(name, { ...look, y: 50, color: ink.faint }),
    upTo('12.25%', label('', { ...look, var: `txtAttr${index + 1}`, y: 76, color: '#508769' })),
  ];
});

const place = (number: number) =>
  box({
    var: `place${number}`,
    runtime: 'module/hero/zhuZhen/ZhuZhenRoleItem',
    x: 64 + 282 * (number - 1),
    y: 158,
    width: 270,
    height: 300,
  });

export const scene = popup(
  { width: 680, height: 1080, title: '助阵' },
  label('战斗中我方英雄阵亡后，助战英雄将替补登场', { centerX: 0, y: 92, fontSize: 20 }),
  label('16星及以上英雄可助战，助阵属性对全体英雄生效', { centerX: 0, y: 122, fontSize: 20 }),
  tappable({ var: 'btnRule', skin: 'ui/com/common/cm_btn_wenhao.png', x: 582, y: 34, width: 50, height: 50 }),
  ...[1, 2].map(place),
  box(
    { x: 64, y: 470, width: 552, height: 106 },
    frame('row', { width: 552, height: 106 }),
    label('助阵属性', { x: 24, y: 8, font: brush, fontSize: 26, color: ink.title }),
    ...attrs,
  ),
  button('btnAttr', '加成一览', { x: 456, y: 476, width: 140, height: 40 }, { small: true, color: 'green' }),
  camps('camps', { centerX: 0, y: 486 }),
  headList('heads', { x: 70, top: 670, bottom: 122, width: 548, repeatX: 4, spaceX: 9 }),
  box(
    { var: 'boxEmpty', centerX: 0, y: 720, width: 200, height: 180, visible: false },
    image('ui/com/common/cm_image_kong.png', { centerX: 0, width: 140, height: 140 }),
    label('空空如也~~', { centerX: 0, y: 148, color: ink.faint }),
  ),
  button('btnSave', '保存', { centerX: 0, bottom: 48 }),
);
