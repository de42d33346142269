import * as art from '../wineVat';

export default {
  gala_vat_back: art.vatBack,
  gala_vat: art.vatFront,
  gala_wine: art.wine,
  gala_stream: art.wineStream,
  gala_jar: art.wineJar,
  gala_packet: art.redPacket,
};
