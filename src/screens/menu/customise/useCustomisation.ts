import {useEffect, useEffectEvent} from 'react';
import type {QuantityStep} from '@/domain/cart/quantityStep';
import type {Product} from '@/domain/catalogue/product';
import {useProductChoice} from '@/models/catalogue/useProductChoice';
import type {InlineCartController} from '../cart/createInlineCart';

/** `sheetId` identifies this opening of the sheet. */
export type CustomisationProps = {cart: InlineCartController; product: Product; sheetId: number};

/** `useProductChoice` for a sheet over a list: it loads on opening, and closes the sheet if that fails. */
export function useCustomisation({cart, product, sheetId}: CustomisationProps, quantityStep: QuantityStep) {
  const choice = useProductChoice(product.id, {
    quantityStep,
    resetsAddons: true,
    addLine: (request, setBusy) => cart.addLine(product, request, setBusy),
  });

  /** False once the sheet is dismissed: it stays mounted while it slides out. */
  const isOpen = () => cart.prompt.get()?.id === sheetId;

  /** A late response must not close the sheet that was opened next. */
  function close() {
    if (isOpen()) cart.dismiss();
  }

  const load = useEffectEvent(choice.refresh);
  useEffect(() => load(), []);

  const couldNotLoad = choice.hasFailed && !choice.details;
  const onLoadFailure = useEffectEvent(close);
  useEffect(() => {
    if (couldNotLoad) onLoadFailure();
  }, [couldNotLoad]);

  return {...choice, isOpen, close};
}

export type Customisation = ReturnType<typeof useCustomisation>;
