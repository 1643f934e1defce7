import { all, type Ui } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { CombatFinishInfo } from '../../../net/wire/records';

export const teamControls = {
  boxTeams: Node,
  ...all(Image, 'imgTeam1', 'imgTeam2', 'imgTeam3'),
  ...all(Label, 'txtTeam1', 'txtTeam2', 'txtTeam3'),
  ...all(Node, 'nowTeam1', 'nowTeam2', 'nowTeam3'),
};

const PLAIN = 'ui/com/combat/zd_frame_duiwu.png';
const results = {
  won: { text: '胜', color: '#f6d44c', strokeColor: '#52321c', skin: 'ui/com/combat/zd_frame_duiwu01.png' },
  lost: { text: '败', color: '#bd6657', strokeColor: '#482721', skin: 'ui/com/combat/zd_frame_duiwu02.png' },
};

/** Tells how the teams before the present one, which counts from 1, have fought. */
export function drawTeamMarks(ui: Ui<typeof teamControls>, teams: CombatFinishInfo['teamList'], present: number) {
  ui.boxTeams.visible = true;
  for (const number of [1, 2, 3] as const) {
    const over = number < present ? results[teams[number - 1]?.isWin === 1 ? 'won' : 'lost'] : undefined;
    const { text = '', color = '', strokeColor = '', skin = PLAIN } = over ?? {};
    set(ui[`imgTeam${number}`], { skin });
    set(ui[`txtTeam${number}`], { text, color, strokeColor });
    ui[`nowTeam${number}`].visible = number === present;
  }
}
