const ADDRESS =
  /^[^\s@.,;:<>()[\]"\\]+(\.[^\s@.,;:<>()[\]"\\]+)*@([^\s@.,;:<>()[\]"\\_]+\.)+[^\s@.,;:<>()[\]"\\_]{2,}$/;
const LONGEST_ADDRESS = 254;

export const isValidEmail = (text: string): boolean => text.length <= LONGEST_ADDRESS && ADDRESS.test(text);

/** A forwarding address that hides the user's own. It takes no mail from senders that it doesn't know. */
export const isPrivateRelay = (email: string): boolean => /@privaterelay\.appleid\.com$/i.test(email);
