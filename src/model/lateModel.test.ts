import { expect, onTestFinished, test, vi } from 'vitest';
import { SingletonM } from '#framework/decorators';
import { PlatformInfo } from '#framework/PlatformInfo';
import { LoginModel } from '#login/servers/LoginModel';
import { lateModel } from './lateModel';

test('a manager is found by its name, and one that forgot to offer itself is noticed', () => {
  expect(lateModel('LoginModel')).toBe(LoginModel.ins);
  // @ts-expect-error it has no such member
  lateModel('LoginModel')?.hasAccount;
  // @ts-expect-error nobody is called so
  lateModel('LoginModell');

  expect(lateModel('DharmaZhaoshiMgr')).toBeUndefined();
  class DharmaZhaoshiMgr {}
  SingletonM(DharmaZhaoshiMgr);
  vi.spyOn(PlatformInfo, 'isDebug', 'get').mockReturnValue(true);
  onTestFinished(() => {
    vi.restoreAllMocks();
    // Other test files of this worker ask for it, too.
    Object.defineProperty(DharmaZhaoshiMgr, 'name', { value: '' });
  });
  expect(() => lateModel('DharmaZhaoshiMgr')).toThrow("@offered('DharmaZhaoshiMgr')");
});
