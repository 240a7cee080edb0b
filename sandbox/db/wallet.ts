/*
 * Creates a user's wallet on first access and stores it, so later calls return the same object and
 * the demo data of two accounts is seeded once.
 */
import type {Wallet, User, Database} from './types';

const DAY_MS = 86_400_000;

export function getWallet(db: Database, user: User): Wallet {
  const existing = db.sales.wallets.get(user.id);
  if (existing) return existing;
  const wallet: Wallet = {balance: 0, transactions: [], pointsEarned: 0, pointsUsed: 0, subscription: null};
  if (user.account === 'mia@example.com') seedHistory(wallet, db.now());
  if (user.account === 'omar@example.com') {
    const until = db.now() - 20 * DAY_MS;
    wallet.subscription = {planId: 1, slug: `regular-${user.id}`, until, cancelledAt: until};
  }
  db.sales.wallets.set(user.id, wallet);
  return wallet;
}

export function addWalletTransaction(wallet: Wallet, amount: number, description: string, at: number): void {
  wallet.balance += amount;
  wallet.transactions.unshift({amount, description, at});
}

/** Adds enough transactions for three pages. */
function seedHistory(wallet: Wallet, now: number) {
  // Runs from the oldest week to the newest because each transaction is put in front, which keeps
  // the list newest first. Week 14 pays for order #4438, week 1 for #4217; the smaller last
  // payment leaves a balance of 750.
  for (let week = 14; week > 0; week--) {
    addWalletTransaction(wallet, 2000, 'Wallet topped up by <b>card</b>', now - week * 7 * DAY_MS);
    addWalletTransaction(
      wallet,
      week === 1 ? -1250 : -2000,
      `Paid for order <b>#${4200 + week * 17}</b>`,
      now - week * 7 * DAY_MS + DAY_MS,
    );
  }
  Object.assign(wallet, {pointsEarned: 640, pointsUsed: 380});
}
