import { iceTile, shade, steppingStone } from '../../maps/paths';
import { barFill, barTrough, healthFrame } from '../bar';
import { blade, board, hoop, pillar } from '../board';
import { button, roundButton, tab } from '../button';
import { bubble, field, strip } from '../caption';
import {
  clear,
  cloud,
  cloudStage,
  cornerBand,
  layered,
  partingClouds,
  resultPanel,
  scroll,
  signCover,
  skillGround,
} from '../cover';
import type { Drawing } from '../drawing';
import { rowFrame, tipFrame } from '../frame';
import { creature, item } from '../item';
import { hanging, label } from '../label';
import { seal } from '../lettering';
import { arrow, bead, brushSign, emblem, plainSign, sign, star } from '../mark';
import { medal, pedestal } from '../medal';
import { vignette } from '../poster';
import { building, buildingKinds } from '../scenery/building';
import { constellation, halo, heavenMedal, starLine, starSky } from '../scenery/heavens';
import { landscape, pageGround } from '../scenery/landscape';
import type { MoodName } from '../scenery/moods';
import { cardBorder, cardGround, cover, emptySlot, headBorder, itemSlot, qualityColour } from '../slot';
import { gold, type MaterialName, materials, quality, warCamps } from '../style';
import { step } from './common';
import type { Rule } from './rules';

const sized = (drawing: Drawing, width: number, height: number): Drawing => ({ ...drawing, width, height });
const plaque = (material: MaterialName, width: number, height: number) =>
  sized(button(material, 'small'), width, height);
const light = () => rowFrame({ ground: 'paper' });
const dim = () => rowFrame({ ground: 'slate' });
const chest = (open: boolean, colour = '#c28a45', size = 84) =>
  sign(open ? 'open-treasure-chest' : 'locked-chest', colour, size);
/** A dim frame with a tick where the day stood. */
const ticked = (width: number, height: number, x: number, size: number, ground = dim()): Drawing => ({
  ...{ width, height },
  draw(pen) {
    ground.draw(pen, width, height);
    pen.translate(x, (height - size) / 2);
    brushSign('tick', '#6fae78').draw(pen, size, size);
  },
});
const placeTrims = [quality[7], quality[7], '#8b99a5', quality[5], materials.paper.line] as const;
const emblemIcons = [
  'lotus',
  'moon',
  'sun',
  'yin-yang',
  'dragon-spiral',
  'flame',
  'crystal-cluster',
  'star-formation',
  'mountains',
  'phoenix',
] as const;
/** The small buttons beside a hero. */
const heroSigns: Record<string, Parameters<typeof plainSign>[0]> = {
  chongsheng: 'cycle',
  huitui: 'backward-time',
  chuanwen: 'scroll-unfurled',
  huanhua: 'robe',
  faxiang: 'third-eye',
  fabaoge: 'pagoda',
  yushe: 'bookmarklet',
};
const numbered = (number: string) => emblemIcons[Number(number) % 9] as string;

/** By their ids: wood, fire and metal. */
const furnaces = '#c79a5a #7fb08f #c06a52 #86aec4 #a37fb5 #dcb950'.split(' ');
const gourds = '#6fae78 #5f9fb0 #a0b45a #d0604c #e08a4a #b8485c #d8a840 #7d6cc0 #6a6f8a'.split(' ');

