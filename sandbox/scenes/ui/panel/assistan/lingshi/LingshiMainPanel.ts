/*
 * Hosts the four 灵侍 pages behind a shared strip of tabs.
 */
import { hostPage, tabStrip } from '../../../../assistants';

export const scene = hostPage(tabStrip('strip', ['灵侍', '附灵', '图鉴', '灵契天召']));
