/*
 * Builds the loaders behind the scenes of a product's road. Each one waits until its scene is
 * needed, then imports the screen and the product and joins them in a component. The PIN and slip
 * scenes are shared with other payments, so they get a movement made from the product instead.
 */
import type {ComponentType} from 'react';
import type {SceneProps} from '@/navigation/sceneProps';
import {pinScene, slipScene} from '@/shared/payment/movementScenes';
import type {operators} from './operators';
import type {PackageSale, Product, Topup} from './products';

/**
 * The second scenes of all products take the same props, so those of one stand for the rest.
 */
type Numbered = SceneProps['BillPayAisTopupSelect'];

// The roads of all products have the same screens, set up by their rows.

/** Makes the scene of a step for a product. */
const step =
  <Kind extends Product, Given extends object>(loadScreen: () => Promise<ComponentType<Given & {product: Kind}>>) =>
  (load: () => Promise<Kind>) =>
  async () => {
    // Both loads start together, so the wait is that of the slower one.
    const [Screen, product] = await Promise.all([loadScreen(), load()]);
    // The product is set after the spread, so props of the scene can't replace it.
    return (given: Given) => <Screen {...given} product={product} />;
  };

/**
 * A menu belongs to an operator and not to a product, so it does not go through step.
 */
export const menu = (name: keyof typeof operators) => async () => {
  const [{OperatorMenu}, {operators}] = await Promise.all([import('./OperatorMenu'), import('./operators')]);
  return (given: SceneProps['BillPaymentAisMain']) => <OperatorMenu {...given} operator={operators[name]} />;
};

const movementOf = (load: () => Promise<Product>) => async () => (await import('./products')).movementOf(await load());

export const number = step<Product, SceneProps['BillPayAisTopupAccount']>(
  async () => (await import('./NumberEntry')).NumberEntry,
);
export const topup = step<Topup, Numbered>(async () => (await import('./TopupChoice')).TopupChoice);
export const packages = step<PackageSale, Numbered>(async () => (await import('./PackageChoice')).PackageChoice);
export const bill = step<Product, Numbered>(async () => (await import('./BillDue')).BillDue);
/**
 * It takes nothing from the scene before it, as the bill is in the store.
 */
export const summary = step<Product, object>(async () => (await import('./PaymentSummary')).PaymentSummary);
export const pin = (load: () => Promise<Product>) => pinScene(movementOf(load));
export const slip = (load: () => Promise<Product>) => slipScene(movementOf(load));
