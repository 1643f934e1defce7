import { banner } from '../../../../clans';
import { box, brush, closeHint, frame, image, ink, label, view } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { emptyHead, roleHead } from '../../../../people';

const clan = (name: string, y: number) =>
  box(
    { var: name, x: 60, y, width: 560, height: 100 },
    frame('row', { width: 560, height: 100 }),
    banner('imgFlag', 60, { x: 20, y: 12 }),
    label('', { name: 'txtName', x: 100, y: 34, width: 220, height: 30, fontSize: 24, color: ink.title }),
    upTo('总伤害：3860.25亿', label('', { name: 'txtHurt', x: 330, y: 36, width: 214, align: 'right', fontSize: 20 })),
  );

const best = (place: number) => {
  const empty = emptyHead(110, 32, 16);
  const middle = { x: 6, width: 162, align: 'center', fontSize: 20 } as const;
  return box(
    { var: `best${place}`, x: 60 + place * 193, y: 590, width: 174, height: 250 },
    frame('row', { width: 174, height: 250 }),
    ...inOnePlace(roleHead('head', 110, { x: 32, y: 16 }), { ...empty, props: { ...empty.props, name: 'imgNobody' } }),
    label('', { name: 'txtServer', ...middle, y: 136 }),
    label('', { name: 'txtName', ...middle, y: 164, height: 28, color: ink.title }),
    upTo('总伤害:386亿', label('', { name: 'txtHurt', ...middle, y: 200, fit: true })),
  );
};

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: 680, height: 920, centerX: 0, centerY: 0 },
    image('ui/com/clanHunt/p_sldi.png', { var: 'imgBg', width: 680, height: 920 }),
    image('ui/com/clanHunt/ccdf_frame_jieguo.png', { var: 'imgTop', x: 140, y: 20, width: 400, height: 60 }),
    label('盘丝竞猎', { var: 'txtTop', centerX: 0, y: 28, fontSize: 36, font: brush }),
    image('ui/cn/clanHunt/p_image_sl.png', { var: 'imgWord', x: 210, y: 90, width: 260, height: 130 }),
    upTo(
      '2026/12/31-2027/01/01',
      label('', { var: 'txtDate', centerX: 0, y: 234, width: 400, align: 'center', color: '#efe2c4' }),
    ),
    clan('boxOwn', 280),
    label('对阵', { centerX: 0, y: 386, fontSize: 28, font: brush, color: '#efe2c4' }),
    ...inOnePlace(
      clan('boxOther', 424),
      label('本轮匹配轮空，自动获胜', { var: 'txtNobody', centerX: 0, y: 460, fontSize: 26, color: '#efe2c4' }),
    ),
    label('门派伤害前三', { centerX: 0, y: 546, fontSize: 26, font: brush, color: '#efe2c4' }),
    ...[0, 1, 2].map(best),
  ),
);
