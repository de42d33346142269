import { CameraMgr } from '../camera/CameraMgr';
import { GameScreen } from '../camera/GameScreen';
import { boxOf } from '../scene/boxOf';
import type { Point } from '../scene/Node';
import { TextFonts } from '../text/TextFonts';
import { LINE_SPACING } from '../text/TextRenderer';
import type { EditBox, TextField } from './EditBox';
import type { KeyboardRoom } from './KeyboardRoom';

/** What a browser tells of a key that belongs to the keyboard's own window. */
const KEY_OF_COMPOSITION = 229;
/** What a cut may leave at the end. */
const HALF_EMOJI = /[\ud800-\udbff]$/;

/** An input element of the page that lies exactly over an edit box while the player types. */
export class PageTextField implements TextField {
  private readonly element: HTMLInputElement | HTMLTextAreaElement;
  /** The edit box has this text. */
  private taken: string;

  constructor(
    private readonly editBox: EditBox,
    private readonly canvas: HTMLElement,
    private readonly room: KeyboardRoom,
  ) {
    const { kind } = editBox;
    const element = document.createElement(kind === 'multiline' ? 'textarea' : 'input');
    this.element = element;
    if (element instanceof HTMLInputElement) element.type = kind === 'password' ? 'password' : 'text';
    if (kind === 'number') element.inputMode = 'numeric';
    // Names and codes are no prose: a phone would begin them with a capital letter, and mend them.
    element.autocomplete = 'off';
    element.autocapitalize = 'off';
    element.spellcheck = false;
    element.setAttribute('autocorrect', 'off');
    element.value = this.taken = editBox.string;
    element.placeholder = editBox.placeholder;
    if (editBox.maxLength > 0) element.maxLength = editBox.maxLength;
    Object.assign(element.style, {
      position: 'fixed',
      boxSizing: 'border-box',
      margin: '0',
      border: '0',
      outline: '0',
      resize: 'none',
      background: 'transparent',
      color: editBox.fontColor,
      fontFamily: TextFonts.defaultFamily,
      lineHeight: String(LINE_SPACING),
    });
    // A finger leaves the field only after it has tapped: a button must find the word that the keyboard still holds.
    element.addEventListener('input', (event) => this.take((event as InputEvent).isComposing));
    element.addEventListener('compositionend', () => this.take());
    element.addEventListener('blur', () => editBox.blur());
    element.addEventListener('keydown', (event) => {
      const { key, isComposing, keyCode } = event as KeyboardEvent;
      // In Safari the composition has ended before the key that ends it is told.
      const isForKeyboard = isComposing || keyCode === KEY_OF_COMPOSITION;
      if (key === 'Enter' && !isForKeyboard && kind !== 'multiline') editBox.confirm();
    });
    document.body.appendChild(element);
    this.follow();
    element.focus();
    room.enter();
  }

  follow(): void {
    const { node } = this.editBox;
    const { left, bottom, right, top } = boxOf(node);
    this.room.reveal(this.pagePoint(left, top).y, this.pagePoint(right, bottom).y);
    const from = this.pagePoint(left, top);
    const to = this.pagePoint(right, bottom);
    const scale = (to.y - from.y) / (node.h || 1);
    const { style } = this.element;
    style.left = `${from.x}px`;
    style.top = `${from.y}px`;
    style.width = `${to.x - from.x}px`;
    style.height = `${to.y - from.y}px`;
    style.padding = `${8 * scale}px ${16 * scale}px`;
    style.fontSize = `${this.editBox.fontSize * scale}px`;
  }

  show(text: string): void {
    if (text === this.taken) return;
    this.taken = text;
    this.element.value = text;
  }

  close(): void {
    this.take();
    this.element.remove();
    this.room.leave();
  }

  private take(isComposing = false): void {
    const { editBox, element } = this;
    const text = allowed(editBox, element.value);
    // Until a word is complete it may be longer, and would be lost.
    if (!isComposing && element.value !== text) element.value = text;
    this.taken = text;
    editBox.string = text;
  }

  private pagePoint(x: number, y: number): Point {
    const { node } = this.editBox;
    const world = node.localToWorld({ x, y });
    const at = GameScreen.toPage(CameraMgr.getCamera(node.layer)?.worldToScreen(world) ?? world);
    const box = this.canvas.getBoundingClientRect();
    return { x: box.left + at.x, y: box.top + at.y };
  }
}

/** What code has put there may be longer than what the player may type. */
function allowed({ kind, maxLength, string }: EditBox, typed: string): string {
  const text = kind === 'number' ? typed.replace(/\D/g, '') : typed;
  return maxLength > 0 ? text.slice(0, Math.max(maxLength, string.length)).replace(HALF_EMOJI, '') : text;
}
