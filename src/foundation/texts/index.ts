/*
 * Holds display strings in plain objects that are built once, when the module loads, and shared by
 * whoever imports them. No group refers to another, so the same words in two places are separate
 * copies, and changing one leaves the other as it was. Without `as const` the values are typed as
 * plain strings: the compiler catches a misspelt key, but not a changed text. Where a sentence is
 * cut into pieces, some pieces carry the blank at the cut and others leave it to the reader, so
 * check both sides before trimming or joining.
 */
import { AppConfig } from '@/foundation/configuration/appConfig';

/**
 * Every fixed text that the app shows, by screen or feature. Fragments keep the blanks
 * with which their readers join them to names and numbers.
 */

export const general = {
  cancel: 'Cancel',
  done: 'Done',
  ok: 'OK',
  select: 'Select',
  readMore: 'Read more',
  hide: 'Hide',
  yes: 'Yes',
  no: 'No',
};

/**
 * The keys are those of the two optional captions in `PopupDescription`. The accept text is 'Ok'
 * while `general.ok` is 'OK', so swapping one for the other changes what is shown.
 */
export const popup = {
  acceptBtnTxt: 'Ok',
  cancelBtnTxt: 'Cancel',
};

/**
 * Whole sentences stand beside pieces. `maxLength`, `minLength` and `required` end in a blank
 * because something follows: `maxLength` with 140 gives 'Hold on a sec! The max character count is
 * 140'. `invalidUrl` and `invalidNumber` start with one because a field's name comes first:
 * 'Website' with `invalidUrl` gives the same words as `webBadUrl`. Of the four `poorConnectivity`
 * pieces the first ends in a blank and the last starts with one, but 'Change' and 'Wifi' have none
 * between them, so the reader adds it. The 6 in `passwordSize` is only wording: it doesn't follow
 * the rule that is checked.
 */
export const errors = {
  noConnection: 'No internet connection',
  backOnline: 'Back online',
  formValidationError: 'There are still fields in red that need your attention',
  fieldNotValid: 'Field is not valid',
  fieldRequired: 'Field is required',
  urlNotValid: 'URL is not valid',
  passwordSize: 'Password should contain 6 characters or more',
  generalError: 'Oh snap. Something went wrong, just try again',
  generalErrorOnAction: 'Ummmm.... just try again',
  uploadImageFailed: 'You ARE beautiful to me but uploading failed',
  loginFailed: 'Login failed. Please try again.',
  registrationFailed: 'Oh snap. Something went wrong, just try again or contact support',
  calendarError: 'Unable to add event to your calendar',
  followError: 'Oh snap. Failed to follow page',
  likeError: 'Oh snap. Failed to like page',
  max140: 'Hold on a sec! You know X, the max character count is 280',
  cantOpenMail: 'Can`t open the mail app',
  saveProfileFailed: 'Saving your profile failed',
  removeProfileImageFailed:
    'Removing image failed. Try again but remember pictures bring more connections',
  errorSendingMessage: 'Oh snap. There was an error sending your message',
  firstNameRequired: 'Please enter your first name',
  lastNameRequired: 'Please enter your last name',
  blogBadUrl: 'Blog should contain a valid URL address',
  webBadUrl: 'Website should contain a valid URL address',
  linkedInBadUrl: 'LinkedIn should contain a valid URL address',
  enterEmail: 'Please enter a valid email used for registration',
  emailNotValid: 'Please use a valid email address',
  enterTicketId: 'Please enter a valid registration ticket id',
  ticketIdNotValid: 'Ticket ID should contain a valid number',
  eventDataLoadError: 'Oh snap. There was an error loading this event...',
  notInCommunity: "Joining the networking community is required to view this event's polls...",
  eventIsUnpublished: 'Event is unpublished, please contact event support team',
  emailUpdateFailed: 'Email update failed, please try again',
  videoSolutionNotImplemented: 'This Video can be played on event agenda website only',
  fileOpenFailed: "Oops, can't open file for preview",
  attendeeNotFound: 'Attendee cannot be found',
  attendeeNotInCommunity: 'Attendee has not joined the networking community',
  uploadToCloudinaryFailed: 'Failed to upload to Cloudinary',
  venueProfileDetailsUpdateFailed: 'Profile update failed',
  venueProfileImageUpdateFailed: 'Profile image update failed',
  timelineCommandError: 'Timeline command failed',
  networkError: 'Network Error',
  poorConnectivity1: 'Low internet connection. ',
  poorConnectivity2: 'Change',
  poorConnectivity3: 'Wifi',
  poorConnectivity4: ' or switch to cellular network',
  loadNetworkingProfileFailed: "Can't get user networking profile data",
  profileImageUploadFailed: "Can't update profile image",
  updateNetworkingProfileFailed: "Can't update user networking profile data",
  maxLength: 'Hold on a sec! The max character count is ',
  minLength: 'Hold on a sec! The min character count is ',
  invalidUrl: ' should contain a valid URL address',
  invalidNumber: ' should be a valid number',
  required: 'Please enter your ',
  uploadFromCamera: 'Failed to upload image from camera',
  uploadFromGallery: 'Failed to upload image from gallery',
  photosPermissionRequestFailed: 'Failed to request photos permission',
};

/**
 * The numbers '1.' and '2.' are part of the texts. Another option, or another order, means
 * renumbering by hand.
 */
export const fallbackScreen = {
  title: 'Oops! Let’s Try Again',
  optionsTitle: 'Here’s what you can try:',
  optionFirst: '1. Check your internet connection.',
  optionSecond: '2. Close and reopen the app.',
  goBack: 'Go back',
  login: 'Log in again',
};

