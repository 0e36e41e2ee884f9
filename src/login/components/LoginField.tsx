import { StyleSheet } from 'react-native';
import { InputField, type InputFieldProps } from '@/components/inputs/InputField';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useLoginLook } from '@/login/useLoginLook';

/** What a page of the sign-in asks for. The device may help to fill it in. */
export function LoginField(props: InputFieldProps) {
  const { field } = useLoginLook();
  return (
    <InputField
      {...field}
      importantForAutofill="yes"
      width="100%"
      textInputStyle={styles.text}
      style={styles.field}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  /** At a smaller size iPhones zoom into a web page when somebody types. */
  text: { fontSize: 16, letterSpacing: -0.2 },
  /** The room under it is for its error. */
  field: { marginBottom: 2 * VERTICAL_MARGIN_CURRENT },
});
