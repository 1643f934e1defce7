/*
 * Puts a whole person together: the id gives the look, the build gives the measures, and from
 * these come rig, layers and baked actions for buildBody. Rig and layers get the same hem height,
 * so cloth and bones end together. Baked actions are kept for the life of the module and shared by
 * people of one kind.
 */
import { type Body, buildBody } from '../body';
import type { ActionSpec } from '../format/skeletonFile';
import { bakeAll, type Puppet } from '../motion/bake';
import { personActions } from './actions/actions';
import { personFollows } from './follows';
import { personLayers } from './layers';
import { type Look, lookOf } from './look';
import { type Form, type Measure, measure } from './measure';
import { personRig } from './rig';
import { type Control, standing } from './stand';

/**
 * The whole table goes to the baking and its keys become the hidden list, so an entry here reaches
 * both.
 */
const fades: Record<string, Control> = { lids: 'blink', slash: 'slash', cloud: 'cloud' };

export interface PersonFile {
  /** The name of the files that are written. */
  file: string;
  form: Form;
  density: number;
  detail?: number;
  scale?: number;
  /** Further names for actions of everybody's. */
  more?: Record<string, string>;
}

/** A person of the looks that belong to an id. */
export function person(id: string, { file, form, density, detail, scale, more = {} }: PersonFile): Body {
  const look = lookOf(id);
  const size = measure(form, look.person.build);
  // A coat ends at 0.44 of the hip's height, near -70 for a hip at -158; a gown ends just above
  // the ground.
  const hemY = look.coat ? size.hip[1] * 0.44 : -12;
  const rig = personRig(size, hemY);
  const actions = motions(look, size, rig, `${form} ${look.person.build} ${look.weapon} ${look.coat}`);
  const height = -size.eyes[1] + 100 * size.headSize;
  return buildBody({
    id: file,
    rig,
    layers: personLayers(look, size, hemY),
    actions: [...actions, ...Object.entries(more).map(([name, own]) => renamed(actions, own, name))],
    width: size.hem * 2.4,
    height,
    density,
    detail,
    scale,
    hidden: Object.keys(fades),
  });
}

/**
 * The copy is shallow and shares its data with the source. `own` must name a baked action, as the
 * cast silences the check.
 */
function renamed(actions: ActionSpec[], own: string, name: string): ActionSpec {
  return { ...(actions.find((action) => action.name === own) as ActionSpec), name };
}

/**
 * The key has to hold whatever changes the baking: form and build for the measures, coat for the
 * hem, weapon for the style. Callers share the stored list, so it must not be altered.
 */
const known = new Map<string, ActionSpec[]>();

/** People of one build who carry alike move alike: their actions are worked out once. */
function motions({ style }: Look, size: Measure, rig: ReturnType<typeof personRig>, kind: string): ActionSpec[] {
  const done = known.get(kind);
  if (done) return done;
  const puppet: Puppet<Control> = {
    bones: rig.specs(),
    stand: standing(rig, -size.hip[1] / 158),
    follows: personFollows,
    fades,
  };
  const actions = bakeAll(puppet, personActions(style));
  known.set(kind, actions);
  return actions;
}
