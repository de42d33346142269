import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { CorpsBargainEnterScene } from './CorpsBargainEnterScene';
import { CorpsBusinessModule } from './CorpsBusinessModule';
import './CorpsBusinessNetCmd';
import { CorpsBargainDickerGuide } from './guides';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CORPS_TREASURE, CorpsBargainEnterScene),
  guides: (registry) => registry.regMainOnly({ CorpsBargainDickerGuide }),
  guildBuildings(registry) {
    const { ins } = CorpsBusinessModule;
    registry.reg(UiId.CORPS_TREASURE, {
      isOpen: (showTips) => ins.isOpenTresaure(showTips),
      conditionTimer: () => ins.endTime,
      models: [ins],
    });
  },
};
