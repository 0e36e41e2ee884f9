/*
 * Draws the shared buttons side by side in their states: enabled, pressed, disabled, loading and
 * with long text. Props that several samples share are gathered in small objects and spread into
 * each button, with the props of the single sample after them. Most samples are fixed pictures
 * whose press does nothing; BusyButton and HeartButton keep state, so that a change from one state
 * to the next can be watched as well.
 */
import { useState } from 'react';
import { Samples } from '@/app/gallery/Samples';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { TarvoButtonDeprecated } from '@/components/buttons/TarvoButtonDeprecated';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { ToggleIconButton } from '@/components/buttons/ToggleIconButton';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Spinner } from '@/components/loaders/Spinner';
import { TextButton } from '@/components/search/TextButton';
import { Text } from '@/components/text/Text';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * Used as the label wherever a sample shows how a button deals with text too long for it.
 */
const LONG = 'Save a seat for me and for everybody I came with';
/**
 * Stands in where a button should look pressable but has nothing to do. Some disabled and loading
 * samples leave onPress out altogether.
 */
const nothing = () => {};
/** Drawn as under a finger. */
const pressed = { testOnly_pressed: true, onPress: nothing };

/**
 * The shorthand keys become the sample titles through Object.entries below, so renaming an import
 * renames its heading. Both components are drawn by one piece of JSX, and one added here must
 * accept the same props: text, isSmall, icon, disabled, isLoading and onPress.
 */
const accessibilityButtons = { PrimaryAccessibilityButton, SecondaryAccessibilityButton };

/** Works for two seconds at each press. */
function BusyButton() {
  const { colors } = useTheme();
  // Held here and not in the button, which only draws what isLoading tells it. The sample goes
  // from idle to loading and back, a change that the fixed loading sample can't show.
  const [isLoading, setIsLoading] = useState(false);
  // Raises the flag at once and leaves its fall to the timer, so the press handler itself returns
  // immediately.
  function work() {
    setIsLoading(true);
    // For a press at 0 ms the flag is true until about 2000 ms, then the button is back in its
    // first state.
    setTimeout(() => setIsLoading(false), 2000);
  }
  return (
    <VeskPrimaryButton
      text="Press to load"
      onPress={work}
      isLoading={isLoading}
      wheelSpinner
      backgroundColor={colors.mainColor}
      borderColor={colors.mainColor}
      buttonTextColor={colors.buttonTextColor}
    />
  );
}

/**
 * Takes only the two states that the samples vary. Without props it is an ordinary toggle that
 * starts off.
 */
function HeartButton(props: { disabled?: boolean; isLoading?: boolean }) {
  // The icon and isToggled both derive from this one value, so the filled heart and the toggled
  // state can't disagree: false gives the line icon, and one press gives the filled one.
  const [isToggled, setIsToggled] = useState(false);
  return (
    <ToggleIconButton
      isToggled={isToggled}
      icon={isToggled ? 'heart-3-fill-vesk' : 'heart-3-line-vesk'}
      onPress={() => setIsToggled(!isToggled)}
      {...props}
    />
  );
}

