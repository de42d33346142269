/** Marks the start of a frame, in 32 bits. */
export const PACKAGE_HEAD = -1;
/** Bytes of a frame's marker and its length. */
export const HEADER_LEN = 8;
/** The only payload format. */
export const SOCKET_AMF_FORMAT = 0;
/** Format, flags, request id, a spare number, command and module. */
export const HEAD_LENGTH = 26;
/** Bytes of a length field. Every length is written with these four added. */
export const LENGTH_FIELD = 4;

export const FrameFlag = {
  /** Requests: the payload is a compressed JSON text. Replies: the body is compressed. */
  COMPRESSED: 2,
  /** A text follows the body. */
  TRAILING_TEXT: 8,
  /** The body is no tagged value but plain bytes. */
  RAW: 16,
} as const;

export interface FrameHead {
  /** -128 to 127 */
  module: number;
  command: number;
  /** 0 for a push of the server. */
  requestId: number;
  flags: number;
}
