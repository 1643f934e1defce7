/*
 * Turns a described skeleton into bytes in one pass from front to back. The format has no field
 * labels, so the order of the writes is the format itself, and a value left out or added shifts
 * all that follows. Bones and slots are referred to by their position in the file, which `place`
 * looks up, and pictures by their position in a table of texts written near the start. Lists that
 * this writer does not fill are still written, as a count of 0.
 */
import { BinaryWriter } from './BinaryWriter';
import type {
  ActionSpec,
  BoneMotion,
  BoneSpec,
  Key,
  MeshSpec,
  PartSpec,
  RegionSpec,
  SkeletonFile,
} from './skeletonFile';

const VERSION = '4.0.64';
const NO_DARK_COLOR = -1;
/**
 * Written as 32 bits, -1 is four bytes of 255: every channel at its fullest.
 */
const WHITE = -1;
const LINEAR = 0;
const ADDITIVE = 1;
const partKinds = { region: 0, mesh: 2 };
/**
 * Slots and bones number their timelines separately, so 0 and 1 appear in both tables.
 */
const slotTimelines = { shows: 0, color: 1 };
const boneTimelines = { rotate: 0, translate: 1, scale: 4 } as const;

/** Writes a skeleton as a Spine 4.0 binary. */
export function writeSkeleton(file: SkeletonFile): Uint8Array {
  return new SkeletonWriter(file).write();
}

class SkeletonWriter {
  private readonly out = new BinaryWriter();
  private readonly texts: string[];
  private readonly bones: Map<string, number>;
  private readonly slots: Map<string, number>;

  constructor(private readonly file: SkeletonFile) {
    this.bones = indexes(file.bones);
    this.slots = indexes(file.slots);
    // A picture used by several slots is listed once; its position here is what `reference`
    // writes.
    this.texts = [...new Set(file.parts.map((part) => part.name))];
  }

  write() {
    const { out, file } = this;
    out.int32(1);
    out.int32(1);
    out.text(VERSION);
    // The bounds stand on the ground line with the origin in the middle: a width of 200 starts at
    // -100.
    out.float(-file.width / 2, 0, file.width, file.height);
    out.flag(false);
    out.count(this.texts.length);
    for (const text of this.texts) out.text(text);
    out.count(file.bones.length);
    for (const bone of file.bones) this.bone(bone);
    this.slotTable();
    this.none(3); // constraints
    this.parts(file.parts);
    this.none(1); // further skins
    this.none(1); // events
    out.count(file.actions.length);
    for (const action of file.actions) this.action(action);
    return out.finish();
  }

  private bone({ name, parent, x, y, rotation = 0, length = 0, scale = [1, 1] }: BoneSpec) {
    const { out } = this;
    out.text(name);
    // No mark is written for a missing parent, since a reader expects none for the first bone
    // only. Every later bone has to name one, listed before it.
    if (parent !== undefined) out.count(place(this.bones, parent));
    out.float(rotation, x, y, ...scale, 0, 0, length);
    out.count(0);
    out.flag(false);
  }

  private slotTable() {
    const { out, file } = this;
    out.count(file.slots.length);
    for (const slot of file.slots) {
      out.text(slot.name);
      out.count(place(this.bones, slot.bone));
      // Nothing is clamped here, and `byte` keeps only the low eight bits, so the channels have to
      // lie between 0 and 1.
      for (const channel of slot.color ?? [1, 1, 1, 1]) out.byte(Math.round(channel * 255));
      out.int32(NO_DARK_COLOR);
      this.reference(slot.shows ?? null);
      out.count(slot.additive ? ADDITIVE : 0);
    }
  }

  private parts(parts: PartSpec[]) {
    const { out } = this;
    const slots = [...new Set(parts.map((part) => part.slot))];
    out.count(slots.length);
    for (const slot of slots) {
      const own = parts.filter((part) => part.slot === slot);
      out.count(place(this.slots, slot));
      out.count(own.length);
      for (const part of own) {
        this.reference(part.name);
        // A null name falls back on the one just written, and the null path further down falls
        // back on that name.
        this.reference(null);
        out.byte(partKinds[part.kind]);
        this.reference(null);
        if (part.kind === 'region') this.region(part);
        else this.mesh(part);
      }
    }
  }

