import { dialogTabs, pickList } from '../../../../contests';
import { box, ink, label, list, popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { emptyHead, roleHead } from '../../../../people';

const titles = ['第一名', '最强战区', '最弱战区'];

const pick = (title: string, index: number) => [
  label(title, { x: 90 + index * 180, y: 800, width: 140, align: 'center', color: ink.faint }),
  emptyHead(84, 118 + index * 180, 830),
  roleHead(`head${index + 1}`, 84, { x: 118 + index * 180, y: 830 }),
];

export const scene = popup(
  { width: 680, height: 980, title: '赛前竞猜' },
  dialogTabs(titles),
  ...inOnePlace(
    pickList('listKing', { x: 50, y: 160, height: 630 }),
    list(
      { var: 'listZone', x: 50, y: 160, width: 580, height: 630, spaceY: 8 },
      box({ runtime: 'module/jingji/zhutian/ZonePickRow', width: 580, height: 330 }),
    ),
  ),
  ...titles.flatMap(pick),
);
