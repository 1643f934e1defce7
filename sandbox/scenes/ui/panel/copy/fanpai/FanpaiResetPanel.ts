import { resetDialog } from '../../../../games';

export const scene = resetDialog;
