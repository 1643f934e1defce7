import type { Pen } from '../../art/brush';
import { darken, fade, lighten } from '../../art/colour';
import { Random } from '../../art/random';
import { drawPineTree, drawTree, drawTuft } from '../../art/scenery/greenery';
import { drawPagoda } from '../../art/scenery/sights';
import type { Effect, Part } from './effect';
import { matter } from './sprites';

/** The ground on which the campaign walks: the upper edge of a disc, of which every effect is a quarter. */
const RADIUS = 1060;
/** A quarter is made of three pieces, so that its pictures stay small. */
const PIECE = 30;
const rad = (degrees: number) => (degrees * Math.PI) / 180;

interface Land {
  ground: string;
  path: string;
  leaves: readonly string[];
  hills: string;
}

const lands: Record<string, Land> = {
  meadow: { ground: '#93ad74', path: '#dccb9f', leaves: ['#6f9a66', '#89ab6a', '#dd9c96'], hills: '#7d9c92' },
  sand: { ground: '#cfae7a', path: '#e8d2a4', leaves: ['#a98f55', '#b97f4a', '#8f9a5c'], hills: '#b48d6c' },
};

/** What is painted lies on the disc round (0, 0), between two heights measured from its edge. */
function piece(above: number, below: number, paint: (pen: Pen) => void) {
  const height = above + below;
  const middle = RADIUS + (above - below) / 2;
  const width = 2 * (RADIUS + above) * Math.tan(rad(PIECE / 2)) + 8;
  const sprite = matter(width, height, (pen) => {
    pen.translate(0, middle);
    paint(pen);
  });
  return { sprite, middle };
}

function quarter(pieces: readonly ReturnType<typeof piece>[]): Effect {
  const parts = [-1, 0, 1].map((place, index): Part => {
    const { sprite, middle } = pieces[index % pieces.length];
    const turn = place * PIECE;
    const state = { x: Math.sin(rad(turn)) * middle, y: -Math.cos(rad(turn)) * middle, turn };
    return { sprite, at: () => state };
  });
  return { width: 1500, height: 800, main: { length: 1000, parts }, actions: ['animation'] };
}

/** A ring between two distances from the middle, a little wider than the piece: no seam shows. */
function ring(pen: Pen, outer: number, inner: number, fill: string | CanvasGradient) {
  const half = rad(PIECE / 2 + 0.15);
  const up = -Math.PI / 2;
  pen.beginPath();
  pen.arc(0, 0, outer, up - half, up + half);
  pen.arc(0, 0, inner, up + half, up - half, true);
  pen.closePath();
  pen.fillStyle = fill as string;
  pen.fill();
}

/** Draws something upright on the disc, at an angle and so far within its edge. */
function stand(pen: Pen, degrees: number, depth: number, draw: () => void) {
  pen.save();
  pen.rotate(rad(degrees));
  pen.translate(0, depth - RADIUS);
  draw();
  pen.restore();
}

/** What the figures walk on, with what grows along the way. */
export function nearGround(name: keyof typeof lands): Effect {
  const { ground, path, leaves } = lands[name];
  const paint = (seed: number) => (pen: Pen) => {
    const random = new Random(`${name} ${seed}`);
    const shade = pen.createRadialGradient(0, 0, RADIUS - 400, 0, 0, RADIUS);
    shade.addColorStop(0, darken(ground, 0.35));
    shade.addColorStop(0.8, ground);
    shade.addColorStop(1, lighten(ground, 0.25));
    ring(pen, RADIUS, RADIUS - 410, shade);
    ring(pen, RADIUS - 24, RADIUS - 78, fade(path, 0.55));
    ring(pen, RADIUS - 32, RADIUS - 70, fade(path, 0.8));
    ring(pen, RADIUS, RADIUS - 4, fade('#fff7df', 0.5));
    for (let mark = 0; mark < 46; mark++) {
      stand(pen, random.between(-14, 14), random.between(84, 390), () => {
        pen.beginPath();
        pen.ellipse(0, 0, random.between(10, 46), random.between(3, 9), 0, 0, Math.PI * 2);
        pen.fillStyle = fade(random.chance(0.5) ? lighten(ground, 0.3) : darken(ground, 0.25), 0.22);
        pen.fill();
      });
    }
    for (const angle of [-11, -3.5, 5.5, 11.5]) {
      const size = random.between(26, 46);
      const tone = random.pick(leaves);
      stand(pen, angle + random.between(-1.5, 1.5), 10, () => {
        if (random.chance(0.4)) drawPineTree(pen, random, 0, 0, size * 0.8);
        else drawTree(pen, random, 0, 0, size, tone);
      });
    }
    for (let tuft = 0; tuft < 22; tuft++) {
      const depth = random.chance(0.5) ? random.between(4, 18) : random.between(86, 240);
      stand(pen, random.between(-14.5, 14.5), depth, () => drawTuft(pen, random, 0, 0, random.between(8, 15)));
    }
  };
  return quarter([piece(110, 410, paint(1)), piece(110, 410, paint(2))]);
}

/** The hills behind it, which turn more slowly. */
export function farGround(name: keyof typeof lands): Effect {
  const { hills } = lands[name];
  const ranges = [
    { rise: 150, waves: [2, 5], tone: lighten(hills, 0.45) },
    { rise: 95, waves: [3, 7], tone: lighten(hills, 0.2) },
    { rise: 48, waves: [4, 9], tone: hills },
  ];
  const paint = (pen: Pen) => {
    const random = new Random(`far ${name}`);
    ranges.forEach(({ rise, waves: [broad, fine], tone }, range) => {
      const heightAt = (degrees: number) => {
        const way = (degrees / PIECE) * Math.PI * 2;
        return rise * (0.62 + 0.28 * Math.sin(way * broad + range) + 0.1 * Math.sin(way * fine));
      };
      pen.beginPath();
      for (let degrees = -15.15; degrees <= 15.2; degrees += 0.1) {
        const away = RADIUS + heightAt(degrees);
        pen.lineTo(Math.sin(rad(degrees)) * away, -Math.cos(rad(degrees)) * away);
      }
      for (const degrees of [15.15, -15.15]) {
        pen.lineTo(Math.sin(rad(degrees)) * (RADIUS - 40), -Math.cos(rad(degrees)) * (RADIUS - 40));
      }
      const mist = pen.createRadialGradient(0, 0, RADIUS - 20, 0, 0, RADIUS + rise);
      mist.addColorStop(0, lighten(tone, 0.5));
      mist.addColorStop(1, tone);
      pen.fillStyle = mist;
      pen.fill();
      const angle = random.between(-9, 9);
      if (range === 1) stand(pen, angle, 6 - heightAt(angle), () => drawPagoda(pen, 0, 0, 34, 4, darken(hills, 0.2)));
    });
  };
  return quarter([piece(200, 44, paint)]);
}
