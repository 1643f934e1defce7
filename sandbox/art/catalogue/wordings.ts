/** What is written on pictures whose name doesn't say it, by the path below the language folder. */
export const wordings: Record<string, string> = {
  'billboard/title': '三界榜',
  'clanFuli/Mmpflz_txt_fa': '发放',
  'clan/bg_liujingbaohan': '鎏金宝函',
  'clan/bg_suyinbaohan': '素银宝函',
  'assistan/dragonSoul/c_frame_yzbdi': '已装备',
  'assistan/lingshi/txt_huodelingshi': '获得灵侍',
  'common/c_frame_sbhongdi': '败',
  'common/c_frame_sllvdi': '胜',
  'common/icon_baidi': '败',
  'common/icon_shengdi': '胜',
  'common/hero_color_he': '合',
  'common/img_10lian': '十连',
  'common/img_10lian1': '十连',
  'common/img_fighting': '战斗中',
  'common/img_geted': '已领取',
  'common/img_signup': '报名',
  'common/zjm_toggle_baioqian1': '开战',
  'common/zjm_toggle_baioqian6': '决赛',
  'copy/1': '历练副本',
  'copy/2': '浮屠塔',
  'copy/3': '天地玄境',
  'copy/4': '九天星宫',
  'copy/5': '天机迷阵',
  'copy/6': '冰剑试炼',
  'copy/7': '悬赏令',
  'copy/8': '占炉',
  'copy/9': '骨冢闯关',
  'copy/10': '弹珠',
  'copy/11': '合六如意',
  'copy/12': '切灵果',
  'copy/13': '翻牌',
  'drawCard/frame_des_1': '天命所归',
  'drawCard/frame_des_2': '情义相随',
  'drawCard/frame_des_3': '三界同召',
  'drawCard/frame_des_3_0': '择一而召',
  'drawGift/bg_dianhualibao': '点化礼包',
  'drawGift/bg_duanzaolibao': '锻造礼包',
  'drawGift/bg_huanlinglibao': '唤灵礼包',
  'fuli/thousandRaffle/tmqc_bg': '天命千抽',
  'fuli/txt1': '免费',
  'fuli/txt2': '售罄',
  'huodong/shenmiao/icon_xiandingdajiang': '限定大奖',
  'fuben/img_jinriyisaodang': '今日已扫荡',
  'fuben/img_quanbutongguan': '全部通关',
  'hero/yxpy_image_manji': '已满级',
  'devil/font_yijisha': '已击杀',
  'iceSword/font_lingshanwendao': '灵山问道',
  'iceSword/font_yitouxi': '已偷袭',
  'iceSword/font_diff1': '行者',
  'iceSword/font_diff2': '入圣',
  'iceSword/font_diff3': '齐天',
  'maze/font_xiaoyao': '小妖',
  'maze/font_toumu': '头目',
  'maze/font_yaowang': '妖王',
  'maze/font_yingxiongzhuzhen': '英雄助阵',
  'maze/font_fuhuoquanshui': '复活泉水',
  'maze/font_tianjihulu': '天机葫芦',
  'maze/font_yunyoutudi': '云游土地',
  'maze/font_zengyixuanze': '增益选择',
  'maze/font_zengyi': '增益',
  'maze/font_kuaisutongguan': '快速通关',
  'maze/font_nanduxuanze': '难度选择',
  'maze/font_yishouqing': '已售罄',
  'server/dl_icon_0': '维护',
  'server/dl_icon_1': '流畅',
  'server/dl_icon_2': '火爆',
  'server/dl_icon_3': '维护',
  'server/dl_icon_4': '待开',
  'mainTask/img_quanbutongguan': '全部通关',
  'stove/t_image_pjzs': '品阶宗师',
  'stove/t_image_qhjzs': '强化宗师',
  'tower/img_dacheng': '已达成',
  'tower/img_yidengding': '已登顶',
  'towerCamp/img_yitongguan': '已通关',
  'vipService/img_wancheng': '已达成',
  'vipService/img_weiwancheng': '未达成',
};

export const qualityWords = ['凡', '凡', '凡', '良', '卓', '极', '绝', '荒', '圣'] as const;
export const campWords = ['全', '众', '众', '众', '仙', '妖', '圣'] as const;
export const skinLabels = ['限定', '新装', '珍稀', '典藏'] as const;

const numerals = ['', '一', '二', '三', '四', '五', '六', '七', '八', '九'] as const;

/** A number from 1 to 99 in Chinese. */
export function inNumerals(number: number): string {
  const tens = Math.floor(number / 10);
  const ten = tens > 1 ? `${numerals[tens]}十` : tens === 1 ? '十' : '';
  return ten + numerals[number % 10];
}

/** The first screens in English; other words keep their brush letters in every language. */
const english: Record<string, string> = {
  新: 'New',
  胜: 'Win',
  败: 'Loss',
  胜利: 'Victory',
  失败: 'Defeat',
  十连: 'x10',
  竞猜: 'Guess',
  报名: 'Join',
  战斗中: 'Fight',
  已领取: 'Claimed',
  免费: 'Free',
  售罄: 'Sold out',
  维护: 'Closed',
  流畅: 'Open',
  火爆: 'Busy',
  待开: 'Soon',
  限定: 'Limited',
  稀有: 'Rare',
  大奖: 'Jackpot',
  激活: 'Active',
  升星: 'Star up',
  概率: 'Odds',
  仙途问道: 'Way of Xian',
};

export function inLanguage(words: string, language: string): string {
  return language === 'en' ? (english[words] ?? words) : words;
}
