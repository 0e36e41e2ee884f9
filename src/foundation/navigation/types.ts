/** What the app needs of the navigation container, wherever it is called from. */
export type RootNavigation = {
  navigate(stack: string, params?: object): void;
  canGoBack(): boolean;
  goBack(): void;
};

/** What a navigator hands to each of its screens. */
export type OfScreen = { navigation: RootNavigation };
