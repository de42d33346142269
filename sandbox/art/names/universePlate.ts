import * as art from '../universePlate';

export default {
  plate_outer: art.outerRing,
  plate_heaven: art.heavenRing,
  plate_inner: art.innerRing,
  plate_hub: art.hub,
  plate_needle: art.needle,
  plate_gate: art.gate,
};
