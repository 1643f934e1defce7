import { all, controlsIn, panel, register } from '../../core/screen';
import { PanelManager } from '../../core/ui/PanelManager';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tween, tweens } from '../../engine/tweens';
import { Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { type KingbattleMatchInfo, RoleBase } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { FigureView } from '../comp/role/FigureView';
import { RoleHead } from '../comp/role/RoleHead';

/** Where the cards come from, and where they rest; the scene has them at rest. */
const AWAY = [720, -720];
const COME_MS = 500;
const FADE_AFTER = 1300;
const FADE_MS = 1000;
const OVER_AFTER = 2100;

const CLASH = 602_051;
/** The opponent has no chance. */
const CRUSH = 1;

const cardControls = { head: RoleHead, ...all(Label, 'txtName', 'txtLv', 'txtPower') };

/** Presents the opponent. The fight waits until this is over, in whichever way. */
export class KingWarMatchPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarMatchPanel.scene',
  res: ['ui/com/kingWar.atlas', 'ui/cn/kingWar.atlas'],
  mask: 0.6,
  controls: {
    boxFx: Node,
    ...all(cardControls, 'card1', 'card2'),
    ...all(FigureView, 'figure1', 'figure2'),
  },
}) {
  private sides: readonly KingbattleMatchInfo[] = [];
  private crush = 0;

  GC_KINGBATTLE_MATCH(sides: readonly KingbattleMatchInfo[], crush: number) {
    this.sides = sides;
    this.crush = crush;
  }

  protected override onShow() {
    const { ui, crush } = this;
    for (const [index, card] of [ui.card1, ui.card2].entries()) {
      set(card, { x: AWAY[index], alpha: 1 });
      tween(card, { x: 0 }, COME_MS, { ease: 'backIn' });
      timers.once(FADE_AFTER, this, () => tween(card, { alpha: 0 }, FADE_MS, { ease: 'backInOut' }), {
        key: card.name,
      });
    }
    this.addEff(CLASH, ui.boxFx.x, ui.boxFx.y, crush === CRUSH ? 'show1' : 'show');
    timers.once(OVER_AFTER, this, this.close);
  }

  protected override draw() {
    const { ui, sides } = this;
    const figures = [ui.figure1, ui.figure2];
    for (const [index, card] of [ui.card1, ui.card2].entries()) {
      const side = sides[index];
      card.visible = side !== undefined;
      figures[index].show(side ? { body: side.role.body, form: 'large', mirrored: index === 0 } : null);
      if (!side) continue;
      const { role, lvName, score } = side;
      const { head, txtName, txtLv, txtPower } = controlsIn(card, cardControls);
      // His level doesn't count here.
      head.data = set(new RoleBase(), role, { lv: 0 });
      set(txtName, { raw: true, fit: true, text: role.name });
      txtLv.text = `${lvName}（${score}）`;
      txtPower.text = String(role.zhandouli);
    }
  }

  protected override onClose() {
    timers.clearAll(this);
    for (const card of [this.ui.card1, this.ui.card2]) tweens.stop(card);
    if (!PanelManager.isClear) CombatManager.meet(() => MsgSender.CG_KINGBATTLE_MATCH_OK());
  }
}

register({ KingWarMatchPanel });
