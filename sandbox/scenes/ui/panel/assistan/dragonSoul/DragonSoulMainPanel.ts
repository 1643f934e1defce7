/*
 * Hosts the dragon soul pages under a strip of five tabs, shown in the order of the titles.
 */
import { hostPage, tabStrip } from '../../../../assistants';

export const scene = hostPage(tabStrip('strip', ['穿戴', '强化', '升星', '淬魂', '龙腾四海'], 90, 152));
