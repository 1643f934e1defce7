import { panel, panels, register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { Button, CheckBox, Image } from '../../engine/ui';
import type { Messages } from '../../net/wire/messages';
import type { HeroSimple, ItemData } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';
import { HeroHeadList } from '../comp/head/HeroHeadList';

const titles: Record<number, string> = { 1: 'font_xiaoyao', 2: 'font_toumu' };
const KING_TITLE = 'font_yaowang';
const NEVER_SKIPPED = -1;

/** Monsters that the player has come upon, and what they guard. */
export class MazeFightPanel extends panel({
  scene: 'ui/panel/maze/MazeFightPanel.scene',
  res: ['ui/com/maze.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { imgTitle: Image, monsters: HeroHeadList, rewards: Grids, ckbSkip: CheckBox, btnGo: Button },
}) {
  private id = 0;
  private monsters: readonly HeroSimple[] = [];
  private rewards: readonly ItemData[] = [];
  private kind = 0;
  private canFight = false;
  private isJump = 0;
  /** The line-up has room for more heroes. */
  private hasRoom = false;

  GC_TJMAZE_MONSTER_QUERY(...fields: Messages['GC_TJMAZE_MONSTER_QUERY']) {
    const [id, monsters, rewards, , kind, type, isJump, posTip] = fields;
    this.id = id;
    this.monsters = monsters;
    this.rewards = rewards;
    this.kind = kind;
    this.canFight = type === 1;
    if (!this.isToldAgain) this.isJump = isJump;
    this.hasRoom = posTip !== 0;
  }

  protected override init() {
    const { btnGo, ckbSkip } = this.ui;
    btnGo.onClick = () => this.go();
    ckbSkip.on('change', (isOn) => {
      this.isJump = Number(isOn);
    });
  }

  protected override draw() {
    const { ui, isJump } = this;
    ui.imgTitle.skin = `ui/cn/maze/${titles[this.kind] ?? KING_TITLE}.png`;
    ui.monsters.dataSource = this.monsters;
    ui.rewards.data = this.rewards;
    ui.btnGo.visible = this.canFight;
    ui.ckbSkip.visible = isJump !== NEVER_SKIPPED;
    ui.ckbSkip.selected = isJump === 1;
  }

  private go() {
    const { ckbSkip } = this.ui;
    const skips = ckbSkip.visible && ckbSkip.selected;
    if (!skips || !this.hasRoom) return this.fight(skips);
    const question = '当前上阵英雄数量未满，是否前往布阵';
    const [prepare, skip] = [() => this.fight(false), () => this.fight(true)];
    panels.Alert.open2(question, '前往布阵', '跳过战斗', prepare, skip);
  }

  private fight(skips: boolean) {
    panels.CombatReady.show(CombatType.COMBAT_TYPE5, `${this.id}|${Number(skips)}`);
    this.close();
  }
}

register({ MazeFightPanel });
