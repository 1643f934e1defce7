import type { World } from './World';

/** What a part of the sandbox keeps for each world, made when it is first asked for. */
export function perWorld<Value>(make: (world: World) => Value) {
  const made = new WeakMap<World, Value>();
  return (world: World): Value => {
    if (!made.has(world)) made.set(world, make(world));
    return made.get(world)!;
  };
}
