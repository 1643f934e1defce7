import { box, brush, closeHint, frame, html, image, ink, label, view } from '../../../../frames';
import { upTo } from '../../../../hints';

/** The two columns. */
const [LEFT, RIGHT] = [44, 346];
const middle = { width: 270, align: 'center' } as const;

const title = (text: string, x: number, y: number, name?: string) =>
  label(text, { ...(name && { var: name }), x: x + 10, y, ...middle, fontSize: 28, font: brush, color: ink.title });

const line = (name: string, x: number, y: number) =>
  upTo(
    '青云带领众人击败了试炼首领，夺得头筹',
    html({ var: name, x: x + 12, y, width: 266, height: 60, fontSize: 20, leading: 4 }),
  );

const column = (x: number) => frame('quietRow', { x, y: 140, width: 290, height: 560 });

const figure = (name: string, x: number) =>
  box({ var: name, runtime: 'module/comp/role/FigureView', x: x + 145, y: 612, scaleX: 0.8, scaleY: 0.8 });

export const scene = view(
  image('ui/com/common/bg_page.jpg', { width: 720, height: 1680, centerX: 0, centerY: 0 }),
  closeHint(),
  box(
    { var: 'boxPaper', width: 680, height: 1080, centerX: 0, centerY: -16 },
    frame('window', { width: 680, height: 1080 }),
    label('门派日报', { centerX: 0, y: 36, fontSize: 44, font: brush, color: ink.title }),
    label('', { var: 'txtDate', x: 54, y: 102, color: ink.faint }),
    label('主编', { x: 430, y: 102, color: ink.faint }),
    label('', { var: 'txtEditor', x: 484, y: 102, width: 150 }),
    column(LEFT),
    column(RIGHT),
    title('门派之星', LEFT, 156),
    image('', { var: 'imgPicture', x: RIGHT + 15, y: 200, width: 260, height: 420, alpha: 0.45 }),
    upTo('门派试炼', title('', RIGHT, 156, 'txtTitle')),
    figure('star', LEFT),
    figure('player', RIGHT),
    label('', { var: 'txtStar', x: LEFT + 10, y: 626, ...middle, fontSize: 24, color: ink.title }),
    upTo('昨日贡献：3860000', label('', { var: 'txtPoints', x: LEFT + 10, y: 660, ...middle, fontSize: 20 })),
    label('', { var: 'txtPlayer', x: RIGHT + 10, y: 626, ...middle, fontSize: 24, color: ink.title }),
    upTo('勇夺试炼第一', label('', { var: 'txtDesc', x: RIGHT + 10, y: 660, ...middle, fontSize: 20, fit: true })),
    title('门 派 战 讯', LEFT, 716),
    line('txtReport1', LEFT, 760),
    line('txtReport2', LEFT, 828),
    title('小 道 消 息', RIGHT, 716),
    line('txtGossip1', RIGHT, 760),
    line('txtGossip2', RIGHT, 828),
    box(
      { var: 'boxEvent', x: 140, y: 908, width: 400, height: 96 },
      frame('row', { width: 400, height: 96 }),
      upTo(
        '今日开启',
        html({ var: 'txtEvent', width: 400, height: 96, align: 'center', valign: 'middle', leading: 6 }),
      ),
    ),
  ),
);
