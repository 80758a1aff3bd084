/** The steps of the cart's checkout, in their order. */
export const cartStep = ['cart.step.state.booking', 'cart.step.state.confirmation', 'cart.step.state.payment'] as const;
