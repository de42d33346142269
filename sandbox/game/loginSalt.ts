/** Shared by the local server and the local channel, which signs each login with it. */
export const LOGIN_SALT = 'wl';
