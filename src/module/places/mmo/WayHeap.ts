/** A cell that a search has reached, and the best way to it so far. */
export class WayNode {
  x = 0;
  y = 0;
  /** The cost from the start, and that plus the estimate of the rest. */
  cost = 0;
  total = 0;
  from: WayNode = this;
  /** How many cells it is from the start. */
  steps = 0;
  /** Its place in the heap. */
  place = 0;
  isClosed = false;
  /** The search that has reached it. */
  search = 0;
}

/** The open cells of a search, the most promising first. Which of several equal ones comes first is a rule, too. */
export class WayHeap {
  /** The first place stays empty: the children of a place are then twice its number, and one more. */
  private readonly nodes: (WayNode | undefined)[] = [undefined];
  private last = 0;

  get isEmpty() {
    return this.last === 0;
  }

  clear() {
    this.last = 0;
  }

  add(node: WayNode) {
    this.put(node, ++this.last);
    this.rise(node);
  }

  /** Moves a node up whose total has become less. */
  rise(node: WayNode) {
    while (node.place > 1) {
      const parent = this.nodes[node.place >> 1]!;
      if (node.total >= parent.total) return;
      this.swap(node, parent);
    }
  }

  take(): WayNode {
    const first = this.nodes[1]!;
    const moved = this.nodes[this.last--]!;
    if (moved !== first) {
      this.put(moved, 1);
      this.sink(moved);
    }
    return first;
  }

  private sink(node: WayNode) {
    for (;;) {
      const place = 2 * node.place;
      if (place > this.last) return;
      const left = this.nodes[place]!;
      const right = place < this.last ? this.nodes[place + 1]! : undefined;
      const child = right && right.total <= left.total ? right : left;
      if (child.total >= node.total) return;
      this.swap(child, node);
    }
  }

  private put(node: WayNode, place: number) {
    this.nodes[place] = node;
    node.place = place;
  }

  private swap(one: WayNode, other: WayNode) {
    const { place } = one;
    this.put(one, other.place);
    this.put(other, place);
  }
}
