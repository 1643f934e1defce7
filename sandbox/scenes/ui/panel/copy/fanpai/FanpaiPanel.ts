import { homeButton } from '../../../../assistants';
import { box, button, frame, image, label, page, pale, tappable } from '../../../../frames';
import { outline } from '../../../../games';
import { upTo } from '../../../../hints';
import { sideButton } from '../../../../rewards';

const BOARD = { width: 680, height: 740 };

/** Somebody on the edge of the board, who has something to say. */
const talker = (picture: string, text: string, x: number) =>
  box(
    { x, width: 190, height: 74 },
    image(picture, { y: 6, width: 62, height: 62 }),
    frame('field', { x: 66, y: 14, width: 118, height: 42 }),
    label(text, { x: 66, y: 22, width: 118, align: 'center', fontSize: 22, color: pale.title }),
  );

export const scene = page(
  { title: '识海寻踪', back: 'btnBack', ground: 'ui/com/copy/fanpai/bg.jpg' },
  sideButton('btnHelp', '规则', 'ui/com/qingshi/btn_guize.png', { x: 640, y: 14 }),
  box({ var: 'numZuanshi', runtime: 'module/comp/item/ItemNum', x: 14, y: 100 }),
  button('btnReset', '重置', { x: 556, y: 110 }, { small: true, color: 'green' }),
  box({ var: 'chests', runtime: 'module/comp/feature/ChestBar', x: 40, y: 232, width: 640, height: 18 }),
  box(
    { width: 720, height: 860, centerX: 0, centerY: 76 },
    talker('ui/com/copy/fanpai/img_muyu.png', '功德+1', 24),
    label('点击旋涡寻找相同的灵根', { x: 220, y: 24, width: 290, align: 'center', color: pale.title, ...outline }),
    talker('ui/com/copy/fanpai/img_xiaoyao.png', '戳它！', 512),
    image('ui/com/copy/fanpai/bg_board.png', { x: 6, y: 76, width: 708, height: 768 }),
    box({ var: 'board', runtime: 'module/copy/fanpai/FanpaiBoard', x: 20, y: 90, ...BOARD }),
  ),
  box(
    { centerX: 0, bottom: 30, width: 250, height: 52 },
    frame('field', { width: 250, height: 52 }),
    upTo('寻物次数：88', label('', { var: 'txtCount', x: 5, y: 15, width: 190, align: 'center', fontSize: 20 })),
    tappable({ var: 'btnBuy', skin: 'ui/com/common/cm_btn_jia.png', x: 200, y: 4, width: 44, height: 44 }),
  ),
  sideButton('btnTask', '奖励', 'ui/com/qingshi/btn_jiangli.png', { x: 120, bottom: 36 }, 'redTask'),
  sideButton('btnPass', '寻踪令', 'ui/com/copy/fanpai/btn_ling.png', { x: 530, bottom: 36 }, 'redPass'),
  homeButton,
);
