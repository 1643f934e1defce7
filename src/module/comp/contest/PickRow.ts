import { all, getLang, once, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { RoleBase } from '../../../net/wire/records';
import { RankNum } from '../rank/RankNum';
import { RoleHead } from '../role/RoleHead';

export interface Candidate {
  /** His place in the list, from 1 on. */
  place: number;
  role: RoleBase;
  /** How many have picked him. */
  count: number;
  /** What the player has picked him for already. */
  tag?: string;
  label: string;
  /** He can't be picked again. */
  isDone?: boolean;
  pick: () => void;
  answer?: keyof Messages;
  queryType?: number;
}

/** Somebody who can be picked: a row of a list. */
export class PickRow extends widget({
  scene: 'client/comp/contest/PickRow.scene',
  controls: {
    rank: RankNum,
    head: RoleHead,
    ...all(Label, 'txtName', 'txtPower', 'txtCnt', 'txtTag'),
    btnPick: Button,
  },
}) {
  private candidate: Candidate | undefined;

  show(candidate: Candidate) {
    this.candidate = candidate;
    this.redraw();
  }

  protected override draw() {
    const { ui, candidate } = this;
    if (!candidate) return;
    const { place, role, count, tag = '', label, isDone = false, pick, answer, queryType = 0 } = candidate;
    ui.rank.setRank(place);
    ui.head.queryType = queryType;
    ui.head.data = role;
    set(ui.txtName, { raw: true, fit: true, text: role.name });
    ui.txtPower.text = getLang('战力：') + role.zhandouli;
    ui.txtCnt.text = String(count);
    ui.txtTag.text = tag;
    set(ui.btnPick, { label, disabled: isDone });
    once(ui.btnPick, pick, answer);
  }
}
