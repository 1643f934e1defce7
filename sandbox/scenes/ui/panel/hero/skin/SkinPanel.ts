import type { SceneEntry } from '../../../../../../src/engine/scene/format';
import { footTabs, homeButton, redDot } from '../../../../assistants';
import { box, brush, button, frame, html, image, ink, label, page, tappable } from '../../../../frames';
import { head } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { skill } from '../../../../spirits';

const stars = (name: string, x: number, y: number) => box({ var: name, runtime: 'module/comp/star/HeroStars', x, y });
const caption = (text: string, x: number) =>
  label(text, { x, y: 178, width: 160, align: 'center', fontSize: 22, color: ink.faint });
const written = { font: brush, color: '#f7ecd0', stroke: 3, strokeColor: '#3a2417' } as const;

/** The foot of the page, where each tab lays out what it has. */
const foot = (name: string, ...content: SceneEntry[]) =>
  box({ var: name, x: 20, width: 680, height: 340, bottom: 108, mouseThrough: true }, ...content);

const wearer = box(
  { var: 'boxWearer', x: 275, y: 34, width: 130, height: 140 },
  ...inOnePlace(image('ui/com/hero/grid_bg.png', { x: 10, y: 14, width: 110, height: 110 }), head({ var: 'head' })),
  redDot('redWearer', { x: 104, y: 4 }),
);

export const scene = page(
  { ground: 'ui/com/hero/yxpy_image_bg2.jpg', back: 'btnBack' },
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 320, y: 760 }),
  image('', { var: 'imgFlag', x: 30, y: 40, width: 96, height: 44 }),
  upTo('踏浪斗海', label('', { var: 'txtName', x: 30, y: 92, width: 300, fontSize: 48, ...written, fit: true })),
  upTo('青莲剑歌', label('', { var: 'txtNick', x: 32, y: 152, width: 300, fontSize: 28, ...written, fit: true })),
  box({ var: 'model', runtime: 'module/comp/role/FigureView', x: 590, y: 800, scaleX: 0.6, scaleY: 0.6 }),
  box({ var: 'boxTalk', x: 560, y: 600, mouseThrough: true }),
  tappable({ var: 'btnView', skin: 'ui/com/common/icon_chakan.png', x: 636, y: 40, width: 60, height: 60 }),
  frame('row', { x: 20, width: 680, height: 340, bottom: 108 }),
  ...inOnePlace(
    foot(
      'boxSkin',
      box(
        { var: 'boxStars', x: 230, width: 220, height: 44, y: -22 },
        frame('field', { width: 220, height: 44 }),
        stars('stars', 20, 4),
      ),
      box({ var: 'skinGrid', runtime: 'module/hero/skin/SkinGrid', x: 60, y: 34, width: 130, height: 140 }),
      caption('幻化', 45),
      image('ui/com/hero/icon_lianjie.png', { var: 'imgLink', x: 204, y: 72, width: 60, height: 60 }),
      wearer,
      caption('幻化英雄', 260),
      skill('skillNow', { x: 515, y: 60 }),
      caption('幻化神通', 475),
      button('btnPutOn', '幻化', { x: 237, y: 236 }),
      redDot('redPutOn', { x: 422, y: 230 }),
    ),
    foot(
      'boxStar',
      ...inOnePlace(
        box(
          { var: 'boxNext', width: 680, height: 340, mouseThrough: true },
          stars('starsLeft', 40, 16),
          skill('skillLeft', { x: 90, y: 58 }),
          image('ui/com/common/cm_btn_jiantou_you.png', { x: 246, y: 70, width: 36, height: 48 }),
          stars('starsRight', 300, 16),
          skill('skillRight', { x: 350, y: 58 }),
          slot({ var: 'cost', x: 536, y: 28 }),
          upTo('9999/100', label('', { var: 'txtCost', x: 516, y: 142, width: 150, align: 'center', fontSize: 22 })),
          upTo('【5星激活】', label('', { var: 'txtNext', x: 28, y: 152, fontSize: 22, color: '#438d68' })),
          upTo(
            '对敌方全体造成攻击180%的法术伤害，并有三成机会使其灼烧两回合',
            html({ var: 'txtNextDesc', x: 36, y: 180, width: 608, height: 54, fontSize: 22, fit: true }),
          ),
          button('btnStar', '升星', { x: 237, y: 242 }),
          redDot('redStar', { x: 422, y: 236 }),
        ),
        box(
          { var: 'boxFull', width: 680, height: 340, mouseThrough: true },
          stars('starsFull', 250, 60),
          skill('skillFull', { x: 300, y: 112 }),
          label('已满星', { y: 214, width: 680, align: 'center', font: brush, fontSize: 32, color: ink.title }),
        ),
      ),
    ),
  ),
  footTabs(['幻化', '升星']),
  homeButton,
);
