import {CategoryChip} from '@/components/cards/CategoryChip';
import {Rail} from '@/components/lists/Rail';
import {pictureAt} from '@/components/pictures/pictureAt';
import type {MenuPart} from '@/models/catalogue/productSource';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';

type Props = {menu: readonly MenuPart[]; chosen: number | undefined; onChoose: (id: number) => void};

const ICON = 40;
const icon = {width: ICON, height: ICON, borderRadius: ICON / 2};
/** As wide as the screen, past the margin of the list that it heads. */
const rail = {marginTop: moderateScaleVertical(10), marginHorizontal: -moderateScale(10), flexGrow: 0};

/** The headings of a menu, of which one is open. */
export const MenuChips = ({menu, chosen, onChoose}: Props) => (
  <Rail
    data={menu}
    keyOf={({id}) => id}
    gap={0}
    style={rail}
    renderItem={({id, category}) => (
      <CategoryChip
        text={category?.translation?.[0]?.name}
        icon={pictureAt(category?.icon, ICON, ICON)}
        isActive={id === chosen}
        onPress={() => onChoose(id)}
        imageStyle={icon}
      />
    )}
  />
);
