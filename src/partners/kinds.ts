import { sponsorsEmpty } from '@/foundation/texts';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import * as actions from '@/partners/actions';

/** In what sponsors and exhibitors differ. */
export const partnerKinds = {
  sponsors: {
    glyph: 'service-fill-vesk',
    filterRoute: 'FilterSponsors',
    noneYet: sponsorsEmpty.empty2Sponsors,
    listView: trackingActions.viewSponsorsPage,
    pageView: trackingActions.viewSponsor,
    trackingType: trackingTypes.sponsor,
    switchSortingType: actions.switchSortingTypeForSponsors,
    toggleFilterTag: actions.toggleFilterTagForSponsors,
    updateNumberOfResults: actions.updateSponsorsNumberOfResults,
    updateSearchTerm: actions.updateSponsorsSearchTerm,
    toggleSearch: actions.toggleSponsorsSearch,
  },
  exhibitors: {
    glyph: 'store-fill-vesk',
    filterRoute: 'FilterExhibitors',
    noneYet: sponsorsEmpty.empty2Exhibitors,
    listView: trackingActions.viewExhibitorsPage,
    pageView: trackingActions.viewExhibitor,
    trackingType: trackingTypes.exhibitor,
    switchSortingType: actions.switchSortingTypeForExhibitors,
    toggleFilterTag: actions.toggleFilterTagForExhibitors,
    updateNumberOfResults: actions.updateExhibitorsNumberOfResults,
    updateSearchTerm: actions.updateExhibitorsSearchTerm,
    toggleSearch: actions.toggleExhibitorsSearch,
  },
} as const;
