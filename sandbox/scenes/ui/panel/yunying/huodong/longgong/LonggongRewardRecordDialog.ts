import { dialogTabs } from '../../../../../contests';
import { box, popup } from '../../../../../frames';

export const scene = popup(
  { title: '开启记录', width: 660, height: 900 },
  dialogTabs(['我的记录', '全服记录']),
  box({ var: 'boxLog', x: 48, y: 170, width: 564, height: 676 }),
);
