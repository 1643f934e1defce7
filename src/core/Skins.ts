import { Global } from './Global';
import { getLang } from './LangManager';

// Every picture path, colour and word that follows from an id, a quality, a camp, a job or a level.

/** The sixth camp. Only its heroes have faxiang levels. */
export const SAINTS = 6;

/** The picture of an item; some have words in them. */
export function urlIcon(icon: number | string) {
  const folder = Global.isCN ? 'com' : Global.GLOBAL_LANG.toLowerCase();
  return `res/image/${folder}/item/${icon}.png`;
}

/** The same for slots, which add their own signs: always the picture without words. */
export function urlItem(icon: number | string) {
  return `res/image/com/item/${icon}.png`;
}

export function urlHead(icon: number | string) {
  return `res/image/com/heroHead/${icon}.png`;
}

/** The frame that a player has chosen for his head. */
export function urlHeadFrame(id: number | string) {
  return `res/image/com/herohead_kuang/${id}.png`;
}

/** A clan's flag; 0 for none. */
export function urlClan(flag: number) {
  return flag ? `res/image/com/unionFlag/${flag}.png` : '';
}

export function urlDrawCard(id: number | string) {
  return `res/image/com/drawCard/${id}.png`;
}

export function urlSkill(icon: number | string) {
  return `res/image/com/skill/${icon}.png`;
}

/** The sign of a special kind of skill, from 2 on. */
export function urlSkillType(type: number) {
  return `res/image/com/skill/icon_type${type}.png`;
}

/** The frame of an item slot. */
export function urlBg(quality: number) {
  return `ui/com/common/cm_frame_daoju${quality}.png`;
}

/** The frame of an item's tip. */
export function urlTip(quality: number) {
  return `ui/com/common/cm_frame_tips${quality}.png`;
}

/** The plate of a grade, in the colour of the quality. */
export function urlGrade(quality: number) {
  return `ui/com/common/t_frame_pzb${quality}.png`;
}

/** The small sign of a camp. */
export function urlCamp(camp: number) {
  return `ui/com/common/cm_type_s${camp}.png`;
}

export function urlJob(job: number) {
  return `ui/com/common/icon_job${job}.png`;
}

/** The large sign of a camp. */
export function urlCampLarge(camp: number) {
  return `ui/com/common/cm_type${camp}.png`;
}

export function urlJobLarge(job: number) {
  return `ui/com/common/cm_zhiye${job}.png`;
}

/** The letter of a hero's quality. */
export function urlQuality(color: number) {
  return `ui/cn/common/color_a${color}.png`;
}

/** The same on a head. */
export function urlQualitySmall(color: number) {
  return `ui/cn/common/hero_color_a${color}.png`;
}

/** The tag that names what a hero or a skill is good at. */
export function urlTag(color: number) {
  return `ui/com/common/zs_frame_biaoqian${color}.png`;
}

/** A hero on his card. */
export function urlCard(body: number | string) {
  return `res/image/com/card/${body}.png`;
}

/** The ground and the border of a card. */
export function cardFrame(tier: number) {
  return { ground: `ui/com/hero/hero_card_di${tier}.png`, border: `ui/com/hero/hero_card_${tier}.png` };
}

/** The ground and the border of a head. */
export function headFrame(tier: number) {
  return {
    ground: `ui/com/common/cm_frame_touxiang${tier}.png`,
    border: `ui/com/common/cm_frame_touxiangkuang${tier}.png`,
  };
}

/** Tells that a treasure is not to be had at any time: 1 limited, others of Xumi; 0 for none. */
export function urlLimit(label: number) {
  if (!label) return '';
  return label === 1 ? 'ui/cn/common/image_xianding.png' : 'ui/cn/common/image_xumi.png';
}

/** The body that shows a hero large. */
export function urlFigure(body: number | string) {
  return `${body}1`;
}

/** Whether a body is one of the player's own figures. */
export function isLeaderFigure(body: number) {
  return body >= 100 && body <= 202;
}

const badges: Record<number, string> = {
  1: 'ui/com/common/cm_icon_hongdian.png',
  3: 'ui/cn/common/img_xin.png',
  4: 'ui/cn/common/img_10lian.png',
  5: 'ui/cn/common/zjm_toggle_jingcai1.png',
  6: 'ui/cn/common/zjm_toggle_baioqian1.png',
  7: 'ui/cn/common/zjm_toggle_baioqian6.png',
  8: 'ui/cn/common/img_signup.png',
  9: 'ui/cn/common/img_fighting.png',
};

/** The badge of a role system's state: 1 the red dot, 3 to 9 words; none for the others. */
export function urlRed(state: number) {
  return badges[state] ?? '';
}

/** The medal of a rank. */
export function urlRank(rank: number) {
  return `ui/com/common/ph_image_paiming${rank}.png`;
}

const jobs = ['', '近战', '远程', '远程', '辅助', '守护', '突进'];

export function jobName(job: number) {
  return getLang(jobs[job] ?? '');
}

const clans = ['', '有熊', '烈山', '九黎'];

export function clanName(clan: number) {
  return getLang(clans[clan] ?? '');
}

/** The star of a tier; 0 is an empty one. */
export function urlStar(tier: number) {
  return `ui/com/common/image_herostar${tier}.png`;
}

/** How many stars stand for a star level: five to a tier, and a single one in the tiers above 20. */
export function getStarNum(star: number) {
  if (star > 20) return 1;
  return star && (star % 5 || 5);
}

/** The tier of a star level, 1 to 6, which gives the stars their look. */
export function getStarID(star: number) {
  if (star > 20) return star === 21 ? 5 : 6;
  return Math.max(1, Math.ceil(star / 5));
}

/** The tier of a faxiang level, 0 to 4; -1 above the highest. */
function faxiangTier(level: number) {
  return [2, 4, 6, 9, 15].findIndex((highest) => level <= highest);
}

const heroTier = (level: number) => (level > 15 ? 4 : faxiangTier(level));

const faxiangStrokes = ['#344B52', '#344052', '#3E3452', '#523E34', '#523434'];

/** A hero's faxiang badge, and the outline of the level that is written on it. */
export function heroFaxiang(level: number, isSmall: boolean) {
  const tier = heroTier(level);
  const folder = isSmall ? 'ui/com/common/icon_faxiang_s' : 'ui/com/hero/faxiang/mh_image_minghun';
  return { skin: `${folder}${tier}.png`, strokeColor: faxiangStrokes[tier] };
}

/** The plate for a hero's faxiang level on heads and cards, and the outline of the number. */
export function faxiangPlate(level: number) {
  const tier = heroTier(level);
  return { skin: `ui/com/common/minghundi${tier}.png`, strokeColor: faxiangStrokes[tier] };
}

const petColors = ['#82af95', '#8ba3bf', '#c5a4ce', '#f4c07d', '#d98989'];

/** The colour of a pet's or totem's faxiang level. */
export function getPetFxColor(level: number) {
  return petColors[faxiangTier(level)] ?? '';
}

/** The picture of a pet's or totem's faxiang level. */
export function petFaxiang(level: number, kind: 'pet' | 'lingshi' = 'pet', isSmall = false) {
  const tier = Math.max(0, faxiangTier(level)) + 1;
  if (kind === 'lingshi') return `res/image/com/assistan/lingshi/${tier}.png`;
  return `res/image/com/assistan/pet/shenwei/${isSmall ? 's' : ''}${tier}.png`;
}
