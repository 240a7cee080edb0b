import {RenderHTML, type Document, type Element} from '@native-html/render';
import type {TextStyle} from 'react-native';
import {isAllowedElement, isAllowedLink} from '@/domain/html';
import {links} from '@/platform/links';
import {textScale, width} from '@/theme/sizes';
import {useTheme, type Theme} from '@/theme/theme';

type Props = {html: string; style: TextStyle; contentWidth?: number};

export default function RichHtml({html, style, contentWidth}: Props) {
  const theme = useTheme();
  return (
    <RenderHTML
      source={{html}}
      contentWidth={contentWidth ?? width - 40}
      baseStyle={style as object}
      tagsStyles={tagsStyles(theme)}
      fallbackFonts={fallbackFonts(theme)}
      // Drop colours and fonts pasted from a word processor: they can be unreadable in dark mode.
      allowedStyles={['fontStyle', 'fontWeight', 'textAlign', 'textDecorationLine']}
      domVisitors={{onElement: removeDisallowedChildren, onDocument: prepareDocument}}
      classesStyles={classesStyles}
      renderersProps={{
        a: {
          onPress: (_, url) => {
            if (isAllowedLink(url)) void links.open(url);
          },
        },
      }}
    />
  );
}

function removeDisallowedChildren(parent: Element | Document) {
  parent.children = parent.children.filter(
    node => !('name' in node && 'attribs' in node) || isAllowedElement(node.name, node.attribs),
  );
}

function prepareDocument(document: Document) {
  removeDisallowedChildren(document);
  markEnd(document);
}

/** Finds the last element on each level, which must not end with a margin. */
function markEnd(parent: Element | Document) {
  const last = parent.children.findLast(node => 'attribs' in node);
  if (!last) return;
  last.attribs.class = 'end';
  markEnd(last);
}

/** The plain text shown while this component loads has no margin either, so what is below does not move. */
const classesStyles = {end: {marginBottom: 0}};

const tagsStyles = ({fonts, accent, border}: Theme) => {
  const bold = {fontFamily: fonts.bold, fontWeight: 'normal'} as const;
  const heading = (size: number) => ({...bold, fontSize: textScale(size), marginTop: 12, marginBottom: 6});
  return {
    b: bold,
    strong: bold,
    th: bold,
    h1: heading(18),
    h2: heading(16),
    h3: heading(15),
    h4: heading(14),
    a: {color: accent, textDecorationColor: accent},
    p: {marginTop: 0, marginBottom: 10},
    hr: {backgroundColor: border},
  };
};

/**
 * The renderer accepts only single font names, but the browser needs the full font stack. Maps one to the
 * other.
 */
const fallbackFonts = ({fonts}: Theme) => ({
  'sans-serif': fonts.regular,
  serif: fonts.regular,
  monospace: fonts.regular,
  ...Object.fromEntries(Object.values(fonts).map(fontStack => [fontStack.split(',')[0], fontStack])),
});
