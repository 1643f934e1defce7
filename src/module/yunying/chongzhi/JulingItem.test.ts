import { expect, test } from 'vitest';
import { registerClasses } from '../../../core/registry';
import '../../../core/ui/testing';
import { loader } from '../../../engine/loader';
import { buildScene } from '../../../engine/scene/build';
import { JulingItem } from './JulingItem';

registerClasses({ './module/yunying/chongzhi/JulingItem.ts': { JulingItem } });

test.each([
  ['beside its title', { width: 640 }, {}, { x: 24 }, { x: 136 }, 480],
  ['below its title', { width: 640 }, {}, { x: 270 }, { x: 20 }, 600],
  ['in a line that is as wide as its place', {}, { width: 640 }, { x: 24 }, { x: 136 }, 480],
  ['in a line of no width', {}, {}, { x: 24 }, { x: 136 }, 400],
])('what a privilege brings has the room of its line: %s', (_where, root, place, title, desc, width) => {
  const parts = [
    { type: 'Label', props: { var: 'txtTitle', ...title } },
    { type: 'HtmlText', props: { var: 'txtDesc', width: 400, ...desc } },
  ];
  loader.keep(JulingItem.scene, { type: 'View', props: root, child: parts });
  const line = buildScene({ type: 'View', props: { runtime: 'module/yunying/chongzhi/JulingItem', ...place } });
  (line as JulingItem).show('', '');
  expect((line as JulingItem).ui.txtDesc.width).toBe(width);
});
