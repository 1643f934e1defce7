/*
 * Sets the shared book list in a window below the title.
 */
import { bookList, pageTitle } from '../../../../assistants';
import { frame, view } from '../../../../frames';

export const scene = view(...pageTitle('图鉴'), frame('window', { left: 4, right: 4, top: 92, bottom: 104 }), bookList);
