import { hostPage } from '../../../../assistants';

export const scene = hostPage(['强化', '包裹', '炼制']);
