import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { queryClient } from './query-client.ts';

/** The drawer keeps its screens mounted: what one shows is fetched again whenever it comes back into view. */
export function useScreenQuery<Data>(options: UseQueryOptions<Data>) {
  return useQuery({ ...options, subscribed: useIsFocused() });
}

/** For whoever chooses the screen that they are on. What is on its way already keeps coming: the line may be slow. */
export const refetchInView = () => queryClient.refetchQueries({ type: 'active' }, { cancelRefetch: false });
