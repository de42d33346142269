import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { InstallationMainScene } from './InstallationMainScene';
import { InstallationUIMgr } from './InstallationUIMgr';
import './view/InstallationUnlockWin';

export function register(): void {
  BattleRoomMgr.ins.registerMap((isFree) => InstallationUIMgr.ins.changeInsMainSceneVisible(isFree));
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.INSTALLATION, InstallationMainScene);
  },
};
