/*
 * Checks the painted pictures by their pixels and the atlas by its layout. A list of resource
 * paths is drawn at natural size and tested for visible content, while other tests go through
 * encoded files to compare bytes and sizes. Pictures with a grid are checked for a middle that can
 * be stretched. The last test packs an atlas and compares the places in its JSON with the pages it
 * names.
 */
import { loadImage } from '@napi-rs/canvas';
import { describe, expect, it, test } from 'vitest';
import { packAtlas } from './atlas';
import { drawn } from './drawing';
import { drawingOf, paint } from './paint';

/** One path or more for each kind of picture that the screens ask for. */
const paths = `
ui/com/common/cm_btn_lv1.png client/com/common/cm_btn_hong2.png ui/com/common/cm_frame_tanchuang2.png
ui/com/common/cm_frame_tips.png ui/com/common/cm_frame_tips5.png ui/com/common/cm_frame_titongtishi.png
ui/com/common/cm_frame_daoju7.png ui/com/common/cm_frame_huobi.png ui/com/common/cm_frame_rongqi1.png
ui/com/common/cm_frame_touxiang4.png ui/com/common/cm_frame_touxiangkuang4.png ui/com/common/cm_tab_yeqian1_1.png
ui/com/common/cm_tab_yeqian1_2.png ui/com/common/cm_progressbg_shuliang2.png ui/com/common/cm_progress_shuliang2.png
ui/com/common/cm_icon_hongdian.png ui/com/common/cm_icon_huobijia.png ui/com/common/cm_loading_quan1.png
ui/com/common/cm_mask9_tanchuangdi1.png ui/com/common/cm_line_tips.png ui/com/common/cm_select_wuping.png
ui/com/common/frame_qipao.png ui/com/common/xyzh_frame_qiehuandi.png ui/com/common/num_huang.png
ui/com/common/cm_type5.png ui/com/common/cm_zhiye2.png ui/com/common/image_herostar3.png ui/com/common/p_icon_1.png
ui/com/common/icon_lock.png ui/com/common/yxpy_frame_jineng1.png ui/com/panel/tabOn.png ui/com/tip/img_tip_title.png
ui/com/hero/hero_card_6.png ui/com/hero/hero_card_di6.png ui/com/hero/yxpy_image_bg2.jpg ui/com/hero/grid_bg_add.png
ui/com/hero/faxiang/jx_image_bg.jpg ui/com/combat/hpBarG.png ui/com/combat/ad_progress_nuqi.png
ui/com/combatEnd/bg0.jpg ui/com/combatEnd/c_frame_slduildi.png ui/com/combatEnd/score_red.png
ui/com/clanHunt/cm_progress_shuliang.png ui/com/clanHunt/m_frame_bai%20.png ui/com/gcld/icon_jianzhu2.png
ui/com/mainUI/youli/yl_btn_tiaozhan1.png ui/com/iceSword/1-2.jpg ui/com/limitGift/huajuan1.png
ui/com/limitGift/bg2.png ui/com/joystick/di.png ui/com/worldwar/image_taizi.png
ui/com/someday/btn_guanbi.png ui/com/someday/icon_wenhao.png ui/com/someday/frame_new.png ui/com/someday/xyz.png
ui/cn/common/img_xin.png ui/cn/common/color_a6.png ui/cn/common/cm_type4.png ui/cn/maze/font_nanduxuanze.png
ui/cn/clanHunt/font_shibai.png ui/cn/combat/y7.png ui/cn/combat/redw.png ui/cn/emoji/07.png ui/cn/mail/mail_ad3.png
ui/cn/dragonpk/lszl_btn_kuaisupipei.png ui/cn/huodong/starPlan/bg1.jpg ui/en/common/img_xin.png
res/image/com/item/101.png res/image/en/item/20125.png res/image/com/heroHead/2014.png res/image/com/heroHead/12.png
res/image/com/heroHead/8006.png res/image/com/card/1015.png res/image/com/drawCard/3014.png
res/image/com/skill/20141.png res/image/com/skill/icon_type2.png res/image/com/unionFlag/3.png
res/image/com/herohead_kuang/5.png res/image/com/fabao/12.png res/image/com/shenbing/7.png
res/image/com/yunying/icon/2020.png res/image/com/loading/jz_progressbg_jiazai.png res/image/com/map/shadow.png
res/image/cn/loading/loading2.jpg res/image/cn/taskMain/tmb_font21.png res/image/com/gcld/3_2.png
res/image/com/devil/1_2.jpg res/image/com/maze/4.jpg res/map/bg/1/city.jpg res/map/bg/1/building_forge.png
res/map/bg/1/titleDi.png res/map/bg/123/500504.jpg
`
  .trim()
  .split(/\s+/)
  .map(decodeURI);

/**
 * Reads the drawing at its natural size without encoding it. The data holds four bytes per pixel,
 * red, green, blue and alpha, row by row.
 */
function pixelsOf(path: string) {
  const canvas = drawn(drawingOf(path));
  const { width, height } = canvas;
  return { width, height, data: canvas.getContext('2d').getImageData(0, 0, width, height).data };
}

