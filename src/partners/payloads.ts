export type PartnersPayloads = {
  TOGGLE_SPONSORS_SEARCH: undefined;
  TOGGLE_EXHIBITORS_SEARCH: undefined;
};