/**
 * `full` stands alone, while the other two notices are a title with its text. `elsewhereText` ends
 * by offering to bring the app back, and `takeBack` is the caption that fits this offer, so reword
 * them together.
 */
export const storage = {
  full: 'Your device is out of space. Changes are not saved until you free some up.',
  failedTitle: 'The app can’t store its data',
  failedText:
    'Your device may be out of space, or may not let the app use its storage. Check both, then open the app again.',
  elsewhereTitle: 'Continued in another tab',
  elsewhereText:
    'The app runs in one tab at a time. You can close this one, or bring the app back.',
  takeBack: 'Use it here',
};

/**
 * The title's capitals are in the string itself, not added by a style, so changing the style can't
 * bring back lower case.
 */
export const forceUpdate = {
  title: 'A NEW VERSION OF THE APP IS AVAILABLE',
  text: "We'd love for you to update the app to enjoy all the latest features and improvements!",
  update: 'Update',
};

/**
 * 'Best,' with its comma is the close of a letter, not a menu caption. `partnersStrings.best` is a
 * separate copy of it.
 */
export const sideMenu = {
  myEvents: 'My Events',
  meetingsSettings: 'Meeting settings',
  myProfile: 'My Profile',
  settings: 'Settings',
  feedback: 'We Love Feedback',
  rateUs: 'Rate on the App Store',
  shareMyFeedback: 'I’d like to share my feedback',
  best: 'Best,',
};

/**
 * The blank at the end is needed: the name that follows would otherwise stick to 'by'.
 */
export const branding = {
  poweredBy: 'Powered by ',
};

/**
 * The keys say clean where the texts say clear, so a search for the words on screen doesn't find
 * the keys. The longer caption names what is cleared, for a place where 'Clear All' alone could be
 * misread.
 */
export const filters = {
  cleanAll: 'Clear All',
  cleanAllFilters: 'Clear All Filters',
  filtersTitle: 'Filters',
};

/**
 * Group and first key have the same name, so the caption is read as `tags.tags`. The same holds
 * for `stayConnected`, `eventUpdates`, `qna`, `editProfile` and `settings`.
 */
export const tags = {
  tags: 'Tags',
  viewAll: 'View All',
  viewLess: 'View Less',
};

/**
 * The one export here that starts with a capital; imports have to keep it. The titles and messages
 * go in pairs: unavailable, required in general, required for the camera, required for the photo
 * library. The required messages send the person to the device settings, the unavailable one
 * doesn't, so swapping them would promise a remedy that the device doesn't have.
 * `permissionCheckFailedMessage` has no title of its own.
 */
export const PhotosPermissions = {
  permissionUnavailableTitle: 'Permission Unavailable',
  permissionUnavailableMessage: 'This feature is not available on your device.',
  permissionRequiredTitle: 'Permission Required',
  permissionRequiredMessage:
    'Please enable this permission in your device settings to use this feature.',
  cameraPermissionRequiredTitle: 'Camera Permission Required',
  cameraPermissionRequiredMessage:
    'Camera permission is required to take photos. Please enable it in settings.',
  photoLibraryPermissionRequiredTitle: 'Photo Library Permission Required',
  photoLibraryPermissionRequiredMessage:
    'Photo library permission is required to select photos. Please enable it in settings.',
  openSettingsButton: 'Open Settings',
  cancelButton: 'Cancel',
  okButton: 'OK',
  permissionCheckFailedMessage: 'Permission check failed',
};

/**
 * `close` reads 'Cancel' here, whereas `login.close` reads 'Close': the key tells what the press
 * does, not what it says.
 */
export const userProfilePicture = {
  takePhoto: 'Take Photo',
  choosePhoto: 'Choose from Library',
  removeImage: 'Remove Image',
  close: 'Cancel',
};

/**
 * The `pushSettingsAlert` pair is about notifications. Its counterpart in `eventHome`,
 * `calSettingsAlert`, has the same title but speaks of the calendar, so the messages can't be
 * exchanged.
 */
export const stayConnected = {
  stayConnected: 'Stay Up-to-date',
  makeSure: 'Get real-time alerts of event announcements and when fellow attendees message you.',
  enablePush: 'Enable alerts',
  notNow: 'Not Now',
  pushSettingsAlertTitle: 'Open Settings',
  pushSettingsAlertMessage: 'Allow access to device settings to toggle notifications permission',
};

/**
 * `supportEmail` is copied from the configuration while this module loads, so a later change of
 * `AppConfig.supportEmail` wouldn't show here, and the configuration module has to be evaluated
 * first. Several texts are pieces without outer blanks: `byContinuingYouAgree`, `terms`, `and` and
 * `privacyPolicy` make 'By continuing, you agree to our Terms and Privacy Policy' only when the
 * reader puts blanks between them. `ticketDontMatch` needs something on both sides. The `\n` in
 * `letUsKnow` and `ticketNotRegisteredText` are fixed line breaks, set for the present wording.
 * `loginFailed` differs from `errors.loginFailed`, so mind which group is imported.
 */
