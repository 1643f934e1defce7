import { glow, type Pen, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing, Size } from './drawing';
import { drawSign } from './icons';
import { Random } from './random';
import { drawCloudBank, drawCranes, drawPagoda } from './scenery/sights';
import { rounded } from './shapes';
import { cover } from './slot';
import { gold, goldInk, type MaterialName, materials } from './style';

/** Nothing at all, for skins that only make room. */
export function clear(size: Size = { width: 155, height: 64 }): Drawing {
  return { ...size, draw: () => undefined };
}

/** One side of a picture that was cut through. */
export function half(whole: Drawing, side: 'left' | 'right'): Drawing {
  return {
    ...whole,
    draw(pen, width, height) {
      pen.beginPath();
      pen.rect(side === 'left' ? 0 : width / 2, 0, width / 2, height);
      pen.clip();
      whole.draw(pen, width, height);
    },
  };
}

/** Two pictures one over the other, at the size of the first. */
export function layered(below: Drawing, above: Drawing, share = 1): Drawing {
  return {
    ...below,
    draw(pen, width, height) {
      pen.save();
      below.draw(pen, width, height);
      pen.restore();
      pen.translate((width * (1 - share)) / 2, (height * (1 - share)) / 2);
      above.draw(pen, width * share, height * share);
    },
  };
}

/** Darkens a slot and shows a sign on it. */
export function signCover(icon: string, size = 110, colour: string = gold.light): Drawing {
  const dark = cover(0.6);
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      dark.draw(pen, width, height);
      drawSign(pen, icon, width / 2, height * 0.46, width * 0.4, colour, '#241c17');
    },
  };
}

/** A padlock in a shadow that fades away, for places of any shape. */
export function lock(size = 110): Drawing {
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      const shadow = pen.createRadialGradient(width / 2, height / 2, 0, width / 2, height / 2, width * 0.4);
      shadow.addColorStop(0, 'rgba(24,19,16,.75)');
      shadow.addColorStop(0.6, 'rgba(24,19,16,.5)');
      shadow.addColorStop(1, 'rgba(24,19,16,0)');
      pen.fillStyle = shadow;
      pen.fillRect(0, 0, width, height);
      drawSign(pen, 'padlock', width / 2, height * 0.48, width * 0.34, gold.light, '#241c17');
    },
  };
}

/** The round mirror behind a skill. */
export function skillGround(icon?: string): Drawing {
  return {
    width: 98,
    height: 98,
    draw(pen, width, height) {
      const [x, y, radius] = [width / 2, height / 2, Math.min(width, height) / 2 - 2];
      for (const [size, fill] of [
        [radius, goldInk],
        [radius - 1.4, vertical(pen, 0, height, gold.light, gold.main, gold.dark)],
        [radius * 0.88, vertical(pen, 0, height, '#2a2320', '#57493c')],
      ] as const) {
        pen.beginPath();
        pen.arc(x, y, size, 0, Math.PI * 2);
        pen.fillStyle = fill;
        pen.fill();
      }
      if (icon) drawSign(pen, icon, x, y, radius * 0.9, fade(gold.light, 0.7), goldInk);
    },
  };
}

/** A golden ring over a skill, with a small plate at its foot for the level. */
export function skillRim(plate: boolean): Drawing {
  return {
    width: 81,
    height: 81,
    draw(pen, width, height) {
      const [x, y, radius] = [width / 2, height / 2, Math.min(width, height) / 2 - 3];
      for (const [thickness, tone] of [
        [5, goldInk],
        [3.4, vertical(pen, 0, height, gold.light, gold.main, gold.dark)],
      ] as const) {
        pen.beginPath();
        pen.arc(x, y, radius, 0, Math.PI * 2);
        pen.lineWidth = thickness;
        pen.strokeStyle = tone;
        pen.stroke();
      }
      if (!plate) return;
      rounded(pen, width * 0.3, height * 0.73, width * 0.4, height * 0.25, 8);
      pen.fillStyle = '#3a2f27';
      pen.fill();
      pen.lineWidth = 1.6;
      pen.strokeStyle = gold.main;
      pen.stroke();
    },
  };
}

/** A band across a corner, for words that stand aslant. */
export function cornerBand(material: MaterialName): Drawing {
  return {
    width: 90,
    height: 90,
    draw(pen, width, height) {
      const { light, main, line } = materials[material];
      pen.beginPath();
      for (const [x, y] of [
        [0, 0.9],
        [0, 0.42],
        [0.42, 0],
        [0.9, 0],
      ] as const)
        pen.lineTo(x * width, y * height);
      pen.closePath();
      const shine = pen.createLinearGradient(0, 0, width / 2, height / 2);
      shine.addColorStop(0, light);
      shine.addColorStop(1, main);
      pen.fillStyle = shine;
      pen.fill();
      pen.lineWidth = 1.6;
      pen.strokeStyle = line;
      pen.stroke();
    },
  };
}

/** A drifting cloud. */
export function cloud(size: Size, colour = '#fff8e8'): Drawing {
  return {
    ...size,
    draw(pen, width, height) {
      const random = new Random(size.width);
      const rows = Math.max(1, Math.round(height / width));
      for (let row = 0; row < rows; row++) {
        const foot = (height * (row + 0.78)) / rows;
        drawCloudBank(pen, random, width * 0.12, foot, width * 0.74, colour);
        drawCloudBank(pen, random, width * 0.3, foot - width * 0.04, width * 0.4, colour);
      }
    },
  };
}

