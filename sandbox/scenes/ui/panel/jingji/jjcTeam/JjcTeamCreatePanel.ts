/*
 * Lays out a form popup for creating a team, with rows 66 apart.
 */
import { field, joinChoice } from '../../../../arenas';
import { button, label, popup } from '../../../../frames';

/**
 * The name field takes at most 7 characters; the power field sets no such limit here.
 */
export const scene = popup(
  { width: 600, height: 440, title: '创建队伍' },
  label('战队名称', { x: 64, y: 118 }),
  ...field('txtName', { x: 190, y: 106, width: 340 }, { maxChars: 7, prompt: '请输入战队名称' }),
  label('战力要求', { x: 64, y: 184 }),
  ...field('txtPower', { x: 190, y: 172, width: 340 }),
  ...joinChoice(250),
  button('btnOK', '创建', { centerX: 0, y: 322 }),
);
