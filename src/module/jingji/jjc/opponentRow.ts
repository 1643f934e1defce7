import { askOnce } from '../../../core/askOnce';
import { urlItem } from '../../../core/Skins';
import { all, controlsIn, getLang, once, seeFirst } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { font } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Image, Label, type Node } from '../../../engine/ui';
import type { JjcInfo, JjcSelfInfo } from '../../../net/wire/records';
import { challenge } from '../../comp/contest/challenge';
import { RoleHead } from '../../comp/role/RoleHead';
import { isStrong } from './pointRules';

const STRONG = '#D45C54';
const USUAL = '#905a4d';
/** Tells the server that a player was tapped here. */
export const QUERY_TYPE = 1;

export const opponentParts = {
  head: RoleHead,
  ...all(Label, 'txtName', 'txtScore', 'txtPower', 'txtCost'),
  imgCost: Image,
  btnFight: Button,
};

/** Somebody whom the player can challenge. */
export function drawOpponent(
  row: Node,
  { roleBase, jifen }: JjcSelfInfo,
  { myZhandouli, leftFreeCnt, fightItem, isQuick }: JjcInfo,
) {
  const ui = controlsIn(row, opponentParts);
  const { uuid, name, zhandouli } = roleBase;
  const daunts = isStrong(zhandouli, myZhandouli);
  const isFree = leftFreeCnt > 0;
  set(ui.head, { data: roleBase, queryType: QUERY_TYPE });
  set(ui.txtName, { raw: true, fit: true, text: name });
  ui.txtScore.text = jifen;
  set(ui.txtPower, { text: String(zhandouli), color: daunts ? STRONG : USUAL });
  ui.imgCost.skin = isFree ? '' : urlItem(fightItem.icon);
  ui.txtCost.text = isFree ? '' : fightItem.cnt;
  ui.btnFight.label = isFree ? '免费挑战' : '挑战';
  // Others come after each fight, just as the player taps the next one.
  seeFirst(ui.btnFight, uuid);
  const fight = () => challenge(row.parent ?? row, CombatType.COMBAT_TYPE9, uuid, isQuick === 1);
  const question = getLang('对手战力{1}实力强劲，是否继续挑战', [font(zhandouli, STRONG)]);
  const ask = () => askOnce('strong opponent', question, fight, { countsNo: true });
  once(ui.btnFight, daunts ? ask : fight, 'GC_COMBAT_READY');
}
