import { panel, register } from '../../../core/screen';

/** Tells that the second stage of the trial is open. */
export class ClanBossOpen extends panel({
  scene: 'ui/panel/clan/clanBoss/ClanBossOpen.scene',
  name: 'clanBossOpen',
  mask: 0.6,
  dialog: true,
  queued: true,
  controls: {},
}) {
  GC_UNION_BOSS_HUANJING_TIP() {}

  protected override init() {
    this.onClick = () => this.close();
  }
}

register({ ClanBossOpen });
