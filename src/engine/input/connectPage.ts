import { GameScreen } from '../camera/GameScreen';
import { EditBox } from '../controls/EditBox';
import { KeyboardRoom } from '../controls/KeyboardRoom';
import { PageTextField } from '../controls/PageTextField';
import { turnWheel } from '../controls/Scroller';
import type { Point } from '../scene/Node';
import { TouchInput } from './TouchInput';

/**
 * Brings the browser's fingers, mouse and keyboard to the scene. Only moves wait for the next frame: what
 * a tap opens, a keyboard or the clipboard, the browser allows only while its own event runs. Returns
 * what undoes it.
 */
export function connectPage(canvas: HTMLElement): () => void {
  const input = TouchInput.ins;
  const connection = new AbortController();
  const { signal } = connection;
  const place = (event: MouseEvent): Point => {
    const box = canvas.getBoundingClientRect();
    return GameScreen.fromPage(event.clientX - box.left, event.clientY - box.top);
  };
  const listen = (type: 'pointerdown' | 'pointermove' | 'pointerup', run: (at: Point, event: PointerEvent) => void) =>
    canvas.addEventListener(type, (event) => run(place(event), event), { signal });

  listen('pointerdown', ({ x, y }, { button, pointerId }) => {
    if (button !== 0) return;
    // Moves and the end come here even when the finger leaves the canvas.
    canvas.setPointerCapture(pointerId);
    input.start(x, y, pointerId);
  });
  listen('pointermove', ({ x, y }, { pointerId }) => input.move(x, y, pointerId));
  listen('pointerup', ({ x, y }, { pointerId }) => input.end(x, y, pointerId));
  canvas.addEventListener('pointercancel', ({ pointerId }) => input.cancel(pointerId), { signal });
  // A page that is left hears no more of the fingers on it.
  document.addEventListener('visibilitychange', () => input.cancelAll(), { signal });
  canvas.addEventListener(
    'wheel',
    (event) => {
      const { x, y } = place(event);
      const node = input.nodeAt(x, y);
      if (node) turnWheel(node, event.deltaX, event.deltaY);
    },
    { signal, passive: true },
  );
  // The page neither scrolls nor zooms under a finger that plays.
  canvas.style.touchAction = 'none';
  // Nor does an iPhone look for a text to select below a finger that rests on a button. Safari knows only this name.
  canvas.style.setProperty('-webkit-user-select', 'none');
  const room = new KeyboardRoom(document.body, canvas);
  EditBox.openField = (editBox) => new PageTextField(editBox, canvas, room);
  return () => {
    connection.abort();
    EditBox.openField = null;
    input.cancelAll();
  };
}
