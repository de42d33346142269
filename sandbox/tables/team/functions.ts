import { ui } from '../../functions/ui';

/** A tab in the windows of every mode with teams. */
export default [ui('TEAM_DUNGEON_INVITE', '招贤|好友', { emblem: 'joined-fists' })];
