/*
 * Draws ranking medals and the stone bases for figures. Both functions turn a place into a row of
 * one shared table of metals, then use that row's colours in their callbacks. Painting runs from
 * back to front, so later shapes hide the ends of earlier ones.
 */
import { contour, type Line, stroke, vertical } from './brush';
import { darken, lighten } from './colour';
import type { Drawing } from './drawing';
import { write } from './lettering';
import { disc } from './shapes';
import { goldInk } from './style';

/**
 * Ordered by place; the last row serves all places from the fourth on.
 */
const metals = [
  { light: '#fff1bd', main: '#dfae4a', dark: '#8a5a20', ribbon: '#a8443a' },
  { light: '#ffffff', main: '#b4bdc4', dark: '#66717b', ribbon: '#4f6c91' },
  { light: '#ffe3c6', main: '#c68a5c', dark: '#7a4a2c', ribbon: '#508769' },
  { light: '#f3ead4', main: '#b5a98e', dark: '#776c55', ribbon: '#857e6c' },
] as const;

/** A medal for a place; the fourth is plain and takes any number. */
export function medal(place: number, numbered: boolean, size = 66): Drawing {
  // Clamping keeps the index inside the table: place 0 takes the first row, 2 the second and 9 the
  // fourth.
  const metal = metals[Math.min(Math.max(place, 1), 4) - 1] as (typeof metals)[number];
  return {
    width: size,
    height: size,
    draw(pen, width, height) {
      const [x, y, radius] = [width / 2, height * 0.5, Math.min(width, height) * 0.36];
      for (const side of [-1, 1]) {
        for (const [low, reach] of [
          [0.42, 1.32],
          [0.06, 1.36],
          [-0.32, 1.2],
        ] as const) {
          const line: Line = [
            x + side * radius * 0.6,
            y + radius * (low + 0.5),
            x + side * radius * (reach - 0.1),
            y + radius * (low + 0.25),
            x + side * radius * reach,
            y + radius * (low - 0.3),
          ];
          // The wider dark stroke under each leaf leaves a rim. Painting both per leaf lets the
          // next leaf overlap the last one, rim included.
          stroke(pen, line, radius * 0.46, goldInk, 'start');
          stroke(pen, line, radius * 0.34, metal.main, 'start');
        }
      }
      pen.save();
      pen.shadowColor = 'rgba(20,10,4,.5)';
      pen.shadowBlur = 3;
      // The disc comes after the leaves and hides their inner ends, which start at 0.6 of its
      // radius.
      disc(pen, x, y, radius + 1.5, goldInk);
      pen.restore();
      disc(pen, x, y, radius, vertical(pen, y - radius, y + radius, metal.light, metal.main, metal.dark));
      disc(
        pen,
        x,
        y,
        radius * 0.78,
        vertical(pen, y - radius, y + radius, darken(metal.ribbon, 0.1), lighten(metal.ribbon, 0.25)),
      );
      // From the fourth place on the middle stays empty even when `numbered` is set.
      if (numbered && place < 4)
        write(
          pen,
          String(place),
          [x - radius * 0.6, y - radius * 0.62, radius * 1.2, radius * 1.24],
          place === 2 ? 'pale' : 'gold',
        );
    },
  };
}

/** A round stone base under a figure. */
export function pedestal(place: number, top?: string): Drawing {
  const metal = metals[Math.min(Math.max(place, 1), 4) - 1] as (typeof metals)[number];
  return {
    width: 250,
    height: 96,
    draw(pen, width, height) {
      const x = width / 2;
      const slab = (y: number, reach: number, depth: number, side: string, top: string) => {
        pen.beginPath();
        pen.ellipse(x, y + depth, reach, reach * 0.2, 0, 0, Math.PI);
        // Runs back along the front edge of the upper ellipse, so the path encloses only the
        // visible wall.
        pen.ellipse(x, y, reach, reach * 0.2, 0, Math.PI, 0, true);
        pen.fillStyle = vertical(pen, y, y + depth + reach * 0.2, side, darken(side, 0.5));
        pen.fill();
        pen.beginPath();
        pen.ellipse(x, y, reach, reach * 0.2, 0, 0, Math.PI * 2);
        pen.fillStyle = top;
        pen.fill();
        contour(pen, 2, metal.main);
      };
      // The wide slab must come first, since the narrower one stands on its top face and covers
      // part of it.
      slab(height * 0.5, width * 0.48, height * 0.2, '#8b8171', '#b9ae98');
      slab(height * 0.3, width * 0.39, height * 0.18, lighten(metal.ribbon, 0.1), top ?? lighten(metal.ribbon, 0.55));
    },
  };
}
