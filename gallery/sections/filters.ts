/*
 * Puts the same small card on the page again and again, each time under another look, such as a
 * colour matrix, gray or a tint. Looks are set on the node itself, so each sample builds a card of
 * its own. Two spots of light then compare plain and additive drawing, and a button flips gray on
 * a card already shown.
 */
import { Image } from '../../src/engine/Image';
import type { ColorMatrix } from '../../src/engine/looks';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { HtmlText } from '../../src/engine/text/HtmlText';
import { button, picture, text } from '../looks';
import type { Page } from '../Page';

/**
 * Four rows of five: red, green, blue and alpha out, each from four factors and an amount to add.
 * 'darker' turns 200 into 80. 'in one colour' drops the colours that come in and keeps alpha, so
 * only the shape remains.
 */
const looks: Record<string, ColorMatrix> = {
  lighter: [1, 0, 0, 0.3, 0, 0, 1, 0, 0.3, 0, 0, 0, 1, 0.3, 0, 0, 0, 0, 1, 0],
  darker: [0.4, 0, 0, 0, 0, 0, 0.4, 0, 0, 0, 0, 0, 0.4, 0, 0, 0, 0, 0, 1, 0],
  redder: [1, 0, 0, 0, 100, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0],
  'in one colour': [0, 0, 0, 0, 0xd9, 0, 0, 0, 0, 0xb3, 0, 0, 0, 0, 0x6a, 0, 0, 0, 1, 0],
};

/** A small card with a picture, texts and a button. */
function card() {
  const made = new Node().setSize(190, 190);
  made.addChild(picture('cm_frame_daoju5')).setPos(10, 10);
  made.addChild(new Image('res/image/com/item/501.png')).setPos(10, 10);
  made.addChild(text('玄铁剑', { color: '#f0c24a' })).setPos(126, 20);
  const markup = made.addChild(new HtmlText()).setPos(126, 60);
  markup.html = "<span color='#7fd08a'>+12</span>";
  made.addChild(button('打造')).setPos(0, 128);
  return made;
}

export function show(page: Page) {
  page.heading('Looks');
  page.add('as it is', card());
  for (const [name, matrix] of Object.entries(looks)) page.add(name, card()).filters = [matrix];
  page.add('gray', card()).gray = true;
  page.add('disabled', card()).disabled = true;
  const partly = page.add('gray but for the button', card());
  // Leaves out the last child, so `card` has to add its button last.
  for (const child of partly.children.slice(0, -1)) child.gray = true;
  // The order counts: a red of 100 becomes 40 and then 140 with darker first, but 200 and then 80
  // with redder first.
  page.add('two at once', card()).filters = [looks.darker, looks.redder];
  page.add('half clear', card()).alpha = 0.5;
  page.add('half clear and gray', set(card(), { alpha: 0.5, gray: true }));
  page.add('tinted', card()).tint = 0xffb070;

  page.heading('Light');
  const glow = (additive: boolean) => {
    const ground = new Image('res/image/cn/loading/loading1.jpg').setSize(200, 140);
    const spot = ground.addChild(picture('cm_loading_quan1')).setPos(30, 0).setSize(140, 140);
    spot.additive = additive;
    return ground;
  };
  page.add('laid over', glow(false));
  page.add('added', glow(true));

  page.heading('Changing');
  const changing = page.add('set and cleared', card());
  page.add(
    'gray',
    button('灰', () => (changing.gray = !changing.gray)),
  );
}