export const login = {
  didnt_get_email: 'I didn’t get the sign-in email',
  clicked_cant_login: 'I clicked the link in the email but the app didn’t let me in',
  cant_find_event: 'I can’t find my event',
  loginFailed: 'We could not complete the login. Try again?',
  ticketDontMatch: 'does not match ticket',
  ticketDontMatchSuggestion:
    'Try entering the email address you used to register for the event and the corresponding ticket number',
  checkSpam: 'Check your spam folder',
  or: 'or',
  submitByEmail: 'Login via email link',
  submitByTicketId: 'Login with ticket number',
  sentEmail: 'Please confirm the email we sent to:',
  almostDone: 'Almost done!',
  close: 'Close',
  resendEmail: 'Resend Email',
  stillHaving: 'Still having difficulty signing in?',
  hardTime: "Didn't get the email?",
  letUsKnow: 'Let us know so we\nwill assist',
  supportEmail: AppConfig.supportEmail,
  supportSubject: 'Please help me join the event mobile app',
  email: 'Enter the email you used to register',
  next: 'Next',
  byContinuingYouAgree: 'By continuing, you agree to our',
  terms: 'Terms',
  and: 'and',
  privacyPolicy: 'Privacy Policy',
  loginToEventFailed: 'Oops, we have a problem going into the event',
  verificationFailed: 'Oops, verification failed',
  otherDeviceIsIn: 'Thanks! Your other device is signed in now',
  exit: {
    title: 'Exit The App',
    text: 'Do you want to exit the application?',
    cancel: 'Cancel',
    ok: 'OK',
  },
  ticketNotRegisteredTitle: 'Ticket Not Yet Registered',
  ticketNotRegisteredText:
    'To log in to the event, please contact the\nticket buyer, have them assign the ticket to\nyou, and try again.',
  wrongApp: 'No events found for provided credentials',
};

/**
 * Texts that start in lower case need a subject before them: an address followed by 'is not
 * registered to any events.' For a deep link the order is address,
 * `deepLinkNoEventsAssociatedPrefix`, event, `deepLinkNoEventsAssociatedPost`. The last piece
 * brings its own leading blank but starts a new sentence, so the full stop before it is up to the
 * reader. `cantFindYouTicket` and `cantFindTicketTitle` hold the same question under two keys;
 * reword both, or the two places drift apart.
 */
export const appLogin = {
  noEventsFound: 'No events found',
  noEventsAssociated: 'is not registered to any events.',
  deepLinkNoEventsTitle: 'Is this the right email?',
  deepLinkNoEventsAssociatedPrivate: 'This is a private event.',
  deepLinkNoEventsAssociatedPrefix: 'isn’t registered to',
  deepLinkNoEventsAssociatedPost: ' Please try another email address.',
  enterEmail: 'Please enter the email address you used to register for the event',
  tryAgain: 'Try again',
  ok: 'Ok',
  cancel: 'Cancel',
  needHelp: 'Need help signing in?',
  youAreLoggedIn: 'You are already logged in with',
  wouldYouLogOut: 'Would you like to log out of this account?',
  enterTicketId: 'Enter your ticket number',
  cantFindYouTicket: "Can't find your ticket?",
  cantFindYouTicketText:
    'Your ticket number can be found in the confirmation you got when you registered to the event',
  cantFindTicketTitle: "Can't find your ticket?",
  switchEmailTitle: 'Already logged in',
};

/**
 * Each numbered hint is cut in three, which leaves the middle piece free to have a style of its
 * own. That piece carries the blanks on both sides: `twoStart`, `alternateLogin` and `twoFinish`
 * joined with nothing between them read '2. You have tried the alternative login option (try
 * logging in…'. The number belongs to the first piece, and the title has a fixed line break.
 */
export const troubleshootLogin = {
  title: 'Please check\nthe following',
  oneStart: '1. You have entered the',
  sameEmail: ' same email address ',
  oneFinish: ' that you used when you registered for this event.',
  twoStart: '2. You have tried the',
  alternateLogin: ' alternative login option ',
  twoFinish:
    "(try logging in with your ticket number if the emailed link didn't work, or the other way around).",
  tryAgain: 'Try Again',
  contactSupport: 'Contact Support',
};

/**
 * `cannotLoad` is for a list that failed to load, `noEvents` for one that loaded and is empty.
 * Mixing them up would tell a person who has events that there are none. The same distinction
 * returns in other groups with a `cannotLoad`. `youNow` and `youSeeEmailTickets` stop where the
 * address follows, without a blank. `empty11` and `empty12` are the two halves of one sentence, in
 * that order. `enterEmail` reads 'Go to login', so go by the text when picking a key.
 */
export const eventGroupStrings = {
  dontSee: "Don't see your event?",
  dontSeePlural: "Don't see your events?",
  youNow: 'You are now seeing events that you have registered to with',
  lookingFor: 'Looking for an event you have registered to with a different email?',
  enterEmail: 'Go to login',
  cancel: 'Cancel',
  myEvents: 'My Events',
  noEvents: 'You have no events',
  cannotLoad: 'The events can’t be loaded right now',
  pastEvents: 'Past Events',
  dontSeeTicketTitle: "Don't see your ticket?",
  youSeeEmailTickets: 'You are now seeing tickets that associated with the email',
  lookingForTicket: 'Looking for a ticket that is associated to a different email?',
  generalNo: 'Nothing here yet!',
  empty11: 'Couldn’t find a match',
  empty12: 'for your search',
};

/**
 * Two headings, each with a text for when its own list is empty. The lists can be empty
 * independently, so one heading may need its text while the other has events below it.
 */
export const organizerEventsPage = {
  upcomingEvents: 'Upcoming events',
  pastEvents: 'Past events',
  organizerHasNoUpcomingEvents: 'Organizer has no upcoming events',
  organizerHasNoPastEvents: 'Organizer has no past events',
};

/**
 * The four session headings come from two choices, all sessions or one's own, and any day or
 * today: one's own for today is `myUpcomingSessionsToday`, 'My Upcoming Sessions Today'.
 * `copiedToClipboard` starts in lower case because the name of what was copied goes first, as in
 * 'Email address copied to clipboard', with the blank added by the reader. `ticketPrice` has its
 * colon but no blank after it, and `free` is in capitals in the string itself.
 */
