import { box, list, popup } from '../../../../../frames';

export const scene = popup(
  { title: '通关奖励', width: 640, height: 900 },
  list(
    { var: 'list', x: 40, y: 104, width: 560, height: 746, spaceY: 8 },
    box({ ...{ runtime: 'module/yunying/huodong/shenmiao/ShenmiaoLevelRewardItem', width: 560, height: 146 } }),
  ),
);
