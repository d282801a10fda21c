/** The numbers of a text such as `1,2,3`. */
export const numbersOf = (text: string | undefined | null): number[] => (text ? text.split(',').map(Number) : []);
