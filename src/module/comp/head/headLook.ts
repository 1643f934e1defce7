import { Global } from '../../../core/Global';
import { faxiangPlate, petFaxiang, SAINTS } from '../../../core/Skins';
import { HeroData } from '../../../data/HeroData';
import { type CombatObjInfo, HeroSimple, PetBase, TutengBase } from '../../../net/wire/records';
import type { EntryMarks } from '../entryMarks';
import { CORE_MARK, type Mark } from '../Marks';

// What a head shows of whoever it is given. Nothing in here touches a node: a head that gets somebody else shows all of
// it anew, and can't keep a mark of the one before.

/** Records that come with a hero in them. One that has just been won for the first time is new. */
interface HeroHolder {
  heroSimple: HeroSimple | null;
  isNew?: number;
}

/** Whoever has a head. */
export type HeadEntry = HeroSimple | CombatObjInfo | PetBase | TutengBase | HeroHolder;

export interface HeadLook {
  /** Which frame, 3 to 8; 0 for none. */
  frame: number;
  icon: number;
  camp: number;
  /** The quality, as a letter. */
  color: number;
  stars: number;
  lv: number;
  /** The level is that of the heroes he resonates with. */
  isShared: boolean;
  faxiang: number;
  /** The stage of a pet of the divine kind; -1 for all others. */
  stage: number;
  /** The same of a spirit that is a saint. */
  saintStage: number;
  isHeard: boolean;
  isNew: boolean;
}

export const NOBODY: HeadLook = {
  frame: 0,
  icon: 0,
  camp: 0,
  color: 0,
  stars: 0,
  lv: 0,
  isShared: false,
  faxiang: 0,
  stage: -1,
  saintStage: -1,
  isHeard: false,
  isNew: false,
};

/** An entry of a list of heroes. */
export type HeroEntry = HeroSimple | { heroSimple: HeroSimple };

export function heroOf(entry: HeroEntry): HeroSimple {
  return entry instanceof HeroSimple ? entry : entry.heroSimple;
}

export function lookOf(entry: HeadEntry | null | undefined): HeadLook {
  if (!entry) return NOBODY;
  if (entry instanceof PetBase) return petLook(entry);
  if (entry instanceof TutengBase) return spiritLook(entry);
  const shown = 'heroSimple' in entry ? entry.heroSimple : (entry as HeroSimple | CombatObjInfo);
  if (!shown) return NOBODY;
  const { icon, camp, color, star: stars, lv } = shown;
  const look = { ...NOBODY, frame: HeroData.getHeroStar(stars), icon, camp, color, stars, lv };
  if (!(shown instanceof HeroSimple)) return look;
  return {
    ...look,
    isShared: shown.isGongming !== 0,
    faxiang: camp === SAINTS ? shown.faXiangLv : 0,
    isHeard: shown.colorBiaoQian !== 0,
    isNew: 'isNew' in entry && entry.isNew === 1,
  };
}

function petLook({ icon, color: frame, star: stars, lv, faxiangLv, linkPetID }: PetBase): HeadLook {
  return { ...NOBODY, frame, icon, stars, lv: faxiangLv < 0 ? lv : 0, stage: faxiangLv, isShared: linkPetID !== 0 };
}

function spiritLook({ icon, color: frame, star: stars, lv, type }: TutengBase): HeadLook {
  const isSaint = type === 1;
  return { ...NOBODY, frame, icon, stars, lv: isSaint ? 0 : lv, saintStage: isSaint ? lv : -1 };
}

/** What a screen tells of the hero, beside what it may tell of any entry; with `lock` he can't be chosen. */
export interface HeadMarks extends EntryMarks {
  link?: boolean;
  /** He is out on a task. */
  task?: boolean;
  /** He is lent to the line-up. */
  help?: boolean;
  /** He assists from behind the line-up. */
  backup?: boolean;
}

const cover = { x: 5, y: 7, width: 118, height: 118 };

const screenMarks: Record<'link' | 'lock' | 'task' | 'backup' | 'help' | 'red', Mark> = {
  link: { skin: 'ui/com/common/smzy_frame_touxianglianjie.png', ...cover },
  lock: { skin: 'ui/com/common/icon_touxiangsuo.png', ...cover },
  task: {
    skin: 'ui/com/common/cm_select_wuping2.png',
    x: 7,
    y: 7,
    width: 116,
    height: 116,
    text: {
      text: '派遣中',
      x: 0,
      y: 0,
      width: 116,
      height: 116,
      fontSize: 24,
      color: '#76d796',
      strokeColor: '#282828',
    },
  },
  backup: { skin: 'ui/com/common/zzzsjt_icon_zhuzhen.png', x: 85, y: 40, width: 46, height: 54 },
  help: {
    skin: 'ui/com/common/l_frame_zhuzhandi.png',
    x: 100,
    y: 5,
    width: 31,
    height: 82,
    text: {
      text: '助战',
      x: 6,
      y: 22,
      width: 20,
      height: 40,
      color: '#fff5d7',
      strokeColor: '#377356',
      wordWrap: true,
    },
  },
  red: { skin: 'ui/com/common/cm_icon_hongdian.png', x: 104, y: 0 },
};

/** A saint's faxiang level. */
function faxiangMark(level: number): Mark {
  const { skin, strokeColor } = faxiangPlate(level);
  const look = { width: 40, height: 40, font: Global.font2, fontSize: 35, stroke: 4, color: '#ffffdb', strokeColor };
  return { skin, x: 2, y: 24, text: { text: level, ...look } };
}

/** The emblem of a stage, which has no number before the first. */
function stageMark(stage: number, kind: 'pet' | 'lingshi'): Mark {
  const size = { width: 40, height: 40 };
  const look = { fontSize: 26, stroke: 4, color: '#fff3d6', strokeColor: '#3a2a1c' };
  const text = { text: stage || '', font: Global.font2, ...look, ...size };
  return { skin: petFaxiang(stage, kind, true), x: 4, y: 8, ...size, text };
}

const SAINT_MARK: Mark = { skin: 'ui/com/common/icon_shengling.png', x: 90, y: 2 };

/** All that lies on a head, from the bottom to the top. */
export function marksOf({ faxiang, stage, saintStage, isHeard, isNew }: HeadLook, marks: HeadMarks): Mark[] {
  const names = Object.keys(screenMarks) as (keyof typeof screenMarks)[];
  return [
    ...(faxiang > 0 ? [faxiangMark(faxiang)] : []),
    ...(stage >= 0 ? [stageMark(stage, 'pet')] : []),
    ...(saintStage >= 0 ? [SAINT_MARK] : []),
    ...(saintStage > 0 ? [stageMark(saintStage, 'lingshi')] : []),
    ...((marks.heart ?? isHeard) ? [CORE_MARK] : []),
    ...names.filter((name) => marks[name]).map((name) => screenMarks[name]),
    ...(isNew ? [{ skin: 'ui/cn/common/yxtz_image_xin.png', x: 71, y: -23 }] : []),
  ];
}
