import { widget } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import { Button, Node } from '../../../engine/ui';
import type { HeroSimple } from '../../../net/wire/records';

// In the order of their buttons; 0 is all.

const camps = [0, 4, 5, 1, 6];
const jobs = [0, 5, 1, 2, 6, 4];

const compactPlaces = [6, 99, 192, 285, 377];

function showRed(button: Node, isShown: boolean) {
  const red = button.childByName('red');
  if (red) red.visible = isShown;
}

/** Narrows a list of heroes down to a camp and, in a panel that folds out, to a job. */
export class CampSelect extends widget({
  scene: 'ui/panel/comp/camp/CampSelect.scene',
  controls: {
    imgJob: Node,
    imgJobOver: Node,
    btnJobShow: Button,
    btnJobHide: Button,
    btnJobAll: Button,
    btnJob5: Button,
    btnJob1: Button,
    btnJob2: Button,
    btnJob6: Button,
    btnJob4: Button,
    boxCamp: Node,
    imgCampOver: Node,
    btnAll: Button,
    btnCamp4: Button,
    btnCamp5: Button,
    btnCamp1: Button,
    btnCamp6: Button,
  },
}) {
  private handler: ((camp: number, job: number) => void) | undefined;
  private campIndex = 0;
  private jobIndex = 0;
  private reds: readonly number[] = [];
  private isUnfolded = false;
  private offersJobs = false;
  private offersAll = true;
  private hidesSaints = false;
  private isCompact = false;

  /** Hears of every change. */
  setHandler(handler: (camp: number, job: number) => void) {
    this.handler = handler;
  }

  get camp() {
    return camps[this.campIndex];
  }

  get job() {
    return jobs[this.jobIndex];
  }

  /** Whether a hero belongs to what is chosen. */
  allows(hero: HeroSimple) {
    const { camp, job } = this;
    return (!camp || hero.camp === camp) && (!job || hero.job === job);
  }

  /** Which of the camps' buttons is chosen. A screen that sets it hears of it in any case. */
  get selectedIndex() {
    return this.campIndex;
  }
  set selectedIndex(index: number) {
    this.campIndex = index;
    this.changed();
  }

  /** Back to all heroes, and says so. */
  resetAll() {
    this.reset();
    this.handler?.(this.camp, this.job);
  }

  reset() {
    this.campIndex = 0;
    this.jobIndex = 0;
    this.isUnfolded = false;
    this.disabled = false;
    this.redraw();
  }

  /** Offers the jobs, too. */
  showJob(isOffered: boolean) {
    this.offersJobs = isOffered;
    this.redraw();
  }

  /** Offers all camps together. */
  showAll(isOffered: boolean) {
    this.offersAll = isOffered;
    this.redraw();
  }

  /** Leaves out the saints, even where their camp is open. */
  hideCamp6(isHidden: boolean) {
    this.hidesSaints = isHidden;
    this.redraw();
  }

  onCamp6Open() {
    this.redraw();
  }

  /** Puts red dots on these of the camps' buttons, and on the first if there are any. */
  setCampReds(indices: readonly number[]) {
    this.reds = indices;
    this.redraw();
  }

  /** Moves the camps closer together. */
  smallGap() {
    this.isCompact = true;
    this.redraw();
  }

  /** What it takes when its camps are to stand in the middle, which `centerX` does by itself. */
  getWidth() {
    const { boxCamp, btnCamp1, btnCamp6, btnJobShow } = this.ui;
    const last = btnCamp6.visible ? btnCamp6 : btnCamp1;
    const margin = this.offersJobs ? btnJobShow.x : boxCamp.x;
    return boxCamp.x + last.x + last.width + margin + 5;
  }

  protected override init() {
    const { btnJobShow, btnJobHide } = this.ui;
    // Its upper half is empty, and lies over the tabs of some screens.
    this.mouseThrough = true;
    this.campButtons.forEach((button, index) => {
      button.onClick = () => {
        if (index !== this.campIndex) this.selectedIndex = index;
      };
    });
    this.jobButtons.forEach((button, index) => {
      button.onClick = () => this.chooseJob(index);
    });
    btnJobShow.onClick = () => this.fold(true);
    btnJobHide.onClick = () => this.fold(false);
  }

  protected override draw() {
    const { ui, campButtons, jobButtons } = this;
    ui.imgJob.visible = this.isUnfolded;
    ui.btnJobShow.visible = this.offersJobs && !this.isUnfolded;
    ui.btnAll.visible = this.offersAll;
    ui.btnCamp6.visible = !this.hidesSaints && HeroData.CAMP6_OPEN !== 0;
    campButtons.forEach((button, index) => {
      if (this.isCompact) button.x = compactPlaces[index];
      showRed(button, index ? this.reds.includes(index) : this.reds.length > 0);
    });
    // Scenes have dots there, too, but nothing ever waits at a job.
    for (const button of jobButtons) showRed(button, false);
    ui.imgCampOver.x = campButtons[this.campIndex].x - 17;
    ui.imgJobOver.x = jobButtons[this.jobIndex].x - 16;
    this.width = this.getWidth();
  }

  private get campButtons() {
    const { btnAll, btnCamp4, btnCamp5, btnCamp1, btnCamp6 } = this.ui;
    return [btnAll, btnCamp4, btnCamp5, btnCamp1, btnCamp6];
  }

  private get jobButtons() {
    const { btnJobAll, btnJob5, btnJob1, btnJob2, btnJob6, btnJob4 } = this.ui;
    return [btnJobAll, btnJob5, btnJob1, btnJob2, btnJob6, btnJob4];
  }

  private chooseJob(index: number) {
    if (index === this.jobIndex) return;
    this.jobIndex = index;
    this.changed();
  }

  private fold(isUnfolded: boolean) {
    this.isUnfolded = isUnfolded;
    this.redraw();
  }

  private changed() {
    this.redraw();
    this.handler?.(this.camp, this.job);
  }
}
