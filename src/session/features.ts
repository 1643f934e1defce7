type Load = () => Promise<unknown>;

let load: Load = async () => {};
let loading: Promise<unknown> | undefined;

/** Starts loading what lies behind the login screen: all other screens, and what reads the server's messages. */
export function loadFeatures(source: Load) {
  load = source;
  whenFeaturesReady().catch(() => console.warn('The features could not be loaded; they are asked for again later.'));
}

/** Resolves when everything is there. A load that has failed starts anew at the next call. */
export function whenFeaturesReady() {
  loading ??= load().catch((fault: unknown) => {
    loading = undefined;
    throw fault;
  });
  return loading;
}
