/*
 * Builds the slots, frames and markers of the interface as drawings: a size, for some a grid, and
 * a `draw` that paints only when it is called. A quality level is turned into a colour, from which
 * the lit ground, the golden rim and the extras are derived. Grounds and borders of heads and
 * cards are separate drawings of equal size, so that a figure can go between them. The helpers
 * talk through the pen: `rounded` leaves a path, and the clip, fill or `contour` after it uses
 * that path.
 */
import { contour, glow, type Pen, stroke, vertical } from './brush';
import { darken, fade, lighten, mix } from './colour';
import type { Drawing } from './drawing';
import { cloudCurl, inCorners, rounded } from './shapes';
import { gold, goldInk, quality } from './style';

export function qualityColour(level: number): string {
  // Levels outside the list get its first or last colour. The level has to be whole, as a fraction
  // would find no entry.
  return quality[Math.min(Math.max(level, 0), quality.length - 1)] as string;
}

/** The lit ground of a slot: light where the thing stands, dark at the rim, with a breath of cloud. */
function litGround(pen: Pen, colour: string, width: number, height: number): void {
  const reach = Math.max(width, height);
  // The inner circle sits higher than the outer, so the light falls from above the middle. In a
  // slot of 110 the outer radius is about 86 and the corners are 78 away, so the darkest tone is
  // nearly but not quite reached.
  const light = pen.createRadialGradient(width / 2, height * 0.42, reach * 0.05, width / 2, height * 0.5, reach * 0.78);
  light.addColorStop(0, lighten(colour, 0.62));
  light.addColorStop(0.45, mix(colour, '#8a7f70', 0.12));
  light.addColorStop(1, darken(colour, 0.62));
  pen.fillStyle = light;
  // Covers the full rectangle, corners included, so callers clip to their rounded shape
  // beforehand.
  pen.fillRect(0, 0, width, height);
  for (const [x, y, length] of [
    [0.1, 0.76, 0.5],
    [0.5, 0.84, 0.45],
    [0.55, 0.2, 0.4],
    [0.02, 0.3, 0.3],
  ] as const) {
    const line = [
      [width * x, height * y],
      [width * (x + length / 2), height * (y - 0.05)],
      [width * (x + length), height * (y + 0.01)],
    ] as const;
    stroke(pen, line, height * 0.07, fade(lighten(colour, 0.75), 0.16));
  }
}

function goldenRim(pen: Pen, colour: string, width: number, height: number, radius: number, strength = 1): void {
  // Inset, thickness and tone, from the outside in. Neighbouring lines overlap and the later one
  // wins, so the order matters.
  const lines = [
    [1.5, 3, goldInk],
    [3, 2.6, mix(gold.main, colour, 0.15)],
    [4.4, 1, fade(gold.light, 0.9)],
    [7, 1, fade(darken(colour, 0.7), 0.7)],
  ] as const;
  for (const [inset, thickness, tone] of lines) {
    // The inset is taken off both sides to keep the lines centred, and the radius shrinks with it
    // so that the corners stay nested. `strength` scales insets and thickness but not the radius.
    rounded(
      pen,
      inset * strength,
      inset * strength,
      width - inset * 2 * strength,
      height - inset * 2 * strength,
      radius - inset * 0.6,
    );
    contour(pen, thickness * strength, tone);
  }
}

/** The slot of an item; better qualities have richer corners. */
export function itemSlot(level: number): Drawing {
  return {
    width: 110,
    height: 110,
    grid: '30,30,30,30',
    draw(pen, width, height) {
      const colour = qualityColour(level);
      pen.save();
      rounded(pen, 1, 1, width - 2, height - 2, 11);
      pen.clip();
      litGround(pen, colour, width, height);
      // Lifts the clip before the rim: its outer line covers pixels 0 to 3, and the clip would cut
      // off the first.
      pen.restore();
      goldenRim(pen, colour, width, height, 11);
      // Extras add up with the raw level: curls from 4, larger ones from 6, a glow from 7.
      if (level >= 4)
        inCorners(pen, width, height, 5, () => cloudCurl(pen, level >= 6 ? 19 : 15, fade(gold.light, 0.9)));
      if (level >= 7) glowingEdge(pen, colour, width, height, 11);
    },
  };
}

/** A slot that waits for something; `sign` is drawn into it by the caller's picture. */
export function emptySlot(): Drawing {
  return {
    width: 110,
    height: 110,
    grid: '30,30,30,30',
    draw(pen, width, height) {
      rounded(pen, 2, 2, width - 4, height - 4, 11);
      pen.fillStyle = vertical(pen, 0, height, 'rgba(58,50,43,.82)', 'rgba(84,75,65,.72)');
      pen.fill();
      // The fill leaves the path in place, so this draws around the same outline.
      contour(pen, 2.4, gold.dark);
      rounded(pen, 6.5, 6.5, width - 13, height - 13, 8);
      contour(pen, 1, fade(gold.light, 0.35));
      inCorners(pen, width, height, 9, () => cloudCurl(pen, 14, fade(gold.main, 0.5)));
    },
  };
}

