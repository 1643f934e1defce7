/*
 * Lets a pointer and keys be tried out: the events of a press, hit areas, two kinds of dragging,
 * and the current pointer position. Presses report to one shared label, created first and passed
 * to the helpers that write to it. Dragging keeps its state in local variables between begin, move
 * and end.
 */
import { onDrag } from '../../src/engine/drag';
import { Circle, Hole, nowhere, Rect } from '../../src/engine/geometry';
import { host } from '../../src/engine/host';
import { Image } from '../../src/engine/Image';
import { onLongPress } from '../../src/engine/input';
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { stage } from '../../src/engine/stage';
import type { Label } from '../../src/engine/text/Label';
import { timers } from '../../src/engine/timers';
import { box, colors, text } from '../looks';
import type { Page } from '../Page';

const head = (id: number) => new Image(`res/image/com/heroHead/${id}.png`);

function named(width: number, height: number, name: string, color?: string) {
  const made = box(width, height, color);
  made.addChild(text(name, { fontSize: 18, centerX: 0, centerY: 0 }));
  return made;
}

/** Carries a head about within a field. */
function carried(page: Page) {
  const field = page.add('within the field', box(320, 200));
  const figure = field.addChild(head(1001)).setPos(20, 20);
  // The range for the figure's corner, not for the pointer. 210 by 90 is the field of 320 by 200
  // less 110 each way, which keeps room for the head.
  const room = new Rect(0, 0, 210, 90);
  let grip = { x: 0, y: 0 };
  onDrag(figure, {
    begin: (press) => {
      // Remembers where in the figure the press fell, so that it does not jump to the pointer.
      // With a grip of 30, 40, a pointer at 300, 60 asks for 270, 20, and the nearest allowed
      // place is 210, 20.
      grip = press.at(figure);
    },
    move: (press) => {
      const { x, y } = press.at(field);
      const place = room.nearest({ x: x - grip.x, y: y - grip.y });
      figure.setPos(place.x, place.y);
    },
  });
}

/** Places that change heads when one is dropped on another. */
function dropped(page: Page) {
  const row = page.add('a copy, dropped on another place', new Node().setSize(350, 110));
  const places = [1001, 1004, 1010].map((id, index) => row.addChild(head(id)).setPos(index * 120, 0));
  for (const place of places) {
    let copy: Image | undefined;
    onDrag(place, {
      begin: () => {
        // The copy is a child of the stage, so move can use stage coordinates as they are. It
        // takes no mouse events; otherwise it would lie under the pointer itself and hide the
        // place that end looks for.
        copy = stage.addChild(new Image(place.skin));
        set(copy, { mouseEnabled: false, alpha: 0.8 });
        copy.setAnchor(0.5);
      },
      move: ({ stageX, stageY }) => copy?.setPos(stageX, stageY),
      end: (press) => {
        copy?.destroy();
        // The press may be absent at the end; then the copy goes and nothing is swapped. The same
        // holds for a drop outside the places, while a drop on its own place swaps a skin with
        // itself.
        const other = press && places.find((one) => one.contains(press.target));
        if (other) [place.skin, other.skin] = [other.skin, place.skin];
      },
    });
  }
}

function events(page: Page, heard: Label) {
  const field = page.add('every event', named(200, 120, 'touch me'));
  const types = ['down', 'up', 'click', 'doubleClick', 'out', 'over'];
  for (const type of types) {
    field.on(type, () => {
      // Cuts from the front: the last 60 characters stay, so the newest event remains readable.
      heard.text = `${heard.text} ${type}`.slice(-60);
    });
  }
  onLongPress(field, 600, () => {
    heard.text = `${heard.text} held`.slice(-60);
  });
}

function areas(page: Page, heard: Label) {
  const under = page.add('what a press reaches', named(660, 130, ''));
  under.onClick = () => {
    heard.text = 'the ground';
  };
  const cover = (name: string, x: number, props: Partial<Node>) => {
    const made = under.addChild(named(120, 90, name, colors.line)).setPos(x, 20);
    made.on('click', (press) => {
      heard.text = name;
      // Keeps the press from reaching the parent, whose handler would replace the name with 'the
      // ground'. That text therefore tells that a cover let the press through.
      press.stop();
    });
    set(made, props);
  };
  cover('takes it', 10, {});
  cover('clear', 140, { alpha: 0 });
  cover('lets through', 270, { mouseThrough: true });
  cover('nowhere', 400, { hitArea: nowhere });
  // The circle has its centre in the middle of the 120 by 90 cover and spans x 30 to 90 and y 15
  // to 75.
  cover('has a hole', 530, { hitArea: new Hole(new Rect(0, 0, 120, 90), new Circle(60, 45, 30)) });
}

export function show(page: Page) {
  const heard = text('-', { color: colors.faint, width: 660 });
  page.heading('Presses');
  page.add('heard', heard);
  events(page, heard);
  areas(page, heard);

  page.heading('Dragging');
  carried(page);
  dropped(page);

  page.heading('At any time');
  const place = page.add('the pointer', text(''));
  // Asks on each frame rather than on an event, so the numbers also change when the label moves
  // under a resting pointer.
  timers.everyFrames(1, place, () => {
    const { x, y } = place.fromStage(stage.input.pointer);
    place.text = `${Math.round(x)}, ${Math.round(y)} from here`;
  });
  const keys = page.add('the keys', text('press one'));
  host.onKey((kind, key) => {
    // The listener is tied to no node and can be called after the page has gone, hence the check
    // before writing.
    if (!keys.destroyed) keys.text = `${key.ctrl ? 'Ctrl + ' : ''}${key.code} ${kind}`;
  });
}
