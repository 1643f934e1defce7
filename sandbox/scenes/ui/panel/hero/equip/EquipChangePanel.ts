/*
 * Popup for changing a piece of equipment: a list of candidates, or a note that there are none,
 * above a comparison. The comparison shows either one piece alone or the worn and the new one side
 * by side, all built by the same piece factory. One button at the foot carries out the choice.
 */
import { box, brush, button, frame, image, ink, label, popup } from '../../../../frames';
import { inOnePlace } from '../../../../hints';
import { slot, slotList } from '../../../../items';

/**
 * Names and values are separate labels with several lines, so both need the same leading or their
 * lines drift apart.
 */
const lines = { leading: 8 } as const;
const value = { ...lines, width: 84, align: 'right', color: '#2d5f45' } as const;

/** A piece and what it gives. */
const piece = (name: string, x: number) =>
  box(
    { var: name, x, width: 264, height: 404 },
    frame('row', { width: 264, height: 404 }),
    slot({ name: 'grid', x: 77, y: 20 }),
    label('', { name: 'txtName', x: 12, y: 138, width: 240, align: 'center', font: brush, fontSize: 28, fit: true }),
    ...inOnePlace(
      label('', { name: 'txtBase', x: 24, y: 184, width: 130, ...lines }),
      label('', { name: 'txtBaseV', x: 156, y: 184, ...value }),
    ),
    ...inOnePlace(
      label('', { name: 'txtExtra', x: 24, y: 272, width: 130, color: ink.faint, ...lines }),
      label('', { name: 'txtExtraV', x: 156, y: 272, ...value }),
    ),
  );

/**
 * A single piece is centred by 198 + 264 + 198 = 660; a pair runs from 48 to 312 and from 348 to
 * 612. The child names repeat in all pieces, so look them up within a piece, not across the popup.
 * The arrow comes last as it overlaps both by 4.
 */
export const scene = popup(
  { width: 660, height: 940, title: '头冠', titleName: 'txtTitle' },
  ...inOnePlace(
    slotList('list', { x: 60, y: 104, width: 540, height: 240, spaceX: 33, spaceY: 20 }),
    box(
      { var: 'boxEmpty', x: 60, y: 104, width: 540, height: 240 },
      image('ui/com/common/img_kongbai.png', { centerX: 0 }),
      label('暂无可穿戴的装备', { centerX: 0, y: 180, color: ink.faint }),
    ),
  ),
  ...inOnePlace(
    box({ var: 'boxOne', y: 366, width: 660, height: 404 }, piece('pieceOne', 198)),
    box(
      { var: 'boxBoth', y: 366, width: 660, height: 404 },
      piece('pieceWorn', 48),
      piece('pieceNew', 348),
      image('ui/com/common/cm_btn_jiantou_you.png', { x: 308, y: 180, width: 44, height: 44 }),
    ),
  ),
  button('btnDo', '穿戴', { centerX: 0, y: 800 }),
);
