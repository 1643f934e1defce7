import { script } from '../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../src/engine/scene/format';
import { bar, box, button, frame, image, ink, label, tappable, view } from '../../../frames';
import { attrLines, head, round } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';
import { costRow } from '../../../items';

const small = [
  ['btnLock', '锁定', 'yxpy_icon_xiao00'],
  ['btnRebirth', '重生', 'yxpy_icon_chongsheng'],
  ['btnRollback', '回退', 'yxpy_icon_huitui'],
  ['btnStory', '传闻', 'yxpy_icon_chuanwen'],
  ['btnSkin', '幻化', 'yxpy_icon_huanhua'],
] as const;

const skillSlot = (_: unknown, index: number) =>
  box({
    name: `skill${index + 1}`,
    runtime: 'module/comp/skill/Skill',
    width: 80,
    height: 80,
    x: 85 * index,
    y: 5,
    scaleX: 0.92,
    scaleY: 0.92,
  });

const withDot = (name: string, entry: SceneEntry): SceneEntry => {
  const dot = image('ui/com/common/cm_icon_hongdian.png', { var: name, x: 180, y: -6 });
  return { ...entry, child: [...(entry.child ?? []), dot] };
};

/** Lies on the button: it is grey as long as the hero has no faxiang. */
const faxiangSign = image('ui/com/hero/yxpy_icon_faxiang.png', { var: 'imgFaxiang', width: 60, height: 60 });

const growth = [
  frame('row', { x: 20, width: 680, height: 548, bottom: 100 }),
  box({ var: 'power', runtime: 'module/comp/ZDL_effect', x: 8, bottom: 596, width: 300, height: 40 }),
  box({ var: 'position', runtime: 'module/comp/feature/RolePosition', x: 50, bottom: 502 }),
  label('等级', { x: 50, bottom: 548, fontSize: 24, color: ink.title }),
  label('', { var: 'txtLv', x: 108, bottom: 545, fontSize: 28, stroke: 2, strokeColor: '#4a3524' }),
  upTo('/200', label('', { var: 'txtMaxLv', x: 160, bottom: 548, fontSize: 24, color: ink.title })),
  ...bar('imgExp', { x: 240, bottom: 552, width: 330, height: 18 }),
  tappable({
    var: 'btnAttr',
    skin: 'ui/com/common/cm_btn_lv2.png',
    label: '属性',
    labelSize: 22,
    x: 586,
    bottom: 540,
    width: 96,
    height: 40,
  }),
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 500, bottom: 600, width: 180, height: 36 }),
  attrLines('attrs', { x: 70, width: 590, bottom: 378, height: 120 }),
  box(
    { var: 'skills', x: 196, bottom: 284, width: 420, height: 90 },
    ...Array.from({ length: 5 }, skillSlot),
    script('module/hero/prefab/HeroSkill'),
  ),
];

const steps = [
  costRow('cost', { x: 121, y: -25, width: 270 }),
  ...inOnePlace(
    [
      withDot('redUp', button('btnUp', '升级', { x: 20, y: 23, width: 206, height: 74 })),
      button('btnOneKey', '升至200级', { x: 286, y: 23, width: 206, height: 74 }, { color: 'green' }),
    ],
    withDot('redTupo', button('btnTupo', '突破', { x: 152, y: 23, width: 206, height: 74 })),
    box(
      { var: 'boxMax', width: 512, height: 120 },
      ...inOnePlace(
        image('ui/cn/hero/yxpy_image_manji.png', { var: 'imgMax', centerX: 0, y: 20, width: 154, height: 66 }),
        [
          label('等级已达上限，提升星级后可继续升级', { var: 'txtStar', centerX: 0, y: -14, color: ink.text }),
          button('btnStar', '前往升星', { centerX: 0, y: 23, width: 206, height: 74 }, { color: 'green' }),
        ],
      ),
    ),
    box(
      { var: 'boxFaxiang', width: 512, height: 150 },
      head({ var: 'headOwn', x: 70, y: -34 }),
      image('ui/com/hero/icon_lianjie.png', { var: 'imgLink', centerX: 0, y: -2, width: 70, height: 70 }),
      ...inOnePlace(
        image('ui/com/hero/grid_bg_add.png', { var: 'imgAdd', x: 320, y: -26, width: 110, height: 110 }),
        head({ var: 'headLinked', x: 312, y: -34 }),
      ),
      label('链接核心英雄,共享等级星级', { var: 'txtLink', centerX: 0, y: 102, color: ink.text }),
    ),
    upTo(
      '其他5个英雄到达200级后可继续升级',
      label('', { var: 'txtNote', centerX: 0, y: 102, fontSize: 20, color: ink.faint }),
    ),
  ),
];

export const scene = view(
  box(
    { var: 'boxMain', width: 720, top: 0, bottom: 0, centerX: 0, mouseThrough: true },
    box(
      { x: 330, y: 522, width: 344, height: 84, mouseThrough: true },
      ...small.map(([name, text, picture], index) => round(name, text, picture, 9 + 67 * index, 0)),
    ),
    ...growth,
    round('btnFaxiang', '法相', 'yxpy_icon_faxiang', 470, 410, faxiangSign),
  ),
  box({ var: 'boxBottom', x: 105, bottom: 104, width: 512, height: 134, mouseThrough: true }, ...steps),
  box(
    { var: 'boxName', x: 555, y: 84, width: 110, height: 400, mouseThrough: true },
    image('ui/com/hero/yxpy_frame_jichuxinxi2.png', { var: 'imgName', width: 110, height: 400 }),
    box({ var: 'nameBar', runtime: 'module/comp/role/RoleNameBar' }),
  ),
);
