import { urlClan } from '../../../core/Skins';
import { all, controlsIn, getLang, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, type Node } from '../../../engine/ui';
import type { UnionWarMatchInfo } from '../../../net/wire/records';

const sideControls = { imgFlag: Image, ...all(Label, 'txtName', 'txtServer', 'txtPower', 'txtRank') };

interface Side {
  name: string;
  server: string;
  power: number;
  rank: number;
  bannerID: number;
}

/** Two clans that fight each other. */
export class ClanBattleListItem extends widget({
  scene: 'ui/panel/clan/clanBattle/ClanBattleListItem.scene',
  controls: { ...all(sideControls, 'boxLeft', 'boxRight') },
}) {
  private match: UnionWarMatchInfo | undefined;

  setData(match: UnionWarMatchInfo) {
    this.match = match;
    this.redraw();
  }

  protected override draw() {
    const { ui, match } = this;
    if (!match) return;
    drawSide(ui.boxLeft, {
      ...{ name: match.nameLeft, server: match.svrNameLeft, power: match.zhandouliLeft },
      ...{ rank: match.rankLeft, bannerID: match.bannerIDLeft },
    });
    drawSide(ui.boxRight, {
      ...{ name: match.nameRight, server: match.svrNameRight, power: match.zhandouliRight },
      ...{ rank: match.rankRight, bannerID: match.bannerIDRight },
    });
  }
}

function drawSide(box: Node, { name, server, power, rank, bannerID }: Side) {
  const ui = controlsIn(box, sideControls);
  ui.imgFlag.skin = urlClan(bannerID);
  set(ui.txtName, { raw: true, fit: true, text: name });
  set(ui.txtServer, { fit: true, text: server });
  ui.txtPower.text = power;
  ui.txtRank.text = getLang('门派排名：{1}', [rank]);
}
