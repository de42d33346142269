import { CameraMgr } from '../camera/CameraMgr';
import { GameScreen } from '../camera/GameScreen';
import { boxOf } from '../scene/boxOf';
import type { Point } from '../scene/Node';
import { TextFonts } from '../text/TextFonts';
import { LINE_SPACING } from '../text/TextRenderer';
import type { EditBox, TextField } from './EditBox';
import type { KeyboardRoom } from './KeyboardRoom';

/** The key code that browsers report for keys of an input method's window. */
const KEY_OF_COMPOSITION = 229;
/** Half of an emoji, which may be left at the end of a shortened text. */
const HALF_EMOJI = /[\ud800-\udbff]$/;

/** An input element of the page that lies exactly over an edit box while the player types. */
export class PageTextField implements TextField {
  private readonly element: HTMLInputElement | HTMLTextAreaElement;
  /** The text that the edit box has, as far as the field knows. */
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
    // Switched off, as a phone would capitalise and correct names and codes.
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
    // Taken at every key, as a button is tapped before the field loses the focus, and needs the word still being
    // composed.
    element.addEventListener('input', (event) => this.take((event as InputEvent).isComposing));
    element.addEventListener('compositionend', () => this.take());
    element.addEventListener('blur', () => editBox.blur());
    element.addEventListener('keydown', (event) => {
      const { key, isComposing, keyCode } = event as KeyboardEvent;
      // In Safari the composition ends before the event of the key that ends it.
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
    // While a word is being composed it may be too long, and cutting it would lose it.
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

/** The typed text within its limit. Text that code has set may be longer. */
function allowed({ kind, maxLength, string }: EditBox, typed: string): string {
  const text = kind === 'number' ? typed.replace(/\D/g, '') : typed;
  return maxLength > 0 ? text.slice(0, Math.max(maxLength, string.length)).replace(HALF_EMOJI, '') : text;
}
