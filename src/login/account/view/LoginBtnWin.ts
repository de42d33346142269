import { component } from '#engine/scene/ClassRegistry';
import { LoginModel } from '../../servers/LoginModel';
import { LoginBtnWinH } from './LoginBtnWin.h';

/** Asks the player to log in, on channels that may not do it by themselves. */
@component('LoginBtnWin')
export class LoginBtnWin extends LoginBtnWinH {
  override modalClick = false;

  override onInit(): void {
    this.addClick(this.loginBtn, () => LoginModel.ins.sdkLogin());
  }
}
