/** Settings that last until the next login, such as "don't ask again". Every login starts a fresh client. */
export class LoginFlags {
  private static readonly marked = new Set<string>();

  static setValue(key: string | number): void {
    LoginFlags.marked.add(`${key}`);
  }

  static getValue(key: string | number): boolean {
    return LoginFlags.marked.has(`${key}`);
  }

  static reset(): void {
    LoginFlags.marked.clear();
  }
}
