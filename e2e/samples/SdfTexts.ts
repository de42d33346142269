import { Material } from '#engine/assets/Material';
import { Node } from '#engine/scene/Node';
import type { Rgba } from '#ui/text/sdf/Rgba';
import { SdfOverflow } from '#ui/text/sdf/SdfOverflow';
import { SdfText } from '#ui/text/sdf/SdfText';
import { makeSdfFont } from '../makeSdfFont';
import type { Sample } from '../Sample';

const INK: Rgba = { r: 43, g: 38, b: 34, a: 255 };
const PAPER: Rgba = { r: 243, g: 234, b: 216, a: 255 };
const CINNABAR: Rgba = { r: 178, g: 58, b: 46, a: 255 };
const GOLD: Rgba = { r: 201, g: 162, b: 75, a: 255 };

export const sample: Sample = ({ root }) => {
  const { font, page } = makeSdfFont('武林风云江湖策马行一剑光寒十四州_.会心击', '"Noto Serif CJK SC", serif');
  const material = new Material('sdf');
  const add = (y: number, string: string, members: Partial<SdfText>, width = 0): SdfText => {
    const node = new Node().pos(0, y).size(width, 60);
    root.addChildLast(node);
    const text = Object.assign(node.addComponent(SdfText), { string, customMaterial: material }, members);
    text.tmpUniform.faceColor = INK;
    text.setFont(font, [page]);
    return text;
  };
  add(480, '武林风云', { fontSize: 120, lineHeight: 150 });
  add(340, '江湖策马行', { fontSize: 64, lineHeight: 80, enableUnderline: true });
  const outlined = add(210, '会心一击', { fontSize: 96, lineHeight: 120 });
  Object.assign(outlined.tmpUniform, {
    faceColor: PAPER,
    enableOutline: true,
    outlineColor: CINNABAR,
    outlineThickness: 0.25,
  });
  const shaded = add(60, '一剑光寒', { fontSize: 96, lineHeight: 120, enableItalic: true });
  Object.assign(shaded.tmpUniform, {
    faceColor: CINNABAR,
    enableUnderlay: true,
    underlayOffset: { x: 0.5, y: -0.5 },
    underlayColor: { ...INK, a: 140 },
  });
  const glowing = add(-90, '十四州', { fontSize: 96, lineHeight: 120 });
  Object.assign(glowing.tmpUniform, { enableGlow: true, glowColor: GOLD, glowOuter: 0.4, glowInner: 0.05 });
  const colored = add(-240, '风云江湖', {
    fontSize: 80,
    lineHeight: 100,
    colorGradient: true,
    colorLT: GOLD,
    colorRT: GOLD,
    colorLB: CINNABAR,
    colorRB: CINNABAR,
  });
  colored.tmpUniform.faceColor = { r: 255, g: 255, b: 255, a: 255 };
  add(-380, '一剑光寒十四州江湖策马行', { fontSize: 40, lineHeight: 50, overflow: SdfOverflow.SHRINK }, 300);
};
