/*
 * Offers a button for each way of telling the player something, then a figure that can attack and
 * talk. Alert and RulePanel are imported for their side effects alone and reached through the
 * panels object. PanelManager.init runs before the buttons exist, so it comes ahead of any panel
 * they open.
 */
import { SpineActor } from '../../src/core/actor/SpineActor';
import { askOnce } from '../../src/core/askOnce';
import { panels } from '../../src/core/panel';
import '../../src/core/ui/Alert';
import { FloatTip } from '../../src/core/ui/FloatTip';
import { FloatTipStack } from '../../src/core/ui/FloatTipStack';
import { PanelManager } from '../../src/core/ui/PanelManager';
import '../../src/core/ui/RulePanel';
import { Node } from '../../src/engine/node';
import { button } from '../looks';
import type { Page } from '../Page';

const longText = '消耗<span color="#bd4b50">200仙玉</span>可立即完成，剩余时间越长，消耗越多。是否继续？';
const rules = Array.from({ length: 9 }, (_, index) => `${index + 1}、每日可参与一次，奖励通过邮件发放。`).join('<br/>');
/**
 * Seven gains, with counts from 1 to 7 and colours from 2 to 8, so neighbours differ in both.
 */
const gains = ['灵石', '仙草', '玄铁', '朱砂', '符纸', '玉简', '丹炉'].map((name, index) => ({
  name,
  cnt: index + 1,
  color: index + 2,
}));

export function show(page: Page) {
  PanelManager.init();

  page.heading('Telling the player something');
  page.add(
    'at most five lines',
    button('提示', () => FloatTip.add('仙玉不足')),
  );
  page.add(
    'all that was gained',
    button('获得', () => FloatTipStack.showArr([], [], gains)),
  );
  page.add(
    'a choice, then another',
    button('询问', () => {
      // Handed to the first alert as its callback, so a second alert is opened out of the answer
      // to the first.
      const again = () => panels.Alert.open(1, '操作成功');
      panels.Alert.open(2, longText, again);
    }),
  );
  page.add(
    'until the player has had enough of it',
    button('刷新', () => askOnce('gallery', longText, () => FloatTip.add('刷新成功'))),
  );
  page.add(
    'only its button ends it',
    button('断线', () => panels.Alert.insist('连接服务器失败', null)),
  );
  // Calls the method named after the server message directly, so the rules appear without a
  // server.
  page.add(
    'rules, as the server sends them',
    button('规则', () => panels.RulePanel.GC_HELP_MISC_QUERY(1, '玩法规则', rules)),
  );

  page.heading('Figures');
  // The body, action and scale are set before the figure joins the page; the buttons below keep
  // acting on this same figure.
  const figure = new SpineActor();
  figure.loadBody(1001);
  figure.play('idle');
  figure.show();
  figure.setScale(0.7);
  const ground = page.add('1001', new Node().setSize(500, 480));
  ground.addChild(figure).setPos(260, 460);
  page.add(
    'once, then it stands again',
    button('攻击', () => figure.playState(4, 'attack', false)),
  );
  page.add(
    'for two seconds',
    button('说话', () => figure.talk('前面就是天门，务必小心。', 2000)),
  );
}
