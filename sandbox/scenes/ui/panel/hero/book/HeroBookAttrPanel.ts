/*
 * Pops up a titled list of attributes, one name and value per row.
 */
import { box, brush, ink, label, list, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * Shared by both cell labels, so name and value keep one height and baseline; fit is there for
 * long texts.
 */
const text = { height: 40, valign: 'middle', fontSize: 24, fit: true } as const;

/**
 * The name ends at 220 and the value runs from 230 to 390, within the row's 400.
 */
export const scene = popup(
  { width: 560, height: 560, titleName: 'txtTitle' },
  label('', {
    var: 'txtTitle',
    x: 80,
    y: 34,
    width: 400,
    align: 'center',
    font: brush,
    fontSize: 36,
    color: ink.title,
  }),
  label('', { var: 'txtSubTitle', y: 96, centerX: 0, color: ink.faint }),
  list(
    { var: 'list', x: 80, y: 138, width: 400, height: 360, spaceY: 6, repeatX: 1 },
    box(
      { width: 400, height: 40 },
      upTo('法术伤害加成', label('', { name: 'txtName', width: 220, ...text })),
      upTo('+12.34%', label('', { name: 'txtValue', x: 230, width: 160, align: 'right', color: '#508769', ...text })),
    ),
  ),
);
