import { hostPage } from '../../../../assistants';

export const scene = hostPage(['神兵', '技能', '天工造物']);
