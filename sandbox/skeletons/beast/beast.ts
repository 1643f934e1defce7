import type { Pen } from '../../art/brush';
import { lighten } from '../../art/colour';
import { type Body, buildBody } from '../body';
import type { ActionSpec } from '../format/skeletonFile';
import { bakeAll, type Puppet } from '../motion/bake';
import type { Follow } from '../motion/Follower';
import type { Area, Layer } from '../rig/layers';
import { drawGroundShadow, drawSlash } from '../rig/ornaments';
import { rise } from '../rig/weights';
import { beastActions } from './actions/actions';
import { drawPaw, drawTail, drawTrunk } from './body';
import { drawJaw, drawLids, drawMane, drawSkull } from './head';
import { type Beast, beastOf } from './look';
import { beastRig, type Frame, frameOf, type Paw } from './measure';
import { type Control, standing } from './stand';

const fades: Record<string, Control> = { lids: 'blink', slash: 'slash' };

const follows: Follow[] = [
  { bone: 'mane', pace: 1.8, damping: 0.4, weight: 0.1, air: 0.5 },
  { bone: 'tail2', pace: 1.3, damping: 0.4, weight: 0.08, air: 0.5 },
  { bone: 'tail3', pace: 1.2, damping: 0.35, weight: 0.06, air: 0.5 },
];

/** An animal: `id` names the look, `file` the files that are written, `scale` its size against the usual one. */
export function beast(id: string, file: string, density: number, scale = 1): Body {
  const look = beastOf(id);
  const frame = frameOf(look);
  const rig = beastRig(frame);
  return buildBody({
    id: file,
    rig,
    layers: beastLayers(look, frame),
    actions: motions(look, frame),
    width: 420,
    height: -frame.head[1] + 90,
    density,
    scale,
    hidden: Object.keys(fades),
  });
}

const known = new Map<string, ActionSpec[]>();

/** Animals of one build move alike: their actions are worked out once. */
function motions(look: Beast, frame: Frame): ActionSpec[] {
  const done = known.get(look.kind);
  if (done) return done;
  const rig = beastRig(frame);
  const puppet: Puppet<Control> = { bones: rig.specs(), stand: standing(rig, frame), follows, fades };
  const actions = bakeAll(puppet, beastActions);
  known.set(look.kind, actions);
  return actions;
}

function beastLayers(look: Beast, frame: Frame): Layer[] {
  const { head, neck, tail, trunk, paws } = frame;
  const reach: Area = { left: -360, right: 420, top: -560, bottom: 30 };
  const atHead = (name: string, bone: string, paint: (pen: Pen, beast: Beast) => void): Layer => ({
    name,
    bone,
    area: { left: head[0] - 170, right: head[0] + 190, top: head[1] - 230, bottom: head[1] + 190 },
    paint(pen) {
      pen.translate(...head);
      pen.scale(look.head, look.head);
      paint(pen, look);
    },
  });
  const legs = (near: boolean) => paws.filter((paw) => paw.near === near).map((paw) => legLayer(look, paw));
  return [
    {
      name: 'shadow',
      bone: 'ground',
      area: { left: -230, right: 230, top: -40, bottom: 40 },
      paint: (pen) => drawGroundShadow(pen, 150 * look.bulk),
    },
    {
      name: 'tail',
      bone: 'tail1',
      area: reach,
      paint: (pen) => drawTail(pen, look, frame),
      bend: {
        columns: 4,
        rows: 6,
        weights: (x, y) => {
          const along = Math.hypot(x - tail[0], y - tail[1]);
          const [second, third] = [rise(along, 30, 90), rise(along, 85, 150)];
          return { tail1: 1 - second, tail2: second * (1 - third), tail3: second * third };
        },
      },
    },
    ...legs(false),
    {
      name: 'trunk',
      bone: 'trunk',
      area: reach,
      paint: (pen) => drawTrunk(pen, look, frame),
      bend: {
        columns: 7,
        rows: 5,
        weights: (x, y) => {
          const far = rise(neck[0] + 30 - x + (trunk[1] - y) * 0.5, 0, 70);
          return { trunk: 1 - far, neck: far };
        },
      },
    },
    ...legs(true),
    atHead('mane', 'mane', drawMane),
    atHead('jaw', 'jaw', drawJaw),
    atHead('skull', 'head', drawSkull),
    atHead('lids', 'head', drawLids),
    {
      name: 'slash',
      bone: 'slash',
      light: true,
      density: 0.4,
      area: { left: head[0] - 230, right: head[0] + 290, top: head[1] - 200, bottom: head[1] + 320 },
      paint(pen) {
        pen.translate(head[0] + 30, head[1] + 60);
        drawSlash(pen, lighten(look.mane, 0.6));
      },
    },
  ];
}

function legLayer(look: Beast, paw: Paw): Layer {
  const { name, top, knee, foot } = paw;
  return {
    name: `leg${name}`,
    bone: `leg${name}`,
    area: { left: foot[0] - 90, right: foot[0] + 110, top: top[1] - 40, bottom: 14 },
    paint: (pen) => drawPaw(pen, look, paw),
    bend: {
      columns: 2,
      rows: 7,
      weights: (_, y) => {
        const shin = rise(y, knee[1] - 20, knee[1] + 16);
        const ankle = rise(y, foot[1] - 16, foot[1] - 4);
        return { [`leg${name}`]: 1 - shin, [`shin${name}`]: shin * (1 - ankle), [`foot${name}`]: ankle };
      },
    },
  };
}