/** Pieces of single features that their names alone would not draw right. */
export const featureRules: readonly Rule[] = [
  // Gifts, day by day
  [/^fuli\/eightDay\/q_frame_yilingqu/, () => ticked(290, 74, 34, 44)],
  // The client writes on it in pale colours.
  [/^fuli\/eightDay\/q_frame_bnlqkda3/, () => ticked(346, 210, 206, 72, tipFrame({ ground: 'lacquer' }))],
  [/^fuli\/eightDay\/q_frame_bnlqkda/, () => sized(tipFrame({ ground: 'lacquer' }), 346, 210)],
  // Fights
  [/^combatEnd\/bg(\d)/, (result) => landscape('result', result === '0' ? 'snow' : 'heaven')],
  [
    /^combatEnd\/c_frame_s([lb])\w*hongdi|^combatEnd\/c_frame_s([lb])\w*lvdi/,
    (lost) => sized(roundButton(lost === 'b' ? 'cinnabar' : 'jade'), 70, 70),
  ],
  [/^combatEnd\/(?:c_frame_sb|slsb_frame_guan1|img_bg2|dzfs_di|m_frame_dzjfl)/, () => resultPanel(false)],
  [/^combatEnd\/(?:c_frame_sl|slsb_frame_guan0|img_bg|dzfs_tianshudi|m_frame_dzjfh)/, () => resultPanel(true)],
  [
    /^combatEnd\/(?:c_line|slsb_line)_?\w*?(2?)$/,
    (lost) => sized(strip(lost ? '#37444f' : '#6b3f27', 0.5, lost ? '#94a5ab' : gold.main), 420, 30),
  ],
  [/^combatEnd\/icon_dianshu/, () => star('#f0c24a', 48)],
  [/^combatEnd\/lszl_icon_zhanba(i?)/, (lost) => sign('broken-heart', lost ? '#c25648' : '#8a8478', 52)],
  [/^combatEnd\/xxmzzs_icon_(hong|hui)/, (colour) => sign('hearts', colour === 'hong' ? '#d2564c' : '#8a8478', 44)],
  [/score_(green|red)/, (colour) => arrow(colour === 'green' ? 3 : 1, colour === 'green' ? '#6fae78' : '#c25648', 30)],
  [/^combat\/hpBar([GR])/, (side) => barFill(side === 'G' ? '#5f9a60' : '#c0503f', { width: 88, height: 8 })],
  [/^combat\/ad_progress_nuqi/, () => barFill('#e0a84c', { width: 82, height: 3 })],
  [/^combat\/ad_progress/, () => barFill('#9fc4d6', { width: 88, height: 8 })],
  [/^combat\/zd_frame_xuetiao(1?)/, (plain) => healthFrame(!plain)],
  [/^combat\/zd_frame_duiwu(\d*)/, (state) => resultPanel(state !== '02', { width: 110, height: 44 })],
  [/^combat\/zd_frame_yishoutouxiang/, () => headBorder(5)],
  [/^combat\/zd_btn_yuan(\d)/, (number) => roundButton(number === '1' ? 'amber' : 'lacquer')],
  [/^combat\/ws_/, () => emblem('crossed-swords', 'cinnabar', gold.light, 46)],
  [
    /^combatDataStatice\/sjtj_frame_(sheng|bai)/,
    (result) => resultPanel(result === 'sheng', { width: 600, height: 70 }),
  ],
  [/(?:^|\/)star([01])$/, (lit) => star(lit === '1' ? '#f0c24a' : '#8a8478', 34)],
  [/(?:^|\/)\w*icon_dianshu(\d?)/, (number) => star(number === '3' ? '#8a8478' : '#e08a4a', 34)],

  // Winner and loser
  [/^warReport\/zb_frame_(sheng|bai)$/, (result) => resultPanel(result === 'sheng', { width: 286, height: 123 })],
  [
    /(?:^|\/)(?:m_frame|icon|zb_frame|frame)_(sheng|bai|shengdi|baidi)\s*$/,
    (result) => sized(roundButton(result.startsWith('sheng') ? 'cinnabar' : 'azure'), 64, 64),
  ],
  [/(?:^|\/)zb_frame_(sheng|bai)mingzi/, (result) => resultPanel(result === 'sheng', { width: 240, height: 44 })],
  [/(?:^|\/)s_frame_dadi(\d?)/, (lost) => rowFrame({ ground: 'paper', trim: lost ? quality[3] : quality[5] })],
  [/^clanHunt\/p_s([lb])di|^clanHunt\/p_frame_s([lb])/, (result) => resultPanel(result !== 'b')],
  [/^clanHunt\/ccdf_frame_jieguo(2?)/, (lost) => resultPanel(!lost, { width: 420, height: 56 })],
  [/^clanHunt\/cm_progressbg/, () => barTrough({ width: 18, height: 120 })],
  [/^clanHunt\/cm_progress/, () => barFill('#d9a84a', { width: 18, height: 120 })],

  [/^jingji\/view(\d)/, (number) => vignette(`arena ${number}`, { width: 396, height: 148 })],

  // Towers
  [
    /frame_camp_([BL])_(\d)$/,
    (size, tower) =>
      layered(
        sized(tipFrame({ ground: 'lacquer', trim: qualityColour(Number(tower) + 3) }), size === 'L' ? 223 : 150, 156),
        building('tower', Number(tower)),
        0.9,
      ),
  ],
  [/frame_cengshud(2?)i/, (next) => pedestal(next ? 2 : 1)],

  // Heroes
  [/hero_card_di(\d)/, (tier) => cardGround(Number(tier))],
  [/hero_card_(\d)/, (tier) => cardBorder(Number(tier))],
  [/zs_frame_di(\d)/, (level) => cardGround(Number(level))],
  [/zs_frame_(\d)/, (level) => cardBorder(Number(level))],
  [/yxlb_mask_weihuode/, () => sized(cover(0.6, 12), 200, 366)],
  [/yxlb_mask_shengji/, () => sized(cover(0.35, 12), 200, 366)],
  [/yxlb_title_pinzhi(\d)/, (level) => sized(strip(qualityColour(Number(level)), 0.85), 420, 56)],
  [
    /yxpy_icon_xiao0(0?)/,
    (open) =>
      layered(
        sized(roundButton('lacquer'), 64, 64),
        plainSign(open ? 'padlock-open' : 'padlock', gold.light, '#3a2d22'),
        0.62,
      ),
  ],
  [
    /yxpy_icon_(chongsheng|huitui|chuanwen|huanhua|faxiang|fabaoge|yushe)/,
    (kind) =>
      layered(
        sized(roundButton('lacquer'), 64, 64),
        plainSign(heroSigns[kind] ?? 'lotus', gold.light, '#3a2d22'),
        0.62,
      ),
  ],
  [/yxpy_frame_jichuxinxi/, () => sized(tipFrame({ ground: 'lacquer', opacity: 0.7 }), 110, 400)],
  [/jx_frame_jinengwu/, () => skillGround('sparkles')],
  [/grid_bg_add|frame_jia$|frame_add|_add$/, () => layered(emptySlot(), brushSign('plus', gold.main), 0.4)],
  [/frame_kong|frame_lock/, () => layered(emptySlot(), plainSign('padlock', gold.main, '#2a221c'), 0.42)],
  [/openServerGift\/grid_bg(\d)/, (level) => itemSlot(Number(level))],
  [/grid_bg/, emptySlot],
  [/^heroTip\/img_di/, cloudStage],
  [/^hero\/image_taiji/, () => emblem('yin-yang', 'iron', gold.light, 150)],
  [/^hero\/(?:faxiang|skin)\/bg(\d)$/, (state) => (state === '1' ? light() : dim())],
  [/gzcg_frame_jineng(\d)/, (level) => sized(layered(cardGround(Number(level)), cover(0.35, 12)), 151, 436)],
  [
    /^assistan\/shenbing\/cm_frame_rongqi(\d)/,
    (level) => sized(rowFrame({ ground: 'paper', trim: qualityColour(Number(level)) }), 260, 160),
  ],
  [/frame_gongmingdi(\d)/, (level) => sized(strip('#2a211b', 0.88, qualityColour(Number(level))), 220, 44)],
  [
    /(?:\/y_frame|s_frame_list|h_frame|frame_fabaodi|frame_dikuang|frame_shenbingdi|frame_leibiaodi|frame_dengjixinxidi|cm_frame_rongqi)_?(\d)$/,
    (level) => sized(tipFrame({ ground: 'lacquer', trim: qualityColour(Number(level)) }), 260, 200),
  ],
  [/(?:l_frame|h_title|h_phase|h_label)_?(\d)$/, (level) => sized(strip(qualityColour(Number(level)), 0.85), 220, 44)],
  // Its text has the same colour
  [/gourd\/h_lv(\d)$/, (level) => sized(strip('#f6ecd2', 0.95, qualityColour(Number(level))), 220, 44)],
  [/l_frame_sxdiB(\d)/, (suit) => hanging('', step(suit), { width: 44, height: 120 })],

  // Lists and plates: the colours of their texts decide between light and dark
  [/qy_frame_(\d)/, (place) => rowFrame({ ground: 'paper', trim: placeTrims[Math.min(Number(place), 4)] })],
  [/(?:frame_tuan|frame_paiming|jjcReward\/no)(\d)/, (place) => medal(Number(place), true, 96)],
  [/jjcReward\/noo/, () => medal(4, false, 96)],
  [
    /rydt_frame_liebiao(2?)/,
    (plain) => ({
      ...rowFrame({ ground: plain ? 'paper' : 'silk', trim: quality[plain ? 0 : 7] }),
      width: 260,
      grid: plain ? '0,15,0,80' : '0,15,0,160',
    }),
  ],
  [/rydt_tab3_(wei)?xuanzhong/, (off) => tab(Boolean(off))],
  [
    /mainTask\/itemBg([01])(_s)?/,
    (active, chosen) => {
      const plate = rowFrame({ ground: chosen ? 'paper' : 'slate', trim: chosen ? quality[7] : undefined });
      return sized(active === '1' ? button(chosen ? 'silk' : 'brass', 'small') : plate, chosen ? 204 : 180, 76);
    },
  ],
  [
    /fund\/item_bg(\d)/,
    (state) => rowFrame({ ground: state === '0' ? 'slate' : 'paper', trim: state === '2' ? quality[7] : quality[2] }),
  ],
  [/l_frame_duanwei/, () => sized(strip(), 420, 60)],
  [/kingWar\/bg_duicuo/, () => bead('#8a8478', 36)],
  [/kingWar\/icon_jieduan(2?)/, (open) => bead(open ? '#8a8478' : '#e0a84c', 34)],
  [/btn_fenye(\d)/, (number) => tab(number === '1', 'amber')],
  [/s_tab_yeqiandi(\d)/, (camp) => tab(true, step(Number(camp) - 2))],
  [/s_tab_yeqian2/, () => tab(false)],
  [/dailyTask\/frame_(zhou)?/, (weekly) => rowFrame({ ground: 'paper', trim: quality[weekly ? 5 : 3] })],
  [/zh_select_sanjie(2?)/, (chosen) => plaque(chosen ? 'brass' : 'lacquer', 170, 58)],
  [/zh_frame_huobi/, () => field('lacquer', 0.9)],
  [
    /j_frame_(cheng|zi|lan)/,
    (colour) => plaque(({ cheng: 'brass', zi: 'violet', lan: 'azure' } as const)[colour as 'cheng'], 190, 44),
  ],
  [/m_frame_zm(?:di)?/, () => plaque('cinnabar', 110, 38)],
  [/m_frame_zl(?:di)?/, () => plaque('azure', 110, 38)],
  [/m_frame_gkdi(2?)/, (plain) => rowFrame({ ground: plain ? 'silk' : 'paper', trim: plain ? undefined : quality[5] })],
  [/m_frame_tiaozhandi/, () => roundButton('cinnabar')],
  [
    /jtxg_frame_mingzi(\d)/,
    (state) =>
      hanging('', (['lacquer', 'paper', 'iron'] as const)[Number(state)] ?? 'lacquer', { width: 44, height: 130 }),
  ],
  [/^places\/titleDi/, () => hanging('', 'lacquer', { width: 38, height: 156 })],
  [/l_frame_mingchengdi/, () => hanging('', 'paper', { width: 34, height: 110 })],
  [/sl_frame_shuxing(wei)?jihuo(2?)/, (off, perfect) => plaque(off ? 'iron' : perfect ? 'amber' : 'lacquer', 320, 44)],
  [/frame_kejihuo/, () => cornerBand('jade')],
  [/frame_weijihuo/, () => sized(cover(0.45, 12), 156, 196)],
  [/zzrkyh_frame_wenzidi(2?)/, (locked) => strip(locked ? '#3a444c' : '#3a2a1f', 0.85)],
  [/lt_frame_wz/, () => plaque('jade', 62, 30)],
  [/btn_di(\d)/, (state) => plaque(state === '2' ? 'iron' : state === '0' ? 'jade' : 'amber', 170, 54)],
  [
    /(?:frame_jihuodi|frame_tujianpailie|frame_leibiao1|frame_hengtiao2?|f_frame_jinjiedioff|jjb_frame_liebiao\w*)$/,
    light,
  ],
  [/(?:frame_tujianpailie2|frame_leibiao2|f_frame_jinjiedioff2)$/, dim],
  [
    /^chat\/\w+_frame_(?!hbdi)\w+/,
    (..._: string[]) => sized(rowFrame({ ground: 'paper', trim: quality[5] }), 409, 140),
  ],
  [/^chat\/h_frame_hbdi/, () => sized(rowFrame({ ground: 'paper', trim: '#c0392b' }), 411, 114)],

  // Signs
  [/(?:kingWar|dragonSoul)\/\w*jiantou(2?)/, (up) => arrow(up ? 3 : 1, up ? '#6fae78' : '#c25648', 28)],
  [/(?:iceSword|maze)\/\w*jiantou/, () => arrow(1, gold.main, 72)],
  [/m_frame_(hong|huang)di/, (colour) => bead(colour === 'huang' ? '#e0a84c' : '#a8443a', 30)],
  [/icon_lianjie$/, () => sign('linked-rings', gold.main, 64)],
  [/icon_jiandao/, () => sign('scissors', '#d6c18a', 64)],
  [/icon_shitou/, () => sign('fist', '#d9a97c', 64)],
  [/icon_bu\d?$/, () => sign('palm', '#d9a97c', 64)],
  [
    /(?:zan|dianzan)(on|off|\d)$/,
    (state) => sign('thumb-up', state === 'off' || state === '1' ? '#8f8b82' : gold.main, 54),
  ],
  [/icon_deng(kai)?$/, (lit) => sign('lantern', lit ? '#f0a050' : '#8a8478', 84)],
  [/(?:icon_mark|cm_icon_baoshi)(\d)/, (state) => bead(state === '1' ? '#5f9a80' : '#a09a8c', 24)],
  [
    /l_icon_suo(\d)/,
    (state) => sign(state === '1' ? 'padlock' : 'padlock-open', state === '1' ? '#cdbb90' : '#9fae9a', 40),
  ],
  [/image_(yi|wei)sheng?x?g?n?x?iao|image_(yi)shengxiao/, (state) => bead(state === 'wei' ? '#a09a8c' : '#e0a84c', 34)],
  [/(?:icon_meirizengli|icon_libao)(2?)$/, (taken) => sign('present', taken ? '#98918a' : '#c8584a', 88)],
  [/icon_suyin/, () => chest(false, '#a9b3b8', 130)],
  [/icon_liujin/, () => chest(false, '#d9a84a', 130)],
  [/(?:icon_|\/)box(2|\d_1)$/, () => chest(true)],
  [/(?:icon_|\/)box(\d?)(?:_0)?$/, () => chest(false)],
  [/m_icon_bx(\d)/, (number) => chest(Number(number) > 4)],
  [/icon_beike(\d)/, (state) => sign(state === '1' ? 'oyster-pearl' : 'scallop', '#d9a9b0', 120)],
  [/huodong\/xuanJi\/(\d+)/, (number) => chest(Number(number) % 2 === 0, '#9a7ac0', 120)],
  [
    /hyhl_day\d(?:_(close|open))?/,
    (state) => sign(state === 'close' ? 'locked-chest' : 'present', state === 'close' ? '#a9875a' : '#c8584a', 110),
  ],
  [/plqj_img_(bai|hei)zi/, (colour) => bead(colour === 'bai' ? '#e9e4d6' : '#2d2926', 64)],
  [
    /jfzh_image_tao(\d)/,
    (ripe) => sign('peach', ['#9fb37a', '#d9c07a', '#eea07a', '#e8705c'][Number(ripe)] ?? '#eea07a', 120),
  ],
  [/^gcld\/icon_camp(\d)/, (camp) => emblem(numbered(camp), warCamps[Number(camp)]![0], gold.light, 72)],
  [/icon_camp(\d)/, (camp) => emblem(numbered(camp), step(Number(camp) - 1), gold.light, 72)],
  [/^gcld\/icon_qizi(\d)/, (camp) => sign('flying-flag', materials[warCamps[Number(camp)]![0]].light, 56)],
  [/^gcld\/icon_jianzhu(\d)/, (camp) => building('hall', warCamps[Number(camp)]![1])],
  [/^gcld\/frame_ziji/, () => sized(bubble('middle', 'lacquer'), 84, 104)],
  [/icon_qizi(\d*)/, (camp) => sign('flying-flag', qualityColour(Number(camp) + 1), 56)],
  [
    /(?:icon_jianzhu|zlzz_b\w+)(\d+)/,
    (number) => building(buildingKinds[Number(number) % 4] as 'hall', Number(number)),
  ],
  [/yl_frame_weizhi/, () => sized(bubble('middle', 'lacquer'), 99, 92)],
  [
    /yl_icon_ditudian_(open|closed)(\d)/,
    (state, size) =>
      layered(sized(building(size === '1' ? 'pavilion' : 'tower', state === 'open' ? 2 : 4), 90, 86), clear()),
  ],
  [
    /yl_btn_tiaozhan(\d)/,
    (number) =>
      layered(
        sized(roundButton(number === '4' ? 'iron' : number === '3' ? 'violet' : 'cinnabar'), 150, 150),
        plainSign('crossed-swords', gold.light, '#4a2018'),
        0.56,
      ),
  ],
  [
    /zjm_btn_kaiguan(\d)/,
    (state) => layered(sized(roundButton('lacquer'), 50, 50), arrow(state === '1' ? 0 : 2), 0.56),
  ],
  [
    /bb_btn_(\w+)/,
    (what) =>
      emblem(
        ({ lyhc: 'cauldron', qwjh: 'wyvern', yjhc: 'gems' } as Record<string, string>)[what] ?? 'open-treasure-chest',
        'amber',
        gold.light,
        84,
      ),
  ],
  [/mine_icon(\d)(_0)?/, (id, closed) => sign('cauldron', closed ? '#8f8b82' : furnaces[Number(id) - 1], 150)],
  [/mine\/icon_jian$/, () => seal('荐', '#a8443a', true, 50)],
  [/maze\/frame_zhekou/, () => plaque('cinnabar', 58, 30)],
  [
    /x_icon_(\d)/,
    (amount) =>
      sign(Number(amount) > 4 ? 'open-treasure-chest' : Number(amount) > 2 ? 'gems' : 'jade-ring', '#62b391', 120),
  ],
  [/gourd_icon(\d+)/, (number) => sign('gourd', gourds[(Number(number) - 1) % gourds.length], 340)],
  [/(?:^huodong\/caiQuan\/)(\w+)/, () => emblem('fist', 'amber', gold.light, 130)],
  [
    /^(?:tianMing\/icon|assistan\/tianMing\/icon)\D*(\d+)/,
    (number) => emblem(numbered(number), step(number), gold.light),
  ],
  [/jtxg_guankadi(\d+)/, (number) => heavenMedal(Number(number))],
  [/jtxg_image_(\d)xingzuo(\d)/, (state, number) => constellation(Number(number), state === '2')],
  // Contests meet in the mountains when the light goes: what is written there stays bright.
  [
    /^(\w+)\/bg_saichang_(dusk|night|crimson)/,
    (seed, mood) => layered(landscape(seed, mood as MoodName), cover(0.62, 0), 1.02),
  ],
  [
    /^(\w+)\/bg_guanjun_(dusk|night|crimson)/,
    (seed, mood) => vignette(seed, { width: 652, height: 530 }, mood as MoodName),
  ],
  [/^(?:jiutian|assistan\/tianMing)\/bg/, () => starSky()],
  [/^jiutian\/img_guangyun/, () => halo()],
  [
    /(?:^leaderUp\/jieduan|^fabao\/icon_fabao|^iceSword\/l_frame_diff)(\d)/,
    (number) => emblem(numbered(number), step(number), gold.light, 110),
  ],
  [/^tianGongDraw\/bg_jueshi\w+2$/, () => sized(roundButton('lacquer'), 400, 400)],
  [
    /^tianGongDraw\/bg_fangong\w+2$/,
    () => {
      const size = { width: 400, height: 400 };
      // Such a file has no clear corners.
      const framed = layered(landscape('forge', 'dawn', size), vignette('forge', size, 'dawn'));
      return layered(framed, emblem('anvil-impact', 'lacquer', gold.light, 400), 0.8);
    },
  ],
  [/t_lqzs_bg(2?)/, (second) => emblem(second ? 'crown' : 'anvil-impact', 'amber', gold.light, 180)],

  // Mini games and maps
  [/^joystick\/di/, () => sized(cover(0.35, 116), 231, 231)],
  [/^joystick\/yuan/, () => sized(roundButton('brass'), 74, 74)],
  [/marble\/bg_board/, () => board({ ground: 'lacquer', rings: true, width: 604, height: 828 })],
  [/fanpai\/bg_board/, () => board({ ground: 'azure', rings: true, width: 708, height: 768 })],
  [/game2048\/bg_board/, () => board({ ground: 'jade', tracks: 4, width: 656, height: 702 })],
  [/fanpai\/img_muyu/, () => emblem('prayer-beads', 'amber', gold.light, 62)],
  [/fanpai\/img_xiaoyao/, () => emblem('imp', 'cinnabar', gold.light, 62)],
  [/marble\/image_jiantou/, () => arrow(0, '#f0c46a', 130)],
  [/fruitninja\/frame_chosen/, () => tipFrame({ ground: 'paper', trim: '#d9902f' })],
  [/fruitninja\/img_qipao/, () => bubble('middle')],
  [/^farming\/img_tudi/, () => sized(pedestal(3), 150, 66)],
  [/^farming\/img_cao/, () => plainSign('sprout', '#6f9a4d', '#2c4634', 80)],
  [/flappybird\/(\d)/, (kind) => sign(kind === '1' ? 'coin' : 'ingot', '#e0ae48', 110)],
  [/flappybird\/img_zhuzi/, () => pillar({ width: 145, height: 906 })],
  [/fruitninja\/bg/, () => landscape('orchard', 'night')],
  [/fruitninja\/tuo/, () => blade()],
  [/marble\/frame_yuandian/, () => bead('#f0e3bd', 16)],
  [/marble\/image_yuanquan/, () => hoop('#f0e3bd', 92)],
  [/shenmo\/bg_battle/, () => landscape('duel', 'night')],
  [/^fish\/bg/, () => landscape('fish', 'jade')],
  [/^fish\/shitai/, () => sized(pedestal(3), 360, 140)],
  [/marble\/frame_fashe/, () => cover(0.7, 14)],
  // Dark enough for the numbers above them.
  [/image_dizuo1/, () => sized(pedestal(3, '#20382d'), 262, 102)],
  [/image_dizuo2/, () => sized(pedestal(1, '#3d2421'), 262, 102)],
  [/(?:jjc_)?frame_dizuo0?(\d)/, (place) => pedestal(Number(place))],
  [/image_taizi/, () => sized(button('amber'), 930, 34)],
  [/gcld\/frame_xian/, () => barFill('#c8a662', { width: 44, height: 11 })],
  [/^xmwar\/\w*(?:frame_hui|jinduhui)/, () => barFill('#8a8478')],
  [/^xmwar\/\w*jindu(\d)/, (side) => barFill(qualityColour(Number(side) + 1))],
  [
    /^xmwar\/Xxmzzb_icon_biaoshi(\d)/,
    (state) => emblem('crossed-swords', state === '0' ? 'cinnabar' : 'iron', gold.light, 90),
  ],
  [/jtxg_line_xingzuo(\d)/, (closed) => starLine(closed === '0')],
  [/tdaz_bar\d_jindutiaodi/, () => sized(barTrough(), 240, 24)],
  [/tdaz_bar(\d)/, (side) => barFill(side === '1' ? '#5f9a60' : '#c0503f', { width: 240, height: 24 })],
  [/frame_cengshud/, () => plaque('lacquer', 150, 50)],
  [/^maze\/maze_base\d+_(\d)/, (variant) => steppingStone(Number(variant))],
  [/^maze\/bg_heimu/, () => shade()],
  [
    /^maze\/maze_(\w+)/,
    (name) =>
      emblem(
        (
          {
            yingxiongzhuzhen: 'three-friends',
            fuhuozhiquan: 'water-splash',
            tianjihulu: 'gourd',
            xuanwo: 'vortex',
          } as Record<string, string>
        )[name] ?? 'yin-yang',
        'jade',
        gold.light,
        76,
      ),
  ],
  [/^maze\/icon_shibai/, () => signCover('cross-mark', 90)],

  // Large pictures
  [/^iceSword\/(\d)-(\d)/, (difficulty, row) => iceTile(Number(difficulty), Number(row) - 1)],
  [/(?:huajuan|juanzhou)/, () => scroll()],
  [/^leaderUp\/bg/, () => landscape('growth', 'night')],
  [/^leaderUp\/img_cloud/, () => partingClouds({ width: 720, height: 300 }, '#9a7a50')],
  [
    /^zhanling\/style_\d+_(un)?light/,
    (isFar) => (isFar ? sized(roundButton('iron'), 84, 84) : sized(roundButton('amber'), 92, 92)),
  ],
  [/^zhanling\/style_\d+_line/, () => sized(cover(0.5), 14, 76)],
  [/^zhanling\/style_\d+_rate/, () => barFill('#e8b04a', { width: 10, height: 80 })],
  [/^zhanling\/style_\d+_buy/, () => sized(tipFrame({ ground: 'paper' }), 690, 760)],
  [/image_yun/, () => cloud({ width: 179, height: 663 })],
  [/^limitGift\/bg(\d+)/, (number) => vignette(`gift ${number}`, { width: 640, height: 800 })],
  [
    /^shouchong\/s_framg_(di|s)ceng(\d)/,
    (part, tier) =>
      part === 'di'
        ? vignette(`first ${tier}`, { width: 680, height: 860 })
        : sized(rowFrame({ ground: 'paper' }), 600, 260),
  ],
  [/stoveResult\/yyl_frame_(chenggong|shibai)/, (result) => vignette(result, { width: 640, height: 420 })],
  [
    /stoveResult\/yyl_biaoti_(chenggong|shibai)/,
    (result) => sized(strip(result === 'shibai' ? '#37444f' : '#6b3f27', 0.9), 520, 90),
  ],
  [/stove\/yyl_lu$/, () => sign('cauldron', '#c48a45', 300)],
  [/stove\/over\/s_btn/, () => sized(button('amber'), 300, 96)],
  [/qmtc_anniu/, () => sized(button('amber'), 260, 92)],
  [
    /tianGongDraw\/bg_\w+2$/,
    () => layered(sized(tipFrame({ ground: 'lacquer' }), 460, 460), sign('anvil-impact', '#c48a45', 300), 0.7),
  ],
  [/btn_duanzao/, () => sized(button('amber'), 240, 86)],
  [/(?:^panel\/|^page\/).*bg/, () => pageGround('page')],
  [/pet\/\w*chong(\d+)/, (id) => creature(id)],
  [/drawCard\/item(\d+)/, (id) => item(id)],
  [/tag_(\w+)/, () => label('', 'jade')],
];
