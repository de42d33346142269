// Offered to servers, data and hosts: nothing in the game calls it.

import type { Material } from '#engine/assets/Material';
import type { Texture2D } from '#engine/assets/Texture2D';
import type { EffectGroup, SdfUniform } from './SdfUniform';

const MAX_PAGES = 8;

const PAGES = Array.from({ length: MAX_PAGES }, (_, page) => `texture${page}`);
/** Writes one group of effects. One that is off keeps its old values. */
export function writeEffects(material: Material, uniform: SdfUniform, group: EffectGroup): void {
  switch (group) {
    case 'face':
      material.setProperty('faceColor', uniform.faceColor);
      material.setProperty('faceDilate', uniform.faceDilate);
      material.setProperty('faceSoftness', uniform.faceSoftness);
      break;
    case 'outline':
      material.define('USE_OUTLINE', uniform.enableOutline);
      if (!uniform.enableOutline) break;
      material.setProperty('outlineColor', uniform.outlineColor);
      material.setProperty('outlineThickness', uniform.outlineThickness);
      break;
    case 'underlay':
      material.define('USE_UNDERLAY', uniform.enableUnderlay);
      if (!uniform.enableUnderlay) break;
      material.setProperty('underlayColor', uniform.underlayColor);
      material.setProperty('underlayOffsetX', uniform.underlayOffset.x);
      material.setProperty('underlayOffsetY', uniform.underlayOffset.y);
      material.setProperty('underlayDilate', uniform.underlayDilate);
      material.setProperty('underlaySoftness', uniform.underlaySoftness);
      break;
    case 'glow':
      material.define('USE_GLOW', uniform.enableGlow);
      if (!uniform.enableGlow) break;
      material.setProperty('glowColor', uniform.glowColor);
      material.setProperty('glowOffset', uniform.glowOffset);
      material.setProperty('glowInner', uniform.glowInner);
      material.setProperty('glowOuter', uniform.glowOuter);
      material.setProperty('glowPower', uniform.glowPower);
      break;
  }
}

/** The pages of a font, in order; the levels tell the shader how many it has to look through. */
export function writePages(material: Material, textures: readonly Texture2D[]): void {
  const count = textures.length;
  if (count === 0) return;
  material.define('USE_TEXTURE_LEVEL_1', count > 0);
  material.define('USE_TEXTURE_LEVEL_2', count > 1);
  material.define('USE_TEXTURE_LEVEL_3', count > 2);
  material.define('USE_TEXTURE_LEVEL_4', count > 4);
  textures.slice(0, MAX_PAGES).forEach((texture, page) => {
    material.setProperty(PAGES[page], texture);
  });
}
