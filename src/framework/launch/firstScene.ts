import { Camera } from '#engine/camera/Camera';
import { Node } from '#engine/scene/Node';
import { GameLaunch } from './GameLaunch';

/** Creates the first scene: the world, the view that is shown while loading, and the UI above them. */
export function createFirstScene(): Node {
  const scene = new Node('first');
  const launch = scene.addComponent(GameLaunch);
  launch.game = new Node('game');
  launch.firstNode = new Node('firstNode');
  launch.gui = new Node('gui').addChild(new Node('uiRoot')).addChild(new Node('camera'));
  // The colour of paper, visible until something is drawn.
  (launch.gui.getChildByName('camera') as Node).addComponent(Camera).clearColor = '#f3ead8';
  return scene.addChild(launch.game).addChild(launch.firstNode).addChild(launch.gui);
}
