import { UiSettingLO } from '#tables/main/UiSettingLO';
import boundary from '../features/boundary';
import { hasLevelFor } from '../features/player';
import type { Player } from '../game/Player';

/** Whether the player's level, or the realm, has opened a function. */
export function isOpenFor(uiId: string, player: Player): boolean {
  const condition = UiSettingLO.get(uiId)?.conditionID ?? '';
  const [, realm] = condition.split('REALM_');
  return realm ? player.stateOf(boundary).current >= Number(realm) : hasLevelFor(condition, player);
}
