import { Node } from '../engine/node';
import { classes, keyOfScene, type RuntimeClass } from '../engine/scene/classes';
import { Script } from '../engine/script';

/**
 * Keys by which operators' scenes know a class that lies elsewhere, or a shared one that does the work of theirs, by the
 * file of the class.
 */
const otherKeys: Record<string, readonly string[]> = {
  'module/assistan/yufu/YufuTip1': ['module/assistan/yufu/tip/YufuTip1'],
  'module/assistan/yufu/YufuTip2': ['module/assistan/yufu/tip/YufuTip2'],
  'module/copy/qingshi/BigBattleBuffItem': ['module/bigbattle/BigBattleBuffItem'],
  'module/gcld/GcldCityCallItem': ['module/gcld/city/GcldCityCallItem'],
  'module/gcld/GcldCityItem': ['module/gcld/city/GcldCityItem'],
  'module/yunying/sevenDays/SevenDayItem': ['module/yunying/huodong/sevenDayGift/SevenDayItem'],
  'module/yunying/starGifts/StarPlanItem': ['module/yunying/huodong/starPlan/StarPlanItem'],
  'module/yunying/huodong/wish/ShenmoHaoliItem': ['module/yunying/huodong/wishCall/ShenmoHaoliItem'],
  'module/yunying/huodong/springBoss/SpringBossDabiaoItem': ['module/yunying/huodong/spring/SpringBossDabiaoItem'],
  'module/comp/base/InputFocus': ['module/comp/base/Input'],
  'module/comp/grid/Grid': ['module/clan/clanHunt/ClanHuntRewardGrid'],
  'module/comp/head/BloodHeroHead': ['module/maze/MazeReviveItem'],
  'module/comp/head/HeroHead': ['module/yunying/huodong/dragonPk/DragonPkGrid'],
  'module/comp/role/RoleHead': ['module/jjcGod/JjcGodSelectHead'],
  'module/copy/marble/Marble': ['module/copy/marble//Marble'],
  'module/fierceWar/FierceWarBoss': ['fierceWar/FierceWarBoss'],
  'module/fierceWar/FierceWarTower': ['fierceWar/FierceWarTower'],
  'module/xmWar/XmWarSignUpInfoItem': ['module/jingji/xmwar/XmWarSignUpInfoItem'],
  'module/xmWar/XmWarBfSelItem': ['module/jingji/xmwar/map/XmWarBfSelItem'],
  'module/xmWar/XmWarCityItem': ['module/jingji/xmwar/map/XmWarCityItem'],
  'module/xmWar/XmWarMapItem': ['module/jingji/xmwar/map/XmWarMapItem'],
  'module/comp/feature/RewardRow': [
    'module/channel/wx/WxCommunityItem',
    'module/copy/fanpai/FanpaiTaskItem',
    'module/copy/marble/MarbleTaskItem',
    'module/yunying/huodong/dragonPk/DragonPkRewardItem',
  ],
  'module/comp/feature/DayCell': ['module/yunying/huodong/kaiFuHaoLi/KaiFuHaoLiItem'],
  'module/comp/draw/PackRow': [
    'module/yunying/huodong/discountShop/DiscountShopItem',
    'module/yunying/huodong/weekzl/WeekzlLibaoItem',
  ],
  'module/yunying/tasks/TaskCard': ['module/yunying/huodong/weekzl/WeekzlDailyItem'],
  'module/comp/contest/TierRow': ['module/gcld/GcldRewardItem'],
  'module/comp/contest/PlayerStand': [
    'module/yunying/huodong/callRank/CallRankTopItem',
    'module/yunying/huodong/topupRank/TopupRankTopItem',
  ],
  'module/comp/rank/RankRow': [
    'module/yunying/huodong/callRank/CallRankBillboardItem',
    'module/yunying/huodong/openServer/OpenServerRewardItem',
    'module/yunying/huodong/topupRank/TopupRankItem',
    'module/yunying/huodong/topupRank/TopupRankMyItem',
  ],
};

/** Keys of rows that are their scene alone, which lies at the same path: the page finds their parts by name. */
const plainRows = [
  'clan/clanHunt/ClanHuntLogDamageItem',
  'clan/clanHunt/ClanHuntLogFeatItem',
  'clan/clanHunt/ClanHuntRewardItem',
  'mainUI/youli/MapDetailItem',
];

/** Keys of rows that scenes have within a part of a page that draws all of them itself. */
const samples = ['jingji/zhutian/ZhuTianTab2Item', 'jjcGod/JjcGodGuessItem', 'jjcGod/JjcGodScheduleHead'];

class Sample extends Node {}

const isRuntimeClass = (made: unknown): made is RuntimeClass =>
  typeof made === 'function' && (made.prototype instanceof Node || made.prototype instanceof Script);

/**
 * Lets scene files name the classes in these files. The key of a class is the path of its file, which it shares its
 * name with: `./module/comp/base/ScaleButton.ts` gives "module/comp/base/ScaleButton". A scene that has the name of its
 * class makes that class, too, where another scene names it alone.
 */
export function registerClasses(files: Record<string, Record<string, unknown>>) {
  for (const [file, exported] of Object.entries(files)) {
    const path = file.replace(/^\.\//, '').replace(/\.ts$/, '');
    const name = path.slice(path.lastIndexOf('/') + 1);
    const made = exported[name];
    if (!isRuntimeClass(made)) continue;
    classes.register(path, made);
    for (const key of Object.hasOwn(otherKeys, path) ? otherKeys[path] : []) classes.register(key, made);
    const scene = 'scene' in made ? made.scene : undefined;
    if (scene?.replace(/\.\w+$/, '').endsWith(`/${name}`)) classes.register(keyOfScene(scene), made);
  }
  for (const path of samples) classes.register(`module/${path}`, Sample);
  for (const path of plainRows) classes.register(`module/${path}`, classes.get(keyOfScene(`ui/panel/${path}`))!);
}
