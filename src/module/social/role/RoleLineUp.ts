import { Area, getLang, panels, rows, widget } from '../../../core/screen';
import { RoleData } from '../../../data/RoleData';
import { Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, PetBase } from '../../../net/wire/records';
import { PetGrid } from '../../assistan/pet/PetGrid';
import { HeroHeadList } from '../../comp/head/HeroHeadList';
import { FigureView } from '../../comp/role/FigureView';
import { type Profile, rankedHeroes } from './profile';

/** Where the rows begin: the heroes and one more, or all three. */
const TWO_ROWS = { heroes: 240, pets: 431 };
const THREE_ROWS = { heroes: 130, pets: 321 };
const LAST_ROW = 431;

/** A player's figure, and his heroes, pets and helpers. A tap presents any of them. */
export class RoleLineUp extends widget({
  scene: 'client/roleInfo/RoleLineUp.scene',
  controls: {
    boxHeroes: Node,
    boxRanks: Area,
    heroes: HeroHeadList,
    boxPets: Node,
    pets: rows(PetGrid),
    boxHelpers: Node,
    helpers: HeroHeadList,
  },
}) {
  private readonly figure = new FigureView();
  private profile: Profile | undefined;
  private queryType = 0;

  /** The query type tells the server where the player was asked about. */
  show(profile: Profile, queryType: number) {
    this.profile = profile;
    this.queryType = queryType;
    this.redraw();
  }

  protected override init() {
    const { heroes, pets, helpers } = this.ui;
    this.addChildAt(this.figure, 0).setPos(360, 50).setScale(1.1);
    for (const list of [heroes, helpers]) list.onTap = (hero) => this.present(hero as HeroSimple);
    pets.renderHandler = (cell: PetGrid, _index, pet: PetBase) => {
      cell.data = pet;
    };
    pets.mouseHandler = (kind, index) => kind === 'click' && this.presentPet(pets.array[index] as PetBase);
  }

  protected override draw() {
    const { ui, profile } = this;
    if (!profile) return;
    const ranked = rankedHeroes(profile);
    const pets = profile.pets.flatMap(({ pet }) => pet ?? []);
    const hasAll = pets.length > 0 && profile.helpers.length > 0;
    const rows = hasAll ? THREE_ROWS : TWO_ROWS;
    ui.boxHeroes.y = rows.heroes;
    ui.boxPets.y = rows.pets;
    ui.boxHelpers.y = LAST_ROW;
    ui.boxPets.visible = pets.length > 0;
    ui.boxHelpers.visible = profile.helpers.length > 0;
    ui.heroes.dataSource = ranked.map(({ hero }) => hero);
    ui.pets.array = pets;
    ui.helpers.dataSource = profile.helpers;
    ui.boxRanks.children.forEach((badge, index) => {
      drawRank(badge, ranked[index]?.rank ?? 0);
    });
    this.figure.show({ body: profile.role.body, form: 'large', first: 'show' });
  }

  private present({ heroUuid }: HeroSimple) {
    if (!heroUuid || !this.profile) return;
    const { uuid, svrIndex } = this.profile.role;
    // The player's own heroes are asked for without a server, but not those who fight for him, as in a ranking.
    const server = this.queryType === 0 && uuid === RoleData.data?.uuid ? 0 : svrIndex;
    MsgSender.CG_HERO_SHARE_DATA(this.queryType, uuid, server, heroUuid);
  }

  private presentPet({ id }: PetBase) {
    if (!this.profile) return;
    const { uuid, svrIndex } = this.profile.role;
    panels.PetNewPanel.query(uuid, svrIndex, id);
  }
}

function drawRank(badge: Node, rank: number) {
  const text = badge.childByName('txt');
  badge.visible = rank > 0;
  if (text instanceof Label) text.text = getLang('本服第{1}', [rank]);
}
