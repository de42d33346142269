import { component } from '#engine/scene/ClassRegistry';
import { LoginModel } from '../../servers/LoginModel';
import { LoginBtnWinH } from './LoginBtnWin.h';

/** Some channels may log in only after the player has asked for it. */
@component('LoginBtnWin')
export class LoginBtnWin extends LoginBtnWinH {
  override modalClick = false;

  override onInit(): void {
    this.addClick(this.loginBtn, () => LoginModel.ins.sdkLogin());
  }
}
