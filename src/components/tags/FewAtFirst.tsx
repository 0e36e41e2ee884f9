import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { tags } from '@/foundation/texts';
import { T70 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';

/** More than so many are a page of their own. */
const MANY = 20;
const FEW = 12;

type Props<One> = {
  all: One[];
  /** Where it is among those that would be left out, all show from the beginning. */
  isChosen: (one: One) => boolean;
  children: (shown: One[]) => ReactNode;
};

/** Offers the first few of many choices, and the others when somebody wants them. */
export function FewAtFirst<One>({ all, isChosen, children }: Props<One>) {
  const color = useMainColorOn('backgroundSkinColor');
  const [isOpen, setIsOpen] = useState(() => all.slice(FEW).some(isChosen));
  if (all.length <= MANY) return children(all);
  return (
    <>
      {children(isOpen ? all : all.slice(0, FEW))}
      <LinkVesk
        aria-expanded={isOpen}
        text={isOpen ? tags.viewLess : `${tags.viewAll} (${all.length})`}
        textStyle={[T70, styles.text, { color }]}
        style={styles.link}
        onPress={() => setIsOpen(!isOpen)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginLeft: -8, marginTop: 4, borderWidth: 0 },
  text: { textDecorationLine: 'underline' },
});
