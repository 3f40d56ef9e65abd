/** Gives a text one capital letter: some texts are all capitals ("FIN"), others have none ("début"). */
export const capitalise = (text = "") => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
