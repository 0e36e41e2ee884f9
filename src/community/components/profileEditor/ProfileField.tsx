import { memo, useCallback, useRef } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';
import {
  FieldVisibility,
  VISIBILITY_WIDTH,
} from '@/community/components/profileEditor/FieldVisibility';
import { FIELD_TYPES_COMPONENTS } from '@/community/components/profileEditor/fieldComponents';
import type { useFieldInView } from '@/community/components/profileEditor/useFieldInView';
import type { ProfileForm } from '@/community/components/profileEditor/useProfileForm';
import { nameOf } from '@/community/profileFields';
import type { ProfileFormField } from '@/community/types';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { GREY_500 } from '@/foundation/theme/colors';
import { deriveInputBgColor } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  field: ProfileFormField;
  form: ProfileForm;
} & Pick<ReturnType<typeof useFieldInView>, 'reveal' | 'focusOn'>;

/** One field of a profile editor. It alone is drawn anew while somebody types into it. */
export const ProfileField = memo(function ProfileField({ field, form, reveal, focusOn }: Props) {
  const { colors, colorMode } = useTheme();
  const name = nameOf(field);
  const { field: held, fieldState } = useController({ control: form.control, name });
  const { value, visibility } = held.value ?? field; // it may be a moment before its value
  const isHidden = visibility === FIELD_VISIBILITY.private;
  const view = useRef<View>(null);
  const { ref: register } = held;
  // After a refused save, the form gives the focus to the first field that is wrong.
  const ref = useCallback(
    (element: View | null) => {
      view.current = element;
      register(element && { focus: () => reveal(view.current) });
    },
    [register, reveal],
  );

  function change(next: Partial<typeof held.value>) {
    held.onChange({ ...held.value, ...next });
    if (fieldState.error) form.trigger(name); // what was mended is no longer in red
  }

  function onBlur() {
    focusOn(null);
    held.onBlur();
  }

  const Field = FIELD_TYPES_COMPONENTS[field.type];
  const backgroundColor = deriveInputBgColor({
    colorMode,
    backgroundColor: colors.backgroundSkinColor,
  });
  const inset = field.allowHide ? VISIBILITY_WIDTH : 0;
  return (
    <View ref={ref}>
      {field.allowHide ? (
        <FieldVisibility
          label={field.displayName}
          visibility={visibility}
          onChange={(next) => change({ visibility: next })}
        />
      ) : null}
      <Field
        field={field}
        value={value}
        onChange={(next) => change({ value: next })}
        focus={{ onFocus: () => focusOn(view.current), onBlur }}
        label={field.displayName}
        labelInset={inset}
        isDisabled={!field.editAvailable}
        isError={Boolean(fieldState.error)}
        errorMessage={fieldState.error?.message}
        textColor={isHidden ? GREY_500 : colors.mainTextColor}
        colorMode={colorMode}
        inputStyle={field.type === 'bool' ? { paddingRight: inset } : { backgroundColor }}
      />
    </View>
  );
});
