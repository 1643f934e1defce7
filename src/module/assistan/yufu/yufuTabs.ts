export const yufuAtlases = ['ui/com/assistan/yufu.atlas', 'ui/cn/assistan/yufu.atlas'];

/** The tabs of the main panel. */
export const YufuTab = { STRENGTHEN: 0, BAG: 1, REFINE: 2 } as const;
