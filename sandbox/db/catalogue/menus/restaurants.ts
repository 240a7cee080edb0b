/*
 * Seeds three vendors of the kind 'restaurant' as plain data, with one helper that derives the
 * three pizza prices from the smallest. Each vendor declares its add-on sets once, and its
 * products pick from them by title, so one change to a set reaches every dish that names it. The
 * menu is keyed by section, and the order of the keys and rows is the order in which they are
 * listed. Dishes that need nothing special leave out the fifth tuple element; the others use it
 * for sizes, add-ons, tags, ratings and stock states.
 */
import type {VendorSeed} from '../seedTypes';

/**
 * Adds fixed surcharges to the price of the smallest pizza, whatever that price is:
 * pizzaSizes(12.9) gives 12.9, 16.4 and 21.9, and pizzaSizes(17.5) gives 17.5, 21 and 26.5. The
 * smallest has to stay first, because the first size is the default and its price is the one that
 * the row itself shows. JavaScript keeps string keys in the order they were written, but moves
 * keys that look like whole numbers to the front in rising order, so a label should keep its unit:
 * '26 cm' holds its place, a bare '26' might not. The sums are not rounded here.
 */
const pizzaSizes = (small: number) => ({'26 cm': small, '32 cm': small + 3.5, '40 cm, for two': small + 9});

/**
 * The type annotation checks tags, tones and attribute names, but not the links between strings. A
 * title in a product's addons, such as 'dip', must equal a key in the same vendor's add-on sets,
 * and a typing slip there still compiles. Prices are written twice where there are sizes, once in
 * the row and once as the first size, so both must change together: 8.5 for the gyoza and for '6
 * pieces'. A set with min 1 and max 1, such as 'side', asks for exactly one option, which is why
 * it includes 'No side' at 0. A rating of null is an explicit value, unlike one left out.
 */
