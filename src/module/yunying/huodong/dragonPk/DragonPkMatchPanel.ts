import { all, panel, register } from '../../../../core/screen';
import { set } from '../../../../engine/set';
import { timers } from '../../../../engine/timers';
import { tweenChain, tweens } from '../../../../engine/tweens';
import { Label, Node } from '../../../../engine/ui';
import type { HerowarMatchInfo } from '../../../../net/wire/records';
import { CombatManager } from '../../../combat/CombatManager';
import { HeroHeadList } from '../../../comp/head/HeroHeadList';
import { RoleHead } from '../../../comp/role/RoleHead';

/** The fight is one that has just been found, not a replay. */
const NEW = 0;

/** In ms. */
const SLIDE = 500;
const CLASH = 400;
const STAY = 300;
const FADE = 1000;
const FIGHT = 1600;

/** Shows whom the player meets, and then the fight begins. */
export class DragonPkMatchPanel extends panel({
  scene: 'ui/panel/yunying/huodong/dragonpk/DragonPkMatchPanel.scene',
  mask: 0.6,
  controls: {
    ...all(Node, 'boxLeft', 'boxRight', 'boxVs'),
    ...all(RoleHead, 'head1', 'head2'),
    ...all(Label, 'txtName1', 'txtName2'),
    ...all(HeroHeadList, 'heros1', 'heros2'),
  },
}) {
  private sides: readonly HerowarMatchInfo[] = [];
  private videoUuid = '';
  private places = [0, 0];

  GC_HEROWAR_MATCH_DO(sides: readonly HerowarMatchInfo[], videoUuid: string) {
    this.sides = sides;
    this.videoUuid = videoUuid;
  }

  /** Nobody is looked for while another fight plays: the opponent would be lost. */
  show() {
    CombatManager.CG_HEROWAR_MATCH_DO();
  }

  protected override init() {
    this.places = this.boxes.map(({ x }) => x);
  }

  protected override onShow() {
    const { width } = this;
    this.boxes.forEach((box, index) => {
      const x = this.places[index];
      box.alpha = 1;
      box.x = index ? x + width : x - width;
      tweenChain(box, [
        { to: { x }, ms: SLIDE, ease: 'backIn' },
        { to: { alpha: 0 }, ms: FADE, delay: STAY, ease: 'backInOut' },
      ]);
    });
    timers.once(CLASH, this, () => this.clash());
    timers.once(FIGHT, this, () => this.fight());
  }

  protected override draw() {
    const { ui, sides } = this;
    [ui.head1, ui.head2].forEach((head, index) => {
      const side = sides[index];
      head.data = side ? { ...side.role, lv: 0 } : null;
      set([ui.txtName1, ui.txtName2][index], { raw: true, fit: true, text: side?.role.name ?? '' });
      [ui.heros1, ui.heros2][index].dataSource = side?.heros ?? [];
    });
  }

  protected override onClose() {
    for (const box of this.boxes) tweens.stop(box);
  }

  private get boxes() {
    return [this.ui.boxLeft, this.ui.boxRight];
  }

  private clash() {
    const { x, y } = this.ui.boxVs;
    this.addEff('$duizhan', x, y);
  }

  private fight() {
    CombatManager.meet(() => CombatManager.CG_HEROWAR_COMBAT_REPEAT(this.videoUuid, NEW));
    this.close();
  }
}

register({ DragonPkMatchPanel });
