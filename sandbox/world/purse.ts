/*
 * Opens a purse at the first request for it and keeps it in the books, so later callers get the
 * same object and change it in place. Money should move through `moveMoney`, which keeps the
 * balance equal to the sum of the moves.
 */
import type {Purse, User, World} from './records';

const DAY = 86_400_000;

export function purseOf(world: World, user: User): Purse {
  const known = world.books.purses.get(user.id);
  if (known) return known;
  const purse: Purse = {wallet: 0, moves: [], pointsEarned: 0, pointsUsed: 0, membership: null};
  if (user.account === 'mia@example.com') startedEarlier(purse, world.now());
  world.books.purses.set(user.id, purse);
  return purse;
}

export function moveMoney(purse: Purse, amount: number, about: string, at: number): void {
  purse.wallet += amount;
  purse.moves.unshift({amount, about, at});
}

/** Enough rows for three pages. */
function startedEarlier(purse: Purse, now: number) {
  // Runs from the oldest week to the newest because `moveMoney` puts each row in front. Thirteen
  // weeks cancel out and the last leaves 2000 - 1250 = 750 cents.
  for (let week = 14; week > 0; week--) {
    moveMoney(purse, 2000, 'Wallet topped up by <b>card</b>', now - week * 7 * DAY);
    moveMoney(
      purse,
      week === 1 ? -1250 : -2000,
      `Paid for order <b>#${4200 + week * 17}</b>`,
      now - week * 7 * DAY + DAY,
    );
  }
  Object.assign(purse, {pointsEarned: 640, pointsUsed: 380});
}
