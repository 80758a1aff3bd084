/** The labels of the step indicator, from the people to the payment. */
export const carSteps = ['hotel.state.booking1', 'flight.steps.addon', 'hotel.state.booking2', 'car.state.success'];
