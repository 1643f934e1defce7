import type { Message, RecordType } from '../../protocol/catalogue';
import { at, clanNames, playerName, serverNames } from './world/names';

type Words = readonly string[] | ((index: number) => string);

const list = (text: string) => text.split(' ');

/** The ids of the world: r002, c01, hero000001. */
const uuid = (prefix: string, number: number, digits: number) => prefix + String(number).padStart(digits, '0');

const places = list('云栈洞 黄风岭 流沙河 五庄观 白虎岭 平顶山 火云洞 车迟国 通天河 女儿国 火焰山 盘丝洞 狮驼岭 灵山');
const monsters = list('混世魔王 黄风怪 白骨夫人 金角大王 银角大王 红孩儿 九头虫 牛魔王 蝎子精 金翅大鹏');
const packs = list('修行礼包 灵石礼包 突破礼包 唤灵礼包 星石礼包 锻造礼包 神兵礼包 至尊礼包');
const boards = list('战力榜 等级榜 门派榜 通天塔榜 竞技榜 灵宠榜 法宝榜 神兵榜');
const events = list('群星聚首 仙缘大会 佳节盛典 祈福台 乾坤一掷 天降鸿运 万象更新 问道长生');
const treasures = list('炼魂幡 捆仙绳 玲珑塔 定海珠 照妖镜 九龙神火罩 芭蕉扇 紫金铃');
const spirits = list('玄龟 青鸾 烛龙 白虎 朱雀 麒麟');
const roots = list('建木 扶桑 若木 蟠桃 人参果 菩提');
const weapons = list('昆仑镜 轩辕剑 东皇钟 盘古斧 伏羲琴 神农鼎');
const skins = list('踏浪斗海 月下独行 金甲战神 青莲剑歌 红妆十里');
const titles = list('初入仙途 一鸣惊人 百战不殆 名动三界 仙门首座 天外飞仙');
const ranks = list('黄阶 玄阶 地阶 天阶 仙阶 圣阶');

const tasks = [
  '通关任意副本三次',
  '在三界碑唤灵一次',
  '将任意英雄提升五级',
  '向好友赠送五次情义',
  '参与竞技场两次',
  '强化任意装备五次',
  '完成三个悬赏任务',
  '在坊市购买一件物品',
];
const skillTexts = [
  '对敌方全体造成攻击180%的法术伤害，并有三成机会使其灼烧两回合',
  '召下天雷，重创怒气最高的敌人',
  '定住面前的敌人，使其无法行动一回合',
  '掀起狂风，击退敌方前排并削弱其物防',
  '为气血最少的队友恢复气血，并驱散一个减益',
];
const offers = ['超值特惠，每日限购一次', '内含稀有材料，机不可失', '助您更上一层楼', '限时供应，售完即止'];
const eventTexts = [
  '活动期间参与即可积攒福缘，兑换珍稀之物',
  '每日零点刷新，记得来看看',
  '累计参与次数越多，奖励越丰厚',
];
const logs = ['听雨在祈福台获得哪吒魂魄×10', '月下独酌开启乾坤匣，获得天尊符×2', '南山客在此获得仙玉×188'];
const rules =
  '一、每日零点重置挑战次数。<br/>二、奖励按当日最高成绩结算，由信件发放。<br/>三、挑战失败不消耗次数，可调整阵容后再战。';

