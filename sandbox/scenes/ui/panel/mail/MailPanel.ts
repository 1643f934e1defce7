/*
 * Lays out the mail page with two tabs. The first shows the list of letters with its two buttons;
 * the second has news tabs of its own and shows either an article with a banner or the community
 * boxes. These views and the hint for an empty page lie over one another, so code has to hide
 * whatever the chosen tab does not use.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../src/engine/scene/format';
import { redDot } from '../../../assistants';
import { box, brush, button, frame, html, image, ink, label, list, page } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { nobody } from '../../../people';

/**
 * A step of 168 leaves 4 between tabs of 164. The red dot starts 6 above the tab, near its right
 * end. The Tab script belongs to the box around the tabs and not to each button.
 */
const tab = (text: string, index: number) =>
  element(
    'Button',
    { label: text, labelFont: brush, labelSize: 30, x: index * 168, width: 164, height: 62 },
    redDot('red', { x: 136, y: -6 }),
  );

/**
 * Three tabs fill the row exactly: 2 * 208 + 204 = 620, the width of newsTab, so a fourth would
 * run past it.
 */
const newsTab = (index: number) =>
  upTo('九月维护公告', element('Button', { label: '', labelSize: 24, x: index * 208, width: 204, height: 52 }));

/** One below the other: code moves them together. */
const place = (name: string, index: number, title: string, text: string, ...more: SceneEntry[]) =>
  box(
    { var: name, y: 216 * index, width: 632, height: 204 },
    frame('row', { width: 632, height: 204 }),
    label(title, { x: 36, y: 34, font: brush, fontSize: 34, color: ink.title }),
    label(text, { x: 36, y: 92, width: 340, height: 80, wordWrap: true, fontSize: 22 }),
    ...more,
  );

/**
 * The window starts at 158 and comes after the tabs, which end at 170, so it covers their lowest
 * 12. In boxCommunity the four places stand 216 apart and end at 3 * 216 + 204 = 852, which is its
 * height; a fifth place needs more. Only two of them have a button, passed as extra content to
 * place.
 */
export const scene = page(
  { title: '邮件', back: 'btnBack' },
  box({ var: 'tab', x: 24, y: 108, height: 62 }, tab('信件', 0), tab('资讯', 1), script('module/comp/base/Tab')),
  frame('window', { left: 0, right: 0, top: 158, bottom: 112 }),
  ...inOnePlace(
    [
      list(
        { var: 'list', centerX: 0, width: 632, top: 204, bottom: 250, spaceY: 8, repeatX: 1 },
        box({ runtime: 'module/social/mail/MailRow', width: 632, height: 112 }),
      ),
      button('btnDelete', '删除已读', { x: 130, bottom: 158 }, { color: 'grey' }),
      button('btnClaim', '全部领取', { x: 384, bottom: 158 }),
    ],
    [
      box(
        { var: 'newsTab', x: 48, y: 200, width: 620, height: 52 },
        ...[0, 1, 2].map(newsTab),
        script('module/comp/base/Tab'),
      ),
      ...inOnePlace(
        box(
          { var: 'boxNews', left: 35, right: 35, top: 266, bottom: 150 },
          image('', { var: 'imgBanner', width: 650, height: 240 }),
          element('Panel', { var: 'scroll', top: 260, bottom: 0, width: 650 }, html({ var: 'txtNews', width: 650 })),
        ),
        box(
          { var: 'boxCommunity', centerX: 0, y: 266, width: 632, height: 852, mouseThrough: true },
          place('boxTaptap', 0, 'TapTap 论坛', '与道友们交流心得', button('btnTaptap', '前往', { x: 396, y: 66 })),
          place('boxDouyin', 1, '抖音视频号', '点击复制口令，打开抖音即可观看'),
          place('boxWeixin', 2, '微信公众号', '关注公众号，获取最新资讯'),
          place('boxQuestions', 3, '有奖问答', '答题赢取好礼', button('btnQuestions', '前往', { x: 396, y: 66 })),
        ),
      ),
    ],
    nobody('', { top: 480 }, 'txtEmpty'),
  ),
);
