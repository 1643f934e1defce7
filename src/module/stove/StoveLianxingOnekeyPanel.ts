import { panel, register, rows } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { HeroData } from '../../data/HeroData';
import { Button, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HechengHeroOnekeyInfo } from '../../net/wire/records';
import { LianxingRow } from './LianxingRow';

/** Raises many heroes with one key. The player sees who is given for whom, and leaves out whom he wants to keep. */
export class StoveLianxingOnekeyPanel extends panel({
  scene: 'ui/panel/stove/StoveLianxingOnekeyPanel.scene',
  res: ['ui/cn/stove.atlas', 'ui/com/stove.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(LianxingRow), boxEmpty: Node, btnDo: Button },
}) {
  private rows: readonly HechengHeroOnekeyInfo[] = [];
  /** In the order in which they were ticked. */
  private ticked: readonly HechengHeroOnekeyInfo[] = [];
  /** Whom the player has taken out, by uuid. */
  private readonly kept = new Set<string>();

  show() {
    MsgSender.CG_HECHENG_HERO_ONEKEY_QUERY();
  }

  GC_HECHENG_HERO_ONEKEY_QUERY(rows: readonly HechengHeroOnekeyInfo[]) {
    const isKept = ({ heroUuid }: HechengHeroOnekeyInfo) => this.kept.has(heroUuid);
    this.rows = rows;
    this.ticked = rows.filter((row) => !isKept(row));
  }

  protected override init() {
    const { list, btnDo } = this.ui;
    list.renderHandler = (cell, _, entry) => {
      const info = entry as HechengHeroOnekeyInfo;
      (cell as LianxingRow).setData(info, this.ticked.includes(info), () => this.tick(info));
    };
    btnDo.onClick = () => this.rise();
  }

  protected override draw() {
    this.ui.list.array = this.rows;
    this.ui.boxEmpty.visible = !this.rows.length;
  }

  protected override onClose() {
    this.ticked = [];
    this.kept.clear();
    this.ui.list.scrollValue = 0;
  }

  private tick(info: HechengHeroOnekeyInfo) {
    const others = this.ticked.filter((row) => row !== info);
    const isOut = others.length < this.ticked.length;
    this.ticked = isOut ? others : [...others, info];
    if (isOut) this.kept.add(info.heroUuid);
    else this.kept.delete(info.heroUuid);
    this.redraw();
  }

  private rise() {
    if (!this.rows.length) {
      FloatTip.add('暂无一键升星英雄');
      return;
    }
    const heroes = this.ticked.flatMap(({ heroUuid }) => HeroData.getHeroByUuid(heroUuid) ?? []);
    if (!heroes.length) {
      FloatTip.add('未勾选一键升星英雄');
      return;
    }
    MsgSender.CG_HECHENG_HERO_ONEKEY_DO(
      heroes.map(({ id }) => id),
      heroes.map(({ bagIndex }) => bagIndex),
    );
    this.close();
  }
}

register({ StoveLianxingOnekeyPanel });
