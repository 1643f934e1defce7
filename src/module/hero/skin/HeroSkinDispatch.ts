import { panels } from '../../../core/screen';
import { routes } from '../../../net/routes';

// For whom an answer is, as the request has said.

const SKIN_PANEL = 1;
const SKILL_PANEL = 2;
const BAG = 1;
const HERO = 2;
/** The tip shows with the one of the item that holds the skin. */
const WITH_ITEM = 1;

/** What a star-up has brought: the skin itself, or a star more. */
const [ACTIVATED, RISEN] = [0, 1];

export const HeroSkinDispatch = routes({
  GC_HERO_SKIN_OPEN: ['HeroListPanel', 'HeroDetail'],
  GC_HERO_SKIN_LIST_QUERY: {
    by: (target) => target,
    to: { [BAG]: { opens: 'SkinBagPanel' }, [HERO]: { opens: 'SkinSelectPanel' } },
  },
  GC_HERO_SKIN_LIST_ATTR_QUERY: { opens: 'HeroBookAttrPanel' },
  GC_HERO_SKIN_DETAIL_QUERY: {
    by: (_detail, _itemPrice, target) => target,
    to: {
      [SKIN_PANEL]: { opens: 'SkinPanel' },
      [SKILL_PANEL]: { shows: (detail) => panels.SkinSkillPanel.show(detail) },
    },
  },
  GC_HERO_SKIN_PUTON: { shows: 'SkinPanel', unasked: true },
  GC_HERO_SKIN_STAR_UP: [
    (_kind, { baseInfo }) => panels.SkinBagPanel.change(baseInfo),
    {
      by: (kind) => kind,
      to: {
        [ACTIVATED]: { shows: (_kind, detail) => panels.SkinViewPanel.show(detail, true), unasked: true },
        [RISEN]: { shows: (_kind, detail) => panels.SkinPanel.GC_HERO_SKIN_STAR_UP(detail), unasked: true },
      },
    },
  ],
  GC_HERO_SKIN_VIEW_QUERY: [
    { opens: 'SkinTip' },
    (target) => {
      if (target === WITH_ITEM && panels.ItemTip.inStage()) panels.ItemTip.GC_HERO_SKIN_VIEW_QUERY();
    },
  ],
  GC_HERO_SKIN_CANPUTON_QUERY: [],
  GC_ABS_ZHUANPAN_SELECT_QUERY: { opens: 'GQSkinSelectPanel' },
});
