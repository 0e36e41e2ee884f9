/*
 * Edits a profile as one form over several sections and saves only what differs from the server's
 * values. The sections are flattened into one list of fields, from which the saved values and the
 * schema are made; the form holds these against the draft in the store. Submitting checks
 * everything first, then passes the unsaved changes through a network check to the `save` prop.
 * The editor is left only when nothing remains unsaved; otherwise it stays open and may offer a
 * way to skip.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext, useMemo, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { ProfileField } from '@/community/components/profileEditor/ProfileField';
import { SectionTitle } from '@/community/components/profileEditor/SectionTitle';
import { leaveProfile, SkipProfile } from '@/community/components/profileEditor/SkipProfile';
import { useFieldInView } from '@/community/components/profileEditor/useFieldInView';
import { useProfileForm } from '@/community/components/profileEditor/useProfileForm';
import { UserProfilePictureDump } from '@/community/components/UserProfilePictureDump';
import { useOwnPicture } from '@/community/components/useOwnPicture';
import { nameOf, type ProfileFormValues, valuesOf } from '@/community/profileFields';
import type { ProfileSchema } from '@/community/profileRules';
import type { AttributeChange, ProfileFormField } from '@/community/types';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { useUserProfileHeader } from '@/components/headers/useUserProfileHeader';
import { OverAppLoader } from '@/components/overlays/OverAppLoader';
import { FooterBar } from '@/components/screen/FooterBar';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useScreenHeightWithKeyboard } from '@/foundation/hooks/useScreenHeightWithKeyboard';
import type { OfRoute } from '@/foundation/navigation/types';
import { editProfile, errors } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { showToast } from '@/foundation/toast';

export type EditorProps = OfRoute<'EditProfile'> & {
  /** They don't get past the editor before they have tried to save. */
  isNewUser: boolean;
};

type Props = EditorProps & {
  /**
   * Titles serve as React keys, so they must differ from one another, and at most one section may
   * go without. Keep the array itself the same between renders: a new one makes new saved values,
   * and the form then writes its draft again.
   */
  sections: { title?: string; fields: ProfileFormField[] }[];
  /**
   * Gets the fields of all sections at once. It should be a stable function, since a new one on
   * each render would build the schema anew each time.
   */
  schemaOf: (fields: ProfileFormField[]) => ProfileSchema;
  /** Tells whether it was done. */
  save: (changed: AttributeChange[]) => Promise<boolean>;
};

