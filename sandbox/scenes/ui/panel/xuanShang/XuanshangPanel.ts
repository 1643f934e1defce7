import { box, brush, button, frame, image, label, list, page, tickBox } from '../../../frames';
import { upTo } from '../../../hints';

const number = (name: string, x: number) => box({ var: name, runtime: 'module/comp/item/ItemNum', x, y: 116 });

export const scene = page(
  { title: '悬赏令', back: 'btnBack' },
  number('numToken', 24),
  number('numJade', 206),
  tickBox('ckbQuick', '快速派遣', { x: 366, y: 122 }),
  button('btnPower', '悬赏特权', { x: 532, y: 106, width: 176, height: 58 }, { small: true, color: 'yellow' }),
  list(
    { var: 'list', centerX: 0, width: 688, top: 196, bottom: 262, spaceY: 10, repeatX: 1 },
    box({ runtime: 'module/xuanShang/XuanshangTaskItem', width: 688, height: 138 }),
  ),
  box(
    { centerX: 0, bottom: 122, width: 688, height: 128 },
    frame('tip', { width: 688, height: 128 }),
    box(
      { var: 'boxIntel', x: 24, y: 22, width: 310, height: 50 },
      image('', { var: 'imgIntel', width: 50, height: 50 }),
      image('ui/com/common/sjtj_progressbg_shuju.png', { x: 60, y: 14, width: 238, height: 24, sizeGrid: '0,15,0,15' }),
      image('ui/com/common/cm_progress_shuliang.png', {
        var: 'imgBar',
        x: 60,
        y: 14,
        width: 238,
        height: 24,
        sizeGrid: '0,15,0,15',
      }),
      upTo(
        '8888/8888',
        label('', {
          var: 'txtIntel',
          x: 60,
          y: 15,
          width: 238,
          align: 'center',
          fontSize: 20,
          color: '#fff3d6',
          stroke: 3,
          strokeColor: '#3a2a1c',
        }),
      ),
    ),
    upTo(
      '（溢出保留时间：12时30分）',
      label('', { var: 'txtOverflow', x: 24, y: 82, width: 310, align: 'center', fontSize: 20, color: '#f7dc8c' }),
    ),
    frame('row', { x: 350, y: 40, width: 310, height: 50 }),
    upTo(
      '自动刷新时间：12时30分',
      label('', { var: 'txtRefresh', x: 350, y: 52, width: 310, align: 'center', color: '#508769' }),
    ),
  ),
  button('btnFresh', '免费刷新', { x: 150, bottom: 26 }, { color: 'green' }),
  box(
    { var: 'boxCost', x: 168, bottom: 40, width: 170, height: 46, mouseEnabled: false },
    label('刷新', { x: 8, y: 8, font: brush, fontSize: 30, color: '#fff3d6' }),
    image('', { var: 'imgCost', x: 76, y: 2, width: 42, height: 42 }),
    upTo('888', label('', { var: 'txtCost', x: 122, y: 11, fontSize: 24 })),
  ),
  button('btnAll', '一键领取', { x: 440, bottom: 26 }),
);
