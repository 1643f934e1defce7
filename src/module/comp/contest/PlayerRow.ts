import { all, once, seeFirst, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { HeroSimple, RoleBase } from '../../../net/wire/records';
import { HeroTeam } from '../head/HeroTeam';
import { RoleHead } from '../role/RoleHead';
import { showLineUp } from './showLineUp';

/** Between the name and the buttons. */
const GAP = 8;

/** A button of the row, from the right edge on. */
export interface RowAction {
  label: string;
  act: () => void;
  /** What all buttons of the row wait for then; without it, for the answer of the request's own name. */
  answer?: keyof Messages | readonly (keyof Messages)[];
}

export interface RowPlayer {
  role: RoleBase;
  /** Below the name; his power unless it is set. */
  note?: string;
  heroes?: readonly HeroSimple[];
  /** The core ones among them are marked. */
  marksCore?: boolean;
  /** Below the note, where no line-up shows. */
  clan?: string;
  /** One to three. */
  actions?: readonly RowAction[];
  /** In place of the buttons, such as "已邀请". */
  done?: string;
}

/**
 * A player who wants to come in, or may be asked to: head, name, line-up, and what can be done about him.
 *
 *     row.show({ role, heroes: objList, actions: [{ label: '邀请', act: () => MsgSender.CG_JJCTEAM_INVITE(role.uuid) }] });
 */
export class PlayerRow extends widget({
  scene: 'client/comp/contest/PlayerRow.scene',
  controls: {
    head: RoleHead,
    ...all(Label, 'txtName', 'txtNote', 'txtClan', 'txtDone'),
    team: HeroTeam,
    ...all(Button, 'btn1', 'btn2', 'btn3'),
  },
}) {
  private player: RowPlayer | undefined;

  show(player: RowPlayer) {
    this.player = player;
    this.redraw();
  }

  protected override draw() {
    const { ui, player } = this;
    if (!player) return;
    const { role, note = txtNum(role.zhandouli), heroes = [], actions = [], done = '' } = player;
    const { marksCore = false, clan = '' } = player;
    ui.head.data = role;
    set(ui.txtName, { raw: true, fit: true, text: role.name });
    ui.txtNote.text = note;
    set(ui.txtClan, { raw: true, fit: true, text: clan });
    ui.txtDone.text = done;
    ui.team.isHeart = marksCore;
    showLineUp(ui.team, heroes);
    const [first = ui.txtDone] = done ? [] : [ui.btn1, ui.btn2, ui.btn3].slice(0, actions.length).reverse();
    ui.txtName.width = first.x - ui.txtName.x - GAP;
    for (const [index, button] of [ui.btn1, ui.btn2, ui.btn3].entries()) {
      const action = done ? undefined : actions[index];
      button.visible = action !== undefined;
      if (!action) continue;
      button.label = action.label;
      // Whoever has his answer leaves the list, and the next ones move up.
      seeFirst(button, role.uuid);
      once(button, action.act, action.answer, this);
    }
  }
}
