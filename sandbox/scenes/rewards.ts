import type { Button } from '../../src/engine/controls/Button';
import type { List } from '../../src/engine/controls/List';
import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { redDot } from './assistants';
import { box, brush, image, label, list } from './frames';

// What the pages and dialogs of dungeons share.

/** A list of `RewardRow`s, in a window that is 640 wide. */
export const rewardList = (name: string, props: Props<List>) =>
  list(
    { var: name, x: 40, width: 560, spaceY: 8, ...props },
    box({ runtime: 'module/comp/feature/RewardRow', width: 560, height: 146 }),
  );

/** Tabs below the title of a window. */
export const windowTabs = (
  name: string,
  labels: readonly string[],
  { width = 180, ...props }: Props & { width?: number },
) =>
  box(
    { var: name, width: labels.length * width, height: 56, ...props },
    ...labels.map((text, index) => {
      const look = { label: text, labelSize: 26, labelFont: brush, x: index * width, width: width - 4, height: 56 };
      return element('Button', look, redDot('red', { x: width - 30, y: -6 }));
    }),
    script('module/comp/base/Tab'),
  );

/** A round button with its name below, and a red dot if it has one. */
export const sideButton = (name: string, text: string, picture: string, props: Props<Button>, red = '') =>
  element(
    'Button',
    {
      var: name,
      skin: picture,
      label: text,
      labelSize: 20,
      labelColors: '#fff3d6',
      labelStroke: 3,
      labelStrokeColor: '#3a2a1c',
      labelPadding: '66,-16,-24,-16',
      width: 68,
      height: 68,
      ...props,
    },
    ...(red ? [redDot(red, { x: 46, y: -6 })] : []),
    script('module/comp/base/ScaleButton'),
  );

/** What a list without rows shows. */
export const emptyMark = (name: string, props: Props, text = '暂无奖励'): SceneEntry =>
  box(
    { var: name, width: 400, height: 200, visible: false, ...props },
    image('client/com/common/img_kongbai.png', { centerX: 0 }),
    label(text, { centerX: 0, y: 176, fontSize: 24 }),
  );
