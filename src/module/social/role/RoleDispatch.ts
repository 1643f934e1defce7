import { panels } from '../../../core/screen';
import { ReportEvent } from '../../../core/tables/ReportEvent';
import { FloatTip } from '../../../core/ui/FloatTip';
import { PopupQueue } from '../../../core/ui/PopupQueue';
import { AttrSet } from '../../../data/AttrSet';
import { RoleData } from '../../../data/RoleData';
import { guarded } from '../../../engine/guard';
import { routes } from '../../../net/routes';
import type { AttrPair } from '../../../net/wire/records';
import { PlatformData } from '../../channel/PlatformData';

/** Of several changes of power that wait to be shown only the newest counts. */
const POWER_CHANGE = 1;

function changeAttr({ key, value }: AttrPair) {
  const whole = Math.trunc(value) || 0;
  if (key === AttrSet.LV) RoleData.changeLV(whole);
  else if (key === AttrSet.ZHANDOULI) RoleData.changeZDL(whole);
  else if (key === AttrSet.EXP) RoleData.exp = whole;
  else if (key === AttrSet.EXP_MAX) RoleData.maxExp = whole;
}

export const RoleDispatch = routes({
  GC_ROLE_ATTR(attrs) {
    if (RoleData.data) attrs.forEach(changeAttr);
  },
  GC_ROLE_HEAD_QUERY: 'RoleHeadChangePanel',
  GC_ROLE_HEAD_SET(useID, type, role) {
    panels.RoleHeadChangePanel.GC_ROLE_HEAD_SET(useID, type, role);
    RoleData.data = role;
  },
  GC_ROLE_HEAD_UNSET(type) {
    panels.RoleHeadChangePanel.GC_ROLE_HEAD_UNSET(type);
    if (RoleData.data) RoleData.data.chenghaoIcon = 0;
  },
  GC_CHENGHAO_QUERY: 'RoleHeadChangePanel',
  GC_ROLE_RANDOM_NAME: ['ChangeNameDialog', 'CreateRolePanel'],
  GC_ROLE_CHANGE_NAME(isDone, tip, name) {
    FloatTip.add(tip);
    if (!isDone) return;
    RoleData.changeRoleName(name);
    PlatformData.cur.report(ReportEvent.change_name);
  },
  GC_ROLE_CHANGE_NAME_GUIDE(name, body, head) {
    RoleData.changeRoleName(name);
    RoleData.changeRole(body, head);
  },
  GC_ROLE_ZDL_CHANGE: {
    shows(...change) {
      const tip = panels.ZDLChangeTip;
      if (tip.inStage()) guarded(() => tip.close());
      PopupQueue.ins.push(() => tip.show(...change), POWER_CHANGE);
    },
    unasked: true,
  },
  GC_CDK: [],
});
