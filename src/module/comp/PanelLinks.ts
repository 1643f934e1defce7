import { type Area, panels } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { PanelId } from '../../core/tables/PanelId';
import { MsgSender } from '../../net/MsgSender';

type Open = () => void;
/** What a press on each of the controls does. */
type Links<Ui> = { [Name in keyof Ui as Ui[Name] extends Area ? Name : never]?: Open };

/**
 * Where the buttons of a panel lead, as a table in its `init`:
 *
 *     PanelLinks.bind(this.ui, {
 *       btnShop: PanelLinks.toShop(ShopId.TIANGONG),
 *       btnRule: PanelLinks.toRules(HelpType.HELP_TYPE237),
 *       btnBack: () => this.close(),
 *     });
 */
export class PanelLinks {
  static bind<Ui extends object>(ui: Ui, links: Links<Ui>) {
    for (const [name, open] of Object.entries(links)) (ui as Record<string, Area>)[name].onClick = open as Open;
  }

  /** Asks the server for a panel, which opens with the answer. */
  static toPanel(panelID: number, param = ''): Open {
    return () => MsgSender.CG_PANEL_OPEN(panelID, param);
  }

  /** The shop, on the goods of a `ShopId`. */
  static toShop(shopID: number): Open {
    return PanelLinks.toPanel(PanelId.PANEL_ID_1017, String(shopID));
  }

  /** The ranking board of a `BillboardType`. */
  static toBoard(boardType: number): Open {
    return () => BillboardType.CG_BILLBOARD_QUERY(boardType);
  }

  /** The progress pass of a `CopyStyle`. */
  static toPass(passType: number): Open {
    return () => MsgSender.CG_TOWER_KING_QUERY(passType);
  }

  /** The rules text of a `HelpType`. */
  static toRules(helpType: number): Open {
    return () => panels.RulePanel.show(helpType);
  }

  /** The city. */
  static toHome(): Open {
    return () => panels.MenuBar.onHome();
  }
}
