import { expect, test, vi } from 'vitest';
import { SingletonM } from '#framework/decorators';
import { PlatformInfo } from '#framework/PlatformInfo';
import { LoginModel } from '#login/servers/LoginModel';
import { lateModel } from './lateModel';

test('a manager is found by its name, and one that forgot to offer itself is noticed', () => {
  expect(lateModel<{ hasAccout: boolean }>('LoginModel')).toBe(LoginModel.ins);
  // @ts-expect-error it has no such member
  lateModel<{ hasAccount: boolean }>('LoginModel');
  // @ts-expect-error nobody is called so
  lateModel<object>('LoginModell');

  expect(lateModel<object>('SkillEditorConfig')).toBeUndefined();
  class SkillEditorConfig {}
  SingletonM(SkillEditorConfig);
  vi.spyOn(PlatformInfo, 'isDebug', 'get').mockReturnValue(true);
  expect(() => lateModel<object>('SkillEditorConfig')).toThrow("@offered('SkillEditorConfig')");
  vi.restoreAllMocks();
  // Other test files of this worker ask for it, too.
  Object.defineProperty(SkillEditorConfig, 'name', { value: '' });
});
