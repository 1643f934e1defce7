import { contour, type Line, type Pen, stroke, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing, Size } from './drawing';
import { cloudCurl, disc, inCorners, meander, notched, rounded } from './shapes';
import { gold, type MaterialName, materials } from './style';

interface BoardLook extends Size {
  ground: MaterialName;
  /** Grooves along which things are moved. */
  tracks?: number;
  /** Rings in the middle, as on a floor where people fight. */
  rings?: boolean;
}

/** How broad the border is. */
const BORDER = 24;

/** A board to play on: an even ground within a lacquered border. */
export function board({ ground, tracks = 0, rings, ...size }: BoardLook): Drawing {
  return {
    ...size,
    draw(pen, width, height) {
      const { main, dark, line } = materials[ground];
      notched(pen, 2, 2, width - 4, height - 4, 18);
      pen.fillStyle = vertical(pen, 0, height, lighten(materials.lacquer.main, 0.12), materials.lacquer.dark);
      pen.fill();
      contour(pen, 3, gold.dark);
      notched(pen, 7, 7, width - 14, height - 14, 16);
      contour(pen, 1.5, fade(gold.light, 0.8));
      pen.save();
      rounded(pen, BORDER, BORDER, width - 2 * BORDER, height - 2 * BORDER, 6);
      pen.fillStyle = vertical(pen, 0, height, lighten(main, 0.08), darken(main, 0.12));
      pen.fill();
      pen.clip();
      if (rings) drawRings(pen, width, height, line);
      drawTracks(pen, width, height, tracks, dark);
      pen.shadowColor = fade(darken(dark, 0.5), 0.9);
      pen.shadowBlur = 22;
      rounded(pen, BORDER - 4, BORDER - 4, width - 2 * BORDER + 8, height - 2 * BORDER + 8, 8);
      contour(pen, 8, dark);
      pen.restore();
      rounded(pen, BORDER, BORDER, width - 2 * BORDER, height - 2 * BORDER, 6);
      contour(pen, 2, gold.main);
      inCorners(pen, width, height, 34, () => meander(pen, 34, fade(line, 0.55), 2));
    },
  };
}

function drawRings(pen: Pen, width: number, height: number, colour: string): void {
  for (const [radius, thickness] of [
    [0.4, 3],
    [0.375, 10],
    [0.2, 3],
  ] as const) {
    pen.beginPath();
    pen.arc(width / 2, height / 2, width * radius, 0, Math.PI * 2);
    contour(pen, thickness, fade(colour, 0.28));
  }
  for (let turn = 0; turn < 8; turn++) {
    pen.save();
    pen.translate(width / 2, height / 2);
    pen.rotate((turn * Math.PI) / 4);
    pen.translate(width * 0.285, 0);
    cloudCurl(pen, 34, fade(colour, 0.4));
    pen.restore();
  }
}

function drawTracks(pen: Pen, width: number, height: number, count: number, colour: string): void {
  const room = (width - 2 * BORDER) / (count || 1);
  for (let track = 0; track < count; track++) {
    rounded(pen, BORDER + track * room + 6, BORDER + 8, room - 12, height - 2 * BORDER - 16, 16);
    pen.fillStyle = vertical(pen, 0, height, fade(colour, 0.75), fade(colour, 0.3));
    pen.fill();
    contour(pen, 1.5, fade(gold.main, 0.45));
  }
}

/** Water that turns, with foam drawn down into its middle. */
export function whirlpool(ground: MaterialName, size: number): Drawing {
  const arms = 4;
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      const { light, main, dark } = materials[ground];
      const [x, y, radius] = [width / 2, height / 2, Math.min(width, height) / 2 - 4];
      const spiral = (arm: number, from: number): Line =>
        Array.from({ length: 9 }, (_, step) => {
          const turn = ((arm + from) / arms) * Math.PI * 2 + step * 0.42;
          const reach = radius * 0.9 * (1 - step / 8.6) ** 0.9;
          return [x + Math.cos(turn) * reach, y + Math.sin(turn) * reach] as const;
        });
      const depth = pen.createRadialGradient(x, y, 0, x, y, radius);
      depth.addColorStop(0, darken(dark, 0.7));
      depth.addColorStop(0.5, main);
      depth.addColorStop(1, light);
      pen.save();
      pen.shadowColor = fade(darken(dark, 0.6), 0.8);
      pen.shadowBlur = 6;
      disc(pen, x, y, radius, lighten(light, 0.75));
      pen.restore();
      disc(pen, x, y, radius * 0.95, depth);
      for (let arm = 0; arm < arms; arm++) {
        stroke(pen, spiral(arm, 0), radius * 0.2, fade(lighten(light, 0.7), 0.7), 'start');
        stroke(pen, spiral(arm, 0.4), radius * 0.08, fade(lighten(light, 0.9), 0.5));
      }
    },
  };
}

/** Where a ball will be. */
export function hoop(colour: string, size: number): Drawing {
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      disc(pen, width / 2, height / 2, width / 2 - 2, fade(colour, 0.12));
      contour(pen, 3, fade(colour, 0.85));
    },
  };
}

/** The light behind a blade, which it leaves at the left end. */
export function blade(): Drawing {
  return {
    width: 256,
    height: 32,
    draw(pen, width, height) {
      const light = pen.createLinearGradient(0, 0, width, 0);
      light.addColorStop(0, '#ffffff');
      light.addColorStop(0.4, '#ffe9a8');
      light.addColorStop(1, 'rgba(240,176,80,0)');
      pen.beginPath();
      pen.moveTo(0, height / 2);
      pen.quadraticCurveTo(width * 0.02, 0, width * 0.2, 0);
      pen.quadraticCurveTo(width * 0.6, height * 0.2, width, height / 2);
      pen.quadraticCurveTo(width * 0.6, height * 0.8, width * 0.2, height);
      pen.quadraticCurveTo(width * 0.02, height, 0, height / 2);
      pen.fillStyle = light;
      pen.fill();
    },
  };
}

/** A pillar of stone, with a capital at either end. */
export function pillar({ width: broad, height: high }: Size): Drawing {
  return {
    width: broad,
    height: high,
    draw(pen, width, height) {
      const { light, main, dark } = materials.jade;
      const inset = width * 0.12;
      const round = pen.createLinearGradient(0, 0, width, 0);
      for (const [place, colour] of [
        [0, dark],
        [0.3, lighten(light, 0.25)],
        [0.6, main],
        [1, darken(dark, 0.2)],
      ] as const) {
        round.addColorStop(place, colour);
      }
      pen.fillStyle = round;
      pen.fillRect(inset, 0, width - 2 * inset, height);
      for (let y = 90; y < height - 60; y += 120) {
        pen.fillStyle = fade(gold.main, 0.75);
        pen.fillRect(inset, y, width - 2 * inset, 7);
        pen.fillStyle = fade(gold.dark, 0.7);
        pen.fillRect(inset, y + 7, width - 2 * inset, 3);
      }
      for (const top of [0, height - 46]) {
        rounded(pen, 1, top + 1, width - 2, 44, 8);
        pen.fillStyle = round;
        pen.fill();
        contour(pen, 3, gold.main);
      }
    },
  };
}
