import { Global } from '../../../core/Global';
import { urlCampLarge } from '../../../core/Skins';
import type { Image, Label } from '../../../engine/ui';
import type { BiaoQian, HeroSimple } from '../../../net/wire/records';
import type { RolePosition } from '../../comp/feature/RolePosition';
import type { FigureView } from '../../comp/role/FigureView';

interface HeroParts {
  figure: FigureView;
  imgCamp: Image;
  txtCamp: Label;
  txtHero: Label;
  position: RolePosition;
}

/** Presents the hero that an offer brings. */
export function showHero(ui: HeroParts, shown: { hero: HeroSimple; biaoQian: readonly BiaoQian[] } | undefined) {
  const { body = 0, camp = 0, name = '' } = shown?.hero ?? {};
  ui.figure.show(body ? { body, form: 'large', first: 'show' } : null);
  ui.imgCamp.skin = camp ? urlCampLarge(camp) : '';
  ui.txtCamp.text = Global.campName[camp] ?? '';
  ui.txtHero.text = name;
  ui.position.data = shown?.biaoQian ?? [];
}
