import { row, sidewaysList } from '../../../sideways';

export const scene = sidewaysList('选择套装', row('SlSuitItem', 430, 200), 2);