/** Texts by record or message and field, written "Owner.field"; the first that fits counts. */
const words: [fields: RegExp, words: Words][] = [
  [/heroUuid$/i, (index) => uuid('hero', index + 1, 6)],
  [/unionUuid$/i, (index) => uuid('c', index + 1, 2)],
  [/videoUuid$/, (index) => uuid('v', (index % 9) + 1, 1)],
  [/mail\w*\.?uuid$/i, (index) => uuid('m', index + 1, 1)],
  [/uuid$/i, (index) => uuid('r', index + 2, 3)],
  [/(^|\.)unused|param|args?\d?$|json|color|stroke|effect|action|token|identity|region|ids?$/i, []],
  [/svrName/i, serverNames],
  [/groupName|KingbattleGroup\w*\.name/, list('青龙 白虎 朱雀 玄武')],
  [/(union|clan|team)Name|^(AtkUnion|UnionWarRank|UnionWarTarget)\w*\.name/, clanNames],
  [
    /(role|president|sender|own|left|right|cur|topRole)Name$|name(Left|Right)|editor|RANDOM_NAME|^(UnionWar|Board|Hurt|Mohu|Qingshi)\w*([Ll]og|Entry|Rank\w*|List)\w*\.name/,
    (index) => playerName(index + 1),
  ],

  [/Tab\w*\.(name|tagName)|tabName|diffName|stageName|lvName|paiWeiName|stateName/i, ranks],
  [/(Billboard|Board)\w*\.name|boardName/, boards],
  [/(Boss|Monster|Hero|Mmo|CombatObj|fight)\w*\.(name|fightName)$|heroName/, monsters],
  [/(Libao|Gift|Shop|Tequan|Coupon|Sale)\w*\.(name|showName|title)|showName/i, packs],
  [/Fabao\w*\.name/, treasures],
  [/(Tuteng|Totem|Guide)\w*\.name/, spirits],
  [/(Linggen|Baoyu)\w*\.name/, roots],
  [/(Shenbing|Weapon)\w*\.name|weaponName/, weapons],
  [/Skin\w*\.(name|nickName)/, skins],
  [/(Chenghao|Head)\w*\.name/, titles],
  [/Pet\w*\.name/, list('九尾灵狐 白泽 毕方 玄武')],
  [/BiaoQian\.name/, list('输出 控制 治疗 守护 突进')],
  [/(Skill|Buff)\w*\.(name|buffName)/, list('三昧真火 天雷破 定身咒 风卷残云 混天绫 乾坤圈')],
  [
    /(Copy|Fuben|Battle|Chapter|Point|Pos|City|Mine|Magic|Sea|Maze|Scene)\w*\.(name|cityName|mapName|sceneName)/i,
    places,
  ],
  [/MAIL_READ\.title|Mail\w*\.title/, ['竞技场每日奖励', '门派维护补偿', '活动奖励发放', '好友赠礼', '排行结算']],
  [/valueName/, ['积分']],
  [/Task\w*\.title/, list('历练 唤灵 精进 赠礼 切磋 锻造 悬赏 采买')],
  [/title|absName|name$/i, events],
  [/BillboardEntry\.value/, (index) => String(3_860_000 - index * 41_000)],

  [/HELP_MISC_QUERY\.content/, [rules]],
  [/Wuxingjing\w*\.question/, ['取经路上，首先拜唐僧为师的是哪一位？', '金箍棒原在何处？']],
  [/Wuxingjing\w*\.select1/, ['孙悟空', '东海龙宫']],
  [/Wuxingjing\w*\.select2/, ['猪八戒', '南天门']],
  [/lvCond/, ['门派成员累计通关试炼']],
  [/ChatQuick/, ['大家跟我来！', '先打首领，莫恋战。', '我来断后，你们先走。', '还差一位，速来！', '多谢道友相助#02#']],
  [/MAIL_READ\.content/, ['道友近来可好？随信奉上薄礼，望笑纳。<br/>愿仙途坦荡，早证大道。']],
  [/logMsg|record|Log\w*\.(desc|content)/, logs],
  [/(Task|Aim|Dabiao|Target|Gujian|Liveness|Plan|StarCond|Progress)\w*\.(desc|content)/i, tasks],
  [/lvDesc/, ['Lv.2伤害提升至200%|Lv.3冷却减少一秒']],
  [/BossKill\w*\.desc/, ['击败第一重守关者', '击败第二重守关者', '击败第三重守关者', '击败第四重守关者']],
  [/(Skill|Buff|Fabao|Tuteng|Pet)\w*\.(\w*desc\d?|lvDesc)|skillDesc|SkillTip/i, skillTexts],
  [/(Libao|Gift|Shop|Tequan|BuyItem)\w*\.\w*desc/i, offers],
  [/(Copy|Jjc\w*Act)\w*\.desc/i, ['每日可挑战三次', '与各路高手一较高下', '通关可得英雄魂魄']],
  [/(quick)?tip$/i, ['贵族五级开放快速战斗']],
  [/desc|text|bubble|captions|detail|story/i, eventTexts],
];

const known = new Map<string, Words | undefined>();

/** The texts of a record or message for its place in a list; fields without any keep what they get elsewhere. */
export function wordsFor({ name: owner, fields }: Message | RecordType, index: number): Record<string, string> {
  const texts: Record<string, string> = {};
  for (const { name, type, form } of fields) {
    if (type !== 'string' || form !== 'one') continue;
    const field = `${owner}.${name}`;
    if (!known.has(field)) known.set(field, words.find(([pattern]) => pattern.test(field))?.[1]);
    const found = known.get(field);
    if (typeof found === 'function') texts[name] = found(index);
    else if (found?.length) texts[name] = at(found, index);
  }
  return texts;
}
