import { box, button, closeHint, dialog, frame, html, image, ink, label, list, view } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { signButton } from '../../../people';

export const scene = view(
  closeHint(),
  dialog(
    { title: '聚宝', width: 640, height: 720 },
    signButton('btnRule', 'ui/com/common/cm_btn_wenhao.png', 48, { x: 544, y: 34 }),
    upTo(
      '自动刷新时间：23时59分',
      label('', { var: 'txtTime', x: 60, y: 92, width: 520, align: 'center', fontSize: 20, color: ink.faint }),
    ),
    box(
      { var: 'boxRows', x: 40, y: 130, width: 560, height: 480 },
      list(
        { var: 'list', width: 560, height: 480, spaceY: 8, repeatX: 1 },
        box(
          { width: 560, height: 152 },
          frame('row', { width: 560, height: 152 }),
          image('', { name: 'imgGold', x: 30, y: 42, width: 68, height: 68 }),
          upTo('999万', label('', { name: 'txtGold', x: 112, y: 30, width: 220, fontSize: 30, color: ink.title })),
          upTo('剩余：10', label('', { name: 'txtLeft', x: 112, y: 80, width: 100, fontSize: 20, color: ink.faint })),
          upTo('门派铸剑阁：+30', html({ name: 'txtClan', x: 112, y: 110, width: 230, fontSize: 20 })),
          ...inOnePlace(
            [
              upTo('100领取', button('', '', { name: 'btnDo', x: 350, y: 40, width: 190, labelSize: 28 })),
              image('', { name: 'imgCost', x: 360, y: 54, width: 44, height: 44, mouseEnabled: false }),
            ],
            image('ui/cn/common/img_geted.png', { name: 'imgTaken', x: 395, y: 40 }),
          ),
        ),
      ),
    ),
    upTo(
      '开服活动期间（1-7天）聚宝次数上限增加6次',
      html({ var: 'txtDesc', x: 40, y: 630, width: 560, align: 'center', fontSize: 20 }),
    ),
  ),
  box(
    { var: 'boxDouble', x: 20, y: 260, width: 680, height: 70, visible: false },
    frame('strip', { width: 680, height: 70 }),
    upTo(
      '财源滚滚来，恭喜获得双倍奖励，灵石x999万',
      label('', { var: 'txtDouble', y: 20, width: 680, align: 'center', fontSize: 26, color: '#f7dc80', fit: true }),
    ),
  ),
);
