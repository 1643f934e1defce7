import { banner } from '../../../../clans';
import { box, brush, frame, ink, label, part } from '../../../../frames';
import { upTo } from '../../../../hints';

const side = (name: string, x: number, flagX: number, textX: number) => {
  const text = { x: textX, width: 170, fontSize: 20 };
  return box(
    { var: name, x, width: 270, height: 130 },
    banner('imgFlag', 70, { x: flagX, y: 20 }),
    label('', { name: 'txtName', ...text, y: 12, height: 28, fontSize: 24, color: ink.title }),
    label('', { name: 'txtServer', ...text, y: 44, color: ink.faint }),
    upTo('96000000', label('', { name: 'txtPower', ...text, y: 70 })),
    upTo('门派排名：12', label('', { name: 'txtRank', ...text, y: 96 })),
  );
};

export const scene = part(
  600,
  130,
  frame('row', { width: 600, height: 130 }),
  side('boxLeft', 6, 10, 90),
  label('对', { x: 284, y: 46, fontSize: 36, font: brush, color: '#9b4e41' }),
  side('boxRight', 326, 190, 10),
);
