// Expo's runtime brings text encoding, URL and URLSearchParams where the JavaScript engine of
// the phone has none.
import 'expo';
