import { beforeEach, expect, test, vi } from 'vitest';
import { Byte } from '#framework/core/Byte';
import { hostConsole } from '#framework/core/hostConsole';
import { takeReportedErrors } from '#test/setup';
import { FrameReader } from './FrameReader';
import { FrameFlag, type FrameHead } from './frames';
import { ReplyFrame } from './ReplyFrame';
import { checksum, RequestFrame } from './RequestFrame';
import { ResponseConstants } from './ResponseConstants';
import { Transfer } from './Transfer';
import { ZlibAnalyzer } from './ZlibAnalyzer';

const LOGIN_COMPLETE =
  'ff ff ff ff 00 00 00 26 00 00 00 1e 00 00 00 00 00 40 14 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 08 0c 00 00 00 04 c0 00 00 04';
const ITS_REPLY =
  'ff ff ff ff 00 00 00 27 00 00 00 1e 00 00 00 00 00 40 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 00 04 0c 00 00 00 05 11';

const server = new Transfer(true);
let reader: FrameReader;
let delivered: [module: number, command: number, id: number, value: unknown, text: string | null][];
let rejected: string[];

beforeEach(() => {
  delivered = [];
  rejected = [];
  reader = new FrameReader(new Transfer(), {
    onFrame: (head, value, text) => delivered.push([head.module, head.command, head.requestId, value, text]),
    onRejected: (_head, reason) => rejected.push(reason),
    onNote: () => {},
  });
});

const hex = (bytes: Uint8Array) => [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join(' ');
const fromHex = (text: string) => Uint8Array.from(text.split(' '), (byte) => Number.parseInt(byte, 16));
const head = (over: Partial<FrameHead> = {}): FrameHead => ({
  module: 12,
  command: 4,
  requestId: 2,
  flags: 0,
  ...over,
});

function reply(over: Partial<FrameHead>, value: unknown, text?: string): Uint8Array {
  const output = new Byte();
  const body = value instanceof Uint8Array ? value : server.encode(value).filled;
  ReplyFrame.write(output, head(over), body, text);
  return new Uint8Array(output.buffer);
}

const join = (...parts: Uint8Array[]) => Uint8Array.from(parts.flatMap((part) => [...part]));

test('a request is written as the server expects it, and read back', () => {
  const output = new Byte();
  RequestFrame.write(output, head({ command: 8, requestId: 5 }));
  expect(hex(output.filled)).toBe(LOGIN_COMPLETE);

  output.clear();
  RequestFrame.write(output, head({ module: -128 }), Uint8Array.of(0x21, 7));
  const message = new Uint8Array(output.buffer);
  const request = RequestFrame.read(message);
  expect(request?.head).toEqual(head({ module: -128 }));
  expect(new Transfer().decode(request?.payload as Byte)).toBe(7);
  message[message.length - 5] = 8;
  expect(RequestFrame.read(message)).toBeNull();
});

test.each([
  ['', 0],
  ['80', 0xffffff80],
  ['80 01', 0xffffc001],
])('the checksum of "%s"', (bytes, sum) => {
  expect(checksum(bytes ? fromHex(bytes) : new Uint8Array(0)) >>> 0).toBe(sum);
});

test('a stream cut at any byte delivers each of its frames once', () => {
  const stream = join(fromHex('00 ff'), fromHex(ITS_REPLY), reply({ requestId: 0, command: -1 }, { name: '剑' }));
  for (let cut = 0; cut <= stream.length; cut++) {
    delivered = [];
    reader.read(stream.slice(0, cut));
    reader.read(stream.slice(cut));
    expect(delivered, `cut at ${cut}`).toEqual([
      [12, 4, 2, true, null],
      [12, -1, 0, { name: '剑' }, null],
    ]);
  }
});

test('compressed bodies, plain bytes and trailing texts', () => {
  const packed = ZlibAnalyzer.compressData(server.encode([1, 'a']).filled);
  reader.read(reply({ flags: FrameFlag.COMPRESSED }, packed, '提示'));
  reader.read(reply({ flags: FrameFlag.RAW }, packed));
  expect(delivered).toEqual([
    [12, 4, 2, [1, 'a'], '提示'],
    [12, 4, 2, packed.slice().buffer, null],
  ]);
});

test('an error bit drops the frame and what follows it; a refusal by the game rules is delivered', () => {
  reader.read(join(reply({ flags: ResponseConstants.MSG_LOGIC_EXCEPTION }, -3), reply({}, 1)));
  reader.read(join(reply({ flags: ResponseConstants.COMMAND_NOT_FOUND }, null), reply({}, 2)));
  reader.read(reply({}, 3));
  expect(delivered.map(([, , , value]) => value)).toEqual([-3, 1, 3]);
  expect(rejected).toEqual(['请求指令不存在 & ']);
});

test('a receiver that throws does not lose the frames behind it', () => {
  const values: unknown[] = [];
  const receiver = {
    onFrame(_head: FrameHead, value: unknown) {
      values.push(value);
      if (value === 1) throw new Error('a window failed');
    },
    onRejected() {},
    onNote() {},
  };
  new FrameReader(new Transfer(), receiver).read(join(reply({}, 1), reply({}, 2)));
  expect(values).toEqual([1, 2]);
  expect(takeReportedErrors()).toHaveLength(1);
});

test('random bytes never throw, hang or grow', () => {
  vi.spyOn(hostConsole, 'log').mockImplementation(() => {});
  let seed = 20240607;
  const random = (limit: number) => {
    seed = (Math.imul(seed, 1103515245) + 12345) >>> 0;
    return Math.floor((seed / 2 ** 32) * limit);
  };
  for (let round = 0; round < 10_000; round++) {
    const noise = Uint8Array.from({ length: random(80) }, () => random(256));
    // Half of the random bytes are the body of a sound frame, so that the value codec reads them, too.
    reader.read(round % 2 ? noise : reply({ flags: random(8) === 0 ? random(32) : 0 }, noise));
  }
  // Markers with a length that no frame can have.
  reader.read(fromHex('ff ff ff ff 00 00 00 03 ff ff ff ff 7f ff ff ff'));
  delivered = [];
  reader.read(reply({}, '还在'));
  expect(delivered).toEqual([[12, 4, 2, '还在', null]]);
});
