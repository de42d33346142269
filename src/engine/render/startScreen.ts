import { GameScreen } from '../camera/GameScreen';
import { HostImage } from '../host/HostImage';
import { HostPage, pageGlobals } from '../host/HostPage';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { CanvasFont } from '../text/CanvasFont';
import { GlyphAtlas } from '../text/GlyphAtlas';
import { TextFonts } from '../text/TextFonts';
import { Drawing } from './Drawing';
import { PixiBackend } from './PixiBackend';

/** Beyond this ratio more pixels cost time and show nothing. */
const MAX_PIXEL_RATIO = 3;
/** A longer frame was a pause, not a slow frame; what comes after it is an ordinary one. */
const PAUSE_SECONDS = 1;
/** Most devices that take the picture away give it back sooner. */
const LOST_PICTURE_MS = 3000;

/**
 * Fills `parent` with the game's canvas and runs its frames from now on. Returns the canvas, for the
 * input that listens on it. Rejects where the game cannot be drawn, after it has told the player.
 */
export async function startScreen(parent: HTMLElement): Promise<HTMLCanvasElement> {
  const canvas = pageGlobals.begunCanvas ?? document.createElement('canvas');
  canvas.style.cssText = 'display:block;width:100%;height:100%';
  parent.append(canvas);
  fitCanvas(canvas);
  const atlas = new GlyphAtlas();
  TextFonts.drawWith((family, isBold) => new CanvasFont(family, isBold, atlas));
  // Characters drawn before their font had arrived are those of another.
  document.fonts.addEventListener('loadingdone', () => atlas.clear());
  try {
    Drawing.ins.backend = await PixiBackend.start(canvas, atlas);
  } catch (error) {
    HostPage.offerRetry('这里显示不了游戏画面，请更新系统或换一个浏览器', '再试一次');
    throw error;
  }
  HostImage.upload = (bitmap) => Drawing.ins.backend?.upload?.(bitmap);
  watchPicture(canvas, atlas);
  const resize = () => {
    if (fitCanvas(canvas)) Director.ins.event(Director.EVENT_RESIZE);
  };
  new ResizeObserver(resize).observe(canvas);
  // No observer hears of a window that keeps its size with other pixels: on another screen, or by the player's settings.
  Director.ins.onPhase('input', () => {
    if (pixelRatio() !== GameScreen.pixelRatio) resize();
  });
  document.addEventListener('visibilitychange', () => {
    // Some devices forget the picture of a page that is hidden.
    Node.hasChanged = true;
    Director.ins.event(document.hidden ? Director.EVENT_HIDE : Director.EVENT_SHOW);
  });
  runFrames();
  return canvas;
}

function pixelRatio(): number {
  return Math.min(window.devicePixelRatio || 1, MAX_PIXEL_RATIO) * GameScreen.sharpness;
}

/** Takes over the size that the page gives the canvas; false when it has not changed. */
function fitCanvas(canvas: HTMLCanvasElement): boolean {
  const ratio = pixelRatio();
  const width = Math.max(1, Math.round(canvas.clientWidth * ratio));
  const height = Math.max(1, Math.round(canvas.clientHeight * ratio));
  if (width === GameScreen.width && height === GameScreen.height && ratio === GameScreen.pixelRatio) return false;
  GameScreen.setWindow(width, height, ratio);
  return true;
}

/** A device short of memory may take away all that was given to its graphics, mostly while the app is hidden. */
function watchPicture(canvas: HTMLCanvasElement, atlas: GlyphAtlas): void {
  let waiting: ReturnType<typeof setTimeout>;
  let endOffer = () => {};
  canvas.addEventListener('webglcontextlost', () => {
    waiting = setTimeout(() => {
      endOffer = HostPage.offerRetry('游戏画面中断了', '重新进入');
    }, LOST_PICTURE_MS);
  });
  canvas.addEventListener('webglcontextrestored', () => {
    clearTimeout(waiting);
    endOffer();
    atlas.clear();
  });
}

function runFrames(): void {
  let last = performance.now();
  // The time away belongs to no frame.
  document.addEventListener('visibilitychange', () => {
    last = performance.now();
  });
  const next = (now: number) => {
    requestAnimationFrame(next);
    const wanted = 1 / Director.ins.frameRate;
    const passed = (now - last) / 1000;
    // Screens of 60, 90 or 120 Hz all call here; a frame that comes a little early still counts.
    if (passed < wanted * 0.9) return;
    last = now;
    Director.ins.step(passed > PAUSE_SECONDS ? wanted : passed);
  };
  requestAnimationFrame(next);
}