export const eventHome = {
  upcomingSessions: 'Upcoming Sessions',
  myUpcomingSessions: 'My Upcoming Sessions',
  upcomingSessionsToday: 'Upcoming Sessions Today',
  myUpcomingSessionsToday: 'My Upcoming Sessions Today',
  about: 'About',
  name: 'Name',
  yourTickets: 'Your Tickets',
  ticketType: 'Ticket Type',
  ticketNumber: 'Ticket Number',
  ticketPrice: 'Total Price:',
  free: 'FREE',
  venueLocation: 'Venue Location',
  venueMap: 'Venue Map',
  contactInfo: 'Contact Info',
  email: 'Email address',
  webSite: 'Website',
  readMore: 'Read more',
  readLess: 'Read less',
  calSettingsAlertTitle: 'Open Settings',
  calSettingsAlertMessage: 'Allow access to device settings to enable calendar permission',
  ok: 'OK',
  cancel: 'Cancel',
  directions: 'Get directions',
  moreEvents: 'See more events',
  viewAll: 'View All',
  copiedToClipboard: 'copied to clipboard',
};

/**
 * 'Special Offer' has no exclamation mark here, unlike the title in `specialOfferPopup`; the two
 * are changed separately.
 */
export const eventStrings = {
  specialOffer: 'Special Offer',
  more: 'More',
};

/**
 * The text about no updates is a statement about the event, so it holds only after a load that
 * succeeded. `cannotLoad` covers the other case.
 */
export const eventUpdates = {
  eventUpdates: 'Event updates',
  noEventUpdateVesk: 'There are no updates yet',
  cannotLoad: 'The updates can’t be loaded right now',
};

/**
 * `broadcastBeginningSoon` is the one list among the strings. Its first two parts end in a blank,
 * so they join with nothing between them: 'Starts ' + '5 min ' + 'before the session time'. It is
 * typed as `string[]`, so the compiler doesn't notice when a part is added or dropped. `yet` holds
 * 'found' and `found` holds 'found.' with a full stop, so they aren't interchangeable. The texts
 * ending in `CastError` give one reason each for a refused broadcast; two of them read the same
 * today but keep their own keys. `cantFindTickets` ends in a blank because the place to go to
 * follows it.
 */
export const agenda = {
  cannotLoad: 'The sessions can’t be loaded right now',
  speakers: 'Speakers',
  speaker: 'Speaker',
  allSessions: 'All Sessions',
  sessions: 'Sessions',
  showMore: 'Read More',
  showLess: 'Read Less',
  aboutThisSession: 'About this session',
  AddToCalendarVesk: 'Add',
  restricted: 'Restricted',
  full: 'Full',
  openForAll: 'Open For All',
  limited: 'Limited',
  noSessions: 'No sessions',
  yet: 'found',
  noMySessions: "You haven't added any sessions to your personal schedule",
  noRegSessions: "You haven't registered to any sessions",
  showResults: 'Show Results',
  myTickets: 'My Tickets',
  registered: 'Registered',
  time: 'Time',
  location: 'Location',
  start: 'Start of day',
  end: 'End of day',
  rate: 'Rate',
  sessionRatingDisabled: 'Session rating and feedback is only available once session starts',
  rateSession: 'Rate the session',
  leaveFeedback: 'Leave further feedback',
  send: 'SEND',
  save: 'Save',
  cancel: 'Cancel',
  myInterests: 'My Favorites',
  allDays: 'All days',
  notScheduledYet: 'Not scheduled yet',
  found: 'found.',
  seeAll: 'See All',
  seeLess: 'See Less',
  sponsoredBy: 'SPONSORED BY',
  attachments: 'Custom Attachments',
  saveSeat: 'Save a seat',
  seatSaved: 'Seat Saved!',
  maxLimitReached: 'You’ve reached the limit of sessions to register for.',
  registrationFullMsg: 'This session has reached its capacity limit.',
  registrationTicketNotAllowed: 'This session is not allowed for your ticket type.',
  overlappingMsg: 'This session overlaps with a session you are already registered for.',
  registerBtnMsg: 'Save a seat for this session?',
  unregisterBtnMsg: 'Are you sure you want to\nremove a seat?',
  remove: 'Remove seat',
  onNow: 'Happening Now',
  dontSeeTicket: "Don't see your ticket?",
  clickHere: 'Click Here',
  confirmTicketsSelection: 'Done',
  ticketSelectionTitle: 'Select tickets in order to save a seat',
  selectRegistrationsTickets: 'Select the tickets you wish to register to sessions for',
  tickets: 'Tickets',
  noTickets: 'No tickets yet',
  getTickets: 'Get your tickets and start registering for sessions.',
  joinBroadcast: 'Join Broadcast',
  joinNow: 'Join now',
  broadcast: 'Broadcast',
  broadcastBeginningSoon: ['Starts ', '5 min ', 'before the session time'],
  broadcastingNow: 'Live',
  noAccessToTheSession: 'RESTRICTED ACCESS FOR SESSION’S BROADCAST',
  ok: 'Ok',
  recordingPreparation: 'Recording will be available shortly',
  watchRecording: 'Watch Recording',
  recording: 'Recording',
  ticketTypeCastError: 'Access to the online session is restricted to specific tickets only',
  sessionRegistrationCastError:
    'Access to the online session is restricted to  session’s registrants only',
  contactListCastError: 'Access to the online session is restricted to specific users only',
  genericCastError: 'Access to the online session is restricted to specific users only',
  openWebSession: 'Open Web Session',
  localTime: '(Local time)',
  cantOpenWebSession: "Oops, can't open web session, try another one",
  cantFindTickets: 'Don’t see your ticket? Go to ',
  sessionIsGone: 'This session is no longer on the agenda',
};

