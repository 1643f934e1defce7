import { homeButton } from '../../../assistants';
import { box, brush, button, frame, html, image, label, page, pale } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { slot } from '../../../items';
import { sideButton } from '../../../rewards';

const plate = { y: 118, align: 'center', color: '#ffe9b8', stroke: 4, strokeColor: '#2f1c10' } as const;

const towers = [1, 2, 3, 4].map((tower) =>
  box(
    { var: `boxTower${tower}`, x: 566, y: 64 + tower * 162, width: 150, height: 156 },
    ...inOnePlace(
      image(`ui/com/towerCamp/frame_camp_B_${tower}.png`, { name: 'imgFrame' }),
      upTo('一气圣境', label('', { name: 'txtName', x: -73, width: 223, fontSize: 28, font: brush, ...plate })),
      upTo('三天后开启', label('', { name: 'txtOpen', width: 150, fontSize: 20, ...plate })),
    ),
  ),
);

const floor = (name: string, x: number, y: number) =>
  box({ var: name, runtime: 'module/towerCamp/TowerCampItem', x, y, width: 216, height: 330 });

export const scene = page(
  { title: '天地玄境', back: 'btnBack', ground: 'ui/com/towerCamp/bg_xuanjing.jpg' },
  box({ var: 'rankBox', runtime: 'module/tower/TowerRankBox', x: 14, y: 110, width: 330, height: 124 }),
  label('玄境排行', { x: 44, y: 124, fontSize: 18, color: pale.title }),
  sideButton('btnRule', '规则', 'ui/com/towerCamp/btn_guize.png', { x: 632, y: 112 }),
  ...towers,
  floor('floorNext', 258, 290),
  floor('floorNow', 48, 520),
  sideButton('btnPeek', '窥探天命', 'ui/com/towerCamp/btn_chakan.png', { x: 26, y: 266 }, 'redPeek'),
  sideButton('btnPass', '天地令', 'ui/com/towerCamp/btn_tequan.png', { x: 26, y: 372 }, 'redPass'),
  sideButton('btnReward', '进度奖励', 'ui/com/towerCamp/btn_jiangli.png', { x: 130, y: 266 }, 'redReward'),
  box(
    { y: 884, centerX: 0, width: 574, height: 58 },
    frame('row', { x: -63, width: 700, height: 58 }),
    upTo('', html({ var: 'txtRule', y: 12, width: 574, fontSize: 28 })),
  ),
  box(
    { x: 24, y: 958, width: 336, height: 170 },
    frame('tip', { width: 336, height: 170 }),
    label('首通奖励', { x: 40, y: 14, fontSize: 18, color: pale.title }),
    slot({ var: 'grid1', x: 74, y: 44 }),
    slot({ var: 'grid2', x: 196, y: 44 }),
    image('ui/cn/towerCamp/img_gailv.png', { var: 'imgChance', x: 43, y: 36 }),
  ),
  upTo(
    '剩余体力：12/12',
    label('', { var: 'txtStamina', x: 400, y: 976, fontSize: 24, color: '#fff3d6', stroke: 3, strokeColor: '#3a2a1c' }),
  ),
  ...inOnePlace(
    button('btnFight', '挑战', { x: 414, y: 1024 }),
    image('ui/cn/towerCamp/img_yitongguan.png', { var: 'imgCleared', x: 440, y: 1034, scaleX: 1.6, scaleY: 1.6 }),
  ),
  homeButton,
);
