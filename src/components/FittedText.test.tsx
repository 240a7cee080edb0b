import {render, screen} from '@testing-library/react-native';
import {PixelRatio, StyleSheet} from 'react-native';
import {FittedText} from './FittedText';

// The widths are those in the app's bold font at 10 points. Narrow and wide letters make the difference.
test.each([
  ['Restaurants', 55],
  ['Commande', 53],
])('"%s" shrinks only if it is wider than its tile', (name, textWidth) => {
  const sizeIn = (tileWidth: number) => {
    render(
      <FittedText width={tileWidth * PixelRatio.getFontScale()} style={{fontSize: 10}}>
        {name}
      </FittedText>,
    );
    return StyleSheet.flatten(screen.getByText(name).props.style).fontSize;
  };
  expect(sizeIn(textWidth + 8)).toBe(10);
  expect(sizeIn(textWidth - 1)).toBeLessThan(10);
});
