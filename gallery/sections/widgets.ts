import { registerClasses } from '../../src/core/registry';
import { Node } from '../../src/engine/node';
import { buildScene, type Vars } from '../../src/engine/scene/build';
import { scenes } from '../../src/engine/scene/store';
import type { NumberStepper } from '../../src/module/comp/numberStepper/NumberStepper';
import type { NumberStepper2 } from '../../src/module/comp/numberStepper/NumberStepper2';
import type { RankNum } from '../../src/module/comp/rank/RankNum';
import type { TabExt } from '../../src/module/comp/TabExt';
import type { TabExt2 } from '../../src/module/comp/TabExt2';
import { text } from '../looks';
import type { Page } from '../Page';

const files = import.meta.glob<Record<string, unknown>>('../../src/module/comp/**/!(*.test).ts', { eager: true });
registerClasses(
  Object.fromEntries(Object.entries(files).map(([path, file]) => [path.replace('../../src', '.'), file])),
);

const ranks = [[1], [12], [4, 10], [0]];

function fill(vars: Vars, tell: (line: string) => void) {
  const get = <Kind>(name: string) => vars.get(name) as Kind;
  for (const name of ['stepper', 'slider']) {
    const stepper = get<NumberStepper | NumberStepper2>(name);
    stepper.change = (count) => tell(`${name} ${count}`);
    stepper.setMaxCount(20);
    stepper.setCount(7);
  }
  get<TabExt>('tabs').setData(['全部', '装备', '道具', '饰品'], (index) => tell(`tab ${index}`));
  get<TabExt>('tabs').setRed([false, false, true]);
  get<TabExt2>('grades').setData([0, 1, 2, 3, 4, 5, 6], (index) => tell(`grade ${index}`));
  for (const [place, [rank, last]] of ranks.entries()) get<RankNum>(`rank${place}`).setRank(rank, last);
}

export function show(page: Page) {
  page.heading('Widgets that screens share');
  const place = page.add('steppers, tabs, grades, ranks', new Node().setSize(672, 500));
  const heard = page.add('heard', text('-'));
  scenes.load('ui/gallery/Widgets', (scene) => {
    if (!scene || page.destroyed) return;
    const vars: Vars = new Map();
    place.addChild(buildScene(scene, vars));
    fill(vars, (line) => {
      heard.text = line;
    });
  });
}
