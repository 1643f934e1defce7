/*
 * Describes the masters dialog: two tabs, the present and the next stage side by side, the
 * attributes that change between them, and the demand with its progress bar. One boxInfo serves
 * both tabs.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import { bar, box, frame, html, image, ink, label, list, popup } from '../../../frames';
import { inOnePlace } from '../../../hints';

/**
 * Centres a 150 wide emblem over a line of rich text; the three names become the vars by which the
 * box and its two parts are reached.
 */
const stage = (name: string, emblem: string, text: string, x: number) =>
  box(
    { var: name, x, y: 0, width: 230, height: 190 },
    image('ui/com/stove/t_lqzs_bg.png', { var: emblem, centerX: 0, width: 150, height: 150 }),
    html({ var: text, y: 156, width: 230, height: 30 }),
  );

/**
 * Shared by the four labels of a row so that they stay on one middle line.
 */
const cell = { height: 44, valign: 'middle', fontSize: 24, fit: true } as const;

/**
 * Names rather than vars, since the list repeats this row. At 44 high, six rows fill the list's
 * 264.
 */
const attr = box(
  { width: 600, height: 44 },
  image('ui/com/common/frame_shuxing_zengjia.png', { name: 'bg', x: 330, y: 8, width: 116, height: 28 }),
  label('', { name: 'txtName', x: 20, width: 150, ...cell }),
  label('', { name: 'txtNow', x: 176, width: 130, ...cell }),
  label('', { name: 'txtRise', x: 338, width: 100, align: 'center', ...cell, color: '#2d5f45' }),
  label('', { name: 'txtNext', x: 460, width: 130, align: 'right', ...cell, color: ink.title }),
);

/**
 * The stages at 70 and 414 leave equal margins of 70 and a gap of 114, in which the 54 wide arrow
 * has 30 on either side.
 */
export const scene = popup(
  { width: 714, height: 960, title: '品阶宗师', titleName: 'txtTitle' },
  box(
    { var: 'tab', centerX: 0, y: 98, width: 380, height: 56 },
    ...['品阶', '强化'].map((text, index) =>
      element('Button', { label: text, labelSize: 26, x: index * 195, width: 185, height: 56 }),
    ),
    script('module/comp/base/Tab'),
  ),
  box(
    { var: 'boxInfo', y: 176, width: 714, height: 740 },
    ...inOnePlace(stage('boxNow', 'imgNow', 'txtNow', 70), stage('boxNext', 'imgNext', 'txtNext', 414)),
    image('ui/com/common/cm_btn_jiantou_you.png', { var: 'imgArrow', x: 330, y: 54, width: 54, height: 54 }),
    frame('row', { x: 42, y: 208, width: 630, height: 290 }),
    list({ var: 'list', x: 57, y: 221, width: 600, height: 264 }, attr),
    frame('strip', { x: 17, y: 524, width: 680, height: 56 }),
    html({ var: 'txtDemand', y: 538, height: 30, fit: true }),
    ...bar('imgBar', { x: 145, y: 604, width: 423, height: 24 }),
    label('', { var: 'txtBar', x: 145, y: 632, width: 423, align: 'center' }),
    label('', { var: 'txtNote', y: 690, width: 714, align: 'center', color: ink.faint }),
  ),
);
