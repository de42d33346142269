/** Error bits in the flags of a server frame. */
export const ResponseConstants = {
  COMMAND_NOT_FOUND: 1 << 17,
  DECODE_EXCEPTION: 1 << 18,
  ENCODE_EXCEPTION: 1 << 19,
  PARAMETER_EXCEPTION: 1 << 20,
  PROCESSING_EXCEPTION: 1 << 21,
  IDENTITY_EXCEPTION: 1 << 22,
  MSG_SN_EXCEPTION: 1 << 23,
  /** The request was understood and refused: the body carries the error code. */
  MSG_LOGIC_EXCEPTION: 1 << 24,
  UNKNOWN_EXCEPTION: 1 << 25,
  REQ_QUICK: 1 << 26,
} as const;

const TEXTS: readonly [number, string][] = [
  [ResponseConstants.COMMAND_NOT_FOUND, '请求指令不存在 & '],
  [ResponseConstants.DECODE_EXCEPTION, '解码异常 & '],
  [ResponseConstants.ENCODE_EXCEPTION, '编码异常 & '],
  [ResponseConstants.PARAMETER_EXCEPTION, '参数异常 & '],
  [ResponseConstants.PROCESSING_EXCEPTION, '处理异常 & '],
  [ResponseConstants.IDENTITY_EXCEPTION, '会话身份异常 & '],
  [ResponseConstants.MSG_SN_EXCEPTION, '消息SN异常 & '],
  [ResponseConstants.MSG_LOGIC_EXCEPTION, '消息业务异常 - 返回错误码 & '],
  [ResponseConstants.UNKNOWN_EXCEPTION, '未知异常'],
  [ResponseConstants.REQ_QUICK, '同一个接口请求过快'],
];

const ALL_ERRORS = TEXTS.reduce((bits, [bit]) => bits | bit, 0);
const REJECTING = ALL_ERRORS & ~ResponseConstants.MSG_LOGIC_EXCEPTION;

/** The texts of all error bits when the frame must be dropped, or null when it may be delivered. */
export function rejectionOf(flags: number): string | null {
  if ((flags & REJECTING) === 0) return null;
  return TEXTS.filter(([bit]) => flags & bit)
    .map(([, text]) => text)
    .join('');
}
