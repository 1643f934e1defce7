import { host } from './host';

/** What the page has asked for before the client was there, by address. No answer: it couldn't be had. */
export type FirstFiles = Map<string, Promise<Response | undefined>>;

/** Such a file, once. */
export function takeFirstFile(address: string) {
  const files = host.global.firstFiles as FirstFiles | undefined;
  const file = files?.get(address);
  files?.delete(address);
  return file;
}
