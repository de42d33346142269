import { figure } from '#test/bench/figure';
import { FullFont, NO_SCREEN } from '#test/bench/withoutScreen';
import { Camera } from '../camera/Camera';
import { Drawing } from '../render/Drawing';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { Label } from './Label';
import { TextFonts } from './TextFonts';

figure('500 labels, 50 of them changing, one frame', { budget: 2.5 }, () => {
  Drawing.ins.backend = NO_SCREEN;
  TextFonts.drawWith(() => new FullFont());
  const scene = new Node('scene');
  scene.addComponent(Camera);
  const labels = Array.from({ length: 500 }, (_, i) => {
    const label = new Node().addComponent(Label);
    label.stroke = i % 2 ? 2 : 0;
    label.text = `攻击力${i}`;
    scene.addChildLast(label);
    return label;
  });
  Director.ins.runScene(scene);
  let at = 0;
  return () => {
    for (let i = 0; i < 50; i++) labels[at++ % 500].text = `攻击力${at % 9999}`;
    Director.ins.step(1 / 60);
  };
});
