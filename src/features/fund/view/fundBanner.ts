import { UiId } from '#framework/UiId';
import { captionOf } from '#main/opening/UiSettings';
import type { Banner, BannerColor } from '#model/cell/ActivityBanner';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import type { FundParser } from '../FundParser';

type Looks = readonly [color: BannerColor, emblem: string, land?: string];

const USUAL_LOOKS: Looks = ['gold', 'two-coins'];
const LOOKS: Readonly<Record<string, Looks>> = {
  [UiId.FUND_GROWTH]: ['green', 'bonsai-tree'],
  [UiId.FUND_ADVENTURE]: ['orange', 'mountain-road'],
  [UiId.FUND_TRAIN_TOWER]: ['purple', 'mountain-cave'],
  [UiId.FUND_LOTTERY]: ['blue', 'pagoda'],
  [UiId.FUND_ARENA]: ['red', 'crossed-swords'],
  [UiId.FUND_EQUIPMENT]: ['teal', 'anvil'],
  [UiId.FUND_TEAM_TOWER]: ['gold', 'meditation'],
  [UiId.FUND_CLIMB]: ['blue', 'mountaintop'],
  [UiId.LOULAN_FUND]: ['orange', 'camel'],
  [UiId.PEARL_FUND]: ['teal', 'oyster-pearl'],
  [UiId.RICH_MAN_FUND]: ['red', 'rolling-dices'],
  [UiId.SUMMER_FUND]: ['green', 'lotus'],
  [UiId.UNIVERSE_PLATE_FUND]: ['purple', 'trigram-compass', 'stars'],
  [UiId.THEME_FUND]: ['blue', 'asian-lantern'],
};

/** Numbered editions of an event look like its first. */
export function fundBanner({ clientType, baseConfigLo }: FundParser): Banner {
  const [color, emblem, land] = LOOKS[clientType.replace(/_\d+$/, '')] ?? USUAL_LOOKS;
  const slogan = baseConfigLo?.entranceDesc;
  const setting = UiSettingLO.get(clientType);
  return {
    ...(slogan ? { slogan } : { title: setting ? captionOf(setting) : '' }),
    color,
    emblem,
    ...(land && { land }),
    bestReward: baseConfigLo?.previewRewards?.item1st,
  };
}
