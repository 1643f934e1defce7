import type { Texture } from 'pixi.js';
import type { Size } from '../node';
import { type Edges, PictureNode, parseGrid } from '../PictureNode';
import { set } from '../set';
import { Label } from '../text/Label';
import { reachOf } from './span';
import { splitStates } from './states';

/** The order of the states in a button's picture and among its label colours. */
const NORMAL = 0;
const DOWN = 1;
const SELECTED = 2;

const noEdges: Edges = { top: 0, right: 0, bottom: 0, left: 0 };

/** A picture that can be pressed, with a text on it. The text is a child; the picture lies beneath all children. */
export class Button extends PictureNode {
  private states = 1;
  private colors: string[] = [];
  private padding = noEdges;
  private caption: Label | undefined;
  /** The text came with a scene, and stays where it lies. */
  private isPlaced = false;
  private isDown = false;
  private isSelected = false;

  constructor(skin = '') {
    super();
    this.on('down', () => this.press(true));
    this.on('up', () => this.press(false));
    this.on('out', () => this.press(false));
    if (skin) this.skin = skin;
  }

  /** How many states the picture shows one below the other: normal, pressed, selected. */
  get stateNum() {
    return this.states;
  }
  set stateNum(count: number) {
    this.states = count;
    this.redraw();
  }

  get selected() {
    return this.isSelected;
  }
  set selected(selected: boolean) {
    if (selected === this.isSelected) return;
    this.isSelected = selected;
    this.showPicture();
  }

  /** The node of the text, for what the button itself does not offer. */
  get labelNode(): Label {
    if (!this.caption) {
      this.caption = this.addChild(new Label());
      this.caption.valign = 'middle';
      this.placeLabel(this.caption, this.padding);
      this.showPicture();
    }
    return this.caption;
  }

  /** Makes a text that lies in it its own, unless it has one. */
  adopt(label: Label) {
    if (this.caption) return;
    this.caption = label;
    this.isPlaced = true;
  }

  get label() {
    return this.caption?.text ?? '';
  }
  set label(text: string) {
    if (!text && !this.caption) return;
    this.labelNode.text = text;
    this.contentChanged();
  }

  get labelSize() {
    return this.labelNode.fontSize;
  }
  set labelSize(size: number) {
    this.labelNode.fontSize = size;
    this.contentChanged();
  }

  get labelFont() {
    return this.labelNode.font;
  }
  set labelFont(font: string) {
    this.labelNode.font = font;
    this.contentChanged();
  }

  /** "#normal,#pressed,#selected"; the last one given stands for those behind it. */
  get labelColors() {
    return this.colors.join(',');
  }
  set labelColors(colors: string) {
    this.colors = colors ? colors.split(',').map((color) => color.trim()) : [];
    this.showPicture();
  }

  get labelStroke() {
    return this.labelNode.stroke;
  }
  set labelStroke(width: number) {
    this.labelNode.stroke = width;
  }

  get labelStrokeColor() {
    return this.labelNode.strokeColor;
  }
  set labelStrokeColor(color: string) {
    this.labelNode.strokeColor = color;
  }

  /** "top,right,bottom,left": how far the text keeps off the edges. */
  get labelPadding() {
    const { top, right, bottom, left } = this.padding;
    return [top, right, bottom, left].join(',');
  }
  set labelPadding(padding: string) {
    this.padding = parseGrid(padding) ?? noEdges;
    this.layLabel();
    this.contentChanged();
  }

  /** Which of the states shows. */
  protected get state(): number {
    if (this.isSelected) return SELECTED;
    return this.isDown ? DOWN : NORMAL;
  }

  /** The size of one state's picture as it is drawn. */
  protected get pictureSize(): Size | undefined {
    return this.shownTexture?.orig;
  }

  /** The room that the text and its padding need. */
  protected get labelRoom(): Size {
    const { top, right, bottom, left } = this.padding;
    const { textWidth = 0, textHeight = 0 } = this.caption ?? {};
    return { width: left + textWidth + right, height: top + textHeight + bottom };
  }

  /** Ties the text to the button, so that it follows its size. */
  protected placeLabel(label: Label, { top, right, bottom, left }: Edges) {
    label.align = 'center';
    set(label, { top, right, bottom, left });
  }

  protected override get shownTexture(): Texture | undefined {
    const { texture } = this.source;
    return texture && splitStates(texture, this.states)[Math.min(this.state, this.states - 1)];
  }

  protected override showPicture() {
    super.showPicture();
    const { caption, colors } = this;
    if (caption && colors.length) caption.color = colors[Math.min(this.state, colors.length - 1)];
  }

  protected override redraw() {
    this.layLabel();
    super.redraw();
  }

  protected override measure(): Size | undefined {
    if (this.pictureSize || this.skin || this.children.every((child) => child === this.caption)) {
      return this.pictureSize ?? this.labelRoom;
    }
    return { width: reachOf(this.children, 'x'), height: reachOf(this.children, 'y') };
  }

  protected override onLeave() {
    this.press(false);
  }

  private layLabel() {
    if (this.caption && !this.isPlaced) this.placeLabel(this.caption, this.padding);
  }

  private press(down: boolean) {
    if (down === this.isDown) return;
    this.isDown = down;
    this.showPicture();
  }
}
