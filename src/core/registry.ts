import { Node } from '../engine/node';
import { classes, keyOfScene, type RuntimeClass } from '../engine/scene/classes';
import { Script } from '../engine/script';

/** Keys that scene files spell in a way of their own, by the file of their class. */
const oddKeys: Record<string, string> = {
  'module/comp/base/InputFocus': 'module/comp/base/Input',
  'module/copy/marble/Marble': 'module/copy/marble//Marble',
  'module/fierceWar/FierceWarBoss': 'fierceWar/FierceWarBoss',
  'module/fierceWar/FierceWarTower': 'fierceWar/FierceWarTower',
};

const isRuntimeClass = (made: unknown): made is RuntimeClass =>
  typeof made === 'function' && (made.prototype instanceof Node || made.prototype instanceof Script);

/**
 * Lets scene files name the classes in these files. The key of a class is the path of its file, which it shares its
 * name with: `./module/comp/base/ScaleButton.ts` gives "module/comp/base/ScaleButton". A scene that has the name of its
 * class makes that class, too, where another scene names it alone.
 */
export function registerClasses(files: Record<string, Record<string, unknown>>) {
  for (const [file, exported] of Object.entries(files)) {
    const path = file.replace(/^\.\//, '').replace(/\.ts$/, '');
    const name = path.slice(path.lastIndexOf('/') + 1);
    const made = exported[name];
    if (!isRuntimeClass(made)) continue;
    classes.register(oddKeys[path] ?? path, made);
    const scene = 'scene' in made ? made.scene : undefined;
    if (scene?.replace(/\.\w+$/, '').endsWith(`/${name}`)) classes.register(keyOfScene(scene), made);
  }
}
