import { useState } from 'react';
import { Keyboard } from 'react-native';
import { showToast } from '@/foundation/toast';

/** A field that is checked when it is sent. What is wrong with it shows until it is right. */
export function useCheckedField(
  value: string,
  isValid: (value: string) => boolean,
  errorMessage: string,
) {
  const [isError, setIsError] = useState(false);
  if (isError && isValid(value)) setIsError(false);

  function check() {
    if (isValid(value)) return true;
    setIsError(true);
    Keyboard.dismiss(); // it would hide the toast
    showToast(errorMessage);
    return false;
  }
  return { check, problem: { isError, errorMessage } };
}
