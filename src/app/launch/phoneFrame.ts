/** Only the browser build renders a phone frame. */
export const renderPhoneFrame = () => false;
