import type { Label } from '#engine/text/Label';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import type { MonsterLineup } from '../../../net/records';

const [BEATABLE, STRONGER] = ['#9fe0b4', '#ff9a86'];

/**
 * Shows an enemy's fight score on a dark background, in full below a hundred million unless `format` shortens it. The
 * colour tells whether the player is at least as strong.
 */
export function showEnemyFight(
  label: Label,
  { fighterModelInfo: { fight } }: MonsterLineup,
  format = StringUtil.num2Wan8,
): void {
  label.text = `战力 ${format(fight)}`;
  label.fontColor = PlayerModule.ins.fight >= fight ? BEATABLE : STRONGER;
}
