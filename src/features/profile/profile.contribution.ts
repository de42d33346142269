import './other/PlayerInfoWin';
import './view/RoleUnlockWin';
