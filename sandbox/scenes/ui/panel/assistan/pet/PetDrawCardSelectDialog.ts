/*
 * Gives the shared wish dialog its title and a smaller pet cell.
 */
import { wishDialog } from '../../../../draws';
import { box } from '../../../../frames';

export const scene = wishDialog(
  '选择守护',
  box({ runtime: 'module/assistan/pet/PetGrid', width: 130, height: 140, scaleX: 0.85, scaleY: 0.85 }),
);
