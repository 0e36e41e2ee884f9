/*
 * Wraps React Native's switch in fixed colours and keeps no state: the flipped value goes to
 * `onChange`, and the caller has to hand it back as `isOn`.
 */
import { Switch, type SwitchProps } from 'react-native';
import { GREY_300, SUCCESS_GREEN, WHITE } from '@/foundation/theme/colors';

type Props = Pick<SwitchProps, 'aria-label' | 'disabled'> & {
  isOn: boolean;
  /** The switch moves only when `isOn` does. */
  onChange: (isOn: boolean) => void;
};

export const OnOffSwitch = ({ isOn, onChange, ...rest }: Props) => (
  <Switch
    {...rest}
    value={isOn}
    onValueChange={onChange}
    thumbColor={WHITE}
    {...{ activeThumbColor: WHITE }} // browsers
    trackColor={{ false: GREY_300, true: SUCCESS_GREEN }}
  />
);
