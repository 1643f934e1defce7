import { widget } from '../../../../core/screen';
import { PackRow } from '../../../comp/draw/PackRow';

/** A pack that leaves room for another one beside it. */
export class HdShopItemB extends widget(
  { scene: 'ui/panel/yunying/fuli/hdShop/HdShopItemB.scene', controls: {} },
  PackRow,
) {
  protected override readonly itemRoom: number = 296;
  protected override readonly itemScale: number = 0.8;
  protected override readonly marksFree: boolean = false;
}
