import { panels } from '../panel';

/** For a scene that couldn't be loaded, and without which the player can't go on: he is asked to try again. */
export const askToLoad = (load: () => void) => panels.Alert.insist('场景加载失败，请检查网络后重试', load);
