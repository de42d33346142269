import { AssetManager } from '#engine/assets/AssetManager';
import { GameScreen } from '#engine/camera/GameScreen';
import { pageGlobals } from '#engine/host/HostPage';
import { connectPage } from '#engine/input/connectPage';
import { Drawing } from '#engine/render/Drawing';
import { startScreen } from '#engine/render/startScreen';
import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { Director } from '#engine/scene/Director';
import { Node, type Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { createFirstScene } from '#framework/launch/firstScene';
import { GameLaunch } from '#framework/launch/GameLaunch';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { ModuleMgr } from '#framework/ModuleMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { LoginModel } from '#login/servers/LoginModel';
import { median } from '#test/bench/median';
import { findShown } from '#test/driver/findShown';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { LayerType } from '#ui/layers/LayerType';
import { MapCutAni } from '#ui/loading/MapCutAni';
import { SceneCutAni } from '#ui/loading/SceneCutAni';
import { FontMgr } from '#ui/text/FontMgr';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { PopMsg } from '#ui/toast/PopMsg';
import type { PanelClass } from '#ui/UIHooks';
import { registerContributions } from '../src/contributions';
import type { Sample } from './Sample';

/** Views ask for their pictures on the frame after they are shown. */
const QUIET_FRAMES = 4;
/** A text may find its size while it is drawn, and move others in the next frame. */
const DRAWN_FRAMES = 3;
const MEASURED_BATCHES = 60;
const BATCH_FRAMES = 5;

/** What the browser run calls from outside. */
export class SamplePage {
  /** Every sample, then every registered scene and window that no sample of its name opens. */
  readonly names: string[];
  private root: Node | null = null;
  private entered: Promise<void> | undefined;

  constructor(private readonly samples: Record<string, () => Promise<{ sample: Sample }>>) {
    const own = Object.keys(samples).map((file) => file.slice('./samples/'.length, -'.ts'.length));
    this.names = [...own, ...[...panels().keys()].filter((name) => !own.includes(name))];
  }

  /** Empties the screen, opens the sample or view, and settles when it is there with its pictures. */
  open(name: string): Promise<void> {
    return this.undrawn(async () => {
      this.empty();
      await this.fill(name);
      await this.untilQuiet();
    });
  }

  private empty(): void {
    // Some views stay when everything is closed.
    App.gui.layerImlp.clear();
    while (TipsMgr.ins.tips) TipsMgr.ins.removeStackOnce();
    for (const message of PopMsg._showList) message.visible = false;
    App.tips.resClose();
    App.tips.cutOver();
    SceneCutAni.clearAni();
    App.tips.mapClose();
    MapCutAni.clearAni();
    this.root?.destroy();
  }

  private async fill(name: string): Promise<void> {
    const load = this.samples[`./samples/${name}.ts`];
    const panel = panels().get(name);
    if (load) {
      this.root = new Node('sample');
      App.gui.getLayerByName(LayerType.UI)?.addChildLast(this.root);
      await (await load()).sample({ root: this.root, login: () => this.login() });
    } else if (panel) {
      await this.login();
      App.gui.openUI(panel);
    } else {
      throw new Error(`There is no e2e/samples/${name}.ts and no view "${name}". There are: ${this.names.join(', ')}`);
    }
  }

  /** Ends when nothing loads and no view is on its way in or out. */
  settle(): Promise<void> {
    return this.undrawn(() => this.untilQuiet());
  }

  private async untilQuiet(): Promise<void> {
    const { ui_animing, ui_loading } = App.gui.layerImlp;
    for (let quietFrames = 0; quietFrames < QUIET_FRAMES; ) {
      await this.frames(1);
      const isBusy = ui_animing.size + ui_loading.size > 0 || AssetManager.downloader.isBusy;
      quietFrames = isBusy ? 0 : quietFrames + 1;
    }
  }

  /** Enters the game as the player whom the local world knows already. */
  login(): Promise<void> {
    this.entered ??= this.enter();
    return this.entered;
  }

  /** Where the middle of a visible node lies on the page, or null. */
  placeOf(path: string): Point | null {
    const node = findShown(Director.ins.root, path.split('/'));
    if (!node) return null;
    const { x, y } = middleOnScreen(node);
    const scale = GameScreen.scale / GameScreen.pixelRatio;
    return { x: x * scale, y: (GameScreen.visibleHeight - y) * scale };
  }

  /** Script time of a frame of what stands on the screen. */
  async frameMs(): Promise<number> {
    const times: number[] = [];
    while (times.length < MEASURED_BATCHES) {
      const start = performance.now();
      // The page's clock is too coarse for a single frame.
      for (let i = 0; i < BATCH_FRAMES; i++) Director.ins.step(1 / 60);
      times.push((performance.now() - start) / BATCH_FRAMES);
      // What was handed to the graphics gets drawn before there is more.
      await this.frames(2);
    }
    return median(times);
  }

  private async enter(): Promise<void> {
    startLogin?.();
    while (LoginModel.ins.isEmpty) await this.frames(1);
    LoginModel.ins.enterGame();
    while (!ModuleMgr.ins.isInit) await this.frames(1);
    await this.untilQuiet();
    App.gui.closeAll();
    await this.untilQuiet();
  }

  /** Only the last frames are looked at; without a graphics card drawing the others would take most of the time. */
  private async undrawn(run: () => Promise<void>): Promise<void> {
    const { backend } = Drawing.ins;
    Drawing.ins.backend = null;
    try {
      await run();
    } finally {
      Drawing.ins.backend = backend;
      await this.frames(DRAWN_FRAMES);
    }
  }

  private async frames(count: number): Promise<void> {
    for (const start = Director.ins.totalFrames; Director.ins.totalFrames < start + count; ) {
      await new Promise((resolve) => requestAnimationFrame(resolve));
    }
  }
}

function panels(): Map<string, PanelClass> {
  const found = new Map<string, PanelClass>();
  for (const [name, cls] of ClassRegistry.all()) {
    const flag = (cls as unknown as PanelClass).NX_FLAG;
    if (flag === 'CBaseScene' || flag === 'CBaseWin') found.set(name, cls as unknown as PanelClass);
  }
  return found;
}

const query = new URLSearchParams(location.search);
pageGlobals.appIdName = 'local';
SdkFacade.operationConfigVo.uid = query.get('user') ?? '';
const startLogin = query.has('play') ? null : await startWithoutPlayer();
if (!startLogin) await import('../src/client');
// It would lie over every picture.
EnterGameSteps.fill({ openDebugButton: () => {} });
await (App.root as GameLaunch).launched;
window.samplePage = new SamplePage(import.meta.glob<{ sample: Sample }>('./samples/*.ts'));

/** A sample needs every service of the client but no player. Returns what starts the login. */
async function startWithoutPlayer(): Promise<() => void> {
  registerContributions();
  const { startLogin } = LaunchHooks;
  LaunchHooks.openSplash = LaunchHooks.startLogin = null;
  connectPage(await startScreen(document.body));
  const scene = createFirstScene();
  Director.ins.runScene(scene);
  await scene.getComponent(GameLaunch)?.launched;
  await FontMgr.init();
  App.gui.camera.clearColor = '#f3ead8';
  return startLogin as () => void;
}
