/*
 * Draws a 司命 picture with its level between two words.
 */
import { box, brush, image, label, part } from '../../../../../frames';

/**
 * Spans the whole width of 194, so the word stays centred whatever its length.
 */
const word = (name: string, text: string, y: number) =>
  label(text, {
    var: name,
    y,
    width: 194,
    align: 'center',
    font: brush,
    fontSize: 26,
    stroke: 3,
    strokeColor: '#2a2420',
  });

/**
 * boxTxts groups the two words, so they can be hidden together while txtLv stays.
 */
export const scene = part(
  194,
  245,
  image('', { var: 'imgIcon', width: 194, height: 245 }),
  box({ var: 'boxTxts', width: 194, height: 245 }, word('txtFont1', '司命', 54), word('txtFont2', '阶', 160)),
  label('', {
    var: 'txtLv',
    y: 92,
    width: 194,
    height: 60,
    align: 'center',
    valign: 'middle',
    font: brush,
    fontSize: 52,
    color: '#f2edd2',
    stroke: 4,
    strokeColor: '#100f0f',
  }),
);
