/*
 * Shows a menu at the bottom that offers the camera, the library, removal where there is a handler
 * for it, and a way to close. It holds no state: the parent decides through `isOpen` whether it
 * shows, and choosing a source only calls back, so the parent also decides when it closes after
 * that. The height is counted in rows, four with removal and three without, so a new row has to be
 * counted there too.
 */
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { userProfilePicture } from '@/foundation/texts';
import { spoken } from '@/foundation/texts/spoken';
import { MENU_ITEM_HEIGHT } from '@/foundation/theme/sizes';
import type { PictureSource } from '@/platform/pictureChoice/types';

type Props = {
  isOpen: boolean;
  /**
   * Handed to the menu as `onDecline`. The last row calls the menu's own `animateHide` instead.
   */
  close: () => void;
  take: (source: PictureSource) => void;
  /** Left out while there is nothing to remove. */
  remove?: () => void;
};

/** Where a new picture comes from, or that there is to be none. */
export const PictureMenu = ({ isOpen, close, take, remove }: Props) => (
  <BottomActionMenu
    title={spoken.profilePicture}
    visible={isOpen}
    onDecline={close}
    animationDuration={150}
    height={(remove ? 4 : 3) * MENU_ITEM_HEIGHT}
    component={({ animateHide }) => (
      <>
        <MenuLinkItem
          icon="camera-3-line-vesk"
          label={userProfilePicture.takePhoto}
          onPress={() => take('camera')}
        />
        <MenuLinkItem
          icon="image-line-vesk"
          label={userProfilePicture.choosePhoto}
          onPress={() => take('library')}
        />
        {remove ? (
          <MenuLinkItem
            icon="delete-bin-6-line-vesk"
            label={userProfilePicture.removeImage}
            onPress={remove}
          />
        ) : null}
        <MenuLinkItem
          label={userProfilePicture.close}
          hasSeparator={false}
          labelStyle={{ textAlign: 'center' }}
          onPress={animateHide}
        />
      </>
    )}
  />
);
