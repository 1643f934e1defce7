import { all, getLang, widget } from '../../core/screen';
import { Button, Node } from '../../engine/ui';
import type { KingwarGodJingcaiInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { PlayerStand } from '../comp/contest/PlayerStand';
import { KingWarFightHelper } from './KingWarFightHelper';

export interface Pairing {
  sides: readonly KingwarGodJingcaiInfo[];
  /** The side that has lost and is grey, 0 or 1. */
  loser?: number;
  isVersus: boolean;
  /** The stage and the number of the fight, if it can be watched. */
  video?: readonly [stage: number, index: number];
}

/** The two who fight with each other, and the way to watch them. */
export class FightPair extends widget({
  scene: 'client/kingWarFight/FightPair.scene',
  controls: { ...all(PlayerStand, 'stand1', 'stand2'), imgVs: Node, btnWatch: Button },
}) {
  private pairing: Pairing = { sides: [], isVersus: false };

  show(pairing: Pairing) {
    this.pairing = pairing;
    this.redraw();
  }

  protected override init() {
    this.ui.btnWatch.onClick = () => {
      const { video } = this.pairing;
      if (video) CombatManager.CG_KINGWAR_GOD_COMBATVIDEO(...video);
    };
  }

  protected override draw() {
    const { ui, pairing } = this;
    for (const [index, stand] of [ui.stand1, ui.stand2].entries()) {
      const role = pairing.sides[index]?.roleBase;
      stand.show(role, {
        lines: role && [getLang('战力：') + role.zhandouli],
        figure: { mirrored: index === 0 },
        queryType: KingWarFightHelper.QUERY,
      });
      stand.gray = pairing.loser === index;
    }
    ui.imgVs.visible = pairing.isVersus;
    ui.btnWatch.visible = pairing.video !== undefined;
  }
}
