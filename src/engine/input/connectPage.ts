import { GameScreen } from '../camera/GameScreen';
import { EditBox } from '../controls/EditBox';
import { PageTextField } from '../controls/PageTextField';
import { TouchInput } from './TouchInput';

/**
 * Brings the browser's fingers, mouse and keyboard to the scene. Returns what undoes it. Only moves wait for the next frame: what a tap
 * opens, a keyboard or the clipboard, the browser allows only while its own event runs.
 */
export function connectPage(canvas: HTMLElement): () => void {
  const input = TouchInput.ins;
  const listeners: {
    [type in 'pointerdown' | 'pointermove' | 'pointerup' | 'pointercancel']: (e: PointerEvent) => void;
  } = {
    pointerdown: (event) => {
      if (event.button !== 0) return;
      // Moves and the end come here even when the finger leaves the canvas.
      canvas.setPointerCapture(event.pointerId);
      const at = place(event);
      input.start(at.x, at.y, event.pointerId);
    },
    pointermove: (event) => {
      const at = place(event);
      input.move(at.x, at.y, event.pointerId);
    },
    pointerup: (event) => {
      const at = place(event);
      input.end(at.x, at.y, event.pointerId);
    },
    pointercancel: (event) => input.cancel(event.pointerId),
  };
  const place = (event: PointerEvent) => {
    const box = canvas.getBoundingClientRect();
    return GameScreen.fromPage(event.clientX - box.left, event.clientY - box.top);
  };
  // The page neither scrolls nor zooms under a finger that plays.
  canvas.style.touchAction = 'none';
  for (const [type, listener] of Object.entries(listeners)) canvas.addEventListener(type, listener as EventListener);
  EditBox.openField = (editBox) => new PageTextField(editBox, canvas);
  return () => {
    EditBox.openField = null;
    for (const [type, listener] of Object.entries(listeners))
      canvas.removeEventListener(type, listener as EventListener);
    input.cancelAll();
  };
}
