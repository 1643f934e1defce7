import { ActionName } from '../../../core/actor/ActionName';
import type { EffectActor } from '../../../core/actor/EffectActor';
import { addEffLoop } from '../../../core/actor/effects';
import { Global } from '../../../core/Global';
import { stage } from '../../../engine/stage';

let shown: EffectActor | undefined;

export function endPreview() {
  shown?.destroy();
  shown = undefined;
}

/** Shows an effect above everything: "body action scale x y", of which only the first must be there. */
export function previewEffect(words: string) {
  const [body, action, scale, x, y] = words.split(' ');
  endPreview();
  if (!body) return;
  const place = { x: Number(x || Global.STAGE_WIDTH / 2), y: Number(y || Global.STAGE_HEIGHT / 2) };
  shown = addEffLoop(stage, body, place.x, place.y, true, action || ActionName.ANIMATION);
  shown.setScale(Number(scale || 1));
}
