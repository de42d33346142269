import { Button } from '#engine/controls/Button';
import { EditBox, type EditBoxKind } from '#engine/controls/EditBox';
import { ProgressBar } from '#engine/controls/ProgressBar';
import { Slider } from '#engine/controls/Slider';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { CLOSE_PLACE, makeCloseButton } from '../frame';
import { Look, LookPicture, TypeSize } from '../look';
import { type NoPieces, Piece, type Pieces, type Place } from '../Piece';
import { addPicture } from './picture';
import { makeLabel } from './texts';

export interface ButtonOptions extends Place {
  /** The main button, in cinnabar. A screen has at most one. */
  main?: boolean;
  /** The name of another picture than the usual one. */
  skin?: string;
  size?: number;
}

/** A button with a text. Anything else on it, such as an icon or a price, is a child. */
export function button<C extends Pieces = NoPieces>(
  text = '',
  options: ButtonOptions = {},
  children?: C,
): Piece<Button, C> {
  const make = () => {
    const node = new Node();
    const button = node.addComponent(Button);
    addPicture(node, options.skin ?? (options.main ? LookPicture.mainButton : LookPicture.button), true);
    let width = 0;
    if (text) {
      const color = options.main ? Look.paper : Look.ink;
      button.label = makeLabel(text, { size: options.size ?? TypeSize.large, color, bold: options.main });
      button.label.node.name = 'label';
      node.addChildLast(button.label);
      width = button.label.w + 64;
    }
    return button.size(Math.max(208, Math.ceil(width / 8) * 8), 80);
  };
  return new Piece(make, options, { children });
}

/** A round button with an emblem and a caption below it, for the edge of a picture or for a sheet of such buttons. */
export function medalButton<C extends Pieces = NoPieces>(
  text: string,
  { emblem, isOnPaper, ...place }: Place & { emblem: string; isOnPaper?: boolean },
  children?: C,
): Piece<Button, C> {
  const medal = button('', { skin: `menu_${emblem}`, w: 88, h: 88, ...place }, children);
  const make = (name: string) => {
    const made = medal.make(name);
    made.label = makeLabel(text, isOnPaper ? {} : { color: Look.paper, stroke: Look.ink });
    made.node.addChildLast(made.label.pos(0, isOnPaper ? -60 : -52));
    // The caption is outside of the button. With a listener it takes touches, which then reach the button, too.
    made.label.node.on(NodeEvent.TOUCH_END, made, () => {});
    return made;
  };
  return new Piece(make, medal.place, medal.more);
}

/** The close button in a window's corner. Windows have one already, so use it only if code needs the button. */
export function closeButton(place: Place = {}): Piece<Button> {
  return new Piece(() => makeCloseButton(), place, { inWindow: CLOSE_PLACE });
}

export interface EditBoxOptions extends Place {
  kind?: EditBoxKind;
  maxLength?: number;
  size?: number;
}

/** A text field for the player, with a hint while it is empty. */
export function editBox(placeholder = '', options: EditBoxOptions = {}): Piece<EditBox> {
  return new Piece(() => {
    const node = new Node().size(400, options.kind === 'multiline' ? 200 : 72);
    addPicture(node, LookPicture.field, true);
    const editBox = node.addComponent(EditBox);
    editBox.kind = options.kind ?? 'text';
    editBox.maxLength = options.maxLength ?? 0;
    editBox.fontSize = options.size ?? TypeSize.normal;
    editBox.fontColor = Look.ink;
    editBox.placeholderColor = Look.fadedInk;
    editBox.placeholder = placeholder;
    return editBox;
  }, options);
}

/** High enough for the numbers on a bar. */
const BAR_HEIGHT = 32;

/** A bar for a share from 0 to 1. Code sets `progress`. `skin` is the picture that fills it. */
export function progress({ skin, ...place }: Place & { skin?: string } = {}): Piece<ProgressBar> {
  return new Piece(() => {
    const node = new Node().size(400, BAR_HEIGHT);
    addPicture(node, LookPicture.bar, true);
    const bar = node.addComponent(ProgressBar);
    bar.bar = addBar(node, skin);
    Object.assign(bar.bar, { wtop: 0, wbottom: 0 });
    return bar;
  }, place);
}

/** A handle that the player can move along a track. */
export function slider(place: Place = {}): Piece<Slider> {
  return new Piece(() => {
    const node = new Node().size(400, 72);
    const slider = node.addComponent(Slider);
    const track = new Node('track').size(400, 24);
    addPicture(track, LookPicture.bar, true);
    track.wleft = 0;
    track.wright = 0;
    node.addChildLast(track);
    slider.bar = addBar(node);
    slider.handle = new Node('handle').size(56, 56);
    addPicture(slider.handle, LookPicture.handle, true);
    node.addChildLast(slider.handle);
    return slider;
  }, place);
}

function addBar(node: Node, skin: string = LookPicture.barFill): Node {
  const bar = new Node('bar').anchor(0, 0.5).size(0, 24);
  addPicture(bar, skin, true);
  node.addChildLast(bar);
  return bar;
}
