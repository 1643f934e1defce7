import { flagDialog } from '../../../../clans';
import { closeHint, view } from '../../../../frames';

export const scene = view(closeHint(), flagDialog('修改门派', 640, '确定'));
