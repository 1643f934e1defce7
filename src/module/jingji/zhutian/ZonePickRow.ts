import { all, controlsIn, getLang, once, rows, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import type { RoleBase, ZhutiankingGroupInfo } from '../../../net/wire/records';
import { RankNum } from '../../comp/rank/RankNum';
import { RoleHead } from '../../comp/role/RoleHead';
import { serversOf, strongest } from './zhutianRules';

interface Candidate {
  place: number;
  zone: ZhutiankingGroupInfo;
  /** The player has picked it. */
  isPicked: boolean;
  pick: () => void;
}

export const powerOf = ({ roles }: ZhutiankingGroupInfo) => roles.reduce((sum, { zhandouli }) => sum + zhandouli, 0);

/** Of the places in a zone; all further ones have the last. */
const placeColors = ['#ffd265', '#9d88ba', '#b97659', '#a9a28e'];

const cellParts = { head: RoleHead, ...all(Label, 'txtName', 'txtPower', 'txtPlace') };

/** A zone that can be picked, with its players. */
export class ZonePickRow extends widget({
  scene: 'client/jingji/zhutian/ZonePickRow.scene',
  controls: {
    rank: RankNum,
    ...all(Label, 'txtName', 'txtPower', 'txtCnt'),
    list: rows(cellParts),
    btnPick: Button,
  },
}) {
  private candidate: Candidate | undefined;

  show(candidate: Candidate) {
    this.candidate = candidate;
    this.redraw();
  }

  protected override init() {
    this.ui.list.renderHandler = (cell, index, role: RoleBase) => {
      const { head, txtName, txtPower, txtPlace } = controlsIn(cell, cellParts);
      head.data = role;
      set(txtName, { raw: true, fit: true, text: role.name });
      txtPower.text = getLang('战力：') + txtNum(role.zhandouli);
      set(txtPlace, { text: String(index + 1), color: placeColors[Math.min(index, placeColors.length - 1)] });
    };
  }

  protected override draw() {
    const { ui, candidate } = this;
    if (!candidate) return;
    const { place, zone, isPicked, pick } = candidate;
    ui.rank.setRank(place);
    ui.txtName.text = serversOf(zone.svrIndex, '-');
    ui.txtPower.text = getLang('战力：') + txtNum(powerOf(zone));
    ui.txtCnt.text = getLang('人气：{1}', [zone.jingCaiCnt]);
    ui.list.array = strongest(zone.roles);
    set(ui.btnPick, { label: isPicked ? '已竞猜' : '竞猜', disabled: isPicked });
    once(ui.btnPick, pick, 'GC_ZHUTIANKING_SAIQIANCAI_DO');
  }
}
