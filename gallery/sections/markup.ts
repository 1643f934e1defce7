/*
 * Feeds HtmlText with samples of markup: colours, sizes, nesting, breaks, pictures, links and
 * broken input. Most samples go through one helper that sets the style first and the html after
 * it. Where the height matters, the text is put in a box as high as its contentHeight, so a wrong
 * height shows at once.
 */
import type { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { type HtmlStyle, HtmlText } from '../../src/engine/text/HtmlText';
import { box, colors, text } from '../looks';
import type { Page } from '../Page';

function markup(html: string, style: Partial<HtmlStyle> = {}) {
  const made = new HtmlText();
  // The caller's style is passed after the defaults, so that a sample can replace one of them, as
  // fontSize 30 does for 22.
  set(made.style, { width: 320, fontSize: 22, color: colors.text }, style);
  made.html = html;
  return made;
}

/** Shows the height that a text says it has. */
function measured(html: HtmlText): Node {
  const field = box(html.width, html.contentHeight);
  field.addChild(html);
  return field;
}

const emoji = "<img src='res/image/com/heroHead/1001.png' width='36' height='36'/>";

export function show(page: Page) {
  page.heading('Markup');
  page.add('colours', markup("获得<span color='#ff6a5a' >玄铁剑</span>和<font color='#7fd08a'>回春丹</font>"));
  page.add('sizes', markup("战力<span color='#f0c24a' style = 'font-size:34px'>98765</span>点"));
  // Each level has words on both sides of the inner one, which shows whether the outer colour and
  // weight return after a closing tag.
  page.add('nested', markup("外<span color='#7fb0e0'>蓝<b>粗<span color='#f0c24a'>金</span>粗</b>蓝</span>外"));
  page.add('breaks', markup('第一行<br/>第二行<p>一段</p>后面&nbsp;&lt;文字&gt;'));
  page.add('pictures', measured(markup(`你好${emoji}，道友${emoji}${emoji}，一起去打怪吗？${emoji}`)));
  page.add(
    'outline and leading',
    markup('一决<br/>高下', { stroke: 3, strokeColor: '#7a2f24', leading: 10, fontSize: 30 }),
  );

  page.heading('Sizes');
  const long = "修行之路<span color='#f0c24a'>漫长</span>而<span color='#7fd08a'>艰险</span>，";
  page.add('as high as its text', measured(markup(long.repeat(4))));
  page.add('in the middle', measured(markup(long, { height: 110, align: 'center', valign: 'middle' })));

  page.heading('Links');
  const heard = text('tap one', { color: colors.faint });
  const links = markup(
    "前往<a style='color:#7fb0e0;' href='shop'>商城</a>或<a href='https://example.com/'>官网</a>看看",
  );
  // The handler gets the href as it was written, here 'shop' or the full address, and merely
  // displays it.
  links.on('link', (target: string) => {
    heard.text = target;
  });
  page.add('they raise an event', links);
  page.add('heard', heard);

  page.heading('Faults');
  page.add('unknown tags', markup('<script>alert(1)</script>安全<marquee>文字</marquee>'));
  // Holds three faults at once: a span that is not closed, a bare less-than sign and a closing b
  // without an opening one.
  page.add('broken markup', markup("少了<span color='#ff6a5a'>结尾 < 3 </b>还在"));
}
