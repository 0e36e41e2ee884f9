export type MapProps = {
  latitude: number;
  longitude: number;
  width: number;
  height: number;
  isDark: boolean;
  /** Of the marker. */
  color: string;
  /** What the map shows, for screen readers. */
  label: string;
  /** Where a browser finds the picture of a place. */
  pictures: string;
  /** Opens the place in the maps service. */
  onPress: () => void;
};
