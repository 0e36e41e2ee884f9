import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { useState } from 'react';
import { Appearance } from 'react-native';
import { Provider } from 'react-redux';
import { demoGroup } from '@/app/gallery/demoGroup';
import { GalleryPages } from '@/app/gallery/GalleryPages';
import { initStore } from '@/app/store/initStore';
import { GlobalToast } from '@/components/overlays/GlobalToast';
import { TapShield } from '@/components/overlays/Layer';
import { PopupHost } from '@/components/overlays/PopupHost';
import { UPDATE_APP_SETTINGS_ONLINE } from '@/foundation/store/actionTypes';
import { loadFonts } from '@/platform/fonts';

/** The app's store without what the device keeps: nothing here touches the person's own state. */
function startStore() {
  loadFonts();
  const store = initStore();
  store.dispatch({ type: UPDATE_APP_SETTINGS_ONLINE, payload: { data: demoGroup } });
  return store;
}

/** Every shared component in its states, in place of the app. */
export function Gallery() {
  const [store] = useState(startStore);
  const [colorMode, setColorMode] = useState(Appearance.getColorScheme());

  function switchColorMode() {
    const other = colorMode === 'dark' ? 'light' : 'dark';
    // A page can't change its browser's colour mode, so it answers for it.
    Object.assign(Appearance, { getColorScheme: () => other });
    setColorMode(other);
  }

  return (
    <Provider store={store}>
      <SafeAreaProviderCompat key={colorMode}>
        <GalleryPages switchColorMode={switchColorMode} />
        <PopupHost />
        <GlobalToast />
        <TapShield />
      </SafeAreaProviderCompat>
    </Provider>
  );
}
