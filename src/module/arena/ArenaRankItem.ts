import { getLang } from '../../core/screen';
import { font } from '../../core/text';
import type { JjcLadderRole } from '../../net/wire/records';
import { PlayerStand, type Standing } from '../comp/contest/PlayerStand';

const STRONGER = '#d63434';
const USUAL = '#f8d67d';

/** Somebody on the ladder: an opponent or one of the first three. Without anybody it is not there. */
export class ArenaRankItem extends PlayerStand {
  /** Whoever has more power than `ownPower` is told from the others. */
  setData(entry: JjcLadderRole | undefined, ownPower: number, standing: Standing) {
    this.visible = entry !== undefined;
    if (!entry) return;
    const { rank, roleBase } = entry;
    const color = roleBase.zhandouli > ownPower ? STRONGER : USUAL;
    const lines = [getLang('第{1}名', [rank]), font(roleBase.zhandouli, color)];
    this.show(roleBase, { place: rank, lines, ...standing });
  }
}