  private region({ rotation, x, y, width, height }: RegionSpec) {
    this.out.float(rotation, x, y, 1, 1, width, height);
    this.out.int32(WHITE);
  }

  private mesh({ uvs, triangles, corners }: MeshSpec) {
    const { out } = this;
    out.int32(WHITE);
    // This count also tells a reader how many `uvs` follow, so there have to be exactly two for
    // each corner.
    out.count(corners.length);
    out.float(...uvs);
    out.count(triangles.length);
    for (const corner of triangles) out.short(corner);
    // Marks the corners as weighted, which is why each one lists its bones.
    out.flag(true);
    for (const corner of corners) {
      out.count(corner.length);
      for (const { bone, x, y, weight } of corner) {
        out.count(place(this.bones, bone));
        out.float(x, y, weight);
      }
    }
    out.count(corners.length);
  }

  private action({ name, bones, slots }: ActionSpec) {
    const { out } = this;
    const slotEntries = Object.entries(slots);
    const boneEntries = Object.entries(bones);
    out.text(name);
    // The total of all timelines: a slot with `shows` and `color` and a bone with `rotate` make 3.
    // Keys are counted even if their value is undefined, so an unused one has to be left out.
    out.count([...slotEntries, ...boneEntries].reduce((sum, [, motion]) => sum + Object.keys(motion).length, 0));
    out.count(slotEntries.length);
    for (const [slot, motion] of slotEntries) {
      out.count(place(this.slots, slot));
      out.count(Object.keys(motion).length);
      if (motion.shows) this.shows(motion.shows);
      if (motion.color) this.colors(motion.color);
    }
    out.count(boneEntries.length);
    for (const [bone, motion] of boneEntries) {
      out.count(place(this.bones, bone));
      this.boneMotion(motion);
    }
    this.none(6); // constraints, deforms, drawing order, events
  }

  private shows(keys: [number, string | null][]) {
    this.out.byte(slotTimelines.shows);
    this.out.count(keys.length);
    for (const [time, part] of keys) {
      this.out.float(time);
      this.reference(part);
    }
  }

  private colors(keys: Key[]) {
    const { out } = this;
    out.byte(slotTimelines.color);
    out.count(keys.length);
    out.count(0);
    keys.forEach(([time, ...channels], index) => {
      out.float(time);
      for (const channel of channels) out.byte(Math.round(Math.max(0, Math.min(channel, 1)) * 255));
      // The curve belongs to the stretch between two keys, so the first key has none: three keys
      // carry two of these bytes.
      if (index) out.byte(LINEAR);
    });
  }

  private boneMotion(motion: BoneMotion) {
    const { out } = this;
    out.count(Object.keys(motion).length);
    for (const kind of ['rotate', 'translate', 'scale'] as const) {
      const keys = motion[kind];
      if (!keys) continue;
      out.byte(boneTimelines[kind]);
      out.count(keys.length);
      out.count(0);
      keys.forEach((key, index) => {
        out.float(...key);
        if (index) out.byte(LINEAR);
      });
    }
  }

  private reference(text: string | null) {
    // Positions count from 1, as 0 means no text. A name that is not in the table also gives 0,
    // whereas `place` throws.
    this.out.count(text === null ? 0 : this.texts.indexOf(text) + 1);
  }

  private none(lists: number) {
    for (let index = 0; index < lists; index++) this.out.count(0);
  }
}

function indexes(items: { name: string }[]) {
  // If two items share a name, the later position wins.
  return new Map(items.map(({ name }, index) => [name, index]));
}

function place(table: Map<string, number>, name: string) {
  const index = table.get(name);
  if (index === undefined) throw new Error(`A skeleton names "${name}", which it does not have`);
  return index;
}
