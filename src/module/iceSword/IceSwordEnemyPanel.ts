import { Global } from '../../core/Global';
import { urlItem } from '../../core/Skins';
import { all, getLang, once, panel, panels, register, rows } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { font, txtNum } from '../../core/text';
import { set } from '../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import type { HeroSimple, ItemData } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';
import { Cost } from '../comp/item/Cost';
import { FigureView } from '../comp/role/FigureView';
import { IceSwordHealth } from './IceSwordHealth';

/** An enemy on the icy path, who can be weakened by an ambush before the fight. */
export class IceSwordEnemyPanel extends panel({
  scene: 'ui/panel/iceSword/IceSwordEnemyPanel.scene',
  res: ['ui/com/iceSword.atlas', 'ui/cn/iceSword.atlas'],
  mask: 0.6,
  dialog: true,
  controls: {
    figure: FigureView,
    list: rows(IceSwordHealth),
    rewards: Grids,
    ...all(Label, 'txtTitle', 'txtName', 'txtPower', 'txtCost'),
    ...all(Node, 'boxCost', 'boxSneak', 'imgSneaked', 'imgDown'),
    imgCost: Image,
    txtDown: HtmlText,
    ...all(Button, 'btnSneak', 'btnFight'),
  },
}) {
  private id = 0;
  private fightBody = 0;
  private title = '';
  private enemy = '';
  private rewards: readonly ItemData[] = [];
  private heroes: readonly HeroSimple[] = [];
  private rates: readonly number[] = [];
  private cost: ItemData | null = null;
  private isSneaked = false;
  /** By how much the ambush weakens him, in percent. */
  private down = 0;

  /** Asks for the enemy at a place; the dialog opens with the answer. */
  show(id: number, body: number) {
    this.fightBody = body;
    MsgSender.CG_ICESWORD_COPY_CHECK(id);
  }

  GC_ICESWORD_COPY_CHECK(...fields: Messages['GC_ICESWORD_COPY_CHECK']) {
    const [id, title, enemy, rewards, heroes, rates, cost, isSneaked, down] = fields;
    this.id = id;
    this.title = title;
    this.enemy = enemy.name;
    this.rewards = rewards;
    this.heroes = heroes;
    this.rates = rates;
    this.cost = cost;
    this.isSneaked = isSneaked !== 0;
    this.down = down;
  }

  GC_ICESWORD_COPY_TOUXI() {
    this.isSneaked = true;
  }

  protected override init() {
    const { txtTitle, list, btnSneak, btnFight } = this.ui;
    txtTitle.font = Global.font2;
    list.renderHandler = (cell: IceSwordHealth, index, hero: HeroSimple) => cell.setData(hero, this.rates[index] ?? 0);
    once(btnSneak, () => this.sneak(), 'GC_ICESWORD_COPY_TOUXI');
    btnFight.onClick = () => {
      panels.CombatReady.show(CombatType.COMBAT_TYPE52, String(this.id));
      this.close();
    };
  }

  protected override draw() {
    const { ui, heroes, isSneaked, down, cost } = this;
    ui.figure.show({ body: this.fightBody, first: 'show' });
    ui.txtTitle.text = this.title;
    set(ui.txtName, { raw: true, fit: true, text: this.enemy });
    ui.list.array = heroes;
    ui.rewards.data = this.rewards;
    const power = heroes.reduce((sum, { zhandouli }) => sum + zhandouli, 0);
    ui.txtPower.text = isSneaked ? Math.round(power * (1 - down / 100)) : power;
    ui.imgSneaked.visible = isSneaked;
    ui.imgDown.visible = isSneaked;
    ui.boxSneak.visible = !isSneaked;
    ui.boxCost.visible = cost !== null;
    ui.imgCost.skin = cost ? urlItem(cost.icon) : '';
    ui.txtCost.text = cost ? txtNum(cost.cnt) : '';
    ui.txtDown.html = getLang('偷袭后敌方战力{1}', [font(`-${down}%`, '#9b4e41', 24)]);
    ui.txtDown.x = ui.btnSneak.x + (ui.btnSneak.width - ui.txtDown.contentWidth) / 2;
  }

  private sneak() {
    if (!this.cost || Cost.check(this.cost, { showsWay: true })) MsgSender.CG_ICESWORD_COPY_TOUXI(this.id);
  }
}

register({ IceSwordEnemyPanel });
