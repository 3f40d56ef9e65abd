/** "FIN" and "début", as the tables have them, stand side by side here. */
export const capitalise = (text = "") => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
