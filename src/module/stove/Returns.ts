import { ItemData } from '../../net/wire/records';

const withCount = (item: ItemData, cnt: number) => Object.assign(new ItemData(), item, { cnt });
const byQuality = (a: ItemData, b: ItemData) => b.color - a.color || a.id - b.id;

/**
 * What the chosen stacks give back, by the server's answers. The player may have changed his mind, or begun anew, before
 * one comes: each stack counts once, and only what has counted is taken away again.
 */
export class Returns {
  items: readonly ItemData[] = [];
  private counted: ReadonlySet<number> = new Set();
  /** Stacks whose sum will come in one answer. */
  private asked: readonly number[] | undefined;

  clear() {
    this.items = [];
    this.counted = new Set();
    this.asked = undefined;
  }

  add(stack: number, more: readonly ItemData[]) {
    if (this.counted.has(stack)) return;
    this.counted = new Set([...this.counted, stack]);
    const sum = new Map(this.items.map((item) => [item.id, item]));
    for (const item of more) sum.set(item.id, withCount(item, item.cnt + (sum.get(item.id)?.cnt ?? 0)));
    this.items = [...sum.values()].sort(byQuality);
  }

  remove(stack: number, less: readonly ItemData[]) {
    if (!this.counted.has(stack)) return;
    this.counted = new Set([...this.counted].filter((other) => other !== stack));
    this.take(less);
  }

  take(less: readonly ItemData[]) {
    const taken = new Map(less.map(({ id, cnt }) => [id, cnt]));
    const left = this.items.map((item) => withCount(item, item.cnt - (taken.get(item.id) ?? 0)));
    this.items = left.filter(({ cnt }) => cnt > 0);
  }

  /** The next sum is that of these stacks alone. */
  expect(stacks: readonly number[]) {
    this.asked = stacks;
  }

  replace(sum: readonly ItemData[]) {
    if (!this.asked) return;
    this.counted = new Set(this.asked);
    this.asked = undefined;
    this.items = [...sum].sort(byQuality);
  }
}
