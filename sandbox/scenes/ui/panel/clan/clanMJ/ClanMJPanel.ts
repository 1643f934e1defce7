import { element } from '../../../../../../src/engine/scene/builder';
import { countBadge } from '../../../../chat';
import { timeLine } from '../../../../days';
import { box, brush, frame, html, image, label, page, pale } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { rewardList, sideButton } from '../../../../rewards';

const figure = (name: string, x: number) =>
  box({ var: name, runtime: 'module/comp/role/FigureView', x, y: 780, scaleX: 0.62, scaleY: 0.62 });

const answer = (side: string, x: number) => [
  frame('row', { x, y: 0, width: 300, height: 84 }),
  upTo(
    '花果山水帘洞洞天福地',
    label('', {
      var: `txt${side}`,
      x: x + 14,
      y: 0,
      width: 272,
      height: 84,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
  ),
  image('', { var: `img${side}`, x: x + 258, y: -16, width: 52, height: 52 }),
];

const support = (side: string, name: string, x: number) =>
  element(
    'Button',
    { var: `btn${side}`, x, y: 520, width: 240, height: 320 },
    frame('strip', { y: 276, width: 240, height: 44 }),
    label(name, { centerX: 0, y: 282, fontSize: 28, font: brush, color: pale.title }),
  );

export const scene = page(
  { title: '盂兰盆会', back: 'btnBack', ground: 'ui/com/clan/bg_fahui.jpg' },
  timeLine(88),
  frame('window', { x: 100, y: 130, width: 520, height: 240 }),
  upTo(
    '唐僧师徒四人西天取经，途中最后一难发生在何处？',
    html({
      var: 'txtQuestion',
      x: 150,
      y: 160,
      width: 420,
      height: 180,
      align: 'center',
      valign: 'middle',
      fontSize: 24,
      leading: 4,
    }),
  ),
  box({ var: 'boxAnswers', x: 0, y: 396, width: 720, height: 84 }, ...answer('Left', 44), ...answer('Right', 376)),
  figure('figureLeft', 210),
  figure('figureRight', 490),
  ...inOnePlace(support('Left', '黄眉', 90), support('Right', '金蝉子', 370)),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { x: 636, y: 150 }),
  ...inOnePlace(
    sideButton('btnChat', '聊天', 'ui/com/friend/btn_liaotian.png', { x: 636, y: 258 }),
    countBadge('boxUnread', 'txtUnread', { x: 672, y: 250, mouseEnabled: false }),
  ),
  frame('window', { left: 0, right: 0, top: 860, bottom: 108 }),
  rewardList('list', { centerX: 0, top: 892, bottom: 140, x: undefined }),
);