describe('paint', () => {
  // One test per path, so a failure names the picture.
  it.each(paths)('draws %s', (path) => {
    const { width, height, data } = pixelsOf(path);
    let visible = 0;
    // Starts at the first alpha byte and steps from pixel to pixel. Alpha of 40 or less out of 255
    // doesn't count, so a faint shadow alone can't pass for a picture.
    for (let index = 3; index < data.length; index += 4) if ((data[index] as number) > 40) visible++;
    // JPEG has no transparency, so such pictures must cover practically the whole area. For the
    // others 2% is enough to rule out an empty drawing: more than 32 pixels of a 40 x 40 icon.
    expect(visible / (width * height)).toBeGreaterThan(path.endsWith('.jpg') ? 0.999 : 0.02);
  });

  it('draws the same picture for the same path and another for another id', () => {
    for (const folder of ['heroHead', 'item', 'unionFlag', 'skill']) {
      // Ids 3, 3 and 4 give two equal files and a different one. Whole files are compared, so
      // drawing and encoding both have to be repeatable, with no chance or leftover state between
      // calls.
      const [first, again, other] = ['3', '3', '4'].map((id) => paint(`res/image/com/${folder}/${id}.png`));
      expect(first?.equals(again as Buffer)).toBe(true);
      expect(first?.equals(other as Buffer)).toBe(false);
    }
  });

  it('takes sizes, and stacks the looks of a button', async () => {
    const button = await loadImage(paint('ui/com/common/cm_btn_lv1.png', { width: 180, height: 60, states: 3 }));
    // The height is that of one look times the number of looks, 60 * 3 = 180.
    expect([button.width, button.height]).toEqual([180, 180]);
    const icon = await loadImage(paint('res/image/com/item/101.png', { width: 55 }));
    // Only the width was given; the height follows from the square natural shape.
    expect([icon.width, icon.height]).toEqual([55, 55]);
  });

  it.each([
    'ui/com/common/cm_btn_lv1.png',
    'ui/com/common/cm_frame_tanchuang2.png',
    'ui/com/common/cm_frame_tips.png',
    'ui/com/common/cm_frame_rongqi1.png',
    'ui/com/common/cm_tab_yeqian1_1.png',
    'ui/com/common/frame_qipao.png',
    'ui/com/common/xyzh_frame_qiehuandi.png',
    'ui/com/common/cm_progress_shuliang2.png',
  ])('keeps the stretchable middle of %s even', (path) => {
    // The grid lists top, right, bottom and left, and only the two side margins matter here. A
    // path added to this list must lead to a drawing that has a grid.
    const [, right, , left] = (drawingOf(path).grid as string).split(',').map(Number) as [
      number,
      number,
      number,
      number,
    ];
    const { width, height, data } = pixelsOf(path);
    // Gives a view of one pixel's four bytes. In a picture 10 wide, x = 2 and y = 1 start at byte
    // 48.
    const at = (x: number, y: number) => data.subarray((y * width + x) * 4, (y * width + x) * 4 + 4);
    let uneven = 0;
    for (let y = 0; y < height; y++) {
      // Every row is compared with its own first middle pixel, so shading from top to bottom is
      // allowed and only changes from left to right count. With a width of 100 and margins of 20,
      // column 20 is the reference for columns 21 to 79.
      const first = at(left, y);
      for (let x = left + 1; x < width - right; x++) {
        const here = at(x, y);
        // A pixel counts once if any channel, alpha included, is off by more than 24.
        if (first.some((channel, index) => Math.abs(channel - (here[index] as number)) > 24)) uneven++;
      }
    }
    expect(uneven).toBe(0);
  });
});

test('an atlas holds every picture once, without overlap, inside its pages', async () => {
  const frames = [1, 2, 3, 4, 5].map((level) => [`cm_frame_tips${level}.png`, { width: 1020, height: 1020 }] as const);
  const files = packAtlas('ui/com/common/', [
    ...frames,
    ['icon_suo.png', { width: 90 }],
    ['wide.png', { width: 3000 }],
  ]);
  const { meta, frames: places } = JSON.parse(files.atlas as string);
  expect(meta).toEqual({ image: 'common.png,2.common.png', prefix: 'ui/com/common/' });
  // Seven pictures go in and six places are expected: the one 3000 px wide gets none.
  expect(Object.keys(places)).toHaveLength(6);
  expect(places['icon_suo.png'].frame).toMatchObject({ w: 90, h: 90 });
  // Pages are loaded in the order of the image list, because `idx` in a frame is a position in
  // that list.
  const pages = await Promise.all(meta.image.split(',').map((name: string) => loadImage(files[name])));
  const placed = Object.values<{ frame: { x: number; y: number; w: number; h: number; idx: number } }>(places);
  placed.forEach(({ frame: one }, index) => {
    expect(one.x + one.w).toBeLessThanOrEqual(pages[one.idx].width);
    expect(one.y + one.h).toBeLessThanOrEqual(pages[one.idx].height);
    // Looking only at later frames tests each pair once, 15 pairs for six frames.
    for (const { frame: two } of placed.slice(index + 1)) {
      // Two frames are apart if they lie on different pages or one ends before the other begins on
      // either axis. Touching edges are fine: a frame from 0 to 1020 may have a neighbour starting
      // at 1020.
      const apart =
        one.idx !== two.idx ||
        one.x + one.w <= two.x ||
        two.x + two.w <= one.x ||
        one.y + one.h <= two.y ||
        two.y + two.h <= one.y;
      expect(apart).toBe(true);
    }
  });
});