/**
 * The units are singular. A reader that shows a count such as 2 has to form the plural itself, and
 * also adds the blank after 'Live in'.
 */
export const time = {
  month: 'month',
  week: 'week',
  day: 'day',
  liveIn: 'Live in',
};

/**
 * `registrationRequiredFirst` and `registrationRequiredSecond` form one sentence, and 'register
 * first' can't stand alone. `castPlaying` and `castConnecting` stop where the name of the device
 * follows. None of these pieces carries a blank at the cut, so the reader supplies it.
 */
export const video = {
  registrationRequiredFirst: 'In order to view this session you must',
  registrationRequiredSecond: 'register first',
  vodViaWeb: 'Video is available via web browser',
  broadcastHasEnded: 'Broadcast ended',
  broadcastWillStart: 'Broadcast',
  castPlaying: 'Now playing on',
  castConnecting: 'Now connecting to',
};

/**
 * Three situations have their own texts. An event without speakers gets the three `noSpeakers`
 * lines, of which the second and third are one sentence: 'No speakers have been' 'added to this
 * event yet'. A search without a match gets the `noSearchResults` pair, and a failed load
 * `cannotLoad`. `speakerIsGone` is about one speaker, not the list.
 */
export const speakers = {
  cannotLoad: 'The speakers can’t be loaded right now',
  speakerBio: 'Speaker Bio',
  speakerSessions: 'Speaker Sessions',
  noSpeakersVeskFirst: 'Nothing here yet!',
  noSpeakersVeskSecond: 'No speakers have been',
  noSpeakersVeskThird: 'added to this event yet',
  noSearchResultsVeskFirst: 'Couldn’t find a match',
  noSearchResultsVeskSecond: 'for your search',
  participatingInSessions: 'Participating in sessions',
  speakerIsGone: 'This speaker is no longer at the event',
};

/**
 * Part of this is a letter in pieces. 'Hello' and 'team' stand around a name, `cameAcross` stops
 * before one, and `moreInfo` starts with 'and' because it continues that same sentence. Used
 * without `cameAcross` it would begin in the middle. `moreInfo` also announces contact information
 * below, so whatever follows it has to contain that. No piece has a blank at its ends.
 */
export const partnersStrings = {
  cannotLoad: 'This list can’t be loaded right now',
  followUp: 'Request Follow-Up',
  hello: 'Hello',
  team: 'team',
  cameAcross: 'I came across your company on',
  moreInfo:
    'and I would like to receive more information. Please find my contact information below.',
  best: 'Best,',
  requestSent: 'Request Sent',
  requestFollowUp: 'Request Follow Up',
  email: 'Email',
  sortBy: 'Sort By',
  sortByDefault: 'Default',
  sortAlphabetically: 'A-Z',
  show: 'Show',
  results: 'Results',
};

/**
 * `have` is the middle of a sentence: who makes the offer goes before 'has a', and the offer after
 * it, with blanks from the reader.
 */
export const specialOfferPopup = {
  specialOffer: 'Special Offer!',
  interested: "I'm interested!",
  noThanks: 'No thanks',
  have: 'has a',
};

/**
 * Two cases share the group. For an event that has none, `empty1` comes first, then the line for
 * sponsors or the one for exhibitors, then `empty3`: 'No exhibitors have been' 'added to this
 * event yet'. `empty11` to `empty13` are for filters that leave nothing over; their advice to
 * clear the filters would make no sense in the first case.
 */
export const sponsorsEmpty = {
  empty1: 'Nothing here yet!',
  empty2Sponsors: 'No sponsors have been',
  empty2Exhibitors: 'No exhibitors have been',
  empty3: 'added to this event yet',
  empty11: 'No matches found',
  empty12: 'Try adjusting or clearing your filters',
  empty13: 'to see more options',
};

/**
 * Only `tweetsBy` is a piece; its last blank keeps the name that follows apart from 'by'.
 */
export const tweets = {
  tweetsBy: 'Tweets by ',
  couldNotLoad: 'Could not load the feed.',
  browseOnX: 'Browse on X',
};

/**
 * Both texts put the failure down to the connection, so they don't fit a page that fails to load
 * while the device is online.
 */
export const rivoWebview = {
  offlineTitle: "Oops! You're offline",
  offlineDescription:
    "We can't load the timeline right now. Please connect to the internet to view it.",
};

/**
 * `outOf` goes between two numbers, 3 and 10 giving '3 out of 10' with blanks from the reader.
 * `noPolls1` and `noPolls2` are one sentence and `noPolls3` the next, so their order matters;
 * `thankYou1` and `thankYou2` likewise run on. `noPollsTitle` is for a list that loaded empty,
 * `cannotLoad` for one that didn't load. `joinTheCommunityRequired` is the opening of
 * `errors.notInCommunity`, kept as its own copy. `SponsoredBy` has a capital in its key and a
 * colon in its text.
 */
