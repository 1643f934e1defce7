import type { Canvas } from '@napi-rs/canvas';
import { bundle, type Page, packAtlas } from './format/atlas';
import type { ActionSpec, PartSpec, SlotSpec } from './format/skeletonFile';
import { writeSkeleton } from './format/writeSkeleton';
import { cutLayer, type Layer } from './rig/layers';
import type { Rig } from './rig/Rig';

/** A skeleton as the client loads it: its file and the pictures beside it. */
export interface Body {
  bin: Uint8Array;
  pages: Page[];
}

export interface Plan {
  id: string;
  rig: Rig;
  /** From back to front. */
  layers: Layer[];
  actions: ActionSpec[];
  width: number;
  height: number;
  /** Pixels of the pictures for one of the drawing. */
  density: number;
  /** How fine the nets of cloth and hair are; below 1 for bodies that are shown small and in numbers. */
  detail?: number;
  /** The body's size against that of its drawing. */
  scale?: number;
  /** Slots that only show while an action says so. */
  hidden?: readonly string[];
  pageSize?: number;
}

/** Paints, cuts and packs a body. */
export function buildBody(plan: Plan): Body {
  const { id, rig, layers, actions, width, height, density, detail = 1, scale = 1, hidden = [], pageSize } = plan;
  const pictures = new Map<string, Canvas>();
  /** Layers of one name are one picture that shows in several slots. */
  const known = new Map<string, PartSpec>();
  const parts = layers.flatMap((layer): PartSpec[] => {
    const slot = layer.slot ?? layer.name;
    const same = known.get(layer.name);
    if (same) return [{ ...same, slot }];
    const cut = cutLayer(layer, rig, layer.density ?? density, detail);
    if (!cut) return [];
    pictures.set(layer.name, cut.picture);
    known.set(layer.name, cut.part);
    return [cut.part];
  });
  const drawn = new Set(parts.map((part) => part.slot));
  const slots: SlotSpec[] = [];
  for (const { name, slot = name, bone, light } of layers) {
    if (!drawn.has(slot) || slots.some((other) => other.name === slot)) continue;
    slots.push({ name: slot, bone, shows: hidden.includes(slot) ? undefined : name, additive: light });
  }
  const usable = new Set(slots.map((slot) => slot.name));
  const told = actions.map((action) => ({
    ...action,
    slots: Object.fromEntries(Object.entries(action.slots).filter(([slot]) => usable.has(slot))),
  }));
  const [root, ...bones] = rig.specs();
  const skeleton = writeSkeleton({
    width: width * scale,
    height: height * scale,
    bones: [{ ...root, scale: [scale, scale] }, ...bones],
    slots,
    parts,
    actions: told,
  });
  const atlas = packAtlas(id, pictures, pageSize);
  return { bin: bundle(atlas.text, skeleton), pages: atlas.pages };
}
