import { element } from '../../../../../../src/engine/scene/builder';
import { bar, box, brush, button, frame, html, image, ink, label, list, page } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { signButton } from '../../../../people';
import { windowTabs } from '../../../../rewards';

const whole = { left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true };
/** How counts stand out from their bars. */
const onBar = { color: '#fff3d6', stroke: 3, strokeColor: '#2b211a' };
const area = { centerX: 0, width: 632, spaceY: 10, repeatX: 1 } as const;

const wishRow = box(
  { width: 632, height: 160 },
  frame('row', { width: 632, height: 160 }),
  slot({ name: 'grid1', x: 22, y: 26, scaleX: 0.96, scaleY: 0.96 }),
  slot({ name: 'grid2', x: 142, y: 26, scaleX: 0.96, scaleY: 0.96 }),
  label('', { name: 'txtName', x: 270, y: 36, width: 180, height: 30, fontSize: 24, color: ink.title }),
  ...bar('imgBar', { x: 270, y: 86, width: 180, height: 22 }),
  label('', { name: 'txtCount', x: 270, y: 86, width: 180, align: 'center', fontSize: 18, ...onBar }),
  button('btnHelp', '援助', { name: 'btnHelp', x: 466, y: 50 }, { small: true }),
);

const packet = (...content: Parameters<typeof element>[2][]) =>
  box(
    { width: 304, height: 200 },
    image('ui/com/common/cm_btn_hong1.png', { width: 304, height: 200, sizeGrid: '20,59,20,59' }),
    ...content,
  );
const gold = '#fff09d';

export const scene = page(
  { title: '福利', back: 'btnBack' },
  windowTabs('tab', ['祈愿', '红包'], { x: 30, y: 104 }),
  frame('window', { left: 0, right: 0, top: 154, bottom: 108 }),
  ...inOnePlace(
    box(
      { var: 'boxWishes', ...whole },
      frame('quietRow', { x: 44, y: 190, width: 632, height: 260 }),
      label('我的祈愿', { x: 68, y: 206, fontSize: 26, font: brush, color: ink.title }),
      label('', { var: 'txtFree', x: 400, y: 210, width: 254, align: 'right' }),
      ...inOnePlace(
        slot({ var: 'grid1', x: 84, y: 250 }),
        signButton('btnAdd1', 'ui/com/common/cm_btn_jia.png', 110, { x: 84, y: 250 }),
      ),
      ...inOnePlace(
        slot({ var: 'grid2', x: 224, y: 250 }),
        signButton('btnAdd2', 'ui/com/common/cm_btn_jia.png', 110, { x: 224, y: 250 }),
      ),
      ...bar('imgMine', { x: 370, y: 266, width: 270, height: 24 }),
      label('', { var: 'txtMine', x: 370, y: 266, width: 270, align: 'center', fontSize: 20, ...onBar }),
      button('btnWish', '祈愿', { x: 402, y: 312 }),
      html({ var: 'txtReset', x: 68, y: 412, width: 360 }),
      signButton('btnLog', 'ui/com/clanFuli/btn_jilushu.png', 56, { x: 610, y: 376, label: '记录' }),
      ...inOnePlace(
        list({ var: 'listWish', ...area, top: 466, bottom: 144 }, wishRow),
        label('暂未有玩家祈愿', { var: 'txtNoWish', centerX: 0, y: 640, fontSize: 26, color: ink.faint }),
      ),
    ),
    box(
      { var: 'boxPackets', ...whole },
      windowTabs('tabPackets', ['抢红包', '发红包'], { x: 190, y: 186, width: 170 }),
      ...inOnePlace(
        box(
          { var: 'boxGot', x: 48, y: 254, width: 624, height: 40 },
          label('今日获得仙玉', { y: 8 }),
          label('', { var: 'txtGot', x: 148, y: 8, width: 120, color: '#49765f' }),
        ),
        label('发红包不消耗自己的仙玉', { var: 'txtFreeSend', x: 48, y: 262 }),
      ),
      html({ var: 'txtGrabs', x: 420, y: 262, width: 252, align: 'right', color: '#52514c' }),
      ...inOnePlace(
        list(
          { var: 'listGrab', centerX: 0, width: 624, spaceX: 16, spaceY: 14, repeatX: 2, top: 304, bottom: 144 },
          packet(
            label('', { name: 'txtSender', x: 20, y: 20, width: 264, height: 28, align: 'center', color: gold }),
            label('', {
              name: 'txtDesc',
              x: 20,
              y: 54,
              width: 264,
              height: 26,
              align: 'center',
              fontSize: 20,
              color: '#ffe0c0',
            }),
            image('ui/com/common/icon_xianyu.png', { x: 102, y: 88, width: 36, height: 36 }),
            label('', { name: 'txtJade', x: 146, y: 94, width: 120, color: gold }),
            ...inOnePlace(
              element(
                'Button',
                { name: 'btnGrab', x: 112, y: 128, width: 80, height: 60 },
                image('ui/cn/clanFuli/Mmpflz_txt_qiang.png', { width: 80, height: 60 }),
              ),
              frame('tip', { name: 'imgMask', width: 304, height: 200, alpha: 0.6 }),
            ),
            ...inOnePlace(
              label('已领取', {
                name: 'imgGot',
                x: 0,
                y: 136,
                width: 304,
                align: 'center',
                fontSize: 30,
                font: brush,
                color: '#efe2c4',
              }),
              label('已领完', {
                name: 'imgGone',
                x: 0,
                y: 136,
                width: 304,
                align: 'center',
                fontSize: 30,
                font: brush,
                color: '#efe2c4',
              }),
            ),
          ),
        ),
        list(
          { var: 'listSend', centerX: 0, width: 624, spaceX: 16, spaceY: 14, repeatX: 2, top: 304, bottom: 144 },
          packet(
            upTo(
              '参与门派试炼',
              html({ name: 'txtTask', x: 44, y: 20, width: 216, height: 66, align: 'center', color: gold, leading: 2 }),
            ),
            image('ui/com/common/icon_xianyu.png', { x: 102, y: 88, width: 36, height: 36 }),
            label('', { name: 'txtJade', x: 146, y: 94, width: 120, color: gold }),
            image('ui/cn/clanFuli/meiri.png', { name: 'imgDaily', x: 2, y: 8, width: 72, height: 32 }),
            ...inOnePlace(
              element(
                'Button',
                { name: 'btnAct', x: 112, y: 128, width: 80, height: 60 },
                image('ui/cn/clanFuli/Mmpflz_txt_fa.png', { name: 'imgAct', width: 80, height: 60 }),
              ),
              label('未完成', {
                name: 'txtUndone',
                x: 0,
                y: 142,
                width: 304,
                align: 'center',
                fontSize: 26,
                color: '#efe2c4',
              }),
            ),
          ),
        ),
        label('暂未有红包', { var: 'txtNoPacket', centerX: 0, y: 560, fontSize: 26, color: ink.faint }),
      ),
    ),
  ),
);
