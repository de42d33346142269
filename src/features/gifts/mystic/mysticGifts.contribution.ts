import type { FeatureEntry } from '#main/FeatureEntry';
import type { OpenRegistry } from '#main/opening/OpenUITable';
import { MysticGiftUIConfigLO } from '#tables/gifts/MysticGiftUIConfigLO';
import { MysticGiftBtn } from './MysticGiftBtn';
import { MysticGiftModule } from './MysticGiftModule';
import { MysticGiftMsg } from './MysticGiftMsg';
import './MysticGiftNetCmd';
import { MysticStyleOneGroupWin } from './view/MysticStyleOneGroupWin';

function openEntries(registry: OpenRegistry): void {
  for (const { uiid } of MysticGiftUIConfigLO.getAll()) {
    registry.regOpenView(uiid, MysticStyleOneGroupWin, () => MysticGiftModule.ins.checkShow(uiid), uiid);
  }
}

export const entry: FeatureEntry = {
  loops: [{ order: 2, run: openEntries }],
  buttons(registry) {
    for (const { uiid } of MysticGiftUIConfigLO.getAll()) registry.regComponent(uiid, MysticGiftBtn);
  },
  menuEvents: (registry) => registry.reg(MysticGiftModule.ins, ...Object.values(MysticGiftMsg)),
};
