import { expect, onTestFinished, test, vi } from 'vitest';
import { SingletonM } from '#framework/decorators';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { LoginModel } from '#login/servers/LoginModel';
import { lateModel } from './lateModel';

test('a manager is found by its name, and one without `@offered` is reported', () => {
  expect(lateModel('LoginModel')).toBe(LoginModel.ins);
  // @ts-expect-error the model has no such member
  lateModel('LoginModel')?.hasAccount;
  // @ts-expect-error no model has this name
  lateModel('LoginModell');

  const forgetful = 'ForgetfulMgr' as 'LoginModel';
  expect(lateModel(forgetful)).toBeUndefined();
  class ForgetfulMgr {}
  SingletonM(ForgetfulMgr);
  vi.spyOn(PlatformInfo, 'isDebug', 'get').mockReturnValue(true);
  onTestFinished(() => void vi.restoreAllMocks());
  expect(() => lateModel(forgetful)).toThrow("@offered('ForgetfulMgr')");
});
