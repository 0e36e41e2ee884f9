/*
 * Draws one field with what the person has typed laid over what the server has. Changes go through
 * the form into the store's draft, and come back from there through a selector. The field also
 * registers its view by name and reports its focus, so that the editor can scroll to it.
 */
import { View } from 'react-native';
import {
  FieldVisibility,
  VISIBILITY_WIDTH,
} from '@/community/components/profileEditor/FieldVisibility';
import { FIELD_TYPES_COMPONENTS } from '@/community/components/profileEditor/fieldComponents';
import type { useFieldInView } from '@/community/components/profileEditor/useFieldInView';
import type { ProfileForm } from '@/community/components/profileEditor/useProfileForm';
import { hasMatchmaking } from '@/community/matchmakingSelectors';
import { nameOf } from '@/community/profileFields';
import type { ProfileFormField } from '@/community/types';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { GREY_500, OFF_WHITE_100, OFF_WHITE_600 } from '@/foundation/theme/colors';
import { deriveInputBgColor, mixWithWhite } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  field: ProfileFormField;
  form: ProfileForm;
} & Pick<ReturnType<typeof useFieldInView>, 'hold' | 'focusOn'>;

/** One field of a profile editor. It alone is drawn anew while somebody types into it. */
export function ProfileField({ field, form, hold, focusOn }: Props) {
  const { colors, colorMode } = useTheme();
  const name = nameOf(field);
  const eventId = useStoreSelector(eventIdSelector);
  // Selects this field's part of the draft alone, so typing in another field gives the same result
  // here and causes no new render. It is undefined while nothing is unsaved.
  const typed = useStoreSelector(({ editProfile }) => editProfile.drafts[eventId]?.[name]);
  // The draft may hold only one of the two. With just a typed value, the visibility still comes
  // from the field.
  const { value, visibility } = { ...field, ...typed };
  const isHidden = visibility === FIELD_VISIBILITY.private;
  const fault = form.faults[name];

  // Forgetting the focused name first keeps a later change of layout from scrolling back here. The
  // check then shows a fault on leaving the field, not during the first typing.
  function onBlur() {
    focusOn();
    form.check(name);
  }

  // A type without an entry gives undefined, which React can't render, so such fields must be kept
  // out beforehand.
  const Field = FIELD_TYPES_COMPONENTS[field.type];
  const backgroundColor = deriveInputBgColor({
    colorMode,
    backgroundColor: colors.backgroundSkinColor,
  });
  const isMatched = useStoreSelector(hasMatchmaking);
  // Used only as the border in dark mode.
  const light = isMatched ? mixWithWhite(colors.backgroundSkinColor, 0.5) : OFF_WHITE_100;
  // Keeps the label clear of the visibility control, which is drawn only for fields that may be
  // hidden.
  const inset = field.allowHide ? VISIBILITY_WIDTH : 0;
  return (
    <View ref={(view) => hold(name, view)}>
      {field.allowHide ? (
        <FieldVisibility
          label={field.displayName}
          visibility={visibility}
          onChange={(next) => form.change(name, { visibility: next })}
        />
      ) : null}
      <Field
        field={field}
        value={value}
        onChange={(next) => form.change(name, { value: next })}
        focus={{ onFocus: () => focusOn(name), onBlur }}
        label={field.displayName}
        labelInset={inset}
        isDisabled={!field.editAvailable}
        isError={Boolean(fault)}
        errorMessage={fault}
        textColor={isHidden ? GREY_500 : colors.mainTextColor}
        colorMode={colorMode}
        borderColor={colorMode === 'dark' ? light : OFF_WHITE_600}
        inputStyle={field.type === 'bool' ? { paddingRight: inset } : { backgroundColor }}
      />
    </View>
  );
}
