import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';

/** The drawer keeps its screens mounted: what one shows is fetched again whenever it comes back into view. */
export function useScreenQuery<Data>(options: UseQueryOptions<Data>) {
  return useQuery({ ...options, subscribed: useIsFocused() });
}
