import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image, spine, view } from '#ui/layout/pieces';
import { PlantView } from '../plant/view/PlantView';
import { HOMESTEAD_MAP } from './mapPlaces';

/** Below the map lies more grass: above a building's window the lower half of the screen may look that far. */
const MEADOW = { y: -HOMESTEAD_MAP.h, w: HOMESTEAD_MAP.w, h: HOMESTEAD_MAP.h } as const;

export const InstallationMapViewH = bind(
  CBaseView,
  {
    meadowImg: image('home_light', { x: 0, ...MEADOW }),
    groundImg: image('', { x: 0, y: 0, ...HOMESTEAD_MAP }),
    riverSpine: spine('fx_home_river', { x: 0, y: 0, play: 'loop', loop: true }),
    plantView: view(() => PlantView, { x: 0, y: 0 }),
    worldBox: box({ x: 0, y: 0 }),
    airSpine: spine('', { x: 0, y: -400 }),
    petalSpine: spine('', { x: -60, y: 420, scale: 1.6 }),
    birdSpine: spine('', { x: -700, y: 860, scale: 1.4 }),
    nightBox: box({ x: 0, y: MEADOW.y / 2, w: MEADOW.w, h: 2 * MEADOW.h }),
    lampBox: box({ x: 0, y: 0 }),
    stateBox: box({ x: 0, y: 0 }),
  },
  HOMESTEAD_MAP,
);
