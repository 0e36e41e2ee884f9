import { matchingCommunityReducer } from '@/community/slices/matchingCommunity';

export const { setQueryArgs, clearFilters } = matchingCommunityReducer.actions;
