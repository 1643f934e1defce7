import { List } from '../../engine/controls/List';
import type { ScrollArea } from '../../engine/controls/ScrollArea';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';

/** Smaller ones are parts of something that speaks for itself. */
const SMALLEST = { width: 400, height: 240 };
const PICTURE = 176;
const NOTE = 'emptyNote';

/** Screens with such a part say in words of their own that there is nothing. */
const ownWords = /empty|none/i;
const silent = new WeakSet<ScrollArea>();

/** For a list of which another part of the screen tells that it is empty; call it in `init`. */
export const staySilent = (list: ScrollArea) => silent.add(list);

function makeNote(words: string) {
  const note = set(new Node(), { name: NOTE, centerX: 0, centerY: 0, mouseEnabled: false });
  // On paper nobody sees the edge; on a picture the text can be read by it.
  const text = { y: PICTURE, fontSize: 24, color: '#6b5a45', stroke: 4, strokeColor: '#efe5cb' };
  note.setSize(SMALLEST.width, PICTURE + 34);
  note.addChild(new Image('client/com/common/img_kongbai.png')).centerX = 0;
  note.addChild(set(new Label(words), text)).centerX = 0;
  return note;
}

/** Says in the middle of a list that there is nothing, for as long as that is so. */
export function noteEmpty(list: ScrollArea, isEmpty: boolean, words = '暂无信息') {
  const note = list.childByName(NOTE);
  if (!isEmpty) note?.destroy();
  else if (!note) list.addChild(makeNote(words));
}

/** Lets the lists that fill a screen tell that they have been given nothing to show. */
export function speakWhenEmpty(ui: object) {
  if (Object.keys(ui).some((name) => ownWords.test(name))) return;
  for (const control of Object.values(ui)) {
    const list = 'list' in control ? control.list : control;
    if (!(list instanceof List)) continue;
    // Without entries it is still waiting for them.
    list.on('filled', (entries?: readonly unknown[]) => {
      const isLarge = list.width >= SMALLEST.width && list.height >= SMALLEST.height;
      noteEmpty(list, isLarge && entries?.length === 0 && !silent.has(list));
    });
  }
}