export const polls = {
  pollsMainTitle: 'Polls & Surveys',
  noActiveYet: 'Not Active',
  viewResults: 'View Results',
  takePoll: 'Take Poll',
  completed: 'Completed',
  pollEnded: 'Poll Ended',
  goBack: 'Go back to polls',
  joinTheCommunityRequired: 'Joining the networking community is required',
  SponsoredBy: 'Sponsored By:',
  noPollsTitle: 'No polls yet.',
  cannotLoad: 'The polls can’t be loaded right now',
  noPolls1: 'As soon as a poll is published',
  noPolls2: 'it will appear on this screen.',
  noPolls3: 'Check back soon for updates!',
  pollResults: 'Results',
  showAll: 'Show all',
  more: 'more',
  next: 'Next',
  submit: 'Submit',
  done: 'Done',
  yourAnswer: 'Write answer here',
  thanks: 'Thanks so much!',
  thankYou1: 'Not everyone takes the time to complete',
  thankYou2: "a poll, and we're so glad you did.",
  outOf: 'out of',
};

/**
 * What a person reads after asking depends on moderation: `postedToast` says that the question is
 * up, `sentToast` that it still needs approval, which `waiting` and `rejected` then follow up.
 * Showing the first for a moderated event would claim too much. `failToast` breaks off at 'please'
 * and needs `failToastClickable` after it. `notSent` promises that the question is kept, so it is
 * true only where the text has really been stored. `emptySecond` and `emptyThird` are one
 * sentence.
 */
export const qna = {
  qna: 'Q&A',
  askAQuestion: 'Ask',
  latestQuestions: 'Latest questions',
  viewAll: 'View all',
  anonymousQuestion: 'Anonymous',
  emptyFirst: 'Nothing here yet.',
  emptySecond: 'Be the first to',
  emptyThird: 'ask a question',
  failToast: 'We Failed to send your question, please',
  failToastClickable: 'Try again',
  postedToast: 'Your question has been posted',
  sentToast: 'Your question has been sent for moderator approval',
  vote: 'vote',

  // Its own screens
  question: 'Question',
  yourQuestion: 'Your question',
  questionHint: 'What would you like to know?',
  askAnonymously: 'Ask without my name',
  isModerated: 'A moderator reads it before others do.',
  send: 'Send',
  notSent: 'Not sent yet. Your question is kept here.',
  byVotes: 'Top',
  byTime: 'Latest',
  waiting: 'Waiting for approval',
  rejected: 'Not approved',
  cannotLoad: 'The questions can’t be loaded right now',
  isGone: 'This question is no longer here',
};

/**
 * The reader picks `singleReply` or `pluralReply` by the count and puts the number before it: 1
 * takes 'Reply', 2 takes 'Replies'. `sayHello` stops before a name and has no blank at its end.
 * `emptyConversationFirst` and `emptyConversationSecond` are two halves of one sentence. `notSent`
 * already contains the advice to try again, so adding `tryAgain` to it would say this twice.
 */
export const chat = {
  tryAgain: 'Try again',
  chatError: 'Session chat is currently unavailable',
  emptyConversationFirst: 'Be the first to start',
  emptyConversationSecond: 'the conversation',
  startConversation: 'Let’s go',
  singleReply: 'Reply',
  pluralReply: 'Replies',
  host: 'Host',
  notSent: 'Not sent. Try again',
  chats: 'Chats',
  newChat: 'New chat',
  noConversations: 'No conversations yet',
  findSomebody: 'Find somebody to talk to',
  sayHello: 'Say hello to',
  notLoaded: 'The chat can’t be reached',
  proposeMeeting: 'Propose a meeting',
};

/**
 * The first three entries are cards of nearly one shape: `startNetworking` has no `text2`, so code
 * that takes any of them must do without it. `joinNetworking` and `joinCommunity` have the same
 * two lines but another title, and their buttons differ as well. In `firstMember` a name follows
 * `hi`, and `first` runs on into `firstEnd`: "you're the first" 'one here!'.
 * `joinPrivateTitleStart` and `joinPrivateTitleEnd` also belong together. The 35% in `didYouKnow`
 * is fixed wording that nothing here calculates. `stay` is the way out of leaving and reads
 * 'Continue networking'.
 */
export const community = {
  startNetworking: {
    title: 'Your Network Awaits',
    text1: 'Start connecting and scheduling meetings',
    button: 'Start networking',
  },
  joinNetworking: {
    title: 'Connect and collaborate',
    text1: 'Join now to schedule meetings',
    text2: 'and connect with attendees',
    button: 'Join networking',
  },
  joinCommunity: {
    title: 'Join networking',
    text1: 'Join now to schedule meetings',
    text2: 'and connect with attendees',
    button: 'Join Now',
  },
  enterCode: 'Enter Code',
  join: 'Join',
  whoViewedMyProfile: 'Who viewed my profile',
  oneMore: 'DID YOU KNOW?',
  didYouKnow: 'Attendees with a profile picture get 35% more profile views',
  skip: 'Skip',
  leaveCommunity1: 'Stay connected with the',
  leaveCommunity2: 'Networking community',
  leaveCommunityWarning:
    'Leaving the community means losing access to key features. You won’t be able to chat, network, or schedule meetings with other attendees.',
  requestToJoinCommunity: 'Request to join',
  requestToJoinCommunityIsSent: 'Your request has been sent',
  searchPlaceholder: 'Search',
  notFound: 'Nothing matched your search',
  editQuery: 'Try editing your search for more results',
  cannotLoad: 'The members can’t be loaded right now',
  firstMember: {
    hi: 'Hi',
    first: "you're the first",
    firstEnd: 'one here!',
    invitation:
      'Before others arrive, we recommend adding even more info to your profile. The more info your share, the more likely people are to connect with you.',
  },
  viewMyProfile: 'View my profile',
  joinPrivateTitleStart: 'This is a private',
  joinPrivateTitleEnd: 'networking community',
  joinPrivateExplanation:
    'To join the networking community please enter the code provided by your event organizer',
  errorJoinPrivateCommunity: 'Invalid code',
  leave: 'Leave',
  stay: 'Continue networking',
};

