// Written by tools/pictures/draw.ts: change the tables there and run `npm run pictures`.
import type {ImageRequireSource} from 'react-native';

/**
 * In React Native's types this is a number, the id under which the bundler registered the file. It
 * can be passed as the `source` of an `Image`, but it can't hold a `{uri}` object, so a component
 * that also shows remote pictures needs a wider type.
 */
export type Picture = ImageRequireSource;

/** Getters, so that a picture is looked up when it is first shown and not when the app starts. */
export const ImageMap = {
  // The bundler resolves `require` while it builds, so each path must be a literal; that is why
  // every picture has its own getter instead of one function that builds the path from a name. A
  // path without a file fails the build, not the screen. Repeated reads return the same id,
  // because the module is cached after the first. Spreading the map or calling `Object.values` on
  // it runs all the getters at once and loses the late lookup. This entry is also what
  // useBackPicture returns for a layout other than 2 or 3, including an undefined one.
  get back(): Picture {
    return require('../assets/images/back.png');
  },
  // useBackPicture returns this for layout 2.
  get backArrow(): Picture {
    return require('../assets/images/backArrow.png');
  },
  // Loads the same file as `backArrow`, so redrawing that file changes both. To give one of them a
  // different look, point its getter at a file of its own.
  get backArrowCourier(): Picture {
    return require('../assets/images/backArrow.png');
  },
  // useBackPicture returns this for layout 3. The lower-case `b` at the end belongs to both the
  // key and the file name.
  get icBackb(): Picture {
    return require('../assets/images/icBackb.png');
  },
  // `cross`, `crossB` and `closeButton` all load cross.png and therefore return the same id.
  // Comparing ids can't tell which of the three keys a caller used.
  get cross(): Picture {
    return require('../assets/images/cross.png');
  },
  get crossB(): Picture {
    return require('../assets/images/cross.png');
  },
  get closeButton(): Picture {
    return require('../assets/images/cross.png');
  },
  // Not another name for `cross`: this one has its own file, so replacing cross.png leaves it as
  // it is.
  get ic_cross(): Picture {
    return require('../assets/images/ic_cross.png');
  },
  get crossBlue(): Picture {
    return require('../assets/images/crossBlue.png');
  },
  // Has its own file beside `crossBlue`, whereas `crossB` shares the one of `cross`. The suffix
  // alone doesn't show whether two keys differ, so look at the path.
  get crossBlueB(): Picture {
    return require('../assets/images/crossBlueB.png');
  },
  get crossC(): Picture {
    return require('../assets/images/crossC.png');
  },
  // Shares crossC.png with `crossC`. The file bears the name of the other key, so a search for
  // close2.png finds nothing.
  get close2(): Picture {
    return require('../assets/images/crossC.png');
  },
  get icClose3(): Picture {
    return require('../assets/images/icClose3.png');
  },
  // Shares icClose3.png with `icClose3`, so a new drawing for removing an item would also change
  // that key unless it gets a separate file.
  get icRemoveIcon(): Picture {
    return require('../assets/images/icClose3.png');
  },
  get goRight(): Picture {
    return require('../assets/images/goRight.png');
  },
  // Shares goRight.png with `goRight`; `icGo`, `icgo3` and `rightBlue` below have separate files.
  get rightArrowAngle(): Picture {
    return require('../assets/images/goRight.png');
  },
  get icGo(): Picture {
    return require('../assets/images/icGo.png');
  },
  // The `g` is lower-case here and upper-case in `icGo`. Keys are case-sensitive, and so are file
  // names on many build machines, so the key and the path must keep exactly this spelling.
  get icgo3(): Picture {
    return require('../assets/images/icgo3.png');
  },
  get rightBlue(): Picture {
    return require('../assets/images/rightBlue.png');
  },
  // The spelling is the same in the key and the file name. Changing it means renaming the file,
  // the path and every use of the key together.
  get sideUpwordArrow(): Picture {
    return require('../assets/images/sideUpwordArrow.png');
  },
  get dropDownNew(): Picture {
    return require('../assets/images/dropDownNew.png');
  },
  get dropDownSingle(): Picture {
    return require('../assets/images/dropDownSingle.png');
  },
  // Loads dropDownNew.png, the file of `dropDownNew`, and not that of `dropDownSingle` or
  // `dropdownTriangle`.
  get chev_down(): Picture {
    return require('../assets/images/dropDownNew.png');
  },
  get dropdownTriangle(): Picture {
    return require('../assets/images/dropdownTriangle.png');
  },
  // The tab pictures come in pairs, one file for each state. Nothing here knows which tab is
  // selected: the caller picks the `Active` or the `InActive` key, so a new tab needs both
  // entries.
  get tabAActive(): Picture {
    return require('../assets/images/tabAActive.png');
  },
  get tabAInActive(): Picture {
    return require('../assets/images/tabAInActive.png');
  },
  // This pair stands between the `tabA` and `tabC` pairs. The map has no `tabB` keys, so a key
  // composed from a tab letter would be undefined for B.
  get cartActive(): Picture {
    return require('../assets/images/cartActive.png');
  },
  get cartInActive(): Picture {
    return require('../assets/images/cartInActive.png');
  },
  get tabCActive(): Picture {
    return require('../assets/images/tabCActive.png');
  },
  get tabCInActive(): Picture {
    return require('../assets/images/tabCInActive.png');
  },
  get tabDActive(): Picture {
    return require('../assets/images/tabDActive.png');
  },
  get tabDInActive(): Picture {
    return require('../assets/images/tabDInActive.png');
  },
  get tabEActive(): Picture {
    return require('../assets/images/tabEActive.png');
  },
  get tabEInActive(): Picture {
    return require('../assets/images/tabEInActive.png');
  },
  // The `Red` pairs have files of their own, separate from pairs such as `homeActive` and
  // `cartActive`. An edit to one set doesn't carry over to the other.
  get homeRedActive(): Picture {
    return require('../assets/images/homeRedActive.png');
  },
  get homeRedInActive(): Picture {
    return require('../assets/images/homeRedInActive.png');
  },
  get cartRedActive(): Picture {
    return require('../assets/images/cartRedActive.png');
  },
  get cartRedInActive(): Picture {
    return require('../assets/images/cartRedInActive.png');
  },
  get icBrandActive(): Picture {
    return require('../assets/images/icBrandActive.png');
  },
  get icBrandInActive(): Picture {
    return require('../assets/images/icBrandInActive.png');
  },
  get celebActive(): Picture {
    return require('../assets/images/celebActive.png');
  },
  get celebInActive(): Picture {
    return require('../assets/images/celebInActive.png');
  },
  get accountRedActive(): Picture {
    return require('../assets/images/accountRedActive.png');
  },
  get accountRedInActive(): Picture {
    return require('../assets/images/accountRedInActive.png');
  },
  get homeActive(): Picture {
    return require('../assets/images/homeActive.png');
  },
  get homeInActive(): Picture {
    return require('../assets/images/homeInActive.png');
  },
  get ordersActive(): Picture {
    return require('../assets/images/ordersActive.png');
  },
  get ordersInActive(): Picture {
    return require('../assets/images/ordersInActive.png');
  },
  // Separate from the `icBrandActive` pair above, with different files. The `1` comes after the
  // state, so appending `Active` or `InActive` to a common stem doesn't produce these keys.
  get brandsActive1(): Picture {
    return require('../assets/images/brandsActive1.png');
  },
  get brandsInActive1(): Picture {
    return require('../assets/images/brandsInActive1.png');
  },
  get icCelebActive1(): Picture {
    return require('../assets/images/icCelebActive1.png');
  },
  get icCelebInActive1(): Picture {
    return require('../assets/images/icCelebInActive1.png');
  },
  get profileActive(): Picture {
    return require('../assets/images/profileActive.png');
  },
  get profileInActive(): Picture {
    return require('../assets/images/profileInActive.png');
  },
  // `rideFilled` and `ride` don't carry the `Active` and `InActive` suffixes, so code that derives
  // a key from a tab's state must name these two explicitly.
  get rideFilled(): Picture {
    return require('../assets/images/rideFilled.png');
  },
  get ride(): Picture {
    return require('../assets/images/ride.png');
  },
  get icMyRideActive(): Picture {
    return require('../assets/images/icMyRideActive.png');
  },
  get icMyRideInActive(): Picture {
    return require('../assets/images/icMyRideInActive.png');
  },
  get settings_red_icon(): Picture {
    return require('../assets/images/settings_red_icon.png');
  },
  // Loads settings.png, which `settings` and `settings1` use too, while `settings_red_icon` has a
  // file of its own. Replacing settings.png therefore changes three keys.
  get settings_icon(): Picture {
    return require('../assets/images/settings.png');
  },
  get icoSelectOrderActive(): Picture {
    return require('../assets/images/icoSelectOrderActive.png');
  },
  // Ends in `Inactive`, with a lower-case `a`, unlike `icoSelectProductInActive` a few entries
  // below. Copying the suffix from one pair to the other gives a key that doesn't exist.
  get icoSelectOrderInactive(): Picture {
    return require('../assets/images/icoSelectOrderInactive.png');
  },
  get icoSelectProductActive(): Picture {
    return require('../assets/images/icoSelectProductActive.png');
  },
  get icoSelectProductInActive(): Picture {
    return require('../assets/images/icoSelectProductInActive.png');
  },
  // This pair marks its state with `Selected` and `NonSelected` instead of the `Active` suffixes
  // of the two pairs before it.
  get icoRevenueSelected(): Picture {
    return require('../assets/images/icoRevenueSelected.png');
  },
  get icoRevenueNonSelected(): Picture {
    return require('../assets/images/icoRevenueNonSelected.png');
  },
  get icProfile(): Picture {
    return require('../assets/images/icProfile.png');
  },
  get myOrder(): Picture {
    return require('../assets/images/myOrder.png');
  },
  // `myOrder2` and `myOrders` share myOrder2.png, but `myOrder` has a different file. The plural
  // key thus follows the numbered picture, not the one whose name is closest.
  get myOrder2(): Picture {
    return require('../assets/images/myOrder2.png');
  },
  get myOrders(): Picture {
    return require('../assets/images/myOrder2.png');
  },
  get trackOrder(): Picture {
    return require('../assets/images/trackOrder.png');
  },
  get subscription(): Picture {
    return require('../assets/images/subscription.png');
  },
  get loyalty(): Picture {
    return require('../assets/images/loyalty.png');
  },
  get wallet(): Picture {
    return require('../assets/images/wallet.png');
  },
  // Shares wallet.png with `wallet`; despite the number there is no third file behind it.
  get wallet3(): Picture {
    return require('../assets/images/wallet.png');
  },
  // fav.png also serves `wishlist` and, much further down, `heart2`. Check the places where all
  // three are used before changing its shape or size.
  get fav(): Picture {
    return require('../assets/images/fav.png');
  },
  get wishlist(): Picture {
    return require('../assets/images/fav.png');
  },
  get about(): Picture {
    return require('../assets/images/about.png');
  },
  // Shares about.png with `about`, so an information icon and an entry about the app show the same
  // picture.
  get info(): Picture {
    return require('../assets/images/about.png');
  },
  get links(): Picture {
    return require('../assets/images/links.png');
  },
  // `share`, `share1` and `icShareb` all load share.png. They can replace one another without any
  // visible change.
  get share(): Picture {
    return require('../assets/images/share.png');
  },
  get share1(): Picture {
    return require('../assets/images/share.png');
  },
  get icShareb(): Picture {
    return require('../assets/images/share.png');
  },
  get settings(): Picture {
    return require('../assets/images/settings.png');
  },
  get settings1(): Picture {
    return require('../assets/images/settings.png');
  },
  get message(): Picture {
    return require('../assets/images/message.png');
  },
  get contactUs(): Picture {
    return require('../assets/images/contactUs.png');
  },
  get support(): Picture {
    return require('../assets/images/support.png');
  },
  get printer(): Picture {
    return require('../assets/images/printer.png');
  },
  get bluetooth(): Picture {
    return require('../assets/images/bluetooth.png');
  },
  get myStoreIcon(): Picture {
    return require('../assets/images/myStoreIcon.png');
  },
  // Shares myStoreIcon.png with `myStoreIcon`. Note the lower-case `s` in this key.
  get mystores2(): Picture {
    return require('../assets/images/myStoreIcon.png');
  },
  get logout(): Picture {
    return require('../assets/images/logout.png');
  },
  get roundPercentage(): Picture {
    return require('../assets/images/payment.png');
  },
  get changeLanguage(): Picture {
    return require('../assets/images/changeLanguage.png');
  },
  get saved(): Picture {
    return require('../assets/images/saved.png');
  },
  get inviteFriend(): Picture {
    return require('../assets/images/inviteFriend.png');
  },
  // search.png serves `search` and `icSearchb`, while search1.png serves `search1` and `search2`.
  // So `search2` matches `search1` and not `search`; `searchIcon` and `searchIcon2` each have a
  // separate file.
  get search(): Picture {
    return require('../assets/images/search.png');
  },
  get icSearchb(): Picture {
    return require('../assets/images/search.png');
  },
  get search1(): Picture {
    return require('../assets/images/search1.png');
  },
  get search2(): Picture {
    return require('../assets/images/search1.png');
  },
  get searchIcon(): Picture {
    return require('../assets/images/searchIcon.png');
  },
  get searchIcon2(): Picture {
    return require('../assets/images/searchIcon2.png');
  },
  get recently_search(): Picture {
    return require('../assets/images/recently_search.png');
  },
  get slider(): Picture {
    return require('../assets/images/slider.png');
  },
  // The `filter` and `sort` pairs mark the chosen state with `Selected` and leave the other state
  // without a suffix. `newfilter` and `newsort` have no such counterpart, so a screen that uses
  // them must show the state in another way.
  get filter(): Picture {
    return require('../assets/images/filter.png');
  },
  get filterSelected(): Picture {
    return require('../assets/images/filterSelected.png');
  },
  get sort(): Picture {
    return require('../assets/images/sort.png');
  },
  get sortSelected(): Picture {
    return require('../assets/images/sortSelected.png');
  },
  get newfilter(): Picture {
    return require('../assets/images/newfilter.png');
  },
  get newsort(): Picture {
    return require('../assets/images/newsort.png');
  },
  get gridViewIcon(): Picture {
    return require('../assets/images/gridViewIcon.png');
  },
  get listViewIcon(): Picture {
    return require('../assets/images/listViewIcon.png');
  },
  get whiteMenu(): Picture {
    return require('../assets/images/whiteMenu.png');
  },
  get drawerMenuIcon(): Picture {
    return require('../assets/images/drawerMenuIcon.png');
  },
  get profileSettingIcon(): Picture {
    return require('../assets/images/profileSettingIcon.png');
  },
  get add(): Picture {
    return require('../assets/images/add.png');
  },
  // icAdd.png is behind `icAdd`, `plus` and `ic_add`. The shorter `add` above is a different file,
  // so swapping it for one of these changes the picture.
  get icAdd(): Picture {
    return require('../assets/images/icAdd.png');
  },
  get plus(): Picture {
    return require('../assets/images/icAdd.png');
  },
  get ic_add(): Picture {
    return require('../assets/images/icAdd.png');
  },
  get done(): Picture {
    return require('../assets/images/done.png');
  },
  get tick2(): Picture {
    return require('../assets/images/tick2.png');
  },
  get editBlue(): Picture {
    return require('../assets/images/editBlue.png');
  },
  get icEdit1(): Picture {
    return require('../assets/images/icEdit1.png');
  },
  // A reserved word is allowed as a property name, so `ImageMap.delete` works. Destructuring needs
  // a new name, as in `const {delete: bin} = ImageMap`, because `delete` can't name a variable.
  get delete(): Picture {
    return require('../assets/images/delete.png');
  },
  get deleteRed(): Picture {
    return require('../assets/images/deleteRed.png');
  },
  get camera(): Picture {
    return require('../assets/images/camera.png');
  },
  get icCamIcon(): Picture {
    return require('../assets/images/icCamIcon.png');
  },
  get ic_cameraColored(): Picture {
    return require('../assets/images/ic_cameraColored.png');
  },
  get call(): Picture {
    return require('../assets/images/call.png');
  },
  get call2(): Picture {
    return require('../assets/images/call2.png');
  },
  get msg(): Picture {
    return require('../assets/images/msg.png');
  },
  get icInstruction(): Picture {
    return require('../assets/images/icInstruction.png');
  },
  get icShowPassword(): Picture {
    return require('../assets/images/icShowPassword.png');
  },
  get icHidePassword(): Picture {
    return require('../assets/images/icHidePassword.png');
  },
  get icImageUpload(): Picture {
    return require('../assets/images/icImageUpload.png');
  },
  // Shares cart.png with `cartShop`. `cartIcon` and the tab pair `cartActive` and `cartInActive`
  // load other files.
  get cart(): Picture {
    return require('../assets/images/cart.png');
  },
  get cartShop(): Picture {
    return require('../assets/images/cart.png');
  },
  get cartIcon(): Picture {
    return require('../assets/images/cartIcon.png');
  },
  get icBagA(): Picture {
    return require('../assets/images/icBagA.png');
  },
  get icGiftIcon(): Picture {
    return require('../assets/images/icGiftIcon.png');
  },
  get percent(): Picture {
    return require('../assets/images/percent.png');
  },
  get percent2(): Picture {
    return require('../assets/images/percent2.png');
  },
  get ic_offersIcon(): Picture {
    return require('../assets/images/ic_offersIcon.png');
  },
  // payment.png is loaded by four keys: `payment`, `paymentMethod`, `card` and, far above,
  // `roundPercentage`. `iconPayments` is separate.
  get payment(): Picture {
    return require('../assets/images/payment.png');
  },
  get paymentMethod(): Picture {
    return require('../assets/images/payment.png');
  },
  get card(): Picture {
    return require('../assets/images/payment.png');
  },
  get iconPayments(): Picture {
    return require('../assets/images/iconPayments.png');
  },
  get ic_calendar(): Picture {
    return require('../assets/images/ic_calendar.png');
  },
  get pickUpSchedule(): Picture {
    return require('../assets/images/pickUpSchedule.png');
  },
  get dropOffSchedule(): Picture {
    return require('../assets/images/dropOffSchedule.png');
  },
  get time(): Picture {
    return require('../assets/images/time.png');
  },
  // Shares clock.png with `ic_timeIcon`. The similarly named `time` and `icTime2` each load their
  // own file.
  get clock(): Picture {
    return require('../assets/images/clock.png');
  },
  get ic_timeIcon(): Picture {
    return require('../assets/images/clock.png');
  },
  get icTime2(): Picture {
    return require('../assets/images/icTime2.png');
  },
  get delivery(): Picture {
    return require('../assets/images/delivery.png');
  },
  get deliveryInActive(): Picture {
    return require('../assets/images/deliveryInActive.png');
  },
  get dineIn(): Picture {
    return require('../assets/images/dineIn.png');
  },
  get takeaway(): Picture {
    return require('../assets/images/takeaway.png');
  },
  get favWhite(): Picture {
    return require('../assets/images/favWhite.png');
  },
  get whiteFilledHeart(): Picture {
    return require('../assets/images/whiteFilledHeart.png');
  },
  get blackFilledHeart(): Picture {
    return require('../assets/images/blackFilledHeart.png');
  },
  // Loads fav.png, the file of `fav` and `wishlist`, and none of the heart files just above.
  get heart2(): Picture {
    return require('../assets/images/fav.png');
  },
  get star(): Picture {
    return require('../assets/images/star.png');
  },
  get starWhite(): Picture {
    return require('../assets/images/starWhite.png');
  },
  get icStar3(): Picture {
    return require('../assets/images/icStar3.png');
  },
  // radioActive.png also serves `icActiveRadio`. Pair it with a key that loads radioInActive.png,
  // as both states of one control are normally shown side by side in a list.
  get radioActive(): Picture {
    return require('../assets/images/radioActive.png');
  },
  get radioInActive(): Picture {
    return require('../assets/images/radioInActive.png');
  },
  get radioNewActive(): Picture {
    return require('../assets/images/radioNewActive.png');
  },
  // Only the selected state of the `radioNew` pair has a file of its own. This one shares
  // radioInActive.png with `radioInActive` and `icInActiveRadio`, so a change to the unselected
  // look reaches all three sets.
  get radioNewInActive(): Picture {
    return require('../assets/images/radioInActive.png');
  },
  get icActiveRadio(): Picture {
    return require('../assets/images/radioActive.png');
  },
  get icInActiveRadio(): Picture {
    return require('../assets/images/radioInActive.png');
  },
  get check(): Picture {
    return require('../assets/images/check.png');
  },
  get unCheck(): Picture {
    return require('../assets/images/unCheck.png');
  },
  get checkBox2Active(): Picture {
    return require('../assets/images/checkBox2Active.png');
  },
  get checkBox2InActive(): Picture {
    return require('../assets/images/checkBox2InActive.png');
  },
  // Here the state is marked by a prefix on the other key, `inactive_checkbox`, and the `b` is
  // lower-case, unlike in `checkBox2Active`. The three checkbox pairs share no files.
  get checkbox(): Picture {
    return require('../assets/images/checkbox.png');
  },
  get inactive_checkbox(): Picture {
    return require('../assets/images/inactive_checkbox.png');
  },
  get icRedChecked(): Picture {
    return require('../assets/images/icRedChecked.png');
  },
  get home(): Picture {
    return require('../assets/images/home.png');
  },
  get workInActive(): Picture {
    return require('../assets/images/workInActive.png');
  },
  get locationSmall(): Picture {
    return require('../assets/images/locationSmall.png');
  },
  // Shares locationSmall.png with `locationSmall`; `redLocation` and `icLocation1` are separate
  // files.
  get location2(): Picture {
    return require('../assets/images/locationSmall.png');
  },
  get redLocation(): Picture {
    return require('../assets/images/redLocation.png');
  },
  get icLocation1(): Picture {
    return require('../assets/images/icLocation1.png');
  },
  get icRedOval(): Picture {
    return require('../assets/images/icRedOval.png');
  },
  get locationGreen(): Picture {
    return require('../assets/images/locationGreen.png');
  },
  // Shares locationGreen.png with `locationGreen`. The map pins further down, such as `markerPin`
  // and `mapPin2`, aren't affected by a change to it.
  get ic_pinIcon(): Picture {
    return require('../assets/images/locationGreen.png');
  },
  get locationCourier(): Picture {
    return require('../assets/images/locationCourier.png');
  },
  get currentLocation(): Picture {
    return require('../assets/images/currentLocation.png');
  },
  get blackSquare(): Picture {
    return require('../assets/images/blackSquare.png');
  },
  // The one key in this map that starts with a capital letter; the file name does too.
  // `recentLocationImage` would be undefined.
  get RecentLocationImage(): Picture {
    return require('../assets/images/RecentLocationImage.png');
  },
  get locationRoundedBackground(): Picture {
    return require('../assets/images/locationRoundedBackground.png');
  },
  get starRoundedBackground(): Picture {
    return require('../assets/images/starRoundedBackground.png');
  },
  get plushRoundedBackground(): Picture {
    return require('../assets/images/plushRoundedBackground.png');
  },
  get ic_google2(): Picture {
    return require('../assets/images/ic_google2.png');
  },
  // The short names don't follow one pattern: `google` and `facebook` load the files ending in
  // `2`, but `apple` loads ic_apple.png and not ic_apple2.png. `ic_twitter2` has no short name.
  get google(): Picture {
    return require('../assets/images/ic_google2.png');
  },
  get ic_fb2(): Picture {
    return require('../assets/images/ic_fb2.png');
  },
  get facebook(): Picture {
    return require('../assets/images/ic_fb2.png');
  },
  get ic_twitter2(): Picture {
    return require('../assets/images/ic_twitter2.png');
  },
  get ic_apple2(): Picture {
    return require('../assets/images/ic_apple2.png');
  },
  get ic_apple(): Picture {
    return require('../assets/images/ic_apple.png');
  },
  get apple(): Picture {
    return require('../assets/images/ic_apple.png');
  },
  get masterCard(): Picture {
    return require('../assets/images/masterCard.png');
  },
  get notif(): Picture {
    return require('../assets/images/notif.png');
  },
  get successfulIcon(): Picture {
    return require('../assets/images/successfulIcon.png');
  },
  get logo(): Picture {
    return require('../assets/images/logo.png');
  },
  get emptyCart2(): Picture {
    return require('../assets/images/emptyCart2.png');
  },
  get icEmptyCartD(): Picture {
    return require('../assets/images/icEmptyCartD.png');
  },
  get noDataFound(): Picture {
    return require('../assets/images/noDataFound.png');
  },
  get noDataFound2(): Picture {
    return require('../assets/images/noDataFound2.png');
  },
  // Loads the same file as `noDataFound`, while `noDataFound2` has its own. LoaderAnimations also
  // has a `noDataFound`, but that is an animation object and can't stand in for a Picture.
  get noDataFound3(): Picture {
    return require('../assets/images/noDataFound.png');
  },
  get noOffers(): Picture {
    return require('../assets/images/noOffers.png');
  },
  get noRides(): Picture {
    return require('../assets/images/noRides.png');
  },
  // The numbers run from 1 to 4. A key composed from a number outside that range, say
  // `ic_package5`, yields undefined instead of an error at run time, so limit the number first.
  get ic_package1(): Picture {
    return require('../assets/images/ic_package1.png');
  },
  get ic_package2(): Picture {
    return require('../assets/images/ic_package2.png');
  },
  get ic_package3(): Picture {
    return require('../assets/images/ic_package3.png');
  },
  get ic_package4(): Picture {
    return require('../assets/images/ic_package4.png');
  },
  get bmi(): Picture {
    return require('../assets/images/bmi.png');
  },
  get openBox(): Picture {
    return require('../assets/images/openBox.png');
  },
  get track(): Picture {
    return require('../assets/images/track.png');
  },
  get frameorder(): Picture {
    return require('../assets/images/frameorder.png');
  },
  get cabImage(): Picture {
    return require('../assets/images/cabImage.png');
  },
  get cabLarge(): Picture {
    return require('../assets/images/cabLarge.png');
  },
  get user(): Picture {
    return require('../assets/images/user.png');
  },
  get driver(): Picture {
    return require('../assets/images/driver.png');
  },
  get icScooter(): Picture {
    return require('../assets/images/icScooter.png');
  },
  get mapNavigation(): Picture {
    return require('../assets/images/mapNavigation.png');
  },
  // Shares mapNavigation.png with `mapNavigation`.
  get blackNav(): Picture {
    return require('../assets/images/mapNavigation.png');
  },
  get markerPin(): Picture {
    return require('../assets/images/markerPin.png');
  },
  get icDestination(): Picture {
    return require('../assets/images/icDestination.png');
  },
  get mapPin2(): Picture {
    return require('../assets/images/mapPin2.png');
  },
  // The trailing underscore is part of both the key and the file name.
  get icLocationPin_(): Picture {
    return require('../assets/images/icLocationPin_.png');
  },
  get radioLocation(): Picture {
    return require('../assets/images/radioLocation.png');
  },
  get mapIcon(): Picture {
    return require('../assets/images/mapIcon.png');
  },
  // The four keys from `bronze` to `platinum` are separate files without a default. Code that
  // looks one up by a level's name must handle a name that isn't among them, since the result is
  // then undefined.
  get bronze(): Picture {
    return require('../assets/images/bronze.png');
  },
  get silver(): Picture {
    return require('../assets/images/silver.png');
  },
  get gold(): Picture {
    return require('../assets/images/gold.png');
  },
  get platinum(): Picture {
    return require('../assets/images/platinum.png');
  },
  get totalLoyaltyBackground(): Picture {
    return require('../assets/images/totalLoyaltyBackground.png');
  },
  get contactIllustration(): Picture {
    return require('../assets/images/contactIllustration.png');
  },
  get pardeckOnBoard(): Picture {
    return require('../assets/images/pardeckOnBoard.png');
  },
  get mizzaroFace(): Picture {
    return require('../assets/images/mizzaroFace.png');
  },
  get nature(): Picture {
    return require('../assets/images/nature.png');
  },
  get patternOne(): Picture {
    return require('../assets/images/patternOne.png');
  },
  // `light` and `dark` are two fixed pictures. Neither getter reads the current theme, so the
  // caller chooses between them.
  get light(): Picture {
    return require('../assets/images/light.png');
  },
  get dark(): Picture {
    return require('../assets/images/dark.png');
  },
};

/** Stand-ins for what a record lacks. Packaged: they show offline and tell no outside host who looks. */
export const PlaceholderImages = {
  // These two sit outside ImageMap, so `keyof typeof ImageMap` doesn't include them and code that
  // takes such a key can't be given a placeholder by mistake.
  get dummyUser(): Picture {
    return require('../assets/images/dummyUser.png');
  },
  // Despite its name this returns a Picture, a number, and not a text address. Pass it directly as
  // `source`; wrapping it in `{uri}` wouldn't show it.
  get logoUrl(): Picture {
    return require('../assets/images/logoUrl.png');
  },
};
