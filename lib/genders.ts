/** The ids that the server's dictionary has for them. */
export const women = 155
export const men = 156
