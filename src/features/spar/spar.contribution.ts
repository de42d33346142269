import { ChatType } from '#features/chat/records';
import type { FeatureEntry } from '#main/FeatureEntry';
import { SparModule } from './SparModule';
import { SparCardItem } from './view/SparCardItem';

export const entry: FeatureEntry = {
  chat(registry) {
    registry.spar = SparModule.ins;
    registry.regCard(ChatType.SPAR, SparCardItem);
    registry.regCard(ChatType.SPAR_FINISH, SparCardItem);
  },
};
