import './view/RoleUnlockWin';
