import type { SceneEntry } from '../../src/engine/scene/format';

const files = import.meta.glob<{ scene: SceneEntry }>('./client/**/*.ts', { eager: true });

/** The scenes of the client's own widgets, by the path that it asks for. */
export const scenes = Object.fromEntries(
  Object.entries(files).map(([file, { scene }]) => [file.replace(/^\.\/(.+)\.ts$/, '$1.scene'), scene]),
);
