import { smallHub } from '../../../hubs';

export const scene = smallHub();
