/** Of both passports, whatever their rows say. */
export const EXP_PER_LEVEL = 100;
