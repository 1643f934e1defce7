import { host } from '../../engine/host';

type HostFunction = (...values: unknown[]) => unknown;

/**
 * A function that the host may offer, by default on the page's global object. Whatever goes wrong in it stays with the
 * host: the game goes on.
 */
export function offered(name: string, owner: unknown = host.global): HostFunction | undefined {
  const functions = owner as Record<string, HostFunction> | undefined;
  if (typeof functions?.[name] !== 'function') return undefined;
  return (...values) => {
    try {
      // Functions of app shells work only on their own object.
      return functions[name](...values);
    } catch (fault) {
      console.warn(`The host's ${name} has failed:`, fault);
      return undefined;
    }
  };
}

/** Accounts and tokens travel only where nobody reads along; this computer itself counts as safe. */
export const isSafe = (address: string) => /^https:\/\/|^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?(\/|$)/i.test(address);
