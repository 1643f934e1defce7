import { panels } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { routes } from '../../net/routes';
import type { GuideStep } from '../../net/wire/records';
import { PlatformData } from '../channel/PlatformData';
import { GuideManager } from './GuideManager';

const { CREATE_ROLE, NPC_DIALOG_NEXT } = GuideEvent;

/** Takes away what the former step has opened. */
function endStep({ code }: GuideStep, next: GuideStep | null) {
  // Nothing else closes the naming, so it goes with the last step, too.
  if (code === CREATE_ROLE && (!next || next.code > CREATE_ROLE)) panels.CreateRolePanel.hide();
  if (code === NPC_DIALOG_NEXT) panels.NpcDialogPanel.close();
  if (panels.BillboardPanel.inStage()) panels.BillboardPanel.close();
}

export const GuideDispatch = routes({
  GC_GUIDE_STEP: {
    shows(step) {
      const { data } = GuideManager;
      // Sent once more, with its dialog, it ends nothing.
      if (data && data.id !== step?.id) endStep(data, step);
      GuideManager.show(step);
      if (step) PlatformData.cur.report(ReportEvent.guide, step.id);
    },
    answers: 'CG_GUIDE_STEP_FINISH',
    unasked: true,
  },
  GC_GUIDE_TALK(talk) {
    console.log('GC_GUIDE_TALK', talk);
    panels.NpcDialogPanel.open(talk);
  },
});
