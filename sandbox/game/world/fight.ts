import type { Given } from '../../../protocol/codec';
import type { Point } from '../../../src/engine/geometry';
import type { CombatObjInfo } from '../../../src/net/wire/records';
import { battleGround } from '../../maps/map';
import { buffID, skillID } from './fightLooks';
import type { Hero } from './heroes';
import { type Fighter, Op, Recorder, SPEED } from './Recorder';

/** Where the five of the player's side stand: three in front, two behind. */
export const places = [
  { x: 395, y: 800 },
  { x: 416, y: 941 },
  { x: 395, y: 1085 },
  { x: 291, y: 869 },
  { x: 291, y: 1016 },
];

/** How large everybody stands there. */
export const SIZE = { bodyRate: 100, width: 90, height: 128 };

const HELPER = 13;
const HELPER_ID = 21;
/** Where he enters the field. */
const ENTRANCE = { x: 291, y: 742 };
const ENEMIES = 10;

const mirrored = (x: number) => battleGround.width - x;

function unit(hero: Hero, objID: number, side: number, x: number, y: number): Given<CombatObjInfo> & Fighter {
  const hpMax = Number(hero.hpMax) * 4;
  const body = { body: hero.body, icon: hero.icon, ...SIZE };
  const power = { hp: hpMax, hpMax, mp: 20, mpMax: 100, mpPerSec: 4, speed: SPEED };
  const { name, lv, star, color, camp, job } = hero;
  return { objID, objType: 1, side, x, y, isDrop: 0, ...body, ...power, name, lv, star, color, camp, job };
}

/** Five a side, with a helper of the player's who waits. The player may have put his own in other places. */
export function makeUnits(own: Hero[], enemies: Hero[], spots: Point[] = places) {
  const mine = own.slice(0, 5).map((hero, index) => unit(hero, index + 1, 1, spots[index].x, spots[index].y));
  const theirs = enemies.slice(0, 5).map((hero, index) => {
    return unit(hero, ENEMIES + index + 1, 2, mirrored(places[index].x), places[index].y);
  });
  theirs[0].isDrop = 1;
  const helper = { ...unit(enemies[5] ?? own[0], HELPER_ID, 1, 1, 0), objType: HELPER };
  return [...mine, ...theirs, helper];
}

/** The one fight of the sandbox. It has every kind of move in it, and the side that is to win does. */
export function recordFight(units: readonly Fighter[], isWon: boolean) {
  const side = (number: number) => {
    const members = units.filter((member) => member.side === number && member.objID !== HELPER_ID);
    // A small party fights in several places at once.
    return Array.from({ length: 5 }, (_, index) => members[index % members.length]).map((member, index, all) => {
      return all.indexOf(member) < index ? all[index % members.length] : member;
    });
  };
  const copies = new Map(units.map((member) => [member, { ...member }]));
  const [a, b] = (isWon ? [side(1), side(2)] : [side(2), side(1)]).map((team) => team.map((who) => copies.get(who)!));
  const r = new Recorder();
  prepare(r, a, b);
  exchange(r, a, b);
  spells(r, a, b);
  tricks(r, a, b);
  const helper = units.find(({ objID }) => objID === HELPER_ID);
  finish(r, a, isWon || !helper ? b : [...b, { ...helper, ...ENTRANCE }]);
  return r.record;
}

type Team = Fighter[];

function prepare(r: Recorder, a: Team, b: Team) {
  r.buff('strength', a[0], 6000);
  r.add(Op.HUDUN, a[1], [a[1].hpMax * 0.25]);
  r.add(Op.MP_PERSEC, a[1], [12]);
  r.add(Op.SPEED, b[0], [SPEED, SPEED * 1.2]);
  r.wait(500);
}

function exchange(r: Recorder, a: Team, b: Team) {
  r.melee('slash', a[0], b[0], 0.16);
  r.melee('flurry', b[1], a[1], 0.2);
  r.add(Op.HUDUN, a[1], [0]);
  r.cast('shoot', a[3]);
  r.add(Op.FLY, a[3], [skillID('shoot'), b[3].objID], 260);
  r.hurt('shoot', a[3], b[3], 0.22, 820);
  r.wait(500);
  r.cast('fireball', b[4]);
  r.add(Op.FLYPOS, b[4], [skillID('fireball'), a[2].x, a[2].y], 260);
  r.add(Op.BOMB, b[4], [skillID('fireball'), a[2].x, a[2].y], 900);
  r.hurt('fireball', b[4], a[2], 0.24, 900);
  r.hurt('fireball', b[4], a[4], 0.12, 940);
  r.wait(1300);
  // A charge pushes its target back.
  r.add(Op.RUSH, b[2], [skillID('charge'), a[2].x + (a[2].side === 1 ? 90 : -90), a[2].y, 1300]);
  r.add(Op.SHIFT, a[2], [a[2].x + (a[2].side === 1 ? -70 : 70), a[2].y], 330);
  r.hurt('charge', b[2], a[2], 0.18, 340);
  r.wait(900);
  r.walk(b[2], b[2].x, b[2].y, false);
  r.walk(a[2], a[2].x, a[2].y, false);
  r.cast('speech', a[1]);
  r.hurt('speech', a[1], b[0], 0.15, 420);
  r.add(Op.MP, a[1], [100]);
  r.wait(1000);
}