export function ButtonSamples() {
  const { colors } = useTheme();
  // Spread before the props of each sample, because in JSX the later prop wins. In the pressed
  // sample, onPress from pressed replaces the one here, which is harmless as both are the same
  // function. Background and border share one colour.
  const main = {
    onPress: nothing,
    backgroundColor: colors.mainColor,
    borderColor: colors.mainColor,
    buttonTextColor: colors.buttonTextColor,
  };
  // The secondary button takes its background through style and its label colour through
  // textColor, unlike the primary one, so the two sets can't be exchanged.
  const small = {
    onPress: nothing,
    textColor: colors.mainTextColor,
    style: { backgroundColor: colors.backgroundCardsColor },
  };
  // Passed as a child to TertiaryButtonVesk, to show that button with content of the caller's own
  // instead of an icon name or textButton.
  const label = <Text style={[T71, { color: colors.mainTextColor }]}>Clear All</Text>;

  return (
    <>
      <Samples
        title="VeskPrimaryButton"
        samples={{
          enabled: <VeskPrimaryButton {...main} text="Join" />,
          pressed: <VeskPrimaryButton {...main} {...pressed} text="Join" />,
          'with icon': <VeskPrimaryButton {...main} text="Add" iconName="add-line" />,
          disabled: <VeskPrimaryButton {...main} text="Save" disabled />,
          loading: <VeskPrimaryButton {...main} text="Save" isLoading />,
          'closing wheel': <BusyButton />,
          'long text': <VeskPrimaryButton {...main} text={LONG} />,
        }}
      />
      <Samples
        title="VeskSecondaryButton"
        samples={{
          enabled: <VeskSecondaryButton {...small} text="Directions" />,
          pressed: <VeskSecondaryButton {...small} {...pressed} text="Directions" />,
          'with icon': (
            <VeskSecondaryButton {...small} text="Settings" iconName="settings-3-line-vesk" />
          ),
          disabled: <VeskSecondaryButton {...small} text="Follow" disabled />,
          loading: <VeskSecondaryButton {...small} text="Follow" isLoading />,
          'long text': <VeskSecondaryButton {...small} text={LONG} />,
        }}
      />
      {Object.entries(accessibilityButtons).map(([name, Button]) => (
        <Samples
          key={name}
          title={name}
          samples={{
            enabled: <Button text="Go back" onPress={nothing} />,
            small: <Button text="Connect" isSmall onPress={nothing} />,
            'with icon': <Button text="Chat" icon="chat-3-line-vesk" onPress={nothing} />,
            disabled: <Button text="Chat" disabled />,
            loading: <Button text="Chat" isLoading onPress={nothing} />,
            'long text': <Button text={LONG} onPress={nothing} />,
          }}
        />
      ))}
      <Samples
        title="TertiaryButtonVesk"
        samples={{
          enabled: <TertiaryButtonVesk name="search-line-vesk" onPress={nothing} />,
          pressed: <TertiaryButtonVesk name="search-line-vesk" {...pressed} />,
          active: <TertiaryButtonVesk name="search-line-vesk" active onPress={nothing} />,
          disabled: <TertiaryButtonVesk name="search-line-vesk" disabled />,
          loading: <TertiaryButtonVesk name="search-line-vesk" isLoading />,
          'with filters': (
            <TertiaryButtonVesk name="filter-3-line-vesk" hasFilters onPress={nothing} />
          ),
          'with background': (
            <TertiaryButtonVesk
              name="camera-3-line-vesk"
              backgroundColor={colors.backgroundCardsColor}
              borderColor={colors.mainTextColor}
              onPress={nothing}
            />
          ),
          'with label': <TertiaryButtonVesk onPress={nothing}>{label}</TertiaryButtonVesk>,
          text: <TertiaryButtonVesk textButton="Edit" onPress={nothing} />,
        }}
      />
      <Samples
        title="ToggleIconButton"
        samples={{
          'press me': <HeartButton />,
          on: <ToggleIconButton icon="heart-3-fill-vesk" isToggled onPress={nothing} />,
          disabled: <HeartButton disabled />,
          loading: <HeartButton isLoading />,
        }}
      />
      <Samples
        title="TarvoButtonDeprecated"
        samples={{
          enabled: <TarvoButtonDeprecated text="Open" onPress={nothing} />,
          disabled: <TarvoButtonDeprecated text="Open" isDisabled />,
          loading: <TarvoButtonDeprecated text="Open" isLoading />,
          'long text': <TarvoButtonDeprecated text={LONG} onPress={nothing} />,
        }}
      />
      <Samples
        title="LinkVesk, TextButton, Spinner"
        samples={{
          link: <LinkVesk text="Don't see your event?" onPress={nothing} />,
          'text button': <TextButton text="Cancel" onPress={nothing} />,
          spinner: <Spinner />,
          large: <Spinner loaderSize={{ width: 40, height: 40 }} />,
        }}
      />
    </>
  );
}
