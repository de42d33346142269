import { beforeEach, expect, test, vi } from 'vitest';
import { Byte } from '#framework/core/Byte';
import { Enum } from '#framework/core/Enum';
import { hostConsole } from '#framework/core/hostConsole';
import { EnumDef, TypeDef } from './definitions';
import { Long } from './Long';
import { ProtocolDescription } from './ProtocolDescription';
import { Transfer } from './Transfer';
import { ZlibAnalyzer } from './ZlibAnalyzer';

const description = new ProtocolDescription();
description.add(new TypeDef(300, 'model.Result', ['code', 'content']));
description.add(new EnumDef(7, 'player.Sex', ['MALE', 'FEMALE']));

let transfer: Transfer;
let refusals: string[];

beforeEach(() => {
  transfer = new Transfer();
  refusals = [];
  vi.spyOn(hostConsole, 'log').mockImplementation((line) => refusals.push(String(line)));
});

const hex = (bytes: Uint8Array) => [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join(' ');
const bytesOf = (text: string) => new Byte(Uint8Array.from(text.split(' '), (byte) => Number.parseInt(byte, 16)));
const encoded = (value: unknown) => hex(transfer.encode(value).filled);
const decoded = (text: string) => transfer.decode(bytesOf(text));

test.each<[string, unknown, unknown?]>([
  ['01', null],
  ['01', undefined, null],
  ['11', true],
  ['10', false],
  ['21 00', 0],
  ['21 00', Number.NaN, 0],
  ['21 00', Number.POSITIVE_INFINITY, 0],
  ['29 05', -5],
  ['21 7f', 127],
  ['21 81 80', 128],
  ['21 82 01 2c', 300],
  ['29 84 80 00 00 00', -(2 ** 31)],
  ['22 84 80 00 00 00', 2 ** 31],
  ['2a 86 01 00 00 00 00 00', -(2 ** 40)],
  ['22 88 7f ff ff ff ff ff ff ff', Long.valueOf(0x7fffffff, 0xffffffff, false), '9223372036854775807'],
  ['23 3f 00 00 00', 0.5],
  ['2b bf 00 00 00', -0.5],
  ['30 01 61', 'a'],
  ['30 06 e6 ad a6 e6 9e 97', '武林'],
  ['70 02 21 01 21 02', [1, 2]],
  ['90 01 30 02 69 64 21 07', { id: 7 }],
  ['50 84 65 53 f1 00', new Date(1_700_000_000_999), 1_700_000_000_000],
  ['40 02 01 ff', Uint8Array.of(1, 255), Uint8Array.of(1, 255).buffer],
  ['40 00', new Byte(), null],
  ['30 04 4d 41 4c 45', new Enum('MALE', 0), 'MALE'],
])('%s', (bytes, value, back = value) => {
  expect(encoded(value)).toBe(bytes);
  expect(decoded(bytes)).toEqual(back);
});

test('a large id keeps every digit: it becomes text where a number could lose one', () => {
  expect(decoded('22 87 04 00 00 00 00 00 00')).toBe(2 ** 50);
  expect(decoded('22 87 04 00 00 ff ff ff ff')).toBe(2 ** 50 + 2 ** 32 - 1);
  expect(decoded('22 87 04 00 01 00 00 00 00')).toBe('1125904201809920');
  expect(decoded('2a 87 04 00 01 00 00 00 00')).toBe('-1125904201809920');
});

test('records of one size in a list keep their own keys', () => {
  const records = [
    { id: 1, level: 2 },
    { id: 3, level: { id: 4, lever: 5 } },
    { id: 6, level: 7 },
    { 级: 8, 9: 10 },
  ];
  expect(transfer.decode(new Byte(transfer.encode(records).buffer))).toEqual(records);
  // The second key is broken UTF-8: its byte is the first key's with the highest bit set.
  expect(decoded('70 02 90 01 30 01 61 11 90 01 30 01 e1 11')).toEqual([{ a: true }, { '\ufffd': true }]);
});

test('described records travel by position, all others as maps without their class name', () => {
  const reply = { _cls_: 'model.Result', content: [{ _cls_: 'unknown.Type', id: 1 }] };
  const sex = Object.assign(new Enum('FEMALE', 1), { _cls_: 'player.Sex' });
  expect(encoded(reply).startsWith('90 01')).toBe(true);

  transfer.describe(description.toBytes());
  expect(encoded(reply)).toBe('a0 82 01 2c 02 01 70 01 90 01 30 02 69 64 21 01');
  expect(transfer.decode(new Byte(transfer.encode(reply).buffer))).toEqual({
    _cls_: 'model.Result',
    content: [{ id: 1 }],
  });
  expect(encoded(sex)).toBe('60 07 01');
  expect(decoded('60 07 01')).toBe('FEMALE');
  const undescribed = new Transfer(true).encode({ _cls_: 'mail.DrawVo' });
  expect(transfer.decode(new Byte(undescribed.buffer))).toEqual({ _cls_: 'mail.DrawVo' });
  // Fewer fields than described: the missing ones are absent from the record.
  expect(decoded('a0 82 01 2c 01 21 05')).toEqual({ _cls_: 'model.Result', code: 5 });
});

test('a description entry of an unknown kind is passed over', () => {
  transfer.describe(new Uint8Array([9, ...description.toBytes()]));
  expect(transfer.getTypeIdx(300)?.fields[1]).toEqual({ code: 1, name: 'content' });
  expect(transfer.getEnumName('player.Sex')?.getValue(1)).toBe('FEMALE');
});

test('a value of an undescribed type is null, and the values behind it are still right', () => {
  expect(decoded('70 03 a0 05 02 30 01 61 21 01 60 63 02 21 09')).toEqual([null, null, 9]);
  expect(refusals).toEqual(['ObjectProxy::getValue => UnknowTypeDefException']);
});

test.each([
  ['f0', null, 'Context::getValue => WrongTypeException'],
  ['12', null, 'BooleanProxy::getValue => UnknowSignalException'],
  ['25', null, 'NumberProxy::getValue => UnknowSignalException'],
  ['30 05 61', null, 'StringProxy::getValue => EOFError'],
  ['31 01 61', '', 'StringProxy::getValue => UnknowSignalException'],
  ['40 05 61', null, 'ByteArrayProxy::getValue => EOFError'],
  ['70 05 01', null, 'ArrayProxy::getValue => EOFError'],
  ['90 84 7f ff ff ff', null, 'MapProxy::getValue => EOFError'],
])('%s is refused with one line', (bytes, value, line) => {
  expect(decoded(bytes)).toBe(value);
  expect(refusals).toEqual([line]);
});

test.each(['61 e6 ad a6', 'e6 ad', 'e6 41 a6', 'ed a0 80', 'ef bb bf 61', 'c3 a9', 'f0 9d 84 9e'])(
  'the short text %s is what any decoder makes of it',
  (bytes) => {
    const { filled } = bytesOf(bytes);
    // The bytes behind the text would complete its last character, which is cut short.
    const message = Uint8Array.of(0x70, 2, 0x30, filled.length, ...filled, 0x80, 0);
    expect(transfer.decode(new Byte(message))).toEqual([new TextDecoder().decode(filled), []]);
  },
);

test('a compressed text arrives whole', () => {
  const packed = ZlibAnalyzer.compressData('风'.repeat(500));
  expect(transfer.decode(new Byte(Uint8Array.of(0x32, packed.length, ...packed)))).toBe('风'.repeat(500));
});

test('unpacking throws for bytes that are no zlib stream, and for a few bytes that unpack to too many', () => {
  const packed = ZlibAnalyzer.compressData(new Uint8Array(5000));
  for (const bytes of [new Uint8Array(0), Uint8Array.of(1, 2, 3), packed.subarray(0, 9)]) {
    expect(() => ZlibAnalyzer.analyzeData(bytes)).toThrow();
  }
  expect(ZlibAnalyzer.analyzeData(packed, 5000)).toHaveLength(5000);
  expect(() => ZlibAnalyzer.analyzeData(packed, 4999)).toThrow('4999');
});
