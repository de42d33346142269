/** The day value of the client data which says that a sign-in has greeted the player today. */
export function greetedKey(id: string | number): string {
  return `${id}_CYSMA_75801`;
}
