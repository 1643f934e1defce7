import type { Flow, Player } from '../Player';
import type { Item } from '../world/items';
import {
  AWAKE,
  attrsOf,
  bookOf,
  costs,
  detailOf,
  findPet,
  levelStatus,
  nextCap,
  petDetails,
  skillOf,
  stepsOf,
} from '../world/pets';

type Page = 'GC_PET_LV_UP_QUERY' | 'GC_PET_STAR_UP_QUERY' | 'GC_PET_FAXIANG_QUERY' | 'GC_PET_LINK_QUERY';

/** What changes a pet; all that is only asked answers itself. */
export const flow: Flow = {
  CG_PET_ACTIVE(player, { id }) {
    const pet = findPet(player.world, id);
    if (!player.pay([detailOf(player.world, pet).activeCost as Item | null])) return;
    Object.assign(pet, { status: AWAKE, lv: pet.faxiangLv < 0 ? 1 : 0 });
    player.send('GC_PET_ACTIVE', { detail: detailOf(player.world, pet) });
  },
  CG_PET_TUJIAN_UP(player, { petID }) {
    const pet = findPet(player.world, petID);
    if (bookOf(pet).status !== 1) return player.say('条件不足');
    stepsOf(pet).book++;
    player.send('GC_PET_TUJIAN_UP', { info: bookOf(pet) });
  },
  CG_PET_LV_UP(player, { id }) {
    const pet = findPet(player.world, id);
    if (levelStatus(pet) !== 1 || !player.pay(costs.level(player.world, pet))) return;
    pet.lv++;
    player.send('GC_PET_LV_UP', { petID: id });
    tell(player, 'GC_PET_LV_UP_QUERY', id);
  },
  CG_PET_JUEXING_UP(player, { id }) {
    const pet = findPet(player.world, id);
    if (levelStatus(pet) !== 2 || !player.pay(costs.level(player.world, pet))) return;
    const maxLv = nextCap(pet);
    stepsOf(pet).cap = maxLv;
    const attrs = { oldAttrs: attrsOf(pet), newAttrs: attrsOf(pet, 5) };
    player.send('GC_PET_JUEXING_UP', { pet, ...attrs, maxLv });
    tell(player, 'GC_PET_LV_UP_QUERY', id);
  },
  CG_PET_STAR_UP(player, { id }) {
    const pet = findPet(player.world, id);
    if (!player.pay(costs.star(player.world, pet))) return;
    const attrs = { oldAttrs: attrsOf(pet), newAttrs: attrsOf(pet, 12) };
    pet.star++;
    const skills = [skillOf(pet, 1), skillOf(pet, 2)];
    player.send('GC_PET_STAR_UP', { pet, oldStar: pet.star - 1, newStar: pet.star, ...attrs, skills });
    tell(player, 'GC_PET_STAR_UP_QUERY', id);
  },
  CG_PET_FAXIANG_DO(player, { id }) {
    const pet = findPet(player.world, id);
    if (!player.pay(costs.stage(player.world, pet))) return;
    pet.faxiangLv++;
    player.send('GC_PET_FAXIANG_DO', { pet, skill: skillOf(pet, pet.faxiangLv) });
    tell(player, 'GC_PET_FAXIANG_QUERY', id);
  },
  CG_PET_LINK_DO(player, { id, linkID }) {
    const link = petDetails.GC_PET_LINK_DO_QUERY(player.world, { id, linkID });
    Object.assign(link.pet, { linkPetID: linkID, star: link.newStar });
    link.linkPet.linkPetID = id;
    const { linkPet: linkPetBase, ...rest } = link;
    player.send('GC_PET_LINK_DO', { ...rest, linkPetBase });
    tell(player, 'GC_PET_LINK_QUERY', id);
  },
  CG_PET_UNLINK_DO(player, { id, linkID }) {
    const pet = findPet(player.world, id);
    if (!player.pay(costs.unlink(player.world))) return;
    Object.assign(pet, { linkPetID: 0, star: 0 });
    findPet(player.world, linkID).linkPetID = 0;
    player.send('GC_PET_UNLINK_DO', { pet });
    tell(player, 'GC_PET_LINK_QUERY', id);
  },
};

const tell = (player: Player, page: Page, id: number) => player.send(page, petDetails[page](player.world, { id }));
