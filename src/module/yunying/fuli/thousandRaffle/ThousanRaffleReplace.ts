import { askOnce, isWaived } from '../../../../core/askOnce';
import { Global } from '../../../../core/Global';
import { all, getLang, isWaiting, onceAtATime, panel, register } from '../../../../core/screen';
import { esc, font, greenColor } from '../../../../core/text';
import { frame } from '../../../../engine/frame';
import { timers } from '../../../../engine/timers';
import { Button, HtmlText } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { HeroSimple, ThousandDrawInfo } from '../../../../net/wire/records';
import { ThousandRaffleItem } from './ThousandRaffleItem';
import { GROUPS, REVEAL_MS } from './ThousandRafflePanel';

const DISCARD_CORE = 'discard a core hero of the thousand draws';

const isCore = (hero: HeroSimple | null | undefined) => (hero?.colorBiaoQian ?? 0) > 0;
const nameOf = ({ name, color }: HeroSimple) => font(esc(name), Global.color[color]);

/** A new group of heroes: it takes the place of a former one, or is thrown away for the next. */
export class ThousanRaffleReplace extends panel({
  scene: 'ui/panel/fuli/thousandRaffle/ThousanRaffleReplace.scene',
  mask: 0.8,
  dialog: true,
  controls: {
    ...all(ThousandRaffleItem, 'item1', 'item2', 'item3', 'item4', 'item5'),
    txtLeft: HtmlText,
    btnAgain: Button,
  },
}) {
  private groups: readonly ThousandDrawInfo[] = [];
  private drawCount = 0;
  private isSummoning = false;
  private drawsAt = 0;

  take(groups: readonly ThousandDrawInfo[], left: number) {
    this.groups = groups;
    this.drawCount = left;
    if (this.isSummoning) this.drawsAt = frame.now + REVEAL_MS;
    this.isSummoning = false;
    if (this.isOpen) this.redraw();
  }

  protected override init() {
    this.ui.btnAgain.onClick = () => this.summonAgain();
  }

  protected override draw() {
    const { ui, groups, drawsAt } = this;
    const wait = drawsAt - frame.now;
    if (wait > 0) return timers.once(wait, this, this.redraw);
    const replace = (group: ThousandDrawInfo) => this.replace(group);
    [ui.item1, ui.item2, ui.item3, ui.item4].forEach((item, index) => {
      item.setData(groups[index], { replace });
    });
    ui.item5.setData(groups[GROUPS]);
    ui.txtLeft.html = getLang('剩余次数：{1}', [font(this.drawCount, greenColor)]);
  }

  protected override onClose() {
    this.isSummoning = false;
    this.drawsAt = 0;
  }

  /** One thing at a time: what is about to be thrown away can't take another's place. */
  private ask(send: () => void, answer: keyof Messages) {
    onceAtATime(this.ui.btnAgain, send, answer)();
  }

  /** What waits is lost with the next summoning. */
  private summonAgain() {
    const { ui, groups } = this;
    if (isWaiting(ui.btnAgain)) return;
    const send = () => {
      this.isSummoning = true;
      MsgSender.CG_THOUSAND_DRAW_DRAWCARD();
    };
    const summon = () => this.ask(send, 'GC_THOUSAND_DRAW_DRAWCARD_LIST');
    const hero = groups[GROUPS]?.hero;
    if (hero && isCore(hero) && !isWaived(DISCARD_CORE)) {
      const question = '您抽到了绝品核心英雄{1}！（建议替换保存）<br/>确定要放弃本次召唤结果吗？';
      askOnce(DISCARD_CORE, getLang(question, [nameOf(hero)]), summon);
    } else if (groups.length > GROUPS) {
      askOnce('discard heroes of the thousand draws', getLang('继续召唤将放弃本次召唤结果，是否确认？'), summon);
    } else summon();
  }

  private replace({ id, hero }: ThousandDrawInfo) {
    const { ui, groups } = this;
    if (groups.length <= GROUPS || isWaiting(ui.btnAgain)) return;
    const replace = () => this.ask(() => MsgSender.CG_THOUSAND_DRAW_TIHUAN(id), 'GC_THOUSAND_DRAW_QUERY');
    if (hero && isCore(hero)) {
      const question = getLang('当前替换的英雄为绝品核心英雄{1}，是否确认替换此结果？', [nameOf(hero)]);
      askOnce('replace a core hero of the thousand draws', question, replace);
    } else askOnce('replace heroes of the thousand draws', getLang('是否替换此召唤结果？'), replace);
  }
}

register({ ThousanRaffleReplace });
