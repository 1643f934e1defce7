/** What can hang on the hook; the last one gets away. */
export interface Catch {
  text: string;
  points: number;
  color: string;
}

export const catches: readonly Catch[] = [
  { text: '绿色洪福锦鲤', points: 1, color: '#508769' },
  { text: '蓝色洪福锦鲤', points: 3, color: '#4F6C91' },
  { text: '紫色洪福锦鲤', points: 5, color: '#7E558C' },
  { text: '红色洪福锦鲤', points: 10, color: '#D45D55' },
  { text: '糟糕，被鱼跑掉了', points: 0, color: '#ebe6dc' },
];

/** A day at the water, level by level. */
export class FishingDay {
  diff = 1;
  curJiFen = 0;
  /** What has been on the hook in this level. */
  list: Catch[] = [];

  constructor(private readonly random = Math.random) {}

  get maxJiFen() {
    return 100 + (this.diff - 1) * 10;
  }

  get isDone() {
    return this.curJiFen >= this.maxJiFen;
  }

  cast(): Catch {
    const caught = catches[Math.floor(this.random() * catches.length)];
    this.curJiFen += caught.points;
    this.list.push(caught);
    return caught;
  }

  next() {
    this.diff++;
    this.curJiFen = 0;
    this.list = [];
  }
}
