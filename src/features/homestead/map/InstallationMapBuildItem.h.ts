import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image, spine } from '#ui/layout/pieces';

/** How far its pictures reach below a building's feet. */
const MARGIN = 32;

/** The origin lies at the building's feet. */
export const InstallationMapBuildItemH = bind(
  CBaseView,
  {
    sightBox: box(
      { x: 0, y: 0 },
      {
        buildImg: image('', { x: 0, y: -MARGIN, anchorY: 0 }),
        smokeSpine: spine('', { x: 0, y: 0 }),
        workerSpine: spine('', { x: 0, y: -24, scale: 0.44 }),
        buildingSpine: spine('', { x: 0, y: 0, visible: false }),
        buildedSpine: spine('', { x: 0, y: 0, visible: false }),
        clickBox: box({ x: 0, y: 88, w: 224, h: 208 }),
      },
    ),
  },
  { w: 0, h: 0 },
);
