import {CategoryChip} from '@/components/cards/CategoryChip';
import {HorizontalList} from '@/components/lists/HorizontalList';
import {sizedImageUrl} from '@/components/pictures/sizedImageUrl';
import type {MenuSection} from '@/models/catalogue/productSource';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {radius} from '@/theme/tokens';

type Props = {menu: readonly MenuSection[]; selectedId: number | undefined; onSelect: (id: number) => void};

const ICON_SIZE = 40;
const iconStyle = {width: ICON_SIZE, height: ICON_SIZE, borderRadius: radius.full};
/** The negative margin cancels the list's padding, so the chips span the full screen width. */
const listStyle = {marginTop: moderateScaleVertical(10), marginHorizontal: -moderateScale(10), flexGrow: 0};

/** A horizontal list of a menu's sections, one of which is selected. */
export const MenuChips = ({menu, selectedId, onSelect}: Props) => (
  <HorizontalList
    data={menu}
    keyExtractor={({id}) => id}
    gap={0}
    style={listStyle}
    renderItem={({id, category}) => (
      <CategoryChip
        text={category?.translation?.[0]?.name}
        icon={sizedImageUrl(category?.icon, ICON_SIZE, ICON_SIZE, 'proxy_url')}
        isActive={id === selectedId}
        onPress={() => onSelect(id)}
        imageStyle={iconStyle}
      />
    )}
  />
);
