import { panels } from '../../core/screen';
import { onFreshLogin } from '../../data/freshLogin';

interface ScenePanel {
  inStage(): boolean;
  close(): void;
}

/** The city's tab of the bottom menu. */
const TIANGONG = 0;

/** The way from the furnace map back to the city, past all panels that are open over it. */
export class SceneHomeReturn {
  private static readonly list = new Set<ScenePanel>();

  static {
    onFreshLogin(() => SceneHomeReturn.list.clear());
  }

  static register(panel: ScenePanel) {
    SceneHomeReturn.list.add(panel);
  }

  static toHome() {
    const fromLast = [...SceneHomeReturn.list].reverse();
    for (const panel of fromLast) if (panel.inStage()) panel.close();
    panels.MenuBar.onTab(TIANGONG);
  }
}
