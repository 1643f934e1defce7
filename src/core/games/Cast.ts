import type { Node } from '../../engine/node';

interface Roles<Thing, Figure> {
  /** Puts something on the stage for a thing that is new. */
  enter(thing: Thing): Figure;
  follow(figure: Figure, thing: Thing): void;
  leave(figure: Figure): void;
}

/** What a game shows of its things: each has a figure as long as it is part of the game. */
export class Cast<Thing extends object, Figure extends Node> {
  private readonly figures = new Map<Thing, Figure>();

  constructor(private readonly roles: Roles<Thing, Figure>) {}

  show(things: readonly Thing[]) {
    const { figures, roles } = this;
    for (const [thing, figure] of figures) {
      if (things.includes(thing)) continue;
      figures.delete(thing);
      roles.leave(figure);
    }
    for (const thing of things) {
      const figure = figures.get(thing) ?? roles.enter(thing);
      figures.set(thing, figure);
      roles.follow(figure, thing);
    }
  }
}
