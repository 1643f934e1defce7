import { contour, type Pen, stroke, vertical } from './brush';
import { darken, fade, lighten } from './colour';
import type { Drawing } from './drawing';
import { disc, notched } from './shapes';
import { gold, goldInk, type MaterialName, materials } from './style';

/** A carved plaque with golden rims; its middle is even, so that it can be made wider. */
export function button(material: MaterialName, size: 'large' | 'small' = 'large'): Drawing {
  const [width, height] = size === 'large' ? [206, 74] : [150, 58];
  return {
    width,
    height,
    grid: `20,${Math.round(height * 0.8)},20,${Math.round(height * 0.8)}`,
    draw: (pen, wide, high) => drawPlaque(pen, material, wide, high),
  };
}

function drawPlaque(pen: Pen, name: MaterialName, width: number, height: number): void {
  const { light, main, dark, line } = materials[name];
  const bite = height * 0.15;
  const [boxWidth, boxHeight] = [width - 8, height - 10];
  pen.save();
  pen.shadowColor = 'rgba(20,10,4,.55)';
  pen.shadowBlur = 5;
  pen.shadowOffsetY = 3;
  notched(pen, 4, 3, boxWidth, boxHeight, bite);
  pen.fillStyle = goldInk;
  pen.fill();
  pen.restore();
  notched(pen, 5, 4, boxWidth - 2, boxHeight - 2, bite);
  pen.fillStyle = vertical(pen, 4, height - 7, gold.light, gold.main, gold.dark);
  pen.fill();
  notched(pen, 8, 7, boxWidth - 8, boxHeight - 8, bite * 0.94);
  pen.fillStyle = vertical(pen, 7, height - 10, light, main, main, dark);
  pen.fill();
  contour(pen, 1.4, darken(dark, 0.45));
  pen.save();
  pen.clip();
  pen.fillStyle = vertical(pen, 7, height * 0.46, fade(lighten(light, 0.6), 0.5), fade(light, 0.05));
  pen.fillRect(8, 7, boxWidth - 8, height * 0.36);
  pen.restore();
  notched(pen, 12.5, 11.5, boxWidth - 17, boxHeight - 17, bite * 0.8);
  contour(pen, 1, fade(line, 0.55));
  for (const side of [1, -1]) drawCurl(pen, side === 1 ? 0 : width, side, height, fade(line, 0.75));
}

/** Small enough to leave room for four characters. */
function drawCurl(pen: Pen, edge: number, side: number, height: number, colour: string): void {
  const middle = (height - 4) / 2;
  const at = (x: number, y: number) => [edge + side * height * x, middle + height * y] as const;
  stroke(pen, [at(0.37, 0), at(0.32, -0.09), at(0.25, -0.06), at(0.25, 0.02), at(0.3, 0.03)], height * 0.03, colour);
  stroke(pen, [at(0.37, 0), at(0.32, 0.09), at(0.25, 0.08), at(0.22, 0.02)], height * 0.03, colour);
}

/** One tab of a row of tabs: dark and golden when it is chosen, plain otherwise. */
export function tab(chosen: boolean, material: MaterialName = 'lacquer'): Drawing {
  return {
    width: 152,
    height: 62,
    grid: '20,36,20,36',
    chosen: chosen ? undefined : tab(true, material),
    draw(pen, width, height) {
      const { light, main, dark } = chosen ? materials[material] : materials.silk;
      pen.beginPath();
      pen.moveTo(3, height - 2);
      pen.lineTo(3, 20);
      pen.quadraticCurveTo(16, 18, 18, 4);
      pen.lineTo(width - 18, 4);
      pen.quadraticCurveTo(width - 16, 18, width - 3, 20);
      pen.lineTo(width - 3, height - 2);
      pen.closePath();
      pen.fillStyle = vertical(pen, 0, height, light, main, chosen ? dark : main);
      pen.fill();
      contour(pen, chosen ? 2.4 : 1.6, chosen ? gold.main : fade(gold.dark, 0.6));
      if (!chosen) return;
      pen.fillStyle = vertical(pen, height - 7, height, fade(gold.light, 0), fade(gold.light, 0.55));
      pen.fillRect(4, height - 9, width - 8, 7);
      for (const [x, out] of [
        [20, -5],
        [width - 20, 5],
      ])
        stroke(pen, [x, 14, x + out, height / 2, x, height - 14], 2, fade(gold.light, 0.6));
    },
  };
}

/** All states of a button, one below the other: lit, pressed or chosen. */
export function withStates(drawing: Drawing, states: number): Drawing {
  if (states < 2) return drawing;
  return {
    ...drawing,
    height: drawing.height * states,
    draw(pen, width, height) {
      const each = height / states;
      for (let index = 0; index < states; index++) {
        const chosen = index === states - 1 ? drawing.chosen : undefined;
        pen.save();
        pen.translate(0, index * each);
        pen.beginPath();
        pen.rect(0, 0, width, each);
        pen.clip();
        pen.save();
        (chosen ?? drawing).draw(pen, width, each);
        pen.restore();
        if (!chosen && index) shade(pen, index === 1 ? 'rgba(255,244,214,.16)' : 'rgba(20,10,4,.2)', width, each);
        pen.restore();
      }
    },
  };
}

function shade(pen: Pen, colour: string, width: number, height: number): void {
  pen.globalCompositeOperation = 'source-atop';
  pen.fillStyle = colour;
  pen.fillRect(0, 0, width, height);
}

/** A round button for a single sign. */
export function roundButton(material: MaterialName): Drawing {
  return {
    width: 72,
    height: 72,
    draw(pen, width, height) {
      const { light, main, dark, line } = materials[material];
      const [x, y, radius] = [width / 2, height / 2 - 1, Math.min(width, height) / 2 - 4];
      pen.save();
      pen.shadowColor = 'rgba(20,10,4,.55)';
      pen.shadowBlur = 5;
      pen.shadowOffsetY = 2;
      disc(pen, x, y, radius, goldInk);
      pen.restore();
      disc(pen, x, y, radius - 1, vertical(pen, 4, height - 4, gold.light, gold.main, gold.dark));
      disc(pen, x, y, radius * 0.88, vertical(pen, 4, height - 4, light, main, dark));
      pen.beginPath();
      pen.arc(x, y, radius * 0.78, 0, Math.PI * 2);
      contour(pen, 1, fade(line, 0.5));
    },
  };
}
