import { arsenal } from '../../../../../wheels';

export const scene = arsenal('荒神武库', 10);
