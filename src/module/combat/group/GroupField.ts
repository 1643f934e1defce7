import { ActionName } from '../../../core/actor/ActionName';
import { EffectActor } from '../../../core/actor/EffectActor';
import { set } from '../../../engine/set';
import { tween, tweens } from '../../../engine/tweens';
import { Node } from '../../../engine/ui';
import type { ReadyHero } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { BODY_SCALE } from '../Buff';
import { CombatObj, inFrontLast } from '../CombatObj';
import { startPoint } from '../lineUp/lineUpRules';
import { RoleActor } from '../RoleActor';

const OWN_SIDE = 1;
const AREA_MS = 100;

/** Where heroes can stand. */
export const myArea = [95, 340, 310, 690];
const [, TOP, RIGHT, BOTTOM] = myArea;
const MARKER = { x: RIGHT + 20, y: TOP - 10, scaleY: (BOTTOM - TOP) / 200 };
const MARKER_BODY = 500203;

/** Show which way the enemy comes from. */
const listMonster = [
  { body: 500022, x: 600, y: 450 },
  { body: 500023, x: 500, y: 620 },
];

/** The ground on which the line-up's editor shows its figures. */
export class GroupField extends Node {
  private readonly areaLayer = this.addChild(new Node());
  private readonly figures = this.addChild(new Node());
  private readonly marker = this.areaLayer.addChild(new EffectActor());

  constructor() {
    super();
    set(this.marker, MARKER);
    this.areaLayer.alpha = 0;
    for (const { body, x, y } of listMonster) {
      this.addChild(new FigureView()).setPos(x, y).show({ body, action: ActionName.FIGHT });
    }
  }

  /** Somebody who is sent by the player comes with a jump. */
  addRole(hero: ReadyHero, jump: boolean) {
    const { heroSimple, heroType, width, height } = hero;
    const { id, name, hp, hpMax, lv, job, body } = heroSimple;
    const { x, y } = hero.x && hero.y ? hero : startPoint(job, myArea);
    const role = this.figures.addChild(new RoleActor());
    set(role, { data: hero, hero: heroSimple, subType: heroType, subID: id, name, side: OWN_SIDE, way: 1 });
    set(role, { width, height, x, y, hp, hpMax, hpSync: hp });
    role.setScale(BODY_SCALE);
    role.loadBody(body);
    role.show(jump);
    role.showBloodBar(lv, job);
    if (jump) role.play(ActionName.JUMP, false);
    return role;
  }

  /** Marks where heroes can stand. */
  showArea(isShown: boolean) {
    tween(this.areaLayer, { alpha: isShown ? 1 : 0 }, AREA_MS, { replace: true });
  }

  /** Whoever stands further down stands in front. */
  arrangeRoles() {
    this.figures.arrange([...(this.figures.children as readonly RoleActor[])].sort(inFrontLast));
  }

  protected override onEnter() {
    this.marker.loadBody(MARKER_BODY);
    this.marker.play(0, true);
  }

  /** Also those go who were about to leave. */
  protected override onLeave() {
    for (const role of [...this.figures.children]) CombatObj.delObj(role as RoleActor);
    this.marker.disable();
    tweens.stop(this.areaLayer);
    this.areaLayer.alpha = 0;
  }
}
