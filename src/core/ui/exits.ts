import { Button } from '../../engine/controls/Button';
import { set } from '../../engine/set';
import { getLang } from '../LangManager';

/** What leads out of a screen, by the names that scenes have for it. */
export const exits = ['btnClose', 'btnBack', 'btnReturn'];

/** No screen is without a way back that can be seen: until the button's picture is there, its name stands in its place. */
export function showExits(ui: object) {
  for (const name of exits) {
    const button: unknown = Reflect.get(ui, name);
    if (!(button instanceof Button) || !button.isMissing || button.label) continue;
    set(button, { labelSize: 30, labelColors: '#ffffff', labelStroke: 4, labelStrokeColor: '#4a4036' });
    button.label = getLang('返回');
    button.once('loaded', () => {
      button.label = '';
    });
  }
}
