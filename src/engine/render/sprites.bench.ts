import { figure } from '#test/bench/figure';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Texture2D } from '../assets/Texture2D';
import { Camera } from '../camera/Camera';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { Drawing } from './Drawing';
import { Sprite } from './Sprite';

figure('3,000 nodes with a picture, all moving, one frame', { budget: 1.5 }, () => {
  Drawing.ins.backend = { prepare() {}, draw() {} };
  const scene = new Node('scene');
  scene.addComponent(Camera);
  const frame = new SpriteFrame(new Texture2D(64, 64));
  const nodes = Array.from({ length: 3000 }, () => {
    const node = new Node();
    node.addComponent(Sprite).spriteFrame = frame;
    scene.addChildLast(node);
    return node;
  });
  Director.ins.runScene(scene);
  let at = 0;
  return () => {
    at++;
    for (const node of nodes) node.pos(at % 100, at % 70);
    Director.ins.step(1 / 60);
  };
});
