import { matchResult } from '../../../contests';

export const scene = matchResult;
