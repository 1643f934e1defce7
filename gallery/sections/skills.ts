import { panels } from '../../src/core/panel';
import { set } from '../../src/engine/set';
import { RolePosition } from '../../src/module/comp/feature/RolePosition';
import { Skill } from '../../src/module/comp/skill/Skill';
import { Skills } from '../../src/module/comp/skill/Skills';
import '../../src/module/popup/SkillTip';
import { BiaoQian, SkillBuff, SkillInfo } from '../../src/net/wire/records';
import { button } from '../looks';
import type { Page } from '../Page';

const buffs = [
  new SkillBuff(1, '灼烧', '每秒受到施法者攻击30%的法术伤害，持续6秒，最多叠加3层。'),
  new SkillBuff(2, '定身', '无法移动与施放技能。'),
];

export const tags = [new BiaoQian(1, '群攻'), new BiaoQian(3, '爆发'), new BiaoQian(4, '控制')];

export const skill = (fields: Partial<SkillInfo> = {}): SkillInfo =>
  set(
    new SkillInfo(),
    { id: 1, icon: 1001, name: '三昧真火', type: 2, lv: 3, pos: 1, cd: 12000, biaoQian: tags },
    { desc: '喷出三昧真火，对前方所有敌人造成180%攻击的法术伤害，并使其灼烧。' },
    fields,
  );

const further = [
  'Lv.2伤害提升至210%，灼烧持续时间增加2秒。',
  'Lv.3对灼烧中的目标必定暴击。',
  'Lv.4每击败一名敌人，回复自身15%的气血，并立即获得200点怒气。',
];
const rich = skill({ lvDesc: further.join('|'), buffs });

function icon(fields: Partial<SkillInfo>, settings: Partial<Skill> = {}) {
  const made = new Skill().setSize(80, 80);
  made.data = skill(fields);
  return set(made, settings);
}

export function show(page: Page) {
  page.heading('Skills');
  page.add('a tap tells more', icon(rich));
  page.add('waits for a level', icon({ lv: 1, needLv: 30 }, { bottomText: '30级解锁', lock: true }));
  page.add('red dot', icon({ icon: 1002, type: 3 }, { skillRed: true }));
  page.add('lit', icon({ icon: 1003, type: 1 }, { skillEff: '600023' }));
  page.add('without level', icon({ icon: 1004 }, { lvShow: false }));
  const bare = page.add('a bare rim', icon({ icon: 1005 }));
  bare.onlyLvborder();

  page.heading('Of a hero');
  const row = page.add('places 1, 2 and 4', new Skills().setSize(380, 110));
  row.data = [
    skill({ pos: 1 }),
    skill({ pos: 2, icon: 1002, type: 1 }),
    skill({ pos: 4, icon: 1004, lv: 0, needLv: 60 }),
  ];
  row.lock = true;
  row.bottomText = true;
  const list = page.add('tags', new RolePosition());
  list.data = tags;

  page.heading('What a tap tells');
  const open = (label: string, shown: SkillInfo) =>
    page.add(
      '',
      button(label, () => panels.SkillTip.open(shown)),
    );
  open('技能', rich);
  open('无增益', { ...rich, buffs: [] });
  open('单级', skill({ lv: 0 }));
  open('单级增益', skill({ buffs }));
}
