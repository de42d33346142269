/** Things as hints compare them: each under its id, wherever it stands in the list. */
export const byId = <Thing>(things: Iterable<Thing>, id: keyof Thing) =>
  new Map([...things].map((each) => [each[id], each]));
