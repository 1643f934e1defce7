import { box, frame, label, pale, view } from '../../../frames';
import { upTo } from '../../../hints';
import { roleHead } from '../../../people';

/** A side comes in over the whole width. */
const card = (number: number, y: number) =>
  box(
    { var: `card${number}`, x: 0, y, width: 720, height: 150 },
    frame('tip', { x: number === 1 ? 20 : 240, width: 460, height: 150 }),
    roleHead('head', 110, { x: number === 1 ? 40 : 260, y: 20 }),
    label('', {
      name: 'txtName',
      x: number === 1 ? 166 : 386,
      y: 22,
      width: 290,
      height: 34,
      fontSize: 28,
      color: pale.title,
    }),
    upTo(
      '至尊王者（9999）',
      label('', { name: 'txtLv', x: number === 1 ? 166 : 386, y: 62, width: 290, color: pale.text }),
    ),
    upTo('38600000', label('', { name: 'txtPower', x: number === 1 ? 166 : 386, y: 98, width: 290, color: pale.text })),
  );

const figure = (number: number) =>
  box({
    var: `figure${number}`,
    runtime: 'module/comp/role/FigureView',
    x: number === 1 ? 190 : 530,
    y: 860,
    scaleX: 0.7,
    scaleY: 0.7,
  });

export const scene = view(figure(1), figure(2), box({ var: 'boxFx', x: 360, y: 640 }), card(1, 180), card(2, 920));
