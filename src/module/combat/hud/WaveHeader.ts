import { getLang, type Ui } from '../../../core/screen';
import { tween } from '../../../engine/tweens';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import { Grid } from '../../comp/grid/Grid';

export type Wave = Messages['GC_QINGSHI_START'];

/** The buffs that the player has won in the waves before. */
export const buffsOf = (wave?: Wave) => wave?.[5] ?? [];

export const waveControls = {
  boxWave: Node,
  gridWave: Grid,
  htmlWave: HtmlText,
  htmlWaveLeft: HtmlText,
  txtWave: Label,
  btnWaveBuff: Button,
};

const BANNER_MS = 1000;
const FADE_MS = 2000;

/** Tells which wave comes, what it brings, and how many are left. */
export function drawWave(ui: Ui<typeof waveControls>, [count, countAll, info, rewardIndex, left]: Wave) {
  ui.boxWave.visible = true;
  ui.btnWaveBuff.visible = true;
  ui.gridWave.data = info.items[rewardIndex - 1]?.item ?? null;
  ui.htmlWave.html = getLang("击败(<font color='#74C79A'>{1}</font>/{2})波敌人可通关", [count, countAll]);
  ui.htmlWaveLeft.html = getLang("还差<font color='#74C79A'>{1}</font>波", [left]);
  ui.txtWave.text = getLang('第{1}波来袭', [count]);
  ui.txtWave.alpha = 1;
  tween(ui.txtWave, { alpha: 0 }, FADE_MS, { delay: BANNER_MS, replace: true });
}