function spells(r: Recorder, a: Team, b: Team) {
  r.cast('great', a[1]);
  for (const [index, target] of b.entries()) r.hurt('great', a[1], target, 0.2, 500 + 60 * index);
  r.add(Op.MP, a[1], [0]);
  r.wait(1500);
  r.chain(a[3], [b[0], b[1], b[2]], 0.1);
  r.buff('stun', b[1], 2500, 250);
  r.wait(900);
  const [x, y] = [(a[1].x + a[3].x) / 2, a[1].y];
  r.add(Op.BLIZZARD, b[3], [skillID('blizzard'), x, y, 130, 3000]);
  r.buff('poison', a[1], 4000, 600);
  for (const after of [900, 1500]) {
    a[1].hp -= Math.round(a[1].hpMax * 0.04);
    r.add(Op.BUFFHIT, a[1], [buffID('poison'), a[1].hp, a[1].hpMax * 0.04], after);
  }
  r.wait(1500);
  // The leap ends the storm.
  const landing = b[3].x + (a[0].side === 1 ? -90 : 90);
  r.add(Op.LEAP, a[0], [skillID('leap'), landing, b[3].y, a[0].side === 1 ? 1 : 0, 1100, 200]);
  r.add(Op.HITFLY, b[3], [b[3].x + (b[3].side === 1 ? -60 : 60), b[3].y + 20], 760);
  r.add(Op.BREAK, b[3], [], 750);
  r.hurt('leap', a[0], b[3], 0.3, 760);
  r.wait(1400);
  for (const jumped of [a[0], b[3]]) r.walk(jumped, jumped.x, jumped.y, false);
  r.wait(500);
}

function tricks(r: Recorder, a: Team, b: Team) {
  const home = { x: a[2].x, y: a[2].y };
  // Behind him there is no more room on a narrow screen.
  const away = { x: b[4].x + (a[2].side === 1 ? 55 : -55), y: b[4].y + 6 };
  r.add(Op.TELEPORT, a[2], [skillID('vanish'), away.x, away.y, a[2].side === 1 ? 0 : 1]);
  r.wait(900);
  r.add(Op.FIRE, a[2], [skillID('slash'), away.x, away.y, a[2].side === 1 ? 0 : 1, 8000]);
  r.hurt('slash', a[2], b[4], 0.28, 300);
  r.wait(600);
  r.add(Op.TELEPORT, a[2], [skillID('vanish'), home.x, home.y, a[2].side === 1 ? 1 : 0]);
  r.add(Op.SING, a[4], [skillID('song'), 1600, 0]);
  r.buff('stone', b[0], 2600);
  r.buff('fury', b[2], 5000, 300);
  r.buff('beast', b[1], 3500, 500);
  r.buff('veil', a[3], 2500, 300);
  r.wait(1000);
  for (const target of [b[0], b[2]]) {
    r.add(Op.MAGICFLY, a[4], [skillID('wisp'), a[4].x, a[4].y - 90, target.x, target.y - 60, 0]);
    r.hurt('wisp', a[4], target, 0.12, 1000);
  }
  r.wait(900);
  r.add(Op.FIREEFFECT, a[4], [skillID('blessing')]);
  for (const friend of [a[0], a[2]]) r.hurt('blessing', a[4], friend, -0.12, 150);
  r.add(Op.HP_MAX, a[0], [a[0].hpMax * 1.2, a[0].hp], 300);
  a[0].hpMax *= 1.2;
  r.wait(700);
  r.add(Op.PETFIRE, { objID: 0 }, [skillID('pet'), 1, 1, 9003, 0]);
  r.add(Op.PETOFFSET, { objID: 0 }, [1, 4000]);
  r.hurt('pet', a[0], b[2], 0.08, 600);
  r.wait(1200);
  r.hurt('slash', b[0], a[3], 1.2);
  r.wait(900);
  r.add(Op.BACKUP, { objID: 0 }, [HELPER_ID, 0, ENTRANCE.x, ENTRANCE.y]);
  r.wait(600);
  a[3].hp = a[3].hpMax / 2;
  r.add(Op.REVIVE, a[3], [skillID('revive'), a[3].hp]);
  r.buff('blessed', a[3], -1, 300);
  r.buff('poison', a[3], -1, 350);
  r.add(Op.BUFFDEL, a[3], [buffID('blessed'), buffID('poison')], 1300);
  r.wait(800);
}

/** Whoever is left of the others falls. */
function finish(r: Recorder, a: Team, b: Team) {
  for (const [index, target] of b.entries()) {
    if (target.hp <= 0) continue;
    const striker = a[index % 3];
    if (striker.hp > 0) r.melee(index % 2 ? 'flurry' : 'slash', striker, target, 1.1);
  }
  // Everybody is back in his place.
  r.add(Op.MP, a[0], [100], 1500);
}
