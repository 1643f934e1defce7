import { panels } from '../../core/screen';
import { routes } from '../../net/routes';

const IN_COMBAT_READY = 1;
const IN_GROUP = 2;

/** What heroes and the people of the city say. */
export const TalkDispatch = routes({
  GC_TALK_QUERY(talk) {
    if (talk.op === IN_COMBAT_READY) panels.CombatReady.GC_TALK_QUERY(talk);
    else if (talk.op === IN_GROUP) panels.GroupPanel.GC_TALK_QUERY(talk);
  },
  GC_TALK_MAINCITY_QUERY: 'MainCityScene',
  GC_TALK_MAINCITY_CONFIG: 'MainCityScene',
  GC_TALK_HERO_QUERY: ['HeroPanel', 'SkinPanel'],
});
