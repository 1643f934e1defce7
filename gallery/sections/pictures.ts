/*
 * Shows images plain, stretched, scaled, mirrored and turned, frames with a size grid, and images
 * whose path changes. A missing file and an image without a path are among the cases.
 */
import { Image } from '../../src/engine/Image';
import { loader } from '../../src/engine/loader';
import { box, common, picture } from '../looks';
import type { Page } from '../Page';

const FRAME = common('cm_frame_tanchuang2');

function framed(width: number, height: number) {
  const image = new Image(FRAME);
  // Each edge takes 90 px, so 180 by 180 leaves nothing between the edges, and 300 by 60 is lower
  // than the two edges together.
  image.sizeGrid = '90,90,90,90';
  return image.setSize(width, height);
}

export function show(page: Page) {
  page.heading('Pictures');
  page.add('as it is', picture('cm_icon_hongdian'));
  page.add('stretched to 110 x 60', picture('cm_frame_daoju3').setSize(110, 60));
  page.add('half its size', new Image('res/image/com/heroHead/1004.png').setScale(0.5));
  page.add('mirrored', new Image('res/image/com/heroHead/1001.png').setScale(-1, 1));
  const turned = page.add('turned', new Image('res/image/com/heroHead/1001.png'));
  turned.setAnchor(0.5).rotation = 15;
  page.add('no such file', box(110, 60)).addChild(new Image('nowhere/missing.gif'));

  page.heading('Frames that keep their edges');
  page.add('180 x 180', framed(180, 180));
  page.add('420 x 240', framed(420, 240));
  page.add('mirrored', framed(300, 200).setScale(-1, 1));
  page.add('lower than its edges', framed(300, 60));

  page.heading('Changing');
  page.note('Tap: the newest path wins, however late the others come.');
  const head = page.add('another head', new Image('res/image/com/heroHead/1001.png'));
  let id = 1001;
  head.onClick = () => {
    // One tap sets three paths in a row. The first asks for 1002, 1003 and 1004, and 1004 has to
    // remain even if 1002 loads last; the next tap goes on with 1005.
    for (let count = 0; count < 3; count++) head.skin = `res/image/com/heroHead/${++id}.png`;
  };
  const fromAtlas = page.add('from an atlas', new Image());
  // The image stays empty until the atlas has come, since its path is set in the callback.
  loader.load('ui/com/common.atlas', () => {
    fromAtlas.skin = common('cm_btn_lv1');
  });
}