function glowingEdge(pen: Pen, colour: string, width: number, height: number, radius: number): void {
  pen.save();
  rounded(pen, 5, 5, width - 10, height - 10, radius);
  // The clip begins 5 pixels in, while the line spans 2.5 to 5.5. Almost all of it is cut away,
  // and what remains is chiefly its glow, falling inwards.
  pen.clip();
  pen.shadowColor = lighten(colour, 0.5);
  pen.shadowBlur = 12;
  pen.lineWidth = 3;
  pen.strokeStyle = fade(lighten(colour, 0.7), 0.8);
  rounded(pen, 4, 4, width - 8, height - 8, radius);
  pen.stroke();
  // Takes back the shadow as well, which would otherwise blur everything painted afterwards.
  pen.restore();
}

/** Darkens the lowest third of the current path, where stars and names stand. */
function darkFoot(pen: Pen, width: number, height: number, ...tones: string[]): void {
  // Needs the caller's outline as the current path, so nothing may set another path between
  // `rounded` and this call. The clip keeps the dark foot within the rounded corners.
  pen.save();
  pen.clip();
  pen.fillStyle = vertical(pen, height * 0.66, height, ...tones);
  pen.fillRect(0, height * 0.66, width, height * 0.34);
  pen.restore();
}

export function headGround(level: number): Drawing {
  return {
    width: 116,
    height: 116,
    draw(pen, width, height) {
      rounded(pen, 2, 2, width - 4, height - 4, 10);
      pen.clip();
      litGround(pen, qualityColour(level), width, height);
    },
  };
}

/** The hollow frame over a head, dark at its foot where the stars stand. */
export function headBorder(level: number): Drawing {
  return {
    width: 116,
    height: 116,
    draw(pen, width, height) {
      const colour = qualityColour(level);
      rounded(pen, 2, 2, width - 4, height - 4, 10);
      // The first tone is fully transparent, so the shade starts without a visible line.
      darkFoot(pen, width, height, fade(darken(colour, 0.7), 0), fade(darken(colour, 0.75), 0.9));
      goldenRim(pen, colour, width, height, 10);
      if (level >= 5) inCorners(pen, width, height, 5, () => cloudCurl(pen, 17, gold.light));
    },
  };
}

/** The ground behind the figure of a hero card. */
export function cardGround(level: number): Drawing {
  return {
    width: 200,
    height: 366,
    draw(pen, width, height) {
      const colour = qualityColour(level);
      rounded(pen, 3, 3, width - 6, height - 6, 12);
      pen.clip();
      litGround(pen, colour, width, height);
      glow(pen, width / 2, height * 0.34, width * 0.6, fade(lighten(colour, 0.8), 0.4), fade(colour, 0));
      // One thick stroke makes a ridge, with `top` as a share of the height: 0.62 is about 227 on
      // a card of 366. It runs from -0.2 to 1.2 widths to keep its ends out of sight.
      const hills = (top: number, tone: string) => {
        stroke(
          pen,
          [
            -width * 0.2,
            height * (top + 0.1),
            width * 0.2,
            height * top,
            width * 0.5,
            height * (top + 0.07),
            width * 0.85,
            height * (top - 0.03),
            width * 1.2,
            height * (top + 0.08),
          ],
          height * 0.16,
          tone,
        );
      };
      hills(0.62, fade(darken(colour, 0.3), 0.3));
      // Lower and darker than the ridge before, and painted over it, so it looks nearer.
      hills(0.76, fade(darken(colour, 0.5), 0.35));
    },
  };
}

/** The frame of a hero card, with a dark foot for name and stars. */
export function cardBorder(level: number): Drawing {
  return {
    width: 200,
    height: 366,
    draw(pen, width, height) {
      const colour = qualityColour(level);
      const tones = [fade(darken(colour, 0.7), 0), fade(darken(colour, 0.72), 0.85), fade(darken(colour, 0.8), 0.95)];
      rounded(pen, 3, 3, width - 6, height - 6, 12);
      darkFoot(pen, width, height, ...tones);
      // At a strength of 1.5 the innermost line lies 10.5 pixels in instead of 7, to suit the
      // larger card.
      goldenRim(pen, colour, width, height, 13, 1.5);
      inCorners(pen, width, height, 8, () => cloudCurl(pen, level >= 6 ? 40 : 30, gold.light));
      // Comes after the rim, because the crest sits across its upper edge.
      if (level >= 5) drawCrest(pen, colour, width / 2, 7, width * 0.13);
      if (level >= 7) glowingEdge(pen, colour, width, height, 12);
    },
  };
}

