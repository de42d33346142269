import type { FeatureEntry } from '#main/FeatureEntry';
import {
  InstallationBuildEnterGuide,
  InstallationBuildLocalStepGuide,
  InstallationBuildResDrawGuide,
  InstallationBuildUnlockGuide,
  InstallationBuildUpgradGuide,
  InstallationBuildUpgradSpeedGuide,
} from './guides';
import './view/InsBuildSystemUpgradSuccScene';

export const entry: FeatureEntry = {
  guides(registry) {
    registry.reg({
      InstallationBuildUnlockGuide,
      InstallationBuildEnterGuide,
      InstallationBuildUpgradGuide,
      InstallationBuildUpgradSpeedGuide,
      InstallationBuildResDrawGuide,
    });
    registry.regOnDemandOnly({ InstallationBuildLocalStepGuide });
  },
};
