/*
 * Shows skeleton figures with different actions, speeds, looks and sizes. A helper returns an
 * empty place at once and puts the figure in when its file has loaded, then passes it to a
 * callback that plays an action or changes its look. The first figure can also be steered by
 * buttons and reports its events to a label.
 */
import { Node } from '../../src/engine/node';
import { loadSkeleton } from '../../src/engine/skeleton/loadSkeleton';
import type { PlayOptions } from '../../src/engine/skeleton/Playback';
import { Skeleton } from '../../src/engine/skeleton/Skeleton';
import { box, button, colors, picture, text } from '../looks';
import type { Page } from '../Page';

/** A place that a figure stands in as soon as it has come. */
function stand(body: string | number, ready: (figure: Skeleton) => void, scale = 0.42) {
  const place = box(150, 220);
  loadSkeleton(`res/spine/${body}.bin`, (template) => {
    // Without a template the place stays empty; a place destroyed during loading must get no
    // child.
    if (!template || place.destroyed) return;
    const figure = place.addChild(new Skeleton(template)).setPos(75, 200);
    figure.setScale(scale);
    // Comes after the scale is set, because a callback may build on it: the mirrored figure turns
    // 0.42 into -0.42, which a later setScale would undo.
    ready(figure);
  });
  return place;
}

/**
 * Returns a callback for stand, so the action and options can be named before a figure exists.
 */
const playing = (action: string | number, options?: PlayOptions) => (figure: Skeleton) => figure.play(action, options);

function controls(page: Page) {
  // Undefined until the file has loaded; the buttons check for it, so an early tap does nothing.
  let hero: Skeleton | undefined;
  const heard = text('-', { color: colors.faint });
  const place = stand(1004, (figure) => {
    hero = figure;
    figure.play('idle');
    figure
      .on('loopEnd', () => (heard.text = 'loopEnd'))
      .on('stopped', () => {
        heard.text = 'stopped';
        // An action played without a loop ends in 'stopped'; from there the figure goes back to
        // idle.
        figure.play('idle');
      });
  });
  page.add('tap its actions', place);
  for (const action of ['attack', 'skill1', 'hit', 'dead', 'jump1']) {
    page.add(
      action,
      button(action, () => hero?.play(action, { loop: false }), 'lan'),
    );
  }
  // The assignment yields 200, which is truthy, so play runs. A blend of 0 would stop the chain
  // there. The value stays set for later actions too.
  page.add(
    'softly',
    button('走', () => hero && (hero.blend = 200) && hero.play('move'), 'lv'),
  );
  page.add(
    'pause',
    button('停', () => hero?.pause(), 'lv'),
  );
  page.add(
    'resume',
    button('续', () => hero?.resume(), 'lv'),
  );
  page.add('heard', heard);
}

export function show(page: Page) {
  page.heading('Figures');
  controls(page);

  page.heading('Plays');
  page.add('in a loop', stand(1010, playing('move')));
  page.add('twice as fast', stand(1010, playing('move', { rate: 2 })));
  page.add('backwards', stand(1010, playing('move', { rate: -1 })));
  // Start and end are equal, so the action has no length and one pose is left.
  page.add('one pose', stand(1010, playing('attack', { start: 300, end: 300 })));
  page.add('by number', stand(2011, playing(1)));
  page.add('no such action', stand(2011, playing('swim')));

  page.heading('Looks');
  page.add(
    'gray',
    stand(3009, (figure) => (figure.gray = true)),
  );
  page.add(
    'darker',
    stand(3009, (figure) => (figure.tint = 0x666666)),
  );
  page.add(
    'half clear',
    stand(3009, (figure) => (figure.alpha = 0.5)),
  );
  page.add(
    'mirrored',
    stand(3009, (figure) => (figure.scaleX *= -1)),
  );
  // The callback reads company, so it must run after stand has returned; called at once, it would
  // meet a const that has no value yet.
  const company = stand(3010, (figure) => {
    const shade = new Node();
    // Index 0 puts the shade behind the figure, at the same point where the figure stands.
    company.addChildAt(shade, 0).setPos(75, 200);
    shade.addChild(picture('cm_loading_quan1').setAnchor(0.5)).setScale(0.8, 0.3);
    // A child of the figure, so it moves and shrinks with it; the 30 px above its height count in
    // the figure's own scale.
    figure.addChild(text('Lv.36', { stroke: 2 })).setPos(-30, -figure.height - 30);
  });
  page.add('behind it and above it', company);

  page.heading('Others');
  page.add('small form', stand('1004s', playing('idle')));
  page.add('large form', stand(10041, playing('idle'), 0.2));
  page.add('press effect', stand(600001, playing('animation'), 1));
  page.add('effect', stand('fx0029', playing(0), 1));
  page.add('two pages', stand(601040, playing(0), 0.12));
}
