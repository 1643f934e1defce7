/*
 * Lists clans to join, with a search field above and a button to found one below. The list shares
 * its place with a notice for when there is nothing to show. Inside a row, the apply button shares
 * its place with the 条件不足 text in the same way.
 */
import { lineInput } from '../../../clans';
import { box, button, frame, image, ink, label, list, page } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { nobody, signButton } from '../../../people';

/**
 * Parts of a row carry name instead of var, because the row is repeated and its parts have to be
 * found within their own cell. txtCount and txtMost have fixed starts 26 apart, so a wider count
 * would run into the maximum. The list ends 240 above the bottom to leave room for btnCreate.
 */
export const scene = page(
  { title: '门派', back: 'btnBack' },
  frame('window', { left: 0, right: 0, top: 100, bottom: 112 }),
  lineInput('input', 540, { x: 44, y: 140 }, { prompt: '请输入想搜索的门派名称', maxChars: 20 }),
  signButton('btnSearch', 'ui/com/friend/btn_search.png', 60, { x: 606, y: 138 }),
  ...inOnePlace(
    list(
      { var: 'list', centerX: 0, width: 632, top: 214, bottom: 240, spaceY: 10, repeatX: 1 },
      box(
        { width: 632, height: 140 },
        frame('row', { width: 632, height: 140 }),
        image('', { name: 'imgFlag', x: 22, y: 18, width: 84, height: 104 }),
        label('', { name: 'txtName', x: 124, y: 16, width: 200, height: 32, fontSize: 26, color: ink.title }),
        label('', { name: 'txtLv', x: 332, y: 20, width: 92, color: ink.faint }),
        label('', { name: 'txtLeader', x: 124, y: 58, width: 300, height: 28 }),
        label('成员：', { x: 124, y: 96 }),
        label('', { name: 'txtCount', x: 186, y: 96 }),
        label('', { name: 'txtMost', x: 212, y: 96 }),
        label('加入等级：', { x: 286, y: 96, color: ink.faint }),
        upTo('150级', label('', { name: 'txtNeed', x: 392, y: 96 })),
        ...inOnePlace(
          button('btnApply', '申请', { x: 466, y: 42, name: 'btnApply' }, { small: true }),
          label('条件不足', { name: 'txtShort', x: 466, y: 58, width: 150, align: 'center', color: '#9b4e41' }),
        ),
      ),
    ),
    nobody('西行漫漫，开宗立派者寥寥可数', { top: 420 }),
  ),
  button('btnCreate', '开宗立派', { centerX: 0, bottom: 150 }),
);
