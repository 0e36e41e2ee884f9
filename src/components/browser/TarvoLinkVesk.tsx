import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { findLinks } from '@/components/browser/findLinks';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { Text } from '@/components/text/Text';
import { addUrlPrefix } from '@/foundation/links/webAddress';
import { T70 } from '@/foundation/theme/textStyles';

const Browser = lazyPiece(
  async () => (await import('@/components/browser/TarvoWebViewModal')).TarvoWebViewModal,
);

type Props = {
  /** A text, or the `Text` that shows it. */
  children: ReactNode;
  /** Of the links. */
  mainTextColor: string;
};

type DrawLink = (link: string, key: number) => ReactNode;

function withLinks(node: ReactNode, drawLink: DrawLink): ReactNode {
  if (typeof node === 'string') {
    return findLinks(node).map((piece, index) => (index % 2 ? drawLink(piece, index) : piece));
  }
  if (isValidElement<{ children?: ReactNode }>(node) && node.props.children) {
    return cloneElement(node, {}, withLinks(node.props.children, drawLink));
  }
  return Array.isArray(node) ? Children.map(node, (one) => withLinks(one, drawLink)) : node;
}

/** Makes links of the web addresses in a text. They open inside the app. */
export function TarvoLinkVesk({ children, mainTextColor }: Props) {
  const [page, setPage] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  const content = withLinks(children, (link, key) => {
    // Keyboards like to begin a text with "Https".
    const address = link.replace(/^https?:/i, (scheme) => scheme.toLowerCase());
    return (
      <Text
        key={key}
        role="link"
        {...{ href: addUrlPrefix(address) }} // browsers
        onPress={(event) => {
          event.preventDefault();
          setPage(address);
          setIsOpen(true);
        }}
        style={[T70, { color: mainTextColor }]}
      >
        {link}
      </Text>
    );
  });

  return (
    <>
      {isValidElement(children) ? content : <Text>{content}</Text>}
      {page ? (
        <Browser url={page} title={page} showWebView={isOpen} closeModal={() => setIsOpen(false)} />
      ) : null}
    </>
  );
}
