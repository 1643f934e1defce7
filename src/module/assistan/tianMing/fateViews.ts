import { attach } from '../../../core/Attach';
import { getLang } from '../../../core/screen';
import { BR, font, greenColor, together } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import type { AttrPair, SkillInfo } from '../../../net/wire/records';
import type { Skill } from '../../comp/skill/Skill';

export const fateAtlases = ['ui/com/assistan/tianMing.atlas'];

const LOCK = 'ui/com/common/f_icon_suobai1.png';
const BREAK_AFTER = 3;

/** Shows a skill of a destiny; one that isn't awake yet is grey and locked, at level 0. */
export function showSkill(slot: Skill, skill: SkillInfo | null | undefined, isAwake: boolean) {
  slot.data = skill ? { ...skill, lv: isAwake ? skill.lv : 0 } : null;
  slot.gray = !isAwake;
  attach(slot, 'sleep', skill && !isAwake && { skin: LOCK });
}

/** What a combination gives: its fate value, then its attributes. */
export function gainsOf(groupVal: number, attrs: readonly AttrPair[]) {
  const pair = (name: string, value: string | number) => `${together(name + font(`+${value}`, greenColor))}  `;
  const gains = attrs.map(({ key, value }, index) => {
    const text = pair(AttrSet.getKey(key) ?? '', AttrSet.getValue(key, value));
    return index + 1 === BREAK_AFTER ? text + BR : text;
  });
  return pair(getLang('命格灵值'), groupVal) + gains.join('');
}
