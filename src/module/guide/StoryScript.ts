import { timers } from '../../engine/timers';
import { MsgSender } from '../../net/MsgSender';
import type { GuideStep } from '../../net/wire/records';
import type { RoleActor } from '../combat/RoleActor';
import { cast, type Role, type Stage, scenes, type Told } from './story';

/** A scene ends after this time at the latest, whatever has kept its figures from playing. */
const LONGEST_MS = 6000;

/** The opening story. The server names its scenes one by one; each ends its step of the tutorial. */
export class StoryScript {
  /** Those with a name go on from scene to scene. */
  static roleList: { [Name in Role]?: RoleActor } = {};
  /** How fast the world turns below them, in degrees a ms. */
  static readonly rollSpeed = 0.016;

  private static stopped: Stage | undefined;

  /** Plays a scene where it belongs. Nothing happens if it is unknown, or takes place elsewhere. */
  static check({ id, code }: GuideStep, place: object) {
    const scene = Object.hasOwn(scenes, code) ? scenes[code] : undefined;
    if (!scene || !((scene.tell ? 'tweenTask' : 'addLeftRole') in place)) return;
    let isLate = false;
    const finish = () => {
      if (isLate) return;
      timers.clear(StoryScript, 'longest');
      MsgSender.CG_GUIDE_STEP_FINISH(id);
    };
    // Who was away for a while comes back to both ends at once.
    const giveUp = () => {
      finish();
      isLate = true;
    };
    timers.once(LONGEST_MS, StoryScript, giveUp, { key: 'longest' });
    if (scene.tell) return scene.tell(place as Parameters<typeof scene.tell>[0], finish);
    const stage = place as Stage;
    // After a new login the campaign goes on there by itself.
    if (scene.clears || StoryScript.stopped !== stage) StoryScript.stop(stage);
    const told: Told = {
      stage,
      finish,
      role: (name) => StoryScript.getRole(name, stage),
      leave: (name) => StoryScript.delRole(name, stage),
      later: (ms, act) => timers.once(ms, StoryScript, act, { replace: false }),
      walk(done) {
        stage.setSpeed(StoryScript.rollSpeed);
        stage.start(done);
      },
    };
    for (const name of scene.roles ?? []) told.role(name);
    const others = (scene.others ?? []).map((other) => stage.addRightRole(...other));
    if (scene.act) scene.act(told, others);
    else finish();
  }

  /** Whoever is there stays where he stands; the others come to their place. */
  static getRole(name: Role, stage: Stage, ...place: [x?: number, y?: number, rotation?: number]) {
    const known = StoryScript.roleList[name];
    // The stage may have been cleared meanwhile.
    if (known?.parent) return known;
    const { side, body, at } = cast[name];
    const [x = at[0], y = at[1], rotation = at[2]] = place;
    const made = side === 'left' ? stage.addLeftRole(body, x, y, rotation) : stage.addRightRole(body, x, y, rotation);
    StoryScript.roleList[name] = made;
    return made;
  }

  static delRole(name: Role, stage: Stage) {
    const known = StoryScript.roleList[name];
    if (known && cast[name].side === 'left') stage.delLeftRole(known);
    else if (known) stage.delRightRole(known);
    delete StoryScript.roleList[name];
  }

  /** Leaves an empty stage, on which nothing goes on by itself. */
  static stop(stage: Stage) {
    StoryScript.roleList = {};
    StoryScript.stopped = stage;
    stage.setGuideMode(true);
  }

  /** The tutorial is over: on its stage the campaign goes on, whatever else may wake it. */
  static leave() {
    const stage = StoryScript.stopped;
    StoryScript.end();
    StoryScript.roleList = {};
    StoryScript.stopped = undefined;
    if (!stage) return;
    stage.setGuideMode(false);
    if (!stage.inStage()) return;
    stage.setSpeed();
    // A covered one begins anew when it is seen again.
    if (stage.visible) stage.start();
  }

  /** Another step has come: what was still to happen doesn't. */
  static end() {
    timers.clearAll(StoryScript);
  }
}
