import { loader } from './loader';
import { timers } from './timers';

/** Calls back when the files are loaded or missing, and after `ms` at the latest. */
export function awaitFiles(paths: readonly string[], ms: number, done: () => void) {
  const missing = paths.filter((path) => !loader.has(path));
  if (!missing.length) return done();
  let left = missing.length;
  const finish = () => {
    timers.clearAll(missing);
    done();
  };
  timers.once(ms, missing, () => {
    left = 0;
    finish();
  });
  for (const path of missing) loader.load(path, () => --left === 0 && finish());
}
