import { setBarWidth } from '../../../core/display/bar';
import { urlItem } from '../../../core/Skins';
import { all, getLang, type Ui } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { AttrPair, YufuQianghuaInfo } from '../../../net/wire/records';
import { AttrUp } from '../../comp/attrUp/AttrUp';
import { Cost } from '../../comp/item/Cost';
import { showOnly } from '../showOnly';

export const strengthControls = {
  attrUp: AttrUp,
  ...all(Label, 'txtLv', 'txtExp', 'txtPrice1', 'txtPrice10', 'txtPriceUp'),
  ...all(Image, 'imgCost1', 'imgCost10', 'imgCostUp', 'imgExp'),
  ...all(Button, 'btnUp1', 'btnUp10', 'btnSingle', 'btnTianfu'),
  ...all(Node, 'boxPair', 'boxSingle', 'boxPriceUp', 'boxMax'),
  txtTianfu: HtmlText,
};

type StrengthUi = Ui<typeof strengthControls>;

/** What can be done next, by the server's code. */
const [TOP, STRENGTHEN] = [0, 1];

const BAR = 423;
const WIDTH = 720;
const GAP = 5;
const actions = ['boxPair', 'boxSingle', 'boxMax'] as const;
const prices = { enough: '#66635e', short: '#974c3f' };

/** Name and value, the value in the colour of what a player gains. */
export const coloured = ({ key, value }: AttrPair, color = greenColor) =>
  `${AttrSet.getKey(key) ?? ''}${font(`+${AttrSet.getValue(key, value)}`, color)}`;

/** How strong the yufu of a camp is, and what the next step takes. */
export function showStrength(ui: StrengthUi, info: YufuQianghuaInfo) {
  const { nowAttrs, nextAttrs, lv, exp, maxExp, op, needItems, yufuCamp } = info;
  const isTop = yufuCamp.item !== null && op === TOP;
  ui.attrUp.data = [nowAttrs, nextAttrs];
  ui.txtLv.text = getLang('等级:{1}', [lv]);
  ui.txtExp.text = isTop ? '已满级' : `${exp}/${maxExp}`;
  setBarWidth(ui.imgExp, isTop ? BAR : (BAR * exp) / maxExp);
  showTalent(ui, info);

  showOnly(ui, actions, [
    !yufuCamp.item ? 'boxSingle' : isTop ? 'boxMax' : op === STRENGTHEN ? 'boxPair' : 'boxSingle',
  ]);
  ui.btnSingle.label = yufuCamp.item ? '升级' : '前往炼制';
  const [cost] = needItems;
  ui.boxPriceUp.visible = yufuCamp.item !== null && cost !== undefined;
  if (!cost) return;
  for (const icon of [ui.imgCost1, ui.imgCost10, ui.imgCostUp]) icon.skin = urlItem(cost.icon);
  Cost.price(ui.txtPrice1, cost, prices);
  Cost.price(ui.txtPrice10, { id: cost.id, cnt: 10 * cost.cnt }, prices);
  Cost.price(ui.txtPriceUp, cost, prices);
}

/** The line and the button behind it stand in the middle together. */
function showTalent({ txtTianfu, btnTianfu }: StrengthUi, { lv, tianfu }: YufuQianghuaInfo) {
  const [first, second] = tianfu;
  set(txtTianfu, { fontSize: 22, color: '#928f8a' });
  if (lv === 0) txtTianfu.html = getLang('强化满时可升级，激活天赋属性');
  else txtTianfu.html = second ? getLang('{1}级天赋:{2},{3}', [lv, coloured(first), coloured(second)]) : '';
  txtTianfu.x = (WIDTH - txtTianfu.contentWidth - GAP - btnTianfu.width) / 2;
  btnTianfu.x = txtTianfu.x + txtTianfu.contentWidth + GAP;
}
