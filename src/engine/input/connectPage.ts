import { GameScreen } from '../camera/GameScreen';
import { EditBox } from '../controls/EditBox';
import { KeyboardRoom } from '../controls/KeyboardRoom';
import { PageTextField } from '../controls/PageTextField';
import { turnWheel } from '../controls/Scroller';
import type { Point } from '../scene/Node';
import { TouchInput } from './TouchInput';

/**
 * Sends touches, mouse and keyboard of the browser to the scene. Only moves wait for the next frame, as the browser
 * allows the keyboard or clipboard only during its own event. Returns the function that disconnects them.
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
    // So the canvas gets the moves and the end even if the finger leaves it.
    canvas.setPointerCapture(pointerId);
    input.start(x, y, pointerId);
  });
  listen('pointermove', ({ x, y }, { pointerId }) => input.move(x, y, pointerId));
  listen('pointerup', ({ x, y }, { pointerId }) => input.end(x, y, pointerId));
  canvas.addEventListener('pointercancel', ({ pointerId }) => input.cancel(pointerId), { signal });
  // A hidden page gets no more events of the fingers on it.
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
  // So the page doesn't scroll or zoom while the player touches it.
  canvas.style.touchAction = 'none';
  // So an iPhone selects no text below a resting finger. Safari knows only this name of the property.
  canvas.style.setProperty('-webkit-user-select', 'none');
  const room = new KeyboardRoom(document.body, canvas);
  EditBox.openField = (editBox) => new PageTextField(editBox, canvas, room);
  return () => {
    connection.abort();
    EditBox.openField = null;
    input.cancelAll();
  };
}