/**
 * The two `MutualInterests` texts start in lower case because a number goes first: '1 mutual
 * interest', '3 mutual interests'. The default order is called 'Best matches' here but 'Default'
 * in `partnersStrings`, so one sort menu can't serve both groups with the same texts.
 */
export const matchmakingCommunity = {
  searchPlaceholder: 'Search for people',
  singleMutualInterests: 'mutual interest',
  multipleMutualInterests: 'mutual interests',
  cancelSearch: 'Cancel',
  noSearchResults: 'No results found',
  noSearchResultsSub:
    'No people match your search. Try adjusting your criteria to find more connections!',
  sortBy: 'Sort By',
  sortByDefault: 'Best matches',
  sortAlphabetically: 'A-Z',
};

/**
 * `filter` holds a button's words, 'Show results', and `filterTitle` the heading 'Interests'; the
 * similar keys are easily swapped.
 */
export const matchmaking = {
  skip: 'Skip',
  next: 'Next',
  interestsTitle: 'Discover Your Best Matches',
  interestsDescription: 'Share your interests for a personalized networking experience.',
  filter: 'Show results',
  filterTitle: 'Interests',
};

/**
 * `summary` reads 'About', the same word as `userProfile.about`. They are separate copies, so a
 * new wording for profiles has to be made in both groups.
 */
export const attendeePageStrings = {
  summary: 'About',
  chat: 'Chat',
};

export const userProfile = {
  about: 'About',
  edit: 'Edit',
};

/**
 * Several captions differ from their keys: `jobTitle` reads 'Role', `tellUsMore` 'About me' and
 * `webSite` 'Company website'. The keys are names for code, so new wording here doesn't call for
 * renaming them. `selectCountry` is just 'Select' and makes sense only beside the 'Country'
 * caption.
 */
export const editProfile = {
  editProfile: 'Edit Profile',
  cannotLoad: 'Your profile can’t be loaded right now',
  skip: 'Skip',
  save: 'Save',
  country: 'Country',
  selectCountry: 'Select',
  primaryEmail: 'Email address',
  firstName: 'First Name',
  lastName: 'Last Name',
  company: 'Company',
  tellUsMore: 'About me',
  linkedinProfile: 'LinkedIn profile',
  twitterHandle: 'X handle',
  jobTitle: 'Role',
  webSite: 'Company website',
  publicProfile: 'Public profile',
  contactExchange: 'Contact Exchange',
  interests: 'Interests',
  hide: 'Hide',
  show: 'Show',
};

/**
 * `{{name}}` is ordinary text to TypeScript, not a template expression. It stays on screen as it
 * is unless the reader replaces it, and a changed spelling inside the braces would make such a
 * replacement miss.
 */
export const contactExchangePreview = {
  previewCard: 'Preview Card',
  exchangeInfo: 'You exchanged contacts with {{name}} on May 14, 2024',
};

/**
 * `shareProfileText` states a rule that works both ways: with the setting off, a person neither
 * shows their views nor sees who viewed them. If the behaviour of the switch changes, this text
 * has to change with it. The asterisk in `receivePushText` is part of the string and marks it as a
 * note to the setting, so a layout that adds its own mark would show two.
 */
export const settings = {
  settings: 'Settings',
  receivePushTitle: 'Notify me when people view my profile',
  receivePushText: '* Make sure to enable push notifications under your device settings',
  shareProfileTitle: 'Share my profile views',
  shareProfileText:
    'Let others know when I view their profile. If this is set to OFF, I will not be able to see who viewed my profile',
  pushNotifications: 'Push notifications',
};

/**
 * `goAhead` and `yet` make 'No messages in your inbox yet', with the blank between them from the
 * reader. The key `yet` also exists in `agenda`, where it holds 'found'. An inbox without messages
 * and a search without a match have separate texts, since only the second can be mended by editing
 * the search.
 */
export const inbox = {
  goAhead: 'No messages in your',
  yet: 'inbox yet',
  placeholder: 'Start typing...',
  noSearchResults: 'Nothing matched your search',
  actionCallNoSearchResults: 'Try editing your search for more results',
  cannotLoad: 'Your messages can’t be loaded right now',
};

/**
 * `fetchErrorText` and `createErrorText` break off at 'or', so another way out has to follow them;
 * shown alone they are unfinished. The guest's name goes between `createSuccessText1` and
 * `createSuccessText2`: 'Invite to' … 'sent successfully!'. The three `defaultIntro` texts are
 * whole messages to another person, not captions, so they have to read well to somebody who
 * doesn't see this screen. They are numbered keys rather than a list, and a fourth needs a key of
 * its own.
 */
export const newMeeting = {
  meetButton: 'Meet',
  invitationButton: 'Send invite',
  timeslotPickerPlaceholder: 'Select a date and time',
  locationInputPlaceholder: 'Add location',
  introInputPlaceholder: 'Add intro message',
  fetchErrorText: 'Couldn’t fetch availability. Try again later or',
  createErrorText: 'Unable to send a meeting request. Try again later or',
  createSuccessText1: 'Invite to',
  createSuccessText2: 'sent successfully!',
  messageGuestText: 'Message',
  goToScheduleText: 'View in schedule',
  noAvailabilityTitle: 'No availability found',
  noAvailabilityDesc: 'All timeslots are booked.',
  defaultIntro1: 'Hi! Looking forward to connecting with you.',
  defaultIntro2: 'Greetings! Can’t wait to connect and dive into our conversation!',
  defaultIntro3: 'Welcome! Looking forward to engaging and sharing ideas with you!',
};

