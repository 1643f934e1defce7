import { wishDialog } from '../../../../draws';

export const scene = wishDialog('选择灵根');
