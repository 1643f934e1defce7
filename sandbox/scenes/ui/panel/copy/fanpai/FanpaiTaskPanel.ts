import { taskDialog } from '../../../../games';

export const scene = taskDialog;
