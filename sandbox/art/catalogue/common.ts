import { barFill, barTrough } from '../bar';
import { button, roundButton, tab } from '../button';
import { bubble, field, strip } from '../caption';
import {
  clear,
  cloud,
  cornerBand,
  emptyView,
  layered,
  lock,
  risingDark,
  signCover,
  skillGround,
  skillRim,
} from '../cover';
import type { Drawing } from '../drawing';
import { dialogFrame, rowFrame, tipFrame } from '../frame';
import { divider, hanging, headingMark, label } from '../label';
import { digits } from '../lettering';
import { arrow, bead, brushSign, emblem, inkRing, plainSign, sign, star, starPlate } from '../mark';
import { medal } from '../medal';
import { pageGround } from '../scenery/landscape';
import { cover, headBorder, headGround, itemSlot, qualityColour, roundSelection, selection } from '../slot';
import { gold, type MaterialName, quality } from '../style';
import type { Rule } from './rules';

const buttonMaterials: Record<string, MaterialName> = {
  cheng: 'amber',
  hong: 'cinnabar',
  huang: 'brass',
  lv: 'jade',
  lan: 'azure',
  zi: 'violet',
  hui: 'iron',
};

/** Grades from low to high, for emblems that come in five steps. */
const steps: readonly MaterialName[] = ['jade', 'azure', 'violet', 'amber', 'cinnabar'];
export const step = (tier: string | number): MaterialName =>
  steps[Math.min(Math.max(Number(tier) || 0, 0), 4)] as MaterialName;

const starColours = ['#8a8478', '#f0c24a', '#e08a4a', '#a97ad0', '#e0574a', '#7fd0e0'] as const;

const camps: Record<string, readonly [icon: string, material: MaterialName]> = {
  0: ['star-formation', 'iron'],
  1: ['mountains', 'jade'],
  4: ['incense', 'azure'],
  5: ['oni', 'violet'],
  6: ['sun', 'brass'],
};

const jobs: Record<string, string> = {
  0: 'star-formation',
  1: 'broadsword',
  2: 'bow-arrow',
  3: 'magic-swirl',
  4: 'healing',
  5: 'shield',
  6: 'feathered-wing',
};

function camp(number: string, size: number): Drawing {
  const [icon, material] = camps[number] ?? ['yin-yang', 'amber'];
  return emblem(icon, material, gold.light, size);
}

const job = (number: string, size: number) => emblem(jobs[number] ?? 'yin-yang', 'lacquer', gold.light, size);

const sized = (drawing: Drawing, width: number, height: number): Drawing => ({ ...drawing, width, height });

