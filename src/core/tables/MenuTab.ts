/** The tabs of the bottom menu, from left to right. */
export const MenuTab = {
  TIANGONG: 0,
  HERO: 1,
  ASSISTAN: 2,
  COPY: 3,
  JINGJI: 4,
  YOULI: 5,
};
