/**
 * The reply to a request, for a flow of several steps; nothing when its lock has kept it back. A request whose
 * line broke never settles, so nothing that blocks the player may wait for it.
 */
export function replyTo<Reply>(send: (onReply: (reply: Reply) => void) => boolean): Promise<Reply | undefined> {
  return new Promise((resolve) => {
    if (!send(resolve)) resolve(undefined);
  });
}
