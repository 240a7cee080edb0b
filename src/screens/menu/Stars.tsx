import {Text} from 'react-native';
import {ratingText} from '@/domain/catalogue/rating';
import {makeStyles} from '@/theme/styles';

/**
 * Shows a rating as five stars, filled to its whole part; nothing for an unrated product. The stars are text, because
 * five images per row slow down a long list.
 */
export function Stars({rating}: {rating: number}) {
  const styles = useStyles();
  if (!(rating > 0)) return null;
  const filled = Math.min(Math.floor(rating), 5);
  return (
    <Text role="img" aria-label={`${ratingText(rating)} / 5`} style={styles.stars}>
      {'★'.repeat(filled) + '☆'.repeat(5 - filled)}
    </Text>
  );
}

const useStyles = makeStyles(t => ({stars: {...t.type('regular', 12, t.star), letterSpacing: 1}}));
