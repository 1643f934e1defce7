import { loader } from '../../engine/loader';

/** What the game shows first behind the login. */
const own = 'client/com.atlas';
const operators = ['ui/cn/common.atlas', 'ui/com/common.atlas', 'ui/cn/combat.atlas', 'ui/com/combat.atlas'];

/** For the operator, where nothing of his resource tree has come. */
export function doubtAddress() {
  if (!loader.hasTree)
    console.warn('Is RESHOST the address of the resource tree, and does its host allow this page (CORS)?');
}

/** Resolves when all that can be had is there. */
export async function loadEssentials() {
  const paths = [own, ...operators];
  await Promise.all(paths.map((path) => loader.request(path, { kind: 'atlas', priority: 0 })));
}
