export const STRIKE = 'spine/ui/lunjiantai/strike';
