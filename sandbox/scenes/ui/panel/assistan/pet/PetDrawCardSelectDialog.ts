import { element } from '../../../../../../src/engine/scene/builder';
import { wishDialog } from '../../../../draws';

export const scene = wishDialog(
  '选择守护',
  element('Box', { runtime: 'module/assistan/pet/PetGrid', width: 130, height: 140, scaleX: 0.85, scaleY: 0.85 }),
);