/** What all profile editors are: the picture, fields, and the ways to save them and to leave. */
export function ProfileEditor({ navigation, route, isNewUser, sections, schemaOf, save }: Props) {
  const { colors } = useTheme();
  // The picture is saved on its own as soon as it is changed. It is no part of the draft and
  // doesn't wait for `submit`.
  const picture = useOwnPicture();
  const { keyboardOpened } = useScreenHeightWithKeyboard();
  const fields = useMemo(() => sections.flatMap((section) => section.fields), [sections]);
  const saved = useMemo(() => valuesOf(fields), [fields]);
  const schema = useMemo(() => schemaOf(fields), [fields, schemaOf]);
  const form = useProfileForm(saved, schema);
  const [isProfileSubmitted, setIsProfileSubmitted] = useState(false);
  /** Whoever is on their way into an event may go on without a save. */
  const [canSkip, setCanSkip] = useState(false);
  /** What is typed during a save would wait for the next one. */
  const [isCovered, setIsCovered] = useState(false);
  const { ofScrollView, content, hold, focusOn, reveal } = useFieldInView();
  // The keyboard view starts below the header. Without this offset, its padding would fall short
  // by the header's height and the keyboard would cover the bottom.
  const headerHeight = useContext(HeaderHeightContext);
  // A mended field keeps its name in `faults` with undefined as its message, so the messages are
  // tested and not the number of names.
  const hasErrors = Object.values(form.faults).some(Boolean);

  // Handed to `form.saveChanges`, which calls it with the unsaved values by field name. When it
  // gives false, the draft stays as it was typed.
  async function saveOnline(changes: ProfileFormValues) {
    // This comes before any state is set, so an attempt without a connection neither covers the
    // editor nor counts as submitted.
    if (!(await networkValidator(() => {}))) return false;
    Keyboard.dismiss();
    setIsProfileSubmitted(true);
    setIsCovered(true);
    // Each changed field goes out with what the server had and what is new. A title changed from
    // Weaver to Dyer gives an `initial` with the value Weaver, and beside it the value Dyer.
    // Fields that are not in `changes` are left out.
    const isSaved = await save(
      fields
        .filter((field) => nameOf(field) in changes)
        .map(({ key, value, visibility }) => ({
          key,
          initial: { value, visibility },
          ...changes[nameOf({ key })],
        })),
    );
    setIsCovered(false);
    return isSaved;
  }

  async function submit() {
    // Only the first wrong field is scrolled to, though all of them are marked. With no faults the
    // list is empty, `wrong` is undefined and the save goes ahead.
    const [wrong] = form.checkAll();
    if (wrong) {
      reveal(wrong);
      showToast(errors.formValidationError);
      return;
    }
    // False means no connection, a failed save, or something typed while the save ran. After a
    // full save the person may already have gone to another screen, and leaving from here would
    // then pull them away from it.
    if (!(await form.saveChanges(saveOnline))) setCanSkip(true);
    else if (navigation.isFocused()) leaveProfile({ navigation, route });
  }

  /** The save goes on. */
  function stopWaiting() {
    // Only the cover goes. `submit` still awaits the save, the button keeps its spinner, and if
    // all gets saved while this screen is in front, the editor is left as usual.
    setIsCovered(false);
    setCanSkip(true);
  }

  // The header gets the same `submit` as the footer button, because the footer isn't drawn while
  // the keyboard is open.
  useUserProfileHeader({
    navigation,
    route,
    isNewUser,
    isProfileSubmitted,
    hasErrors,
    keyboardOpened,
    submit,
    isLoading: form.isSaving,
  });

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}
    >
      <ScrollView
        {...ofScrollView}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
      >
        <View ref={content} style={styles.content}>
          <UserProfilePictureDump {...picture} showEditIcon style={styles.picture} />
          {sections.map(({ title, fields: ofSection }) =>
            ofSection.length > 0 ? (
              <View key={title ?? ''} style={styles.section}>
                {title ? <SectionTitle title={title} /> : null}
                {ofSection.map((field) => (
                  <ProfileField
                    key={field.key}
                    field={field}
                    form={form}
                    hold={hold}
                    focusOn={focusOn}
                  />
                ))}
              </View>
            ) : null,
          )}
        </View>
      </ScrollView>
      <OverAppLoader show={isCovered} onGiveUp={stopWaiting} />
      {keyboardOpened ? null : (
        <FooterBar style={[styles.footer, { backgroundColor: colors.backgroundSkinColor }]}>
          {canSkip ? <SkipProfile navigation={navigation} route={route} /> : null}
          <VeskPrimaryButton
            text={editProfile.save}
            wheelSpinner
            isLoading={form.isSaving}
            disabled={hasErrors}
            backgroundColor={colors.mainColor}
            borderColor={colors.mainColor}
            buttonTextColor={colors.buttonTextColor}
            onPress={submit}
            style={styles.save}
          />
        </FooterBar>
      )}
    </KeyboardAvoidingView>
  );
}

/**
 * Colours are missing here because they come from the theme at render.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  /** Wider fields would only be harder to read. */
  content: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingBottom: 2 * VERTICAL_MARGIN_CURRENT,
  },
  picture: { alignSelf: 'center' },
  /** Between two fields there is room for what is wrong with the first. */
  section: { gap: 30, marginTop: 2 * VERTICAL_MARGIN_CURRENT },
  footer: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  save: { width: '100%', maxWidth: 568, flexShrink: 1 },
});
