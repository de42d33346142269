import { MAP_LOOKS } from '#sandbox/maps/mapLooks';
import { IMMORTALS } from '#sandbox/tables/immortal/immortals';
import { MARTIAL_ARTS } from '#sandbox/tables/martialArts/martialArts';

export default {
  // Behind the stages of a chapter: where it is fought.
  ...Object.fromEntries(Object.keys(MAP_LOOKS).map((mapId) => [`bg_${mapId}`, `backdrop_${mapId}_1`])),
  // What is shouted when a martial art begins.
  ...Object.fromEntries(MARTIAL_ARTS.map(({ id, name }) => [`img_zd_${id}`, `title_${name}`])),
  ...Object.fromEntries(IMMORTALS.map(({ id, figure }) => [`img_hy_hz_d${id}`, `hero_round_${figure}`])),
  ...Object.fromEntries(IMMORTALS.map(({ id, name }) => [`img_hy_hz_z${id}`, `plaque_${name}`])),
  img_zdfb_hbzt01: 'tiny_seal_亡',
  img_zdfb_hbzt02: 'tiny_seal_战',
  img_zxgq_bg_guanqia01: 'vista_DJ',
};
