/*
 * Hosts the pet list, the book and the draw page.
 */
import { hostPage } from '../../../../assistants';

export const scene = hostPage(['守护', '图鉴', '如意画卷']);
