import { Camera } from '#engine/camera/Camera';
import { connectPage } from '#engine/input/connectPage';
import { startScreen } from '#engine/render/startScreen';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { createCoreServices } from '#framework/coreServices';
import type { Sample } from './Sample';

const samples = import.meta.glob<{ sample: Sample }>('./samples/*.ts');

/** What the browser run calls from outside. */
export interface SamplePage {
  names: string[];
  /** Empties the screen, opens the sample, and settles when two frames of it have been drawn. */
  open(name: string): Promise<void>;
}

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
  const scene = new Node('scene');
  const camera = new Node('camera');
  camera.addComponent(Camera).clearColor = '#f3ead8';
  scene.addChildLast(camera);
  Director.ins.runScene(scene);
  return scene;
}

async function frames(count: number): Promise<void> {
  for (const start = Director.ins.totalFrames; Director.ins.totalFrames < start + count; ) {
    await new Promise((resolve) => requestAnimationFrame(resolve));
  }
}

connectPage(await startScreen(document.body));
createCoreServices();
await App.config.loderConfig();
window.samplePage = page;
