import { urlItem } from '../../../core/Skins';
import { all, controlsIn, getLang, hold, once, panel, panels, register, rows } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionLivenessBox, UnionLivenessTask } from '../../../net/wire/records';
import { ChestBar } from '../../comp/feature/ChestBar';
import { CLAIMED } from '../../comp/feature/claims';
import { Grids } from '../../comp/grid/Grids';
import { PanelLinks } from '../../comp/PanelLinks';

const CHESTS = 4;
const STRETCH = 144.5;

/** How it stands with an activity. */
const [FREE, CLOSED, DONE] = [0, 1, 2];

const grounds: Record<number, string> = { 1: 'm_frame_lianzhi', 2: 'm_frame_xunzhen', 3: 'm_frame_qingza' };

const taskControls = {
  ...all(Image, 'imgBg', 'imgCost'),
  ...all(Label, 'txtDesc', 'txtCost'),
  grids: Grids,
  btnDo: Button,
  imgDone: Node,
};

/** What a member can do for his clan, and what everybody gets once enough has been done. */
export class ClanLivenessPanel extends panel({
  scene: 'ui/panel/clan/clanLiveness/ClanLivenessPanel.scene',
  res: ['ui/com/clanLiveness.atlas', 'ui/cn/clanLiveness.atlas'],
  name: 'clanLivenessPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    txtLiveness: Label,
    bar: ChestBar,
    list: rows(taskControls),
    ...all(Button, 'btnRule', 'btnBack'),
  },
}) {
  private clanLv = 1;
  private liveness = 0;
  private chests: readonly UnionLivenessBox[] = [];
  private tasks: readonly UnionLivenessTask[] = [];

  GC_UNION_LIVENESS_QUERY(
    clanLv: number,
    liveness: number,
    chests: readonly UnionLivenessBox[],
    tasks: readonly UnionLivenessTask[],
  ) {
    this.clanLv = clanLv;
    this.liveness = liveness;
    this.chests = chests;
    this.tasks = tasks;
  }

  GC_UNION_LIVENESS_REWARD_GET(number: number) {
    const chest = this.chests[number - 1];
    if (chest) chest.state = CLAIMED;
  }

  protected override init() {
    const { ui } = this;
    ui.list.renderHandler = drawTask;
    PanelLinks.bind(ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE739),
      btnBack: () => this.close(),
    });
  }

  protected override draw() {
    const { ui, chests, clanLv } = this;
    ui.txtLiveness.text = this.liveness;
    const shown = chests.slice(0, CHESTS).map(({ liveness, state, reward }) => {
      return { need: liveness, state, items: reward[clanLv - 1]?.rewards ?? [] };
    });
    const picture = (isOpen: boolean, index: number) =>
      `ui/com/clanLiveness/m_icon_bx${index + 1 + (isOpen ? CHESTS : 0)}.png`;
    ui.bar.show(
      this.liveness,
      shown,
      { picture, stretches: Array(CHESTS).fill(STRETCH) },
      {
        claim: (index) => MsgSender.CG_UNION_LIVENESS_REWARD_GET(index + 1),
        answer: 'GC_UNION_LIVENESS_REWARD_GET',
        preview: () => panels.ClanLivenessReward.open(clanLv, chests),
      },
    );
    ui.list.array = this.tasks;
  }
}

function drawTask(row: Node, _index: number, { id, desc, state, reward, costItem }: UnionLivenessTask) {
  const ui = controlsIn(row, taskControls);
  ui.imgBg.skin = grounds[id] ? `ui/cn/clanLiveness/${grounds[id]}.png` : '';
  ui.txtDesc.text = desc;
  ui.grids.data = reward;
  ui.imgCost.skin = urlItem(costItem.icon);
  set(ui.txtCost, { fit: 'whole', text: txtNum(costItem.cnt) });
  set(ui.btnDo, { visible: state !== DONE, gray: state === CLOSED });
  ui.imgDone.visible = state === DONE;
  const answer = 'GC_UNION_LIVENESS_QUERY';
  const work = () => MsgSender.CG_UNION_LIVENESS_DO(id);
  const ask = () => {
    const question = getLang('是否花费{1}进行一次{2}', [`${txtNum(costItem.cnt)}${getLang(costItem.name)}`, desc]);
    panels.Alert.open(2, question, () => {
      work();
      hold(ui.btnDo, answer);
    });
  };
  once(ui.btnDo, state === FREE ? ask : work, answer);
}

register({ ClanLivenessPanel });
