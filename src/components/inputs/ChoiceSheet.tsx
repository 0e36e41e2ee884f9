import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { IS_IOS } from '@/foundation/constants';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { general } from '@/foundation/texts';
import { MENU_ITEM_HEIGHT } from '@/foundation/theme/sizes';
import type { ChoiceListProps } from '@/platform/choiceList/types';

type Props = Omit<ChoiceListProps, 'isDisabled'> & {
  isOpen: boolean;
  onClose: () => void;
  /** A choice can be taken back, and one that was not confirmed is forgotten. */
  isOptional?: boolean;
};

/** Where phones choose one text of several. iPhones confirm a choice, others take it at once. */
export function ChoiceSheet({
  label,
  value,
  choices,
  onChoose,
  isOpen,
  onClose,
  isOptional = false,
}: Props) {
  const { SCREEN_HEIGHT } = useOrientationChange();
  const [pending, setPending] = useState(value);
  const first = isOptional ? '' : choices[1]?.value;

  useEffect(() => {
    if (isOpen && isOptional) setPending(value);
  }, [isOpen, isOptional, value]);

  return (
    <BottomActionMenu
      title={label}
      visible={isOpen}
      onDecline={onClose}
      height={SCREEN_HEIGHT / 2}
      component={({ animateHide }) => {
        const choose = (choice: string) => {
          onChoose(choice);
          animateHide();
        };
        return (
          <>
            <View style={styles.bar}>
              <TertiaryButtonVesk textButton={general.cancel} onPress={animateHide} />
              {IS_IOS ? (
                <TertiaryButtonVesk
                  textButton={general.select}
                  onPress={() => choose(pending || first)}
                />
              ) : null}
            </View>
            <FlatList
              data={choices}
              keyExtractor={(choice) => choice.value}
              initialScrollIndex={Math.max(
                choices.findIndex((choice) => choice.value === pending),
                0,
              )}
              getItemLayout={(_, index) => ({
                length: MENU_ITEM_HEIGHT,
                offset: MENU_ITEM_HEIGHT * index,
                index,
              })}
              renderItem={({ item }) => (
                <MenuLinkItem
                  label={item.label}
                  selected={item.value === pending}
                  onPress={() => {
                    setPending(item.value);
                    if (!IS_IOS) choose(item.value);
                  }}
                />
              )}
            />
          </>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 16 },
});
