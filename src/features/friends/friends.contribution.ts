import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { FriendView } from './view/FriendView';
import './SocialityModule';
import './SocialityNetCmd';
import './view/PlayerAvatarDetailTips';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.SOCIALITY, FriendView);
    registry.regOpenView(UiId.FRIEND, FriendView);
  },
};
