/*
 * Fills a page with numbers drawn from picture sheets, all made through one helper whose defaults
 * the caller can replace.
 */
import { set } from '../../src/engine/set';
import { DigitClip } from '../../src/engine/text/DigitClip';
import { timers } from '../../src/engine/timers';
import { box, common } from '../looks';
import type { Page } from '../Page';

function digits(value: string | number, props: Partial<DigitClip> = {}): DigitClip {
  // `props` comes last, so a caller's skin and sheet win: '+360' needs that, as the default sheet
  // has no plus sign.
  return set(new DigitClip(), { skin: common('num_huang'), sheet: '-0123456789', value: String(value) }, props);
}

export function show(page: Page) {
  page.heading('Painted digits');
  page.add('from one picture', digits(1234567890));
  page.add('another sheet', digits('+360', { skin: common('num_lv'), sheet: '+0123456789' }));
  page.add('drawn together', digits('-8848', { spaceX: -8 }));
  page.add('half the size', digits(2024).setScale(0.5));

  page.heading('In a given width');
  for (const align of ['left', 'center', 'right'] as const) {
    const field = box(200, 40);
    field.addChild(digits(42, { align })).width = 200;
    page.add(align, field);
  }

  page.heading('Changing');
  const power = page.add('counts up', digits(0));
  timers.loop(50, power, () => {
    // The value was set as a string; without Number the first step would give '037' instead of 37.
    power.value = Number(power.value) + 37;
  });
}
