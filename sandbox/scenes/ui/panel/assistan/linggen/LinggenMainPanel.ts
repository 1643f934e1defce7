import { hostPage, tabStrip } from '../../../../assistants';

export const scene = hostPage(tabStrip('strip', ['总览', '进阶', '佩戴', '六根妙境'], 150));
