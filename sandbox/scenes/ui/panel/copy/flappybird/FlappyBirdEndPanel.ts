import { box } from '../../../../frames';
import { endOf } from '../../../../games';

export const scene = endOf('再来一次', { scale: 1.4, height: 560, y: 340 }, [
  box({ var: 'tries', runtime: 'module/copy/flappybird/TryLine', x: 236, y: 390, width: 380, height: 40 }),
]);