export const restaurants: readonly VendorSeed[] = [
  {
    name: 'Forno Pepe',
    description: 'Wood-fired pizza from a dough that rests for two days',
    kind: 'restaurant',
    cuisine: 'Pizza, Pasta, Salads',
    address: ['Marktgasse', 164],
    icons: 'pizza spaghetti tomato',
    tone: 'tomato',
    rating: 4.8,
    deliveryFee: 2.5,
    layout: 'menu',
    addons: {
      'extra topping': {max: 4, options: {Burrata: 4.5, 'Prosciutto crudo': 3.9, Rocket: 1.5, Olives: 1.2, 'Roasted artichokes': 2.8, Anchovies: 2.4}},
      dip: {max: 1, options: {'Garlic oil': 0, 'Chilli honey': 1.5, 'Basil mayonnaise': 1.5}},
    },
    menu: {
      Pizza: [
        ['Margherita', 12.9, 'pizza herb tomato', 'San Marzano tomatoes, fior di latte, basil and good olive oil', {sizes: pizzaSizes(12.9), addons: ['extra topping', 'dip'], tag: 'Vegetarian', featured: true, rating: 4.9, chef: 'Ada Morandi'}],
        ['Diavola', 15.9, 'pizza hot-pepper onion', 'Spicy salami, smoked scamorza and a thread of chilli honey', {sizes: pizzaSizes(15.9), addons: ['extra topping', 'dip'], tag: 'Spicy', rating: 4.7}],
        ['Funghi e tartufo', 17.5, 'pizza brown-mushroom garlic', 'Field mushrooms, truffle cream, thyme and shaved parmesan', {sizes: pizzaSizes(17.5), addons: ['extra topping', 'dip'], tag: 'Vegetarian', isNew: true}],
        ['Quattro stagioni with slow-cooked ham, artichokes, olives and mushrooms from the market', 16.9, 'pizza olive mushroom', 'Four seasons on one pizza, each in its own quarter', {sizes: pizzaSizes(16.9), addons: ['extra topping', 'dip']}],
        ['Marinara', 10.9, 'pizza garlic herb', 'Tomatoes, garlic and oregano. No cheese, nothing missing', {sizes: pizzaSizes(10.9), addons: ['extra topping', 'dip'], tag: 'Vegan'}],
      ],
      Pasta: [
        ['Spaghetti al pomodoro', 13.5, 'spaghetti tomato herb', 'Sauce of datterini tomatoes, cooked for twenty minutes and not one more', {tag: 'Vegetarian', chef: 'Ada Morandi'}],
        ['Tagliatelle al ragù', 17.9, 'spaghetti cut-of-meat', 'Beef and pork, simmered for five hours with red wine', {tag: 'House favourite', featured: true, rating: 4.8, chef: 'Ada Morandi'}],
        ['Linguine with prawns', 19.9, 'spaghetti shrimp lemon', 'Prawns, lemon, white wine and a little chilli'],
      ],
      Salads: [
        ['Insalata verde', 7.5, 'green-salad cucumber', 'Leaves from the market with a mustard dressing', {tag: 'Vegan'}],
        ['Burrata with peach', 13.9, 'green-salad peach cheese-wedge', 'Grilled peach, rocket and toasted hazelnuts', {tag: 'Vegetarian', isNew: true}],
      ],
      'Sweets & drinks': [
        ['Tiramisù', 7.9, 'custard hot-beverage', 'Made each morning, gone most evenings', {stock: 6, rating: 4.9}],
        ['Lemon granita', 5.5, 'shaved-ice lemon', 'Crushed ice with Amalfi lemons'],
        ['Blood orange soda', 3.9, 'beverage-box tangerine', '33 cl, lightly bitter'],
      ],
    },
  },
  {
    name: 'Kumo Ramen Bar',
    description: 'Slow broths and noodles pulled behind the counter',
    kind: 'restaurant',
    cuisine: 'Ramen, Gyoza, Japanese',
    address: ['Brunnengasse', 118],
    icons: 'steaming-bowl dumpling chopsticks',
    tone: 'sky',
    rating: 4.7,
    deliveryFee: 3,
    layout: 'menu',
    addons: {
      broth: {min: 1, max: 1, options: {Light: 0, Rich: 0, 'Rich and spicy': 0.5}},
      'two toppings': {min: 1, max: 2, options: {'Soft egg': 1.5, 'Bamboo shoots': 1.2, 'Sweetcorn': 1, Nori: 0.8, 'Chilli oil': 0.5}},
    },
    menu: {
      Ramen: [
        ['Shoyu ramen', 16.5, 'steaming-bowl egg', 'Chicken broth, soy, spring onion and an egg with a soft heart', {addons: ['broth', 'two toppings'], featured: true, tag: 'House favourite', chef: 'Kenji Aramaki'}],
        ['Miso ramen', 17.5, 'steaming-bowl ear-of-corn', 'Red miso, roasted corn, butter and pork belly', {addons: ['broth', 'two toppings'], chef: 'Kenji Aramaki'}],
        ['Mushroom ramen', 16.9, 'steaming-bowl brown-mushroom', 'Three mushrooms, sesame and a clear vegetable broth', {addons: ['broth', 'two toppings'], tag: 'Vegan', isNew: true}],
      ],
      'Small plates': [
        ['Chicken gyoza', 8.5, 'dumpling ginger-root', 'Six dumplings, crisp below and soft above', {sizes: {'6 pieces': 8.5, '10 pieces': 12.9}}],
        ['Prawn tempura', 11.9, 'fried-shrimp lemon', 'In the lightest batter, with a ginger dip'],
        ['Edamame', 5.5, 'pea-pod salt', 'Steamed, with sea salt', {tag: 'Vegan', untrackedStock: true}],
        ['Rice balls', 6.5, 'rice-ball fish', 'Two onigiri: salmon and pickled plum'],
      ],
      Drinks: [
        ['Iced green tea', 4.2, 'teacup-without-handle leafy-green', 'Brewed cold for a night'],
        ['Yuzu lemonade', 4.9, 'tropical-drink lemon', 'Sharp, fragrant and not too sweet'],
        ['Warm sake', 6.9, 'sake', '18 cl. We ask for your age at the door', {rating: null}],
      ],
    },
  },
  {
    name: 'Smash & Sons',
    description: 'Thin patties, hard heat, soft potato buns',
    kind: 'restaurant',
    cuisine: 'Burgers, Fries, Shakes',
    address: ['Bahnhofstrasse', 201],
    icons: 'hamburger french-fries cup-with-straw',
    tone: 'lemon',
    rating: 4.5,
    deliveryFee: 1.9,
    layout: 'chips',
    addons: {
      'something extra': {max: 3, options: {'Second patty': 3.5, Bacon: 2, 'Fried egg': 1.5, 'Pickled jalapeños': 1, 'Blue cheese': 1.8}},
      side: {min: 1, max: 1, options: {'No side': 0, Fries: 3.5, 'Sweet potato fries': 4.5, Coleslaw: 3}},
    },
    menu: {
      Burgers: [
        ['Classic smash', 11.9, 'hamburger cheese-wedge', 'Two patties, cheddar, onions pressed into the meat, house sauce', {addons: ['side', 'something extra'], featured: true, tag: 'House favourite', rating: 4.6, chef: 'Bruno Akande'}],
        ['Hot honey chicken', 13.5, 'hamburger poultry-leg hot-pepper', 'Buttermilk chicken, chilli honey and a crunchy slaw', {addons: ['side', 'something extra'], tag: 'Spicy', chef: 'Bruno Akande'}],
        ['Beet burger', 12.5, 'hamburger leafy-green', 'Beetroot, black beans and walnut, with herb mayonnaise', {addons: ['side', 'something extra'], tag: 'Vegan', isNew: true}],
        ['Mountain burger', 14.9, 'hamburger fondue', 'Melted raclette, crisp potato and pickles', {addons: ['side', 'something extra'], stock: 0}],
      ],
      Fries: [
        ['Skin-on fries', 4.9, 'french-fries salt', 'Fried twice, salted once', {sizes: {Small: 4.9, Large: 6.9}, tag: 'Vegan'}],
        ['Loaded fries', 8.9, 'french-fries cheese-wedge hot-pepper', 'Cheese sauce, spring onion and pickled chillies', {chef: 'Bruno Akande'}],
        ['Onion rings', 5.9, 'onion doughnut', 'In beer batter, with smoked mayonnaise'],
      ],
      Shakes: [
        ['Vanilla shake', 6.5, 'cup-with-straw soft-ice-cream', 'Ice cream, milk and a real vanilla pod'],
        ['Salted caramel shake', 6.9, 'cup-with-straw candy', 'With a caramel that we burn on purpose', {tag: 'House favourite'}],
        ['Strawberry shake', 6.9, 'cup-with-straw strawberry', 'In season only', {stock: 0, backorder: true}],
      ],
    },
  },
];
