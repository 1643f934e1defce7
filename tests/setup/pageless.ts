import { Rect } from '../../src/engine/geometry';
import { stage } from '../../src/engine/stage';
import { HtmlText } from '../../src/engine/text/HtmlText';
import { Label } from '../../src/engine/text/Label';
import { colorAt, openScreen } from './screen';

// Runs in a worker, where there is neither a document nor a window.

async function draw() {
  const { canvas } = await openScreen(new OffscreenCanvas(720, 1280));
  const bar = stage.addChild(new Label('█████'));
  Object.assign(bar, { color: '#ff0000', fontSize: 40, clip: new Rect(0, 0, 100, 40) });
  const markup = stage.addChild(new HtmlText()).setPos(0, 100);
  markup.html = "<span color='#00ff00' style='font-size:40px'>█████</span>";
  stage.input.down(10, 10);
  stage.input.up(10, 10);
  return { size: [canvas.width, canvas.height], colors: [colorAt(50, 20), colorAt(150, 20), colorAt(50, 120)] };
}

draw().then(postMessage, (fault: unknown) => postMessage(String(fault)));