/** Clouds that part before something in their middle. */
export function partingClouds(size: Size, colour: string): Drawing {
  return {
    ...size,
    draw(pen, width, height) {
      const random = new Random('parting');
      for (const [x, foot, length] of [
        [-0.1, 0.35, 0.4],
        [0.7, 0.3, 0.4],
        [0.02, 0.62, 0.34],
        [0.64, 0.66, 0.34],
        [0.2, 0.9, 0.26],
        [0.54, 0.92, 0.26],
      ] as const) {
        drawCloudBank(pen, random, width * x, height * foot, width * length, colour);
      }
    },
  };
}

/** The soft shadow under a figure. */
export function groundShadow(): Drawing {
  return {
    width: 120,
    height: 44,
    draw(pen, width, height) {
      pen.translate(width / 2, height / 2);
      pen.scale(1, height / width);
      glow(pen, 0, 0, width / 2, 'rgba(12,8,6,.85)', 'rgba(12,8,6,0)');
    },
  };
}

/** Darkness that rises from the lower edge, so that a line of text can be read there. */
export function risingDark(): Drawing {
  return {
    width: 96,
    height: 420,
    grid: '0,32,0,32',
    draw(pen, width, height) {
      pen.fillStyle = vertical(pen, 0, height, 'rgba(22,16,13,0)', 'rgba(22,16,13,.12)', 'rgba(22,16,13,.72)');
      pen.fillRect(0, 0, width, height);
    },
  };
}

/** Clouds over a darkness that fills the foot of a page: what stands on them is set off from what is said below. */
export function cloudStage(): Drawing {
  return {
    width: 720,
    height: 740,
    draw(pen, width, height) {
      const random = new Random('stage');
      pen.fillStyle = vertical(pen, 60, height, 'rgba(30,22,24,0)', 'rgba(30,22,24,.62)', 'rgba(22,16,18,.86)');
      pen.fillRect(0, 60, width, height - 60);
      pen.globalAlpha = 0.5;
      for (const [x, foot, length] of [
        [-0.2, 70, 0.5],
        [0.62, 84, 0.5],
        [0.2, 112, 0.56],
      ] as const) {
        drawCloudBank(pen, random, width * x, foot, width * length, '#fdf4e4');
      }
    },
  };
}

/** A panel for the result of a fight: warm for the winner, cool for the loser. */
export function resultPanel(won: boolean, size: Size = { width: 560, height: 150 }): Drawing {
  const tone = won ? '#4b2a1a' : '#37444f';
  const line = won ? gold.main : '#94a5ab';
  return {
    ...size,
    grid: '24,40,24,40',
    draw(pen, width, height) {
      rounded(pen, 1.5, 1.5, width - 3, height - 3, 8);
      pen.fillStyle = vertical(pen, 0, height, fade(lighten(tone, 0.08), 0.92), fade(darken(tone, 0.35), 0.92));
      pen.fill();
      pen.lineWidth = 1.8;
      pen.strokeStyle = line;
      pen.stroke();
      rounded(pen, 6, 6, width - 12, height - 12, 5);
      pen.lineWidth = 1;
      pen.strokeStyle = fade(line, 0.4);
      pen.stroke();
    },
  };
}

/** An unrolled scroll between two rods, upright. */
export function scroll(size: Size = { width: 520, height: 700 }): Drawing {
  return {
    ...size,
    grid: '70,60,70,60',
    draw(pen, width, height) {
      const paper = materials.paper;
      const [left, wide] = [26, width - 52];
      pen.save();
      pen.shadowColor = 'rgba(20,10,4,.5)';
      pen.shadowBlur = 10;
      pen.fillStyle = '#6d4a35';
      pen.fillRect(left, 22, wide, height - 44);
      pen.restore();
      pen.fillStyle = paper.main;
      pen.fillRect(left + 12, 34, wide - 24, height - 68);
      pen.lineWidth = 1.6;
      pen.strokeStyle = gold.main;
      pen.strokeRect(left + 6, 30, wide - 12, height - 60);
      for (const y of [20, height - 20]) drawRod(pen, y, width);
    },
  };
}

function drawRod(pen: Pen, y: number, width: number): void {
  rounded(pen, 14, y - 13, width - 28, 26, 8);
  pen.fillStyle = vertical(pen, y - 13, y + 13, '#a06c49', '#6f4630', '#44291c');
  pen.fill();
  for (const x of [10, width - 10]) {
    rounded(pen, x - 9, y - 9, 18, 18, 6);
    pen.fillStyle = vertical(pen, y - 9, y + 9, gold.light, gold.main, gold.dark);
    pen.fill();
    pen.lineWidth = 1;
    pen.strokeStyle = goldInk;
    pen.stroke();
  }
}

/** What lists show when there is nothing to show: a lonely pagoda above the clouds. */
export function emptyView(): Drawing {
  return {
    width: 260,
    height: 200,
    draw(pen, width, height) {
      const random = new Random('empty');
      drawPagoda(pen, width * 0.5, height * 0.78, width * 0.27, 4, 'rgba(122,112,94,.75)');
      drawCloudBank(pen, random, width * 0.06, height * 0.86, width * 0.62, '#efe6d0');
      drawCloudBank(pen, random, width * 0.36, height * 0.94, width * 0.56, '#fffaf0');
      drawCranes(pen, random, width * 0.16, height * 0.24, width * 0.035, '#7a705e');
    },
  };
}
