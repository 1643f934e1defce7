import { Area, getLang, panel, register, rows } from '../../../core/screen';
import type { ThroneRecordInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { PlayerRow } from '../../comp/contest/PlayerRow';

/** Who has challenged the holder of a seat, with what, and how it went. */
export class ZddRecordPanel extends panel({
  scene: 'ui/panel/jingji/zdd/ZddRecordPanel.scene',
  res: ['ui/com/zdd.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { list: rows(PlayerRow), boxEmpty: Area },
}) {
  private records: readonly ThroneRecordInfo[] = [];

  GC_THRONE_RECORD_QUERY(records: readonly ThroneRecordInfo[]) {
    this.records = records;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: PlayerRow, _index, record: ThroneRecordInfo) => {
      const { roleBase: role, heroList: heroes, evolveCnt, videoUuid } = record;
      const replay = { label: '回放', act: () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0) };
      const note = `${getLang('第{1}阶', [evolveCnt])} ${role.zhandouli}`;
      row.show({ role, heroes, marksCore: true, note, actions: [replay] });
    };
  }

  protected override draw() {
    this.ui.list.array = this.records;
    this.ui.boxEmpty.visible = !this.records.length;
  }
}

register({ ZddRecordPanel });