/**
 * The two nested cards have the same four keys, so one component can show either. The first asks a
 * person to join, the second speaks to somebody whose schedule is still empty; their `text2` is
 * the same, and reads on from a different `text1`. `hasLeftNetworking` needs a name before it.
 */
export const mySchedule = {
  headerTitle: 'My Schedule',
  pendingResponse: 'Pending response',
  respondButtonText: 'Respond to invite',
  freeTimeslotText: 'Free timeslot',
  joinNetworking: {
    title: 'Join networking',
    text1: 'Join now to schedule and view',
    text2: 'your meeting invitations here',
    button: 'Join now',
  },
  scheduleNetworking: {
    title: 'Your schedule is empty',
    text1: 'Start building your network by scheduling',
    text2: 'your meeting invitations here',
    button: 'Schedule a Meeting',
  },
  invitesButtonTitle: 'Pending Response',
  invitesButtonPressText: 'View all',
  hasLeftNetworking: 'left the Networking',
};

/**
 * The words follow the state of a meeting: an invite can be cancelled or declined, an agreed
 * meeting cancelled. In the popups a key ending in `Confirm` holds the words that go through with
 * it, and one ending in `Cancel` the words that keep things as they are: `cancelInviteCancel` is
 * 'Keep invite'. Swapping the two would turn the choice round. The numbered success texts stand
 * around a name: 'We will notify' … 'you declined this meeting.' The conflict messages are
 * separate for host and guest, since only the host's speaks of a time slot 'you sent'.
 */
export const singleMeeting = {
  pendingInviteTitle: 'Pending invite:',
  pendingResponseTitle: 'Pending response:',
  scheduledMeetingTitle: 'Your meeting with:',
  invalidMeeting: 'Meeting could not be retrieved or has been cancelled. Please try again',
  meetingDetailsTitle: 'Meeting Details:',
  declineButton: 'Decline',
  cancelMeetingButton: 'Cancel meeting',
  cancelInviteButton: 'Cancel invite',
  acceptButtonText: 'Accept',
  chatButtonText: 'Chat',
  cancelErrorMessage: 'Unable to cancel meeting. Please try again later.',
  declineErrorMessage: 'Unable to decline meeting. Please try again later.',
  acceptErrorMessage: 'Unable to accept meeting. Please try again later.',
  cancelSuccess1: 'We will notify',
  cancelSuccess2: 'you cancelled this meeting.',
  declineSuccess1: 'We will notify',
  declineSuccess2: 'you declined this meeting.',
  acceptSuccess1: 'Your meeting with',
  acceptSuccess2: 'is booked successfully!',
  acceptSuccessChat: 'Message',
  declinePopupTitle: 'Decline this invite?',
  declinePopupBody: 'Declining will permanently remove this meeting invite',
  declinePopupConfirm: 'Decline invite',
  declinePopupCancel: 'Keep invite',
  cancelInvitePopupTitle: 'Cancel this invite?',
  cancelInvitePopupBody: 'Cancelling will permanently remove this invite from your schedule',
  cancelInviteConfirm: 'Cancel invite',
  cancelInviteCancel: 'Keep invite',
  cancelMeetingPopupTitle: 'Cancel this meeting?',
  cancelMeetingPopupBody: 'Cancelling will remove this meeting from your schedule',
  cancelMeetingPopupConfirm: 'Cancel meeting',
  cancelMeetingPopupCancel: 'Keep meeting',
  conflictMsgHost:
    'Heads up! The original time slot you sent is no longer available.  Please send a new invite or cancel.',
  conflictMsgGuest:
    'Heads up! The original time slot set for this meeting no longer available.  Please send a new invite or cancel.',
  sendNewInvite: 'Send new invite',
};

/**
 * The empty texts congratulate the person on having answered everything. They are true only for a
 * list that has loaded, not for one that is still on its way or failed.
 */
export const pendingResponse = {
  headerTitle: 'Pending Response',
  emptyListTitle: 'No Responses Waiting',
  emptyListSubtitle: "All your invites have been answered. You're good to go!",
};

/**
 * Each `error` text answers one check on a chosen time span: a missing start or end, the order of
 * the two, the limits of the event, and the shortest length. By their wording, 10:00 to 09:30
 * calls for `errorEndBeforeStart`, and 10:00 to 10:15 with meetings of 30 minutes for
 * `errorSmallTimeslot`. Since the last three kinds compare times, the two `Undefined` texts come
 * first: without both times there is nothing to compare. `settingsSaveButton` reads 'Done',
 * although its key speaks of saving.
 */
export const meetingSettings = {
  timePickerSelectTime: 'Select time',
  timePickerConfirm: 'Confirm Time',
  timePickerCancel: 'Cancel',
  availabilityTitle: 'Meeting availability',
  availabilityDescription: 'Let event attendees know when you are available to meet',
  settingsTitle: 'Meeting settings',
  availabilityBtnTitle: 'Meeting availability',
  availabilityDesc: "Set When You're Available to Connect",
  durationBtnTitle: 'Duration',
  settingsEmptyTitle: 'Settings not available',
  settingsEmptyDesc: 'Could not fetch settings',
  eventHasEnded: 'Event has ended',
  errorStartTimeUndefined: 'Select start time',
  errorEndTimeUndefined: 'Select end time',
  errorEndBeforeStart: 'End time must be after start time',
  errorEndAfterEvent: 'End time must be before the event ends',
  errorStartBeforeEvent: 'Start time must be after the event starts',
  errorSmallTimeslot: 'Cannot be smaller than meeting duration',
  settingsCancelButton: 'Cancel',
  settingsSaveButton: 'Done',
};
