/*
 * Builds the frame around a single hero's pages: background, an empty full-size box, left and
 * right arrows, three currency counters, four tabs and a back button. The empty box comes early in
 * the child order, so the controls added after it stay on top of whatever is put inside.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import { box, brush, image, tappable, view } from '../../../frames';

const tabs = ['装备', '详情', '升星', '法相'];
/**
 * Paired with tabs by index, so both arrays must keep the same length. Steps of 150 with buttons
 * 148 wide leave a gap of 2, and the last ends at 451 + 148 = 599, inside the 602 of the tab box.
 */
const TAB_PLACES = [1, 151, 301, 451];

const currency = (name: string, x: number) => {
  return box({ var: name, runtime: 'module/comp/item/ItemNum', x, y: 18 });
};

/**
 * One picture serves both directions, since way -1 mirrors it for btnLeft. The places 48 and 672
 * add up to the box width of 720, so the pair stands evenly.
 */
const arrow = (name: string, x: number, way: 1 | -1) => {
  return tappable({ var: name, skin: 'ui/com/common/cm_btn_jiantou_you.png', x, width: 44, height: 66, scaleX: way });
};

export const scene = view(
  box({ var: 'objBg', runtime: 'module/hero/HeroBgObj', width: 720, height: 1680, centerX: 0 }),
  image('ui/com/common/cm_mask9_tanchuangdi1.png', { width: 720, height: 160, y: 160, scaleY: -1, alpha: 0.6 }),
  box({ var: 'box', left: 0, right: 0, top: 0, bottom: 0 }),
  box({ var: 'boxRole', width: 200, height: 290, y: 320 }),
  box(
    { var: 'boxArrow', width: 720, height: 60, y: 430, mouseThrough: true },
    arrow('btnLeft', 48, -1),
    arrow('btnRight', 672, 1),
  ),
  currency('numGold', 206),
  currency('numExp', 376),
  currency('numStone', 546),
  box(
    { var: 'tab', x: 110, bottom: 22, width: 602, height: 66 },
    ...tabs.map((text, index) =>
      element(
        'Button',
        { label: text, labelFont: brush, labelSize: 30, x: TAB_PLACES[index], width: 148, height: 66 },
        image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x: 122, y: -6, visible: false }),
      ),
    ),
    script('module/comp/base/Tab'),
  ),
  tappable({ var: 'btnBack', skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 }),
);
