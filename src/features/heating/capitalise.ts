/** The texts have "FIN", but "début": this evens them out where they stand side by side. */
export const capitalise = (text = "") => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
