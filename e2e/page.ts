import { connectPage } from '#engine/input/connectPage';
import { startScreen } from '#engine/render/startScreen';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { createFirstScene } from '#framework/firstScene';
import { GameLaunch } from '#framework/GameLaunch';
import { LaunchHooks } from '#framework/LaunchHooks';
import { LayerType } from '#ui/layers/LayerType';
import { registerContributions } from '../src/contributions';
import type { Sample } from './Sample';

const samples = import.meta.glob<{ sample: Sample }>('./samples/*.ts');

/** What the browser run calls from outside. */
export interface SamplePage {
  names: string[];
  /** Empties the screen, opens the sample, and settles when two frames of it have been drawn. */
  open(name: string): Promise<void>;
}

let root: Node | null = null;

const page: SamplePage = {
  names: Object.keys(samples).map((file) => file.slice('./samples/'.length, -'.ts'.length)),
  async open(name) {
    const load = samples[`./samples/${name}.ts`];
    if (!load) throw new Error(`There is no e2e/samples/${name}.ts. There are: ${page.names.join(', ')}`);
    const { sample } = await load();
    await sample({ root: emptyScreen() });
    await frames(2);
  },
};

function emptyScreen(): Node {
  App.gui.closeAll();
  root?.destroy();
  root = new Node('sample');
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(root);
  return root;
}

async function frames(count: number): Promise<void> {
  for (const start = Director.ins.totalFrames; Director.ins.totalFrames < start + count; ) {
    await new Promise((resolve) => requestAnimationFrame(resolve));
  }
}

registerContributions();
// A sample needs every service of the client, but no player.
LaunchHooks.openSplash = LaunchHooks.startLogin = null;
connectPage(await startScreen(document.body));
const scene = createFirstScene();
Director.ins.runScene(scene);
await scene.getComponent(GameLaunch)?.launched;
App.gui.camera.clearColor = '#f3ead8';
window.samplePage = page;