/** The pieces that all screens share. */
export const commonRules: readonly Rule[] = [
  [
    /^common\/cm_btn_(cheng|hong|huang|lv|lan|zi|hui)(\d?)/,
    (colour, size) => button(buttonMaterials[colour] as MaterialName, Number(size) > 1 ? 'small' : 'large'),
  ],
  [/^common\/cm_frame_tanchuang/, () => dialogFrame({ ground: 'paper' })],
  [
    /^common\/cm_frame_tips(\d?)/,
    (level) => tipFrame({ ground: 'lacquer', trim: level ? qualityColour(Number(level)) : gold.main }),
  ],
  [/^common\/cm_frame_titongtishi/, () => strip('#1d1714', 0.92, '#1d1714', 50)],
  [/^common\/f_frame_tishik/, () => strip()],
  [/^common\/frame_zhanlitisheng/, () => sized(strip('#5a241b', 0.88), 562, 46)],
  [/^common\/cm_frame_daoju(\d)/, (level) => itemSlot(Number(level))],
  [/^common\/cm_frame_huobi/, () => field('lacquer', 0.9)],
  [
    /^common\/cm_frame_rongqi(\d?)/,
    (number) => rowFrame({ ground: number === '4' ? 'slate' : number === '2' ? 'silk' : 'paper' }),
  ],
  [
    /^common\/cm_bg_yulan_(\d)/,
    (number) => rowFrame({ ground: number === '1' ? 'paper' : 'slate', trim: number === '1' ? quality[2] : undefined }),
  ],
  [/^common\/cm_frame_touxiangkuangyuan/, () => skillGround()],
  [/^common\/cm_frame_touxiangkuang(\d?)/, (tier) => headBorder(Number(tier || 3))],
  [/^common\/cm_frame_touxiang(\d?)/, (tier) => headGround(Number(tier || 3))],
  [/^common\/cm_frame_yeqiankuang/, () => sized(rowFrame({ ground: 'silk' }), 120, 72)],
  [/^common\/cm_frame_zoumadeng22/, () => cloud({ width: 202, height: 38 })],
  [/^common\/cm_frame_zoumadeng(2?)/, (special) => sized(strip(special ? '#5a241b' : '#241e1a', 0.85), 634, 70)],
  [/^common\/cm_tab_yeqian2_(\d)/, (state) => (state === '1' ? sized(button('lacquer', 'small'), 155, 64) : clear())],
  [/^common\/cm_tab_yeqian\d?_?(\d)/, (state) => tab(state === '1')],
  [/^common\/cm_tag_(hong|lv)/, (colour) => sized(label('', buttonMaterials[colour] as MaterialName), 128, 36)],
  [/^common\/cm_mask9_tanchuangdi1/, risingDark],
  [/^common\/cm_mask9_tanchuangdi2/, () => sized(strip('#1d1714', 0.6), 490, 44)],
  [/^common\/cm_loading_quan(\d)/, (number) => inkRing(number === '1')],
  [/^common\/cm_line_/, () => divider()],
  [/^common\/cm_progressbg_shuliang/, () => barTrough({ width: 96, height: 16 })],
  [/^common\/cm_progress_shuliang/, () => barFill('#d9a84a', { width: 96, height: 16 })],
  [/^common\/sjtj_progressbg/, () => barTrough()],
  [/^common\/sjtj_progress_(\w+)/, (what) => barFill(what === 'jiaxue' ? '#5f9a60' : '#c0503f')],
  [/^common\/cm_select_wuping2/, () => cover(0.7)],
  [/^common\/cm_select_wuping/, () => layered(layered(cover(0.3), selection()), brushSign('tick', '#f6dc8a'), 0.48)],
  [/^common\/cm_select_yuan/, roundSelection],
  [/^common\/cm_select/, selection],
  [/hongdian/, () => bead('#d2402f')],
  [
    /^common\/cm_icon_huobijia|^common\/.*btn_jia(?!n)/,
    () => layered(sized(roundButton('jade'), 34, 34), brushSign('plus', '#f6ecd0'), 0.6),
  ],
  [/^common\/cm_icon_suipian/i, () => plainSign('jigsaw-piece', gold.light, '#3a2d22', 34)],
  [/^common\/(?:cm|f)_icon_suobai/, () => plainSign('padlock', '#efe7d2', '#3a322c', 34)],
  [/^common\/cm_icon_suohei/, () => plainSign('padlock', '#5a5148', '#d8cdb6', 34)],
  [/^common\/icon_suo/, () => sign('padlock', '#cdbb90', 44)],
  [/^common\/icon_lock/, () => lock()],
  [/^common\/icon_touxiangsuo/, () => signCover('padlock', 118)],
  [/^common\/cm_ico_gou/, () => brushSign('tick', '#6fae78', 48)],
  [/^common\/cm_ico_cha/, () => brushSign('cross', '#c25648', 48)],
  [/^common\/c_icon_hongjian/, () => arrow(1, '#c25648', 28)],
  [/^common\/c_icon_lvjian/, () => arrow(3, '#6fae78', 28)],
  [/^common\/cm_type_s(\d)/, (number) => camp(number, 36)],
  [/^common\/cm_type(\d)/, (number) => camp(number, 62)],
  [/^(?:common|hero)\/cm_zhiye(\d)/, (number) => job(number, 62)],
  [/icon_job(\d)/, (number) => job(number, 30)],
  [/^common\/fabao_type(\d)/, (number) => job(number, 36)],
  [/^common\/frame_shuxing/, () => field('jade', 0.25)],
  [/^common\/frame_dengjidi/, () => sized(field('lacquer', 0.85), 54, 24)],
  [/^common\/frame_qiannengndi/, () => skillGround('padlock')],
  [/^common\/frame_qipao/, () => bubble('left')],
  [/^common\/xyzh_frame_qiehuandi/, () => bubble('right')],
  [/^common\/hqtj_frame_tuijian/, () => cornerBand('jade')],
  [/icon_faxiang_s(\d)/, (tier) => emblem('third-eye', step(tier), gold.light, 40)],
  [/(?:minghundi|mh_image_minghun)(\d)/, (tier) => sized(roundButton(step(tier)), 48, 48)],
  [/^common\/icon_shenwei_mini/, () => emblem('sun', 'cinnabar', gold.light, 34)],
  [/^common\/icon_shengling/, () => emblem('soul', 'azure', gold.light, 34)],
  [/^common\/image_herostar6/, () => starPlate(starColours[5])],
  [/^common\/image_herostar(\d)/, (tier) => sized(star(starColours[Math.min(Number(tier), 5)] as string), 26, 29)],
  [/^common\/image_xingxing(\d)/, (number) => (number === '0' ? star('#f0c24a', 18) : star('#8a8478', 20))],
  [/^common\/l_frame_sxdi(\d)/, (suit) => sized(hanging('', step(suit)), 30, 80)],
  [/^common\/l_frame_zhuzhandi/, () => hanging('', 'jade', { width: 31, height: 82 })],
  [/^common\/num_huang/, () => digits('-0123456789', 'gold')],
  [/^common\/num_lv/, () => digits('+0123456789', 'jade')],
  [/^common\/num_hong/, () => digits('-0123456789', 'red')],
  [/(?:^|\/)p_icon_(\d)/, (place) => medal(Number(place), true)],
  [/(?:^|\/)p_icon_ziji/, () => medal(4, false)],
  [/ph_image_paiming(\d)/, (place) => medal(Number(place), false)],
  [/^common\/smzy_frame_touxianglianjie/, () => signCover('linked-rings', 118)],
  [/^common\/t_frame_pzb(\d)/, (level) => bead(qualityColour(Number(level)), 30)],
  [/toumingdi/, () => clear()],
  [/^common\/yxpy_frame_jineng(\d)/, (number) => skillRim(number === '1')],
  [/^common\/zs_frame_biaoqian(\d)/, (number) => sized(field(step(number), 0.95), 64, 34)],
  [/^common\/zzzsjt_icon_zhuzhen/, () => hanging('助', 'amber', { width: 46, height: 54 })],
  [/^common\/.*(?:kongbai|nodata|empty|zanwu)/, emptyView],
  [/^common\/.*bg_?(?:page|paper)/, () => pageGround('page')],
  [/^common\/.*bg_?(?:dark|silk)/, () => pageGround('page', true)],
  [/^panel\/tab(On|Off)/, (state) => sized(button(state === 'On' ? 'amber' : 'lacquer', 'small'), 150, 60)],
  [/^tip\/img_tip_title/, () => headingMark()],
];
