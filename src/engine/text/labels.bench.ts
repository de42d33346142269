import { figure } from '#test/bench/figure';
import { Camera } from '../camera/Camera';
import { Drawing } from '../render/Drawing';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import type { GlyphFont } from './GlyphFont';
import { GlyphPage } from './GlyphPage';
import { Label } from './Label';
import { PlainFont } from './PlainFont';
import { TextFonts } from './TextFonts';

/** Has a character for everything, as after the first frames of a screen. */
class FullFont extends PlainFont implements GlyphFont {
  private readonly drawn = {
    texture: new GlyphPage(),
    left: 0,
    bottom: 0,
    right: 20,
    top: 20,
    u0: 0,
    vTop: 0,
    u1: 1,
    vBottom: 1,
    isColored: false,
  };

  override glyph() {
    return this.drawn;
  }
}

figure('500 labels, 50 of them changing, one frame', { budget: 2.5 }, () => {
  Drawing.ins.backend = { prepare() {}, draw() {} };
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
    for (let i = 0; i < 50; i++) (labels[at++ % 500] as Label).text = `攻击力${at % 9999}`;
    Director.ins.step(1 / 60);
  };
});
