import { contour, vertical } from './brush';
import { fade } from './colour';
import type { Drawing } from './drawing';
import { rounded } from './shapes';
import { gold, type MaterialName, materials } from './style';

/** A dark strip that fades out at both ends; text floats on it. */
export function strip(colour = '#241e1a', opacity = 0.78, line = gold.main, end = 120): Drawing {
  return {
    width: 320,
    height: 46,
    grid: `8,${end},8,${end}`,
    draw(pen, width, height) {
      const ends = Math.min(end, width * 0.36) / width;
      const fading = (tone: string, strength: number) => {
        const gradient = pen.createLinearGradient(0, 0, width, 0);
        for (const [way, share] of [
          [0, 0],
          [0.3, 0.16],
          [0.65, 0.7],
          [1, 1],
        ] as const) {
          gradient.addColorStop(ends * way, fade(tone, strength * share));
          gradient.addColorStop(1 - ends * way, fade(tone, strength * share));
        }
        return gradient;
      };
      pen.fillStyle = fading(colour, opacity);
      pen.fillRect(0, 1, width, height - 2);
      pen.fillStyle = fading(line, 0.9);
      pen.fillRect(0, 0, width, 1.5);
      pen.fillRect(0, height - 1.5, width, 1.5);
    },
  };
}

/** A sunken field, for numbers, inputs and currencies. */
export function field(ground: MaterialName = 'lacquer', opacity = 0.72): Drawing {
  return {
    width: 140,
    height: 38,
    grid: '12,24,12,24',
    draw(pen, width, height) {
      const material = materials[ground];
      rounded(pen, 1, 1, width - 2, height - 2, height / 2);
      pen.fillStyle = vertical(pen, 0, height, fade(material.dark, opacity), fade(material.main, opacity));
      pen.fill();
      contour(pen, 1.6, fade(material.line, 0.8));
      rounded(pen, 3.5, 3.5, width - 7, height - 7, height / 2);
      contour(pen, 1, fade(material.line, 0.25));
    },
  };
}

/** A speech bubble with its tail at the bottom; `side` says where. */
export function bubble(side: 'middle' | 'right' | 'left', ground: MaterialName = 'paper'): Drawing {
  return {
    width: 150,
    height: 120,
    grid: side === 'middle' ? '30,60,40,60' : '30,50,40,50',
    draw(pen, width, height) {
      const material = materials[ground];
      const foot = height - 20;
      const tail = { middle: width / 2, right: width - 36, left: 36 }[side];
      const lean = { middle: 0, right: 12, left: -12 }[side];
      pen.beginPath();
      pen.moveTo(18, 4);
      pen.lineTo(width - 18, 4);
      pen.quadraticCurveTo(width - 4, 4, width - 4, 18);
      pen.lineTo(width - 4, foot - 14);
      pen.quadraticCurveTo(width - 4, foot, width - 18, foot);
      pen.lineTo(tail + 10, foot);
      pen.quadraticCurveTo(tail + 6 + lean, foot + 8, tail + lean, height - 3);
      pen.quadraticCurveTo(tail - 4, foot + 10, tail - 11, foot);
      pen.lineTo(18, foot);
      pen.quadraticCurveTo(4, foot, 4, foot - 14);
      pen.lineTo(4, 18);
      pen.quadraticCurveTo(4, 4, 18, 4);
      pen.closePath();
      pen.save();
      pen.shadowColor = 'rgba(30,18,8,.4)';
      pen.shadowBlur = 4;
      pen.shadowOffsetY = 1;
      pen.fillStyle = material.light;
      pen.fill();
      pen.restore();
      contour(pen, 1.8, material.line);
      rounded(pen, 8.5, 8.5, width - 17, foot - 13, 10);
      contour(pen, 1, fade(material.line, 0.4));
    },
  };
}
