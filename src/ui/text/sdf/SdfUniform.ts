// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { type Rgba, WHITE } from './Rgba';
import type { SdfText } from './SdfText';
import { watched } from './watched';

export interface Offset {
  readonly x: number;
  readonly y: number;
}

export type EffectGroup = 'face' | 'outline' | 'underlay' | 'glow';

const effect = (group: EffectGroup) => watched<SdfUniform>((uniform) => uniform.comp?.applyEffects(group));

/** The effects of one distance-field text: its face, outline, shadow and glow. Numbers run from 0 to 1. */
@component('SdfUniform')
export class SdfUniform {
  comp: SdfText | null = null;

  @effect('face') faceColor: Rgba = WHITE;
  @effect('face') faceDilate = 0.52;
  @effect('face') faceSoftness = 0.1;

  @effect('outline') enableOutline = false;
  @effect('outline') outlineColor: Rgba = { r: 255, g: 0, b: 0, a: 255 };
  @effect('outline') outlineThickness = 0.1;

  @effect('underlay') enableUnderlay = false;
  @effect('underlay') underlayColor: Rgba = { r: 0, g: 0, b: 0, a: 255 };
  /** Where the shadow falls, -1 to 1 on each axis. */
  @effect('underlay') underlayOffset: Offset = { x: 0, y: 0 };
  @effect('underlay') underlayDilate = 0.5;
  @effect('underlay') underlaySoftness = 0.1;

  @effect('glow') enableGlow = false;
  @effect('glow') glowColor: Rgba = { r: 0, g: 255, b: 0, a: 255 };
  @effect('glow') glowOffset = 0.5;
  @effect('glow') glowInner = 0.01;
  @effect('glow') glowOuter = 0.01;
  @effect('glow') glowPower = 1;

  /** Shows the effects on this text from now on. */
  init(comp: SdfText): void {
    this.comp = comp;
    for (const group of ['face', 'outline', 'underlay', 'glow'] as const) comp.applyEffects(group);
  }
}
