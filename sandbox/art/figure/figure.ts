import { glow, type Pen } from '../brush';
import type { Drawing } from '../drawing';
import { drawArmour } from './armour';
import { drawBackdrop } from './backdrop';
import { drawFace } from './face';
import { drawBeard, drawBeastEars, drawFangs, drawFur, drawHorns, drawMark } from './features';
import { drawBackHair, drawFrontHair } from './hair';
import { drawHeaddress } from './headdress';
import { type Person, personOf } from './person';
import { drawNeck, drawRobe } from './robe';

/** Room a figure needs; the middle between its eyes is the origin. */
const room = { left: -128, top: -170, width: 260 };

/** The bust of a person for slots and lists. */
export function portrait(id: string): Drawing {
  return {
    width: 110,
    height: 110,
    draw(pen, width, height) {
      const scale = width / 226;
      pen.beginPath();
      pen.roundRect(0, 0, width, height, width * 0.06);
      pen.clip();
      pen.translate(width / 2, height * 0.52);
      pen.scale(scale, scale);
      glow(pen, 0, -10, 140, 'rgba(255,248,226,.75)', 'rgba(255,248,226,0)');
      drawPerson(pen, personOf(id), true);
    },
  };
}

/** The upper body of a person on a clear ground, for hero cards. */
export function card(id: string): Drawing {
  return { width: 190, height: 300, draw: (pen, width, height) => drawStanding(pen, personOf(id), width, height) };
}

/** A large picture of a person whose robe dissolves in mist. */
export function figureArt(id: string): Drawing {
  return {
    width: 460,
    height: 700,
    draw(pen, width, height) {
      pen.save();
      drawStanding(pen, personOf(id), width, height);
      pen.restore();
      dissolve(pen, width, height);
    },
  };
}

/** Somebody who has lost: a bowed head in the shade, with room for a stamp above it. */
export function fallen(id: string): Drawing {
  return {
    width: 270,
    height: 420,
    draw(pen, width, height) {
      pen.save();
      pen.translate(width * 0.1, height * 0.28);
      pen.rotate(0.07);
      standing(id, pen, width * 0.78, height);
      pen.restore();
      pen.globalCompositeOperation = 'source-atop';
      pen.fillStyle = 'rgba(52,66,82,.42)';
      pen.fillRect(0, 0, width, height);
      dissolve(pen, width, height);
    },
  };
}

/** The lowest part is lost in mist. */
function dissolve(pen: Pen, width: number, height: number): void {
  pen.globalCompositeOperation = 'destination-out';
  const mist = pen.createLinearGradient(0, height * 0.78, 0, height);
  mist.addColorStop(0, 'rgba(0,0,0,0)');
  mist.addColorStop(1, 'rgba(0,0,0,1)');
  pen.fillStyle = mist;
  pen.fillRect(0, height * 0.78, width, height * 0.23);
}

/** Draws the upper body of a person into a box at the pen's origin. */
export function standing(id: string, pen: Pen, width: number, height: number): void {
  const scale = Math.min(width / room.width, height / 380);
  pen.translate(width / 2, -room.top * scale);
  pen.scale(scale, scale);
  drawPerson(pen, personOf(id));
}

function drawStanding(pen: Pen, person: Person, width: number, height: number): void {
  const scale = Math.min(width / room.width, height / 380);
  pen.translate(width / 2, -room.top * scale);
  pen.scale(scale, scale);
  drawBackdrop(pen, person);
  drawPerson(pen, person);
}

function drawPerson(pen: Pen, person: Person, bust = false): void {
  if (person.mirrored) pen.scale(-1, 1);
  const tilted = (draw: () => void) => {
    pen.save();
    pen.translate(4, 60);
    pen.rotate((person.tilt * Math.PI) / 180);
    pen.scale(1.12, 1.04);
    pen.translate(-4, -60);
    draw();
    pen.restore();
  };
  tilted(() => {
    drawHorns(pen, person);
    drawBackHair(pen, person);
  });
  drawBody(pen, person, bust);
  tilted(() => {
    drawFur(pen, person);
    drawFace(pen, person);
    drawFangs(pen, person);
    drawMark(pen, person);
    drawBeard(pen, person);
    drawBeastEars(pen, person);
    drawFrontHair(pen, person);
    drawHeaddress(pen, person);
  });
}

function drawBody(pen: Pen, person: Person, bust: boolean): void {
  const breadth = { woman: 0.82, youth: 0.8, elder: 0.9, man: 0.95, beast: 1.02 }[person.build];
  pen.save();
  pen.translate(4, 70);
  pen.scale(breadth, breadth);
  pen.translate(-4, -70);
  drawNeck(pen, person);
  drawRobe(pen, person, bust);
  if (person.armour) drawArmour(pen, person, bust);
  pen.restore();
}
