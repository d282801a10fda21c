/** The same in both passports, whatever their tables say. */
export const EXP_PER_LEVEL = 100;
