/** What the layers above put in; the engine asks for every path it loads and every text it shows. */
export interface Installed {
  /** The path to load in place of the one asked for, such as a picture of the player's language. */
  resolvePath(path: string): string;
  /** The text to show in place of the one given. */
  translate(text: string): string;
}

export const installed: Installed = {
  resolvePath: (path) => path,
  translate: (text) => text,
};

export function install(functions: Partial<Installed>) {
  Object.assign(installed, functions);
}
