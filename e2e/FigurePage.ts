import type { TextureSource } from 'pixi.js';
import { Asset } from '#engine/assets/Asset';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture2D } from '#engine/assets/Texture2D';
import { FilePicture } from '#engine/host/FilePicture';
import { Director } from '#engine/scene/Director';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { LoadingScene } from '#login/flow/view/LoadingScene';
import { LoginModel } from '#login/servers/LoginModel';
import { GameSocket, openWebSocket } from '#net/GameSocket';
import { findShown } from '#test/driver/findShown';
import type { HandClock } from './HandClock';
import type { SamplePage } from './SamplePage';

const MB_OF_PIXEL = 4 / 2 ** 20;

/** What the bench has a page do. It leaves marks in the browser's trace, which knows the script time between them. */
export class FigurePage {
  constructor(private readonly clock: HandClock) {}

  /** Logs in. Marks every "message" up to the login data, and the frame in which the game is "shown". */
  enterGame(): Promise<void> {
    // Players get none of the lines for developers, which keep a watched console busy.
    App.log.init(false);
    drawNoPixels();
    markHostCalls();
    GameSocket.open = (address, protocols) => {
      const socket = openWebSocket(address, protocols);
      if (socket instanceof WebSocket) {
        socket.addEventListener('message', () => ModuleMgr.ins.isInit || console.timeStamp('message'));
      }
      return socket;
    };
    LoginModel.ins.enterGame();
    return new Promise((resolve) => {
      const end = Director.ins.onPhase('draw', () => {
        if (!ModuleMgr.ins.isInit || App.gui.getUI(LoadingScene)) return;
        if (!findShown(Director.ins.root, ['MainBottomAreaScene'])) return;
        console.timeStamp('shown');
        end();
        resolve();
      });
    });
  }

  /** Call it before the login, so that the measured frames are not the first ones that are drawn. */
  drawFrames(): void {
    drawNoPixels();
    this.clock.drawFrames();
  }

  /** Opens each function that the player has, and then leaves the game alone for a while. */
  async visitAll(samplePage: SamplePage, restMs: number): Promise<void> {
    for (const uiId of await samplePage.openUiIds()) {
      await samplePage.goHome();
      await samplePage.open(uiId);
    }
    await samplePage.goHome();
    await this.clock.ms(restMs);
  }

  /** The megabytes of each file with pictures, on the graphics card and beside it. */
  pictureMb(): Record<string, number> {
    const sizes: Record<string, number> = {};
    for (const asset of Asset.loaded) {
      const mb = texturesOf(asset).reduce((sum, texture) => sum + pixelsOf(texture), 0) * MB_OF_PIXEL;
      if (mb) sizes[asset.nativeUrl] = mb;
    }
    return sizes;
  }

  /** Marks where each "frame" begins, and where it has been "drawn". Replies and files arrive between them. */
  async playFrames(count: number): Promise<void> {
    for (let frame = 0; frame < count; frame++) {
      console.timeStamp('frame');
      const next = this.clock.ms(0);
      console.timeStamp('drawn');
      await next;
    }
  }
}

function texturesOf(asset: Asset): readonly Texture2D[] {
  if (asset instanceof SpriteFrame) return [asset.texture];
  if (asset instanceof SkeletonData) return asset.textures;
  return asset instanceof Texture2D ? [asset] : [];
}

function pixelsOf({ source, view }: Texture2D): number {
  const kept = source instanceof FilePicture ? source.bitmap : source;
  const areas = [view as TextureSource | null, kept].map((held) => (held ? held.width * held.height : 0));
  return areas[0] + areas[1];
}

/** Marks where the script hands a file to the "host", to be fetched, decoded or uploaded, and where it is "back". */
function markHostCalls(): void {
  const calls: [owner: object, name: string][] = [
    [window, 'fetch'],
    [window, 'createImageBitmap'],
    [ImageBitmap.prototype, 'close'],
    [Response.prototype, 'arrayBuffer'],
    [HTMLImageElement.prototype, 'decode'],
    [WebGL2RenderingContext.prototype, 'texImage2D'],
    [WebGL2RenderingContext.prototype, 'texSubImage2D'],
  ];
  for (const [owner, name] of calls) {
    const call: (...args: unknown[]) => unknown = Reflect.get(owner, name);
    Reflect.set(owner, name, function (this: unknown, ...args: unknown[]) {
      console.timeStamp('host');
      const result = call.apply(this, args);
      console.timeStamp('back');
      return result;
    });
  }
  markImageReading();
}

/** An image element reads its file in a microtask of the browser's own, which begins with its address. */
function markImageReading(): void {
  const src = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src') as PropertyDescriptor;
  const mark = (text: string) => {
    console.timeStamp(text);
    queueMicrotask(() => console.timeStamp(text));
  };
  Object.defineProperty(HTMLImageElement.prototype, 'src', {
    ...src,
    set(address: string) {
      mark('host');
      src.set?.call(this, address);
      mark('back');
    },
  });
}

/** The script does all its work, and a graphics card that is only software takes no cores away from it. */
function drawNoPixels(): void {
  const gl = document.querySelector('canvas')?.getContext('webgl2');
  gl?.enable(gl.RASTERIZER_DISCARD);
}
