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

/** A higher pixel ratio takes time without a visible difference. */
const MAX_PIXEL_RATIO = 3;
/** A frame that is longer than this was a pause. It is treated as one of normal length. */
const PAUSE_SECONDS = 1;
/** Most devices that lose the picture restore it within this time. */
const LOST_PICTURE_MS = 3000;

/**
 * Adds the game's canvas to `parent` and starts the frames. Returns the canvas, whose input events are needed. Rejects
 * if the game can't be drawn, after telling the player.
 */
export async function startScreen(parent: HTMLElement): Promise<HTMLCanvasElement> {
  const canvas = pageGlobals.begunCanvas ?? document.createElement('canvas');
  canvas.style.cssText = 'display:block;width:100%;height:100%';
  parent.append(canvas);
  fitCanvas(canvas);
  const atlas = new GlyphAtlas();
  TextFonts.drawWith((family, isBold) => new CanvasFont(family, isBold, atlas));
  // Characters that were drawn before their font was loaded are in another font.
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
  // Checked every frame, as no event comes when the pixel ratio changes, on another screen or by the player's settings.
  Director.ins.onPhase('input', () => {
    if (pixelRatio() !== GameScreen.pixelRatio) resize();
  });
  document.addEventListener('visibilitychange', () => {
    // Some devices lose the picture of a hidden page.
    Node.hasChanged = true;
    Director.ins.event(document.hidden ? Director.EVENT_HIDE : Director.EVENT_SHOW);
  });
  runFrames();
  return canvas;
}

function pixelRatio(): number {
  return Math.min(window.devicePixelRatio || 1, MAX_PIXEL_RATIO) * GameScreen.sharpness;
}

/** Adapts to the size that the page gives the canvas. False if it has not changed. */
function fitCanvas(canvas: HTMLCanvasElement): boolean {
  const ratio = pixelRatio();
  const width = Math.max(1, Math.round(canvas.clientWidth * ratio));
  const height = Math.max(1, Math.round(canvas.clientHeight * ratio));
  if (width === GameScreen.width && height === GameScreen.height && ratio === GameScreen.pixelRatio) return false;
  GameScreen.setWindow(width, height, ratio);
  return true;
}

/** Handles lost graphics. A device with too little memory may free them, mostly while the app is hidden. */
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
  // The time while the page was hidden belongs to no frame.
  document.addEventListener('visibilitychange', () => {
    last = performance.now();
  });
  const next = (now: number) => {
    requestAnimationFrame(next);
    const wanted = 1 / Director.ins.frameRate;
    const passed = (now - last) / 1000;
    // Screens with 60, 90 or 120 Hz all call this. A frame that comes slightly early still counts.
    if (passed < wanted * 0.9) return;
    last = now;
    Director.ins.step(passed > PAUSE_SECONDS ? wanted : passed);
  };
  requestAnimationFrame(next);
}
