import { Random } from '../../art/random';

export type BeastKind = 'lion' | 'tiger' | 'fox' | 'qilin' | 'ox' | 'wolf';

/** Everything that tells one animal from another. */
export interface Beast {
  kind: BeastKind;
  fur: string;
  belly: string;
  /** Mane, tail and brows. */
  mane: string;
  eyes: string;
  /** Thickness of body and legs. */
  bulk: number;
  head: number;
  ears: 'round' | 'pointed' | 'long';
  horns: 'none' | 'antlers' | 'bow' | 'single';
  curls: boolean;
  markings: 'none' | 'stripes' | 'scales' | 'clouds';
  tail: 'tuft' | 'brush' | 'flame' | 'rope';
  hooves: boolean;
}

type Build = Omit<Beast, 'kind' | 'fur' | 'belly' | 'mane' | 'eyes'>;

const builds: Record<BeastKind, Build> = {
  lion: {
    bulk: 1.12,
    head: 1.12,
    ears: 'round',
    horns: 'none',
    curls: true,
    markings: 'clouds',
    tail: 'tuft',
    hooves: false,
  },
  tiger: {
    bulk: 1.06,
    head: 1.08,
    ears: 'round',
    horns: 'none',
    curls: false,
    markings: 'stripes',
    tail: 'rope',
    hooves: false,
  },
  fox: {
    bulk: 0.82,
    head: 0.94,
    ears: 'long',
    horns: 'none',
    curls: false,
    markings: 'none',
    tail: 'brush',
    hooves: false,
  },
  qilin: {
    bulk: 0.98,
    head: 1,
    ears: 'pointed',
    horns: 'antlers',
    curls: true,
    markings: 'scales',
    tail: 'flame',
    hooves: true,
  },
  ox: {
    bulk: 1.28,
    head: 1.06,
    ears: 'pointed',
    horns: 'bow',
    curls: false,
    markings: 'clouds',
    tail: 'tuft',
    hooves: true,
  },
  wolf: {
    bulk: 0.94,
    head: 0.98,
    ears: 'pointed',
    horns: 'none',
    curls: false,
    markings: 'clouds',
    tail: 'brush',
    hooves: false,
  },
};

const coats: readonly [fur: string, belly: string, mane: string][] = [
  ['#d98f4a', '#f6e6c8', '#8e3f2c'],
  ['#e6ded0', '#ffffff', '#6f9aa8'],
  ['#6f9c92', '#e6efe0', '#c9a04c'],
  ['#8c6aa0', '#ece0ee', '#4a3a66'],
  ['#b5533f', '#f3dcc0', '#e0a83e'],
  ['#5c6e84', '#dde5e8', '#c9d6dc'],
  ['#c9a24e', '#fbf0cc', '#7a4a2c'],
  ['#4f4a50', '#b9b0a8', '#a8443a'],
];

/** What some numbers are known for. */
const known: Record<string, BeastKind> = { 7611: 'fox', 7612: 'wolf', 7624: 'qilin', 9002: 'ox', 9005: 'qilin' };

export function beastOf(id: string): Beast {
  const random = new Random(`beast ${id}`);
  const kind = known[id] ?? random.pick(Object.keys(builds) as BeastKind[]);
  const [fur, belly, mane] = random.pick(coats);
  return { ...builds[kind], kind, fur, belly, mane, eyes: random.pick(['#d9a22e', '#4f9a7c', '#c24a3c', '#5a8fc0']) };
}