function drawCrest(pen: Pen, colour: string, x: number, y: number, size: number): void {
  // Each wing is drawn twice along the same line, dark and then narrower in gold, which leaves a
  // dark edge of 0.05 sizes on either side.
  for (const side of [-1, 1]) {
    stroke(
      pen,
      [x, y - 2, x + side * size, y, x + side * size * 1.9, y + size * 0.1, x + side * size * 1.6, y + size * 0.5],
      size * 0.34,
      goldInk,
    );
    stroke(
      pen,
      [x, y - 2, x + side * size, y, x + side * size * 1.9, y + size * 0.1, x + side * size * 1.6, y + size * 0.5],
      size * 0.24,
      gold.light,
    );
  }
  // The gem goes last and hides the place where the two wings meet. It reaches 0.3 sizes up but
  // 0.75 down.
  pen.beginPath();
  pen.moveTo(x, y - size * 0.3);
  pen.lineTo(x + size * 0.42, y + size * 0.15);
  pen.lineTo(x, y + size * 0.75);
  pen.lineTo(x - size * 0.42, y + size * 0.15);
  pen.closePath();
  pen.fillStyle = vertical(pen, y - size * 0.3, y + size * 0.75, lighten(colour, 0.7), colour, darken(colour, 0.4));
  pen.fill();
  contour(pen, 1.6, goldInk);
}

/** Marks the chosen slot. */
export function selection(): Drawing {
  return {
    width: 110,
    height: 110,
    grid: '26,26,26,26',
    draw(pen, width, height) {
      pen.save();
      pen.shadowColor = '#ffe9a8';
      pen.shadowBlur = 7;
      // Its dark edge tells it from paper.
      rounded(pen, 4, 4, width - 8, height - 8, 10);
      // Six pixels of dark under four of light leave a pixel of dark on either side.
      contour(pen, 6, '#8a5220');
      contour(pen, 4, '#f7dc8c');
      // Ends the shadow, so that the thin bright line stays crisp.
      pen.restore();
      rounded(pen, 4, 4, width - 8, height - 8, 10);
      contour(pen, 1.4, '#fffbe6');
    },
  };
}

/** The same about something round. */
export function roundSelection(): Drawing {
  return {
    width: 96,
    height: 96,
    draw(pen, width, height) {
      const ring = (thickness: number, tone: string) => {
        pen.beginPath();
        pen.arc(width / 2, height / 2, width * 0.38, 0, Math.PI * 2);
        contour(pen, thickness, tone);
      };
      pen.save();
      pen.shadowColor = '#ffe9a8';
      pen.shadowBlur = 8;
      ring(6.4, '#8a5220');
      ring(4, '#f7dc8c');
      pen.restore();
      ring(1.4, '#fffbe6');
    },
  };
}

/** Darkens what it covers, like a slot that can't be used now. */
export function cover(opacity = 0.62, radius = 10): Drawing {
  return {
    width: 116,
    height: 116,
    grid: '20,20,20,20',
    draw(pen, width, height) {
      rounded(pen, 1, 1, width - 2, height - 2, radius);
      // `opacity` goes into the colour as written, so it has to be a number from 0 to 1.
      pen.fillStyle = `rgba(24,19,16,${opacity})`;
      pen.fill();
    },
  };
}

/** A round frame with an open middle for the head of a player; the number picks its look. */
export function roundBorder(seed: number): Drawing {
  return {
    width: 160,
    height: 160,
    draw(pen, width, height) {
      // For seeds from 0 up this gives levels 2 to 8: seed 9 leads to 4. As the petals repeat
      // after three seeds and the colour after seven, there are at most 21 looks.
      const colour = qualityColour(2 + (seed % 7));
      const [x, y, radius] = [width / 2, height / 2, width * 0.39];
      const ring = (size: number, thickness: number, tone: string | CanvasGradient) => {
        pen.beginPath();
        pen.arc(x, y, size, 0, Math.PI * 2);
        contour(pen, thickness, tone);
      };
      // Three rings on one radius, each narrower than the last: at 160 pixels they are 12, 9.3 and
      // 3.2 wide, so the earlier ones show as edges.
      ring(radius, width * 0.075, goldInk);
      ring(radius, width * 0.058, vertical(pen, 0, height, gold.light, gold.main, gold.dark));
      ring(radius, width * 0.02, darken(colour, 0.1));
      const petals = 6 + (seed % 3) * 2;
      for (let index = 0; index < petals; index++) {
        pen.save();
        pen.translate(x, y);
        // Turns about the middle of the frame, as the pen has been moved there. Each crest is
        // drawn at the top of the ring and carried round, the first without a turn.
        pen.rotate((index / petals) * Math.PI * 2);
        drawCrest(pen, colour, 0, -radius - width * 0.03, width * 0.05);
        pen.restore();
      }
    },
  };
}
