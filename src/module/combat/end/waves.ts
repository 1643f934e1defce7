import { setBarWidth } from '../../../core/display/bar';
import { all, getLang, panels, type Ui } from '../../../core/screen';
import { font } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import { Grid } from '../../comp/grid/Grid';
import type { Outcome } from './Outcome';
import type { Shown } from './Shown';

export const waveControls = {
  spQingshi: Node,
  ...all(Image, 'imgWaveLine1', 'imgWaveLine2', 'imgWaves', 'imgWaveGoals'),
  ...all(Label, 'txtWaveTitle', 'txtWaveGoals', 'txtWaveGoal1', 'txtWaveGoal2', 'txtWaveGoal3'),
  htmlWaves: HtmlText,
  ...all(Grid, 'gridWave1', 'gridWave2', 'gridWave3'),
};

type WaveUi = Ui<typeof waveControls>;

const CLAIMED = 2;
const LONG_BAR = 396;
const SHORT_BAR = 241;
/** The lower bar runs for so long. */
const RUN_MS = 1000;
const FADE_MS = 100;

/** How many waves were beaten, and what that brings. */
export function waves(ui: WaveUi, { hasWon }: Outcome): Shown {
  const result = panels.CombatPanel.qingshiArgs2;
  if (!result) return { title: '' };
  const { waves: passed, waveCnt, info, lv } = result;
  const color = hasWon ? '#d69a71' : '#d4dbcc';
  for (const line of [ui.imgWaveLine1, ui.imgWaveLine2]) {
    line.skin = `ui/com/combatEnd/slsb_line_shouhuo${hasWon ? '' : '2'}.png`;
  }
  ui.txtWaveTitle.color = color;
  set(ui.txtWaveGoals, {
    color,
    text: getLang('通关{1}波可获得以下奖励', [info.items.map(({ cnt }) => cnt).join('/')]),
  });
  ui.htmlWaves.color = hasWon ? '#c5b58e' : '#bdc4c7';
  // Language packs have the line with the usual total.
  ui.htmlWaves.html = getLang('{1}/12波', [font(passed, '#57b07f', 24)]).replace('/12', `/${waveCnt}`);
  setBarWidth(ui.imgWaves, (LONG_BAR * passed) / (waveCnt || 1));
  const goals = showGoals(ui, info.items, passed);
  const last = goals.at(-1)?.cnt || 1;
  /** Each goal lights up when the bar reaches it, and the others at the end. */
  const move = (ms: number) => {
    const value = passed * Math.min(ms / RUN_MS, 1);
    setBarWidth(ui.imgWaveGoals, Math.floor(Math.min(value / last, 1) * SHORT_BAR));
    for (const { cnt, label } of goals) {
      const reachedAt = cnt < passed ? (RUN_MS * cnt) / passed : RUN_MS;
      label.alpha = Math.min(Math.max((ms - reachedAt) / FADE_MS, 0), 1);
    }
    return ms >= RUN_MS + FADE_MS;
  };
  move(0);
  return { areas: [ui.spQingshi], title: getLang('骨冢闯关第{1}关', [lv]), isTall: true, move };
}

type Reward = NonNullable<typeof panels.CombatPanel.qingshiArgs2>['info']['items'][number];

function showGoals(ui: WaveUi, rewards: readonly Reward[], passed: number) {
  return ([1, 2, 3] as const).map((place) => {
    const slot = ui[`gridWave${place}`];
    const label = ui[`txtWaveGoal${place}`];
    const { cnt = 0, item = null, state = 0 } = rewards.at(place - 1) ?? {};
    slot.data = item;
    slot.marks = { select: state === CLAIMED };
    if (passed >= cnt) set(label, { text: '已达成', color: '#AF8455' });
    else set(label, { text: getLang('还差{1}波', [cnt - passed]), color: '#C6B68F' });
    return { cnt, label };
  });
}
