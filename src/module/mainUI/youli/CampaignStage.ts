import { BasePanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import type { BattleHangFightInfo, BattleInfo } from '../../../net/wire/records';
import type { RoleActor } from '../../combat/RoleActor';
import { type Campaign, WALK_SPEED } from './Campaign';

/** A screen on which the campaign plays, and which lends its figures and its ground to the opening story. */
export abstract class CampaignStage extends BasePanel {
  protected info: BattleInfo | undefined;
  protected campaign!: Campaign;
  protected isStory = false;
  private attackers: readonly BattleHangFightInfo[] = [];
  private monsters: readonly BattleHangFightInfo[] = [];

  /** Who fights on the way, from the next encounter on. */
  GC_BATTLE_HANG_FIGHT(attackers: readonly BattleHangFightInfo[], monsters: readonly BattleHangFightInfo[]) {
    this.attackers = attackers;
    this.monsters = monsters;
    if (this.isReady) set(this.campaign, { attackers, monsters });
  }

  setGuideMode(isStory: boolean) {
    this.isStory = isStory;
    if (this.isReady) this.stop();
  }

  setSpeed(speed = WALK_SPEED) {
    this.campaign.speed = speed;
  }

  /** Walks on; a story is told when the next place is reached. */
  start(done?: () => void) {
    this.tellCampaign();
    this.campaign.onLegEnd = done;
    this.campaign.start();
  }

  /** A story is told of everything that has fallen into the gourd. */
  startDrop(done?: () => void) {
    this.campaign.onLoot = done;
    this.campaign.run();
  }

  stop() {
    this.tellCampaign();
    this.campaign.stop();
  }

  onDie(figure: RoleActor) {
    this.campaign.die(figure);
  }

  addLeftRole(body: number | string, x: number, y: number, rotation = 0) {
    return this.campaign.addLeft(body, x, y, rotation);
  }

  addRightRole(body: number | string, x: number, y: number, rotation = 0) {
    return this.campaign.addRight(body, x, y, rotation);
  }

  delLeftRole(figure: RoleActor) {
    this.campaign.remove(figure);
  }

  delRightRole(figure: RoleActor) {
    this.campaign.remove(figure);
  }

  private tellCampaign() {
    const { campaign, attackers, monsters, isStory, info } = this;
    set(campaign, { attackers, monsters, isStory, looks: { back: info?.back ?? 0, front: info?.front ?? 0 } });
  }
}
