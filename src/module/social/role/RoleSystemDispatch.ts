import { RoleData } from '../../../data/RoleData';
import { routes } from '../../../net/routes';

/** Whatever shows one of the systems looks it up before every frame. */
export const RoleSystemDispatch = routes({
  GC_ROLESYSTEM_LIST: (list) => list.forEach(RoleData.setRedData),
  GC_ROLESYSTEM_SUBLIST: (_parent, list) => list.forEach(RoleData.setRedData),
});
