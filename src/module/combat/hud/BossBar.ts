import { SpineActor } from '../../../core/actor/SpineActor';
import { setBarWidthRight } from '../../../core/display/bar';
import { getColorFilter } from '../../../core/display/filters';
import { urlFigure } from '../../../core/Skins';
import type { Ui } from '../../../core/screen';
import { Area } from '../../../core/screen';
import { Rect } from '../../../engine/geometry';
import type { ColorMatrix } from '../../../engine/looks';
import { Image, Label, Node } from '../../../engine/ui';
import type { RoleActor } from '../RoleActor';
import { BOSS_BAR, bossColors, bossLayer, followTrail } from './hudRules';

const FIGURE_SCALE = 0.4;
/** Between the upper edge of its box and the figure's head. */
const HEADROOM = 8;

export const bossControls = {
  boxBoss: Node,
  spBoss: Area,
  txtBossName: Label,
  txtBossName2: Label,
  /** From below: the next layer, what has just been lost, what is left. */
  imgBossNext: Image,
  imgBossTrail: Image,
  imgBossHp: Image,
  txtBossCnt: Label,
};

const filters = new Map<number, readonly ColorMatrix[]>();

function paint(bar: Image, color: number) {
  const filter = filters.get(color) ?? getColorFilter(color);
  filters.set(color, filter);
  if (bar.filters !== filter) bar.filters = filter;
}

/** Hangs from its head, so that of a tall figure the upper part is seen. */
class Bust extends SpineActor {
  override onChangeMode() {
    super.onChangeMode();
    this.y = HEADROOM + this.height * FIGURE_SCALE;
  }
}

/** The health of a boss in layers, one bar upon the other, and what he looks like. */
export class BossBar {
  boss: RoleActor | undefined;
  /** At the last look. */
  bossHpLast = 0;
  private layers = 1;
  private trail = BOSS_BAR;
  private figure: Bust | undefined;

  constructor(private readonly ui: Ui<typeof bossControls>) {}

  /** `body` is what the fight's list has him as; he may not stand in it. */
  show(boss: RoleActor | undefined, layers: number, body: number | undefined) {
    this.clear();
    this.boss = boss;
    this.ui.boxBoss.visible = Boolean(boss);
    if (!boss) return;
    this.layers = layers;
    this.trail = BOSS_BAR;
    this.bossHpLast = boss.hp;
    this.ui.txtBossName.text = boss.name;
    this.ui.txtBossName2.text = boss.name;
    if (body) this.showFigure(body);
  }

  update() {
    const { boss, ui } = this;
    if (!boss) return;
    const isAlive = boss.hp > 0;
    for (const part of [ui.imgBossHp, ui.imgBossTrail, ui.imgBossNext, ui.txtBossCnt]) part.visible = isAlive;
    if (isAlive) this.draw(boss);
  }

  clear() {
    this.figure?.destroy();
    this.figure = undefined;
    this.boss = undefined;
  }

  private draw({ hp, hpMax }: RoleActor) {
    const { imgBossHp, imgBossTrail, imgBossNext, txtBossCnt } = this.ui;
    const { layer, fill } = bossLayer(hp, hpMax, this.layers);
    const last = bossLayer(this.bossHpLast, hpMax, this.layers).layer;
    this.bossHpLast = hp;
    this.trail = followTrail(this.trail, fill, layer < last);
    const { bar, trail } = bossColors(layer);
    paint(imgBossHp, bar);
    paint(imgBossTrail, trail);
    imgBossNext.visible = layer > 1;
    if (layer > 1) paint(imgBossNext, bossColors(layer - 1).bar);
    setBarWidthRight(imgBossHp, fill, BOSS_BAR);
    setBarWidthRight(imgBossTrail, this.trail, BOSS_BAR);
    txtBossCnt.text = `x${layer}`;
  }

  /** In a box with a size only what lies within is seen. */
  private showFigure(body: number) {
    const { spBoss } = this.ui;
    const { width, height } = spBoss;
    spBoss.clip = width && height ? new Rect(0, 0, width, height) : null;
    this.figure = spBoss.addChild(new Bust()).setPos(width / 2, 0);
    this.figure.loadBody(urlFigure(body));
    this.figure.setScale(FIGURE_SCALE);
    this.figure.play('idle');
    this.figure.show();
  }
}
