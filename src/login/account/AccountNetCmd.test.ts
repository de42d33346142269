import { expect, test } from 'vitest';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { recordTips } from '#test/recordTips';
import { AccountNetCmd } from './AccountNetCmd';
import { BANNED } from './refusedLogin';

test('a refused login gives its reason, and only a ban that still lasts forbids the next try', async () => {
  const tips = recordTips();
  const replies = [
    { code: -5 },
    { code: BANNED, content: { banTime: TimerMgr.time - 1 } },
    { code: BANNED, content: { banTime: TimerMgr.time + 60_000 } },
  ];
  App.net = { send: (_module, _command, _args, answer) => answer?.(replies.shift()) };
  const account = AccountNetCmd.ins;
  const blocked: boolean[] = [];
  for (let login = 0; login < 4; login++) {
    await account.login();
    blocked.push(account.block);
  }
  expect(blocked).toEqual([false, false, true, true]);
  expect(tips.alerts).toEqual([
    '账号存在异常，请联系客服\n(异常码:-5)',
    expect.stringMatching(/^账号被封禁,将于.+解封$/),
    expect.stringMatching(/^账号被封禁,将于.+解封$/),
    '账号存在异常，请联系客服',
  ]);
});
