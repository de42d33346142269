import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { createFirstScene } from '#framework/launch/firstScene';
import { GameLaunch } from '#framework/launch/GameLaunch';
import type { LayerMgr } from '#ui/layers/LayerMgr';
import { register } from '#ui/ui.contribution';

/** The game's screen without its launch: views can be opened, nothing has been fetched. */
export function startGui(): LayerMgr {
  register();
  GameLaunch.isLaunched = true;
  const scene = createFirstScene();
  App.root = scene.getComponent(GameLaunch) as GameLaunch;
  App.persist = new Node('frameworkPersistNode');
  Director.ins.addPersistRootNode(App.persist);
  Director.ins.runScene(scene);
  GameLaunch.assemble();
  return App.gui;
}

/** Plays that many frames of a sixtieth of a second. */
export function frames(count = 1): void {
  for (let i = 0; i < count; i++) Director.ins.step(1 / 60);
}

/** Plays frames until that much time has passed. */
export function ms(duration: number): void {
  frames(Math.ceil((duration * 60) / 1000));
}
