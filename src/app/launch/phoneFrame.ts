/** A phone is its own frame. */
export const inPhoneFrame = () => false;
