const LIMIT = 2147483647;

/** Random numbers from 0 to below 1, the same in every run. */
export function repeatableRandom(seed = 123456789) {
  let state = seed;
  return () => {
    state = (state * 48271) % LIMIT;
    return state / LIMIT;
  };
}

export type Random = ReturnType<typeof repeatableRandom>;

/** The same for each name, whatever else there is. */
export const randomNamed = (name: string) =>
  repeatableRandom([...name].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) % LIMIT, 1));

export const pick = <Item>(random: Random, items: readonly Item[]): Item => items[Math.floor(random() * items.length)]!;
