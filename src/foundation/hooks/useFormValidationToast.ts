import { useEffect, useState } from 'react';

/** Milliseconds. */
const DURATION = 3000;

/** True for a moment after a form's errors appeared, given that there is something to say. */
export function useFormValidationToast(hasError: boolean, message: string) {
  const [hadError, setHadError] = useState(false);
  const [isRaised, setRaised] = useState(false);

  if (hasError !== hadError) {
    setHadError(hasError);
    if (hasError && message) setRaised(true);
  }

  useEffect(() => {
    if (!isRaised) return;
    const timer = setTimeout(() => setRaised(false), DURATION);
    return () => clearTimeout(timer);
  }, [isRaised]);

  return isRaised;
}
