import { panels } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { askAgain } from '../../../core/ui/askAgain';
import { routes } from '../../../net/routes';

export const TaskDispatch = routes({
  GC_TASK_LIST(tasks) {
    panels.TiangongPanel.showTask(tasks);
    panels.YouliPanel.showTask(tasks);
  },
  GC_TASK_UPDATE: (task) => panels.TiangongPanel.updateTask(task.mainType, task),
  GC_TASK_DEL: (mainType) => panels.TiangongPanel.updateTask(mainType, null),
  GC_TASK_DETAIL: { opens: 'TaskMainPanel', answers: PanelId.PANEL_ID_1025 },
  GC_TASK_ATTR_QUERY: { opens: 'TaskMainAttrPanel' },
  GC_TASK_NEXT: { opens: 'TaskMainActivePanel', unasked: true },

  // The growth plan
  GC_UP_STAR_PLAN_QUERY: { opens: 'BiographyPanel', answers: 1024 },
  GC_UP_STAR_PLAN_SUBTAB_LIST: { fills: 'BiographyPanel', answers: 'CG_UP_STAR_PLAN_SUBTAB_QUERY' },
  GC_UP_STAR_PLAN_TASK_GET: 'BiographyPanel',
  GC_UP_STAR_PLAN_BOX_QUERY: { opens: 'BiographyRewardPanel', when: () => panels.BiographyPanel.inStage() },
  GC_UP_STAR_PLAN_BOX_GET: () => askAgain(panels.BiographyRewardPanel),
});
