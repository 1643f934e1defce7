import { attach } from '../../core/Attach';
import { urlIcon } from '../../core/Skins';
import { getLang, once, widget } from '../../core/screen';
import { AttrSet } from '../../data/AttrSet';
import { Button, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { AttrPair, FabaoGongmingInfo, FabaoInfo } from '../../net/wire/records';
import { canRise, isActivated, isBehind, isFull } from '../comp/feature/resonance';
import { Grid } from '../comp/grid/Grid';
import { levelMark, urlTreasureJob } from './treasureRules';

const textOf = (pair: AttrPair | undefined) =>
  pair ? (AttrSet.getKey(pair.key) ?? '') + AttrSet.getValue(pair.key, pair.value) : '';

/** Treasures that strengthen each other, and what they give together. */
export class ResonanceRow extends widget({
  scene: 'client/fabao/ResonanceRow.scene',
  controls: {
    txtName: Label,
    red: Node,
    slot1: Grid,
    slot2: Grid,
    slot3: Grid,
    slot4: Grid,
    txtNow: Label,
    txtNext: Label,
    txtNeed: Label,
    btnAttr: Button,
    btnActivate: Button,
    btnUp: Button,
    imgTop: Node,
  },
}) {
  private group: FabaoGongmingInfo | undefined;

  show(group: FabaoGongmingInfo) {
    this.group = group;
    this.redraw();
  }

  protected override draw() {
    const { group, ui } = this;
    if (!group) return;
    const { id, name, faBaos, nowAttrs, nextAttrs } = group;
    const isOn = isActivated(group);
    const levels = faBaos.map(({ lv }) => lv);
    const isReady = canRise(group, levels);
    ui.txtName.text = name;
    ui.red.visible = isReady;
    [ui.slot1, ui.slot2, ui.slot3, ui.slot4].forEach((slot, index) => {
      slot.visible = index < faBaos.length;
      if (slot.visible) drawMember(slot, faBaos[index], group);
    });
    ui.txtNow.text = isOn ? getLang('共鸣：') + textOf(nowAttrs[0]) : '未激活共鸣 ';
    ui.txtNext.text = nextAttrs.length ? getLang('下级：') + textOf(nextAttrs[0]) : '';
    ui.txtNeed.text = isReady || isFull(group) ? '' : needOf(group);
    ui.btnActivate.visible = !isOn;
    ui.btnUp.visible = isOn && !isFull(group);
    ui.imgTop.visible = isFull(group);
    for (const button of [ui.btnActivate, ui.btnUp]) {
      once(button, () => MsgSender.CG_FABAO_GONGMING_DO(id), 'GC_FABAO_GONGMING_QUERY');
    }
    ui.btnAttr.onClick = () => MsgSender.CG_FABAO_GONGMING_VIEW(id);
  }
}

const needOf = (group: FabaoGongmingInfo) =>
  isActivated(group) ? getLang('法宝均强化到+{1}', [group.lv + 1]) : getLang('激活对应法宝');

function drawMember(slot: Grid, treasure: FabaoInfo, group: FabaoGongmingInfo) {
  const { id, icon, color, lv, type } = treasure;
  slot.showPicture(urlIcon(icon), color);
  slot.marks = { gray: isBehind(group, lv), text: levelMark(lv) };
  attach(slot, 'job', { skin: urlTreasureJob(type), x: 4, y: 4, width: 28, height: 28 });
  slot.onClick = () => MsgSender.CG_FABAO_LV_QUERY(id);
}
