import { contour, type Pen, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing, Size } from './drawing';
import { rounded } from './shapes';
import { gold } from './style';

function isUpright({ width, height }: Size): boolean {
  return height > width;
}

function gridOf({ width, height }: Size): string {
  const end = Math.max(1, Math.floor(Math.min(width, height) / 2));
  return isUpright({ width, height }) ? `${end},0,${end},0` : `0,${end},0,${end}`;
}

/** The trough of a bar. */
export function barTrough(size: Size = { width: 110, height: 14 }): Drawing {
  return {
    ...size,
    grid: gridOf(size),
    draw(pen, width, height) {
      const radius = Math.min(width, height) / 2;
      rounded(pen, 0.5, 0.5, width - 1, height - 1, radius);
      pen.fillStyle = vertical(pen, 0, height, '#1d1815', '#463d36');
      pen.fill();
      contour(pen, 1, fade(gold.dark, 0.9));
    },
  };
}

/** What fills the trough. */
export function barFill(colour: string, size: Size = { width: 110, height: 14 }): Drawing {
  return {
    ...size,
    grid: gridOf(size),
    draw(pen, width, height) {
      const inset = Math.min(width, height) > 9 ? 2 : 0.5;
      rounded(pen, inset, inset, width - inset * 2, height - inset * 2, Math.min(width, height) / 2);
      pen.fillStyle = across(pen, width, height, [lighten(colour, 0.5), colour, darken(colour, 0.35)]);
      pen.fill();
      if (Math.min(width, height) < 6) return;
      contour(pen, 1, fade(lighten(colour, 0.7), 0.5));
    },
  };
}

function across(pen: Pen, width: number, height: number, colours: string[]): CanvasGradient {
  if (!isUpright({ width, height })) return vertical(pen, 0, height, ...colours);
  const gradient = pen.createLinearGradient(0, 0, width, 0);
  colours.forEach((colour, index) => {
    gradient.addColorStop(index / (colours.length - 1), colour);
  });
  return gradient;
}

/** What lies under a figure's health, with or without room for its level above; else its rage lies below. */
export function healthFrame(hasLevel: boolean): Drawing {
  return {
    width: 100,
    height: 32,
    draw(pen, width, height) {
      pen.scale(width / 100, height / 32);
      rounded(pen, -1, 14, 92, hasLevel ? 12 : 16, 5);
      pen.fillStyle = 'rgba(28,22,18,.85)';
      pen.fill();
      contour(pen, 1, fade(gold.dark, 0.9));
    },
  };
}

/** The wide bar of the loading screens: a trough between two golden clouds, or its filling. */
export function loadingBar(filled: boolean): Drawing {
  const size = { width: 471, height: 68 };
  return {
    ...size,
    draw(pen, width, height) {
      const [x, y, wide, high] = [width * 0.06, height * 0.39, width * 0.88, height * 0.22];
      rounded(pen, x, y, wide, high, high / 2);
      if (filled) {
        const flow = pen.createLinearGradient(x, 0, x + wide, 0);
        flow.addColorStop(0, '#8a5a2c');
        flow.addColorStop(0.6, gold.main);
        flow.addColorStop(1, '#fff3c6');
        pen.shadowColor = '#ffe3a0';
        pen.shadowBlur = 8;
        pen.fillStyle = flow;
        pen.fill();
        return;
      }
      pen.fillStyle = 'rgba(32,25,21,.82)';
      pen.fill();
      contour(pen, 2, gold.main);
      for (const side of [0, 1]) {
        pen.save();
        pen.translate(side ? width - x : x, height / 2);
        pen.rotate(Math.PI / 4);
        const end = high * 0.62;
        pen.fillStyle = vertical(pen, -end, end, gold.light, gold.dark);
        pen.fillRect(-end, -end, end * 2, end * 2);
        pen.strokeRect(-end, -end, end * 2, end * 2);
        pen.restore();
      }
    },
  };
}
