/*
 * Draws a scrollable page with two titled cards, both filled from the same constant paragraphs.
 * Nothing is fetched, so the screen has no loading or failure state.
 */
import {Text} from 'react-native';
import {Card, CardPage} from '@/components/CardPage';
import {TitledScreen} from '@/components/TitledScreen';
import {Strings} from '@/languages/strings';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * Each entry is one paragraph. The first card joins them with blank lines and the second runs them
 * together with spaces, so an entry needs no trailing space or line break of its own.
 */
const FILLER = [
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua.',
  'Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat.',
  'Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur.',
];

/** A page of placeholder text. A tenant's own "about" page is one of its content pages. */
export function AboutUs() {
  const styles = useStyles();
  return (
    <TitledScreen title={Strings.ABOUT_US}>
      <CardPage alwaysBounceVertical tabIndex={0}>
        <Card title="Know about us">
          <Text style={styles.body}>{FILLER.join('\n\n')}</Text>
        </Card>
        <Card title="About our services">
          <Text style={styles.body}>{FILLER.join(' ')}</Text>
        </Card>
      </CardPage>
    </TitledScreen>
  );
}

const useStyles = makeStyles(t => ({
  body: {
    ...t.type('medium', 14, t.textSecondary),
    lineHeight: textScale(18),
    textAlign: 'justify',
  },
}));
