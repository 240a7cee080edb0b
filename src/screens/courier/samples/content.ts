/** The sample screens show this in every language and send nothing to the back end. */
export const SAMPLE_PACKAGE = {
  pickupFrom: 'Chandigarh, 160017, India',
  deliverTo: 'Panipat, 132103, India',
  packageDesc:
    'Two items: a mobile phone, and a box with its charger and its earphones. Please handle with care.',
};
