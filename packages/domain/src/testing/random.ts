/** Random numbers from 0 to below 1, the same in every run. */
export function repeatableRandom(seed = 123456789) {
  let state = seed;
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

export type Random = ReturnType<typeof repeatableRandom>;

export const pick = <Item>(random: Random, items: readonly Item[]): Item => items[Math.floor(random() * items.length)]!;
