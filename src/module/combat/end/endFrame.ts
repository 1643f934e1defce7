import { all, Picture, type Ui } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Node } from '../../../engine/ui';
import type { Outcome } from './Outcome';
import type { Shown } from './Shown';

// What lies round all results: their title, and the buttons that lead away

export const frameControls = {
  ...all(Node, 'boxContent', 'boxBottom', 'spTitle'),
  ...all(Button, 'btnClose', 'btnBackTo', 'btnNextCopy', 'btnOverview', 'btnClose2', 'btnConfirm'),
  ...all(Button, 'btnCall', 'btnHeroUp', 'btnEquip'),
  bg: Picture,
  imgTitle: Image,
  txtTitle: HtmlText,
};

type FrameUi = Ui<typeof frameControls>;

const WITH_BOSS = 15;

const TITLE_SIZE = 32;
const NARROW_TITLE = 236;
const NARROW_FRAME = 414;
const FRAME_MARGIN = 178;
/** Half a button and half a gap: a button that stands alone is in the middle. */
const ALONE = 110;

/** `place` is the usual height of the title. */
export function showTitle({ spTitle, txtTitle, imgTitle }: FrameUi, outcome: Outcome, shown: Shown, place: number) {
  const { title = outcome.data.title, lift = 0 } = shown;
  set(txtTitle, { fontSize: TITLE_SIZE, color: outcome.titleColor, align: 'center', centerX: 0, html: title });
  const { width } = txtTitle.layout;
  imgTitle.skin = `ui/com/combatEnd/slsb_frame_guan${outcome.hasWon ? 0 : 1}.png`;
  set(imgTitle, { width: width > NARROW_TITLE ? width + FRAME_MARGIN : NARROW_FRAME, centerX: 0 });
  set(spTitle, { visible: title !== '', y: place - lift });
}

/** `place` is where the row of buttons usually begins. */
export function showButtons(
  ui: FrameUi,
  { data, hasWon }: Outcome,
  { back = '返回玩法', next = '' }: Shown,
  place: number,
) {
  set(ui.btnBackTo, { visible: back !== false, label: back || '' });
  set(ui.btnNextCopy, { visible: next !== '', label: next });
  for (const button of [ui.btnClose2, ui.btnConfirm]) button.visible = data.showType === WITH_BOSS;
  ui.boxBottom.x = place + (back === false && !next ? ALONE : 0);
  ui.btnOverview.skin = `ui/com/combatEnd/slsb_icon_shuju${hasWon ? 2 : 1}.png`;
}
