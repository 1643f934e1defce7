import { entriesOf, type PropValue, type SceneEntry } from '../../src/engine/scene/format';
import type { PictureSize } from '../art/paint';
import type { Load } from '../Sandbox';
import { filesBelow, read, stateOf } from './cache';

/** Pictures by path, each with the largest size in which a scene shows it; and the atlases that the code names. */
export type Pictures = Map<string, PictureSize>;

let last: { state: string; pictures: Promise<Pictures> } | undefined;

const grades = [1, 2, 3, 4, 5, 6, 7, 8];

/** What the code names in parts: digits of damage, the marks beside them, health bars, frames by grade, and the chat's faces. */
const madeNames = [
  ...grades.map((grade) => `ui/com/qingshi/gzcg_frame_jineng${grade}.png`),
  ...grades.map((grade) => `ui/cn/xuanShang/qy_frame_${grade}.png`),
  ...['red', 'w', 'r', 'y'].flatMap((kind) => [...'0123456789dwy'].map((sign) => `ui/cn/combat/${kind}${sign}.png`)),
  'ui/cn/combat/zd_txt_shan.png',
  ...Array.from({ length: 68 }, (_, code) => `ui/cn/emoji/${String(code).padStart(2, '0')}.png`),
  ...['ws_1', 'ws_2', 'hpBarG', 'hpBarR', 'zd_frame_xuetiao'].map((name) => `ui/com/combat/${name}.png`),
];

/** Everything drawn that scenes and code name. */
export async function usedPictures(load: Load) {
  const state = await stateOf('src', 'sandbox/scenes');
  if (last?.state !== state) last = { state, pictures: collect(load) };
  return last.pictures;
}

async function collect(load: Load) {
  const pictures: Pictures = new Map();
  await Promise.all([fromCode(pictures), fromScenes(pictures, load)]);
  for (const path of madeNames) note(pictures, path, {});
  return pictures;
}

/** Notes all that the code names whole, and an atlas for each folder that it names. */
export async function fromCode(pictures: Pictures) {
  const files = (await filesBelow('src')).filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const text = (await Promise.all(files.map(read))).join('\n');
  const whole = text.matchAll(/['"`]((?:ui|client)\/[^'"`$\n]+\.(?:png|atlas))['"`]/g);
  for (const [, path] of whole) note(pictures, path, {});
  for (const [, folder] of text.matchAll(/['"`](ui\/\w+\/[\w/]+)\//g)) note(pictures, `${folder}.atlas`, {});
  // Whole tabs, which a build brings along as well.
  for (const tab of [2015, 2016, 2021]) note(pictures, `ui/cn/tequan/${tab}.png`, { states: 2 });
}

async function fromScenes(pictures: Pictures, load: Load) {
  const written = await filesBelow('sandbox/scenes/ui', 'sandbox/scenes/client');
  const files = written.filter((file) => file.endsWith('.ts'));
  const scenes = await Promise.all(
    files.map((file) => {
      return sceneOf(file.slice('sandbox/scenes/'.length, -3), load).catch((error) => {
        console.error(`Sandbox: ${file} can't be loaded.`, error);
      });
    }),
  );
  for (const scene of scenes) if (scene) fromScene(pictures, scene);
}

export function fromScene(pictures: Pictures, scene: SceneEntry) {
  for (const entry of entriesOf(scene)) noteEntry(pictures, entry);
}

/** The scene that is written for a path without its ending. */
export async function sceneOf(path: string, load: Load) {
  const { scene } = await load<{ scene?: SceneEntry }>(`scenes/${path}.ts`);
  return scene;
}

/** Code shows these in many sizes; like pictures that are stretched between their edges, they keep their natural one. */
const shownByID =
  /^res\/image\/\w+\/(item|heroHead|skill)\/|^(?:ui|client)\/com\/common\/cm_(frame_(touxiang|daoju)|btn_(cheng|lv|hong|huang|hui))\d/;

function noteEntry(pictures: Pictures, { type, props = {} }: SceneEntry) {
  const states = Number(props.stateNum ?? (type === 'CheckBox' ? 2 : 1));
  const size = { width: side(props.width), height: side(props.height) };
  for (const value of Object.values(props)) {
    if (typeof value !== 'string' || !/^(ui|res|client)\/.+\.(png|jpg)$/.test(value)) continue;
    const isNatural = props.sizeGrid || shownByID.test(value);
    note(pictures, value, isNatural ? { states } : { ...size, states });
  }
}

const side = (value?: PropValue) => Number(value) || undefined;

function note(pictures: Pictures, path: string, { width, height, states = 1 }: PictureSize) {
  const known = pictures.get(path) ?? {};
  pictures.set(path, {
    width: Math.max(width ?? 0, known.width ?? 0) || undefined,
    height: Math.max(height ?? 0, known.height ?? 0) || undefined,
    states: Math.max(states, known.states ?? 1),
  });
}
