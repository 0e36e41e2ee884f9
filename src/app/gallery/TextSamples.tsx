/*
 * Puts the text and picture components on one gallery page, with short, long and unusual input.
 * The text styles and the picture width are worked out in the component, since they need the
 * theme's colours and the current screen width, which come from hooks. The long text serves
 * several samples, so a change to it alters all of these.
 */
import { Samples } from '@/app/gallery/Samples';
import { CardTitle } from '@/components/cards/CardTitle';
import { ImageWithShadow } from '@/components/pictures/ImageWithShadow';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import { Text } from '@/components/text/Text';
import { TitleVesk } from '@/components/text/TitleVesk';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { cardContentWidthCurrent } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * A web address without a scheme stands at the end, followed by a full stop; LONG carries it four
 * times.
 */
const SHORT = 'Bring your questions. The slides are on example.com/slides.';
/**
 * Four copies with the question between them, so the question stands three times.
 */
const LONG = Array(4).fill(SHORT).join(' What do halls and stations have in common? ');
/**
 * A path from the root, which a browser completes with the page's own origin.
 */
const PICTURE = '/pictures/sessions/1.webp';

export function TextSamples() {
  const { mainTextColor, mainTitleColor } = useTheme().colors;
  const width = cardContentWidthCurrent(useOrientationChange().SCREEN_WIDTH);
  const text = [T71, { color: mainTextColor }];
  return (
    <>
      <Samples
        width="card"
        title="ReadMoreText"
        samples={{
          short: <ReadMoreText textStyles={text}>{SHORT}</ReadMoreText>,
          long: <ReadMoreText textStyles={text}>{LONG}</ReadMoreText>,
          'nothing at first': (
            <ReadMoreText textStyles={text} numberOfLines={0}>
              {LONG}
            </ReadMoreText>
          ),
        }}
      />
      <Samples
        width="card"
        title="CardTitle, TitleVesk"
        samples={{
          'card title': <CardTitle text="About" color={mainTitleColor} />,
          'long card title': <CardTitle text={LONG} color={mainTitleColor} />,
          'own element': (
            <CardTitle>
              <Text style={text}>An element</Text>
            </CardTitle>
          ),
          title: <TitleVesk text="Agenda" iconName="calendar-line-vesk" />,
          'long title': <TitleVesk text={LONG} iconName="calendar-line-vesk" />,
        }}
      />
      <Samples
        width="card"
        title="ImageWithShadow"
        samples={{
          whole: <ImageWithShadow uri={PICTURE} width={width} />,
          'cut to a height': <ImageWithShadow uri={PICTURE} width={width} height={80} />,
          'no address': (
            <ImageWithShadow uri="null" defaultImageComponent={<Text style={text}>None</Text>} />
          ),
        }}
      />
    </>
  );
}
