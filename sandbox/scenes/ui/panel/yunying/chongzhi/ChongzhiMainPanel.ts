import { hub } from '../../../../hubs';

export const scene = hub('plates');
